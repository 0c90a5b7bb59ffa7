import { dataServices } from '#/services/dataServices';
import { answerTo, isExplained } from '#/services/http/replies';
import { usePages } from '#/UIComponents/usePages';
import type { EmployerViewRecord } from '../../model';

/** The employers who have looked at the user's CV. */
export const useFetchListEmployerViewCV = () =>
  usePages<EmployerViewRecord>(async page => {
    const { ok, status, message, data } = await answerTo(() => dataServices.user.getListEmployerViewCV(page));
    if (ok && data) return { items: data.viewers ?? [], total: data.total, canLoadMore: Boolean(data.hasMorePages) };
    return isExplained(status) ? '' : message || 'Đã có lỗi xảy ra từ hệ thống';
  });
