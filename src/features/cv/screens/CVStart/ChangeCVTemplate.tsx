import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import type { CVTemplate } from '../../model';
import { cvActions } from '../../state/cvState';
import { TemplateList } from './TemplateList';

/** Gives the open CV another template. It comes back as it was saved. */
export function ChangeCVTemplate() {
  const dispatch = useAppDispatch();
  const cv_id = useAppSelector(state => state.cvState.cv_id);

  const selectCV = ({ name }: CVTemplate, color?: string) => {
    if (cv_id === null) return utilities.showMessage('Không tìm thấy dữ liệu CV');
    dispatch(cvActions.resetCVData());
    dispatch(cvActions.getEditCV({ cv_id, template_name: name, color }));
    Actions.pop();
  };
  return <TemplateList title="Chọn mẫu CV khác" keepsFormer onUse={selectCV} />;
}
