import { useState } from 'react';
import { useForm } from 'react-hook-form';
import type { ScreenProps } from '#/services/navigation';
import { ControlledTextField } from '#/UIComponents/Form/ControlledTextField';
import { yupResolver } from '#/UIComponents/Form/yupResolver';
import { AttachmentFields } from '../components/editors/AttachmentFields';
import { MonthYearField } from '../components/editors/controlledFields';
import { ItemPage, useItemChange } from '../components/editors/ItemPage';
import { inOrder, monthOf } from '../components/editors/itemForm';
import type { ProfileMoment } from '../model';
import { validateAward } from '../schemas';

/** Adds, changes or deletes an award. */
export function CUDAward({ award, awardIndex, route }: ScreenProps<'CUDAward'>) {
  const item = typeof awardIndex === 'number' ? award : undefined;
  const { isUpdate, save, remove } = useItemChange({ section: 'awards', item, at: awardIndex, form: route.key, messages });
  const [attachments, setAttachments] = useState(item?.attachments ?? []);
  const { control, handleSubmit } = useForm({
    defaultValues: {
      title: item?.title ?? '',
      organization: item?.organization ?? '',
      start_time: timeOf(item?.start_month, item?.start_year),
      end_time: timeOf(item?.end_month, item?.end_year),
    },
    resolver: yupResolver(validateAward),
  });
  const submit = handleSubmit(({ title, organization, start_time: { month, year } }) => {
    const { end_month = null, end_year = null, description = '' } = item ?? {};
    const given = { end_month, end_year, description };
    save({ title, organization, start_month: month, start_year: year, ...given, attachments: inOrder(attachments) });
  });
  return (
    <ItemPage noun="giải thưởng" isUpdate={isUpdate} onSave={submit} onDelete={remove}>
      <ControlledTextField control={control} name="title" label="Tên giải thưởng" placeholder="Nhập tên giải thưởng" required />
      <ControlledTextField control={control} name="organization" label="Tổ chức" placeholder="Nhập tên tổ chức trao giải thưởng" />
      <MonthYearField control={control} name="start_time" label="Thời gian nhận" placeholder="2/2024" />
      <AttachmentFields photoTitle="Cập nhật ảnh giải thưởng" attachments={attachments} onChange={setAttachments} />
    </ItemPage>
  );
}

const messages = {
  added: 'Thêm giải thưởng thành công',
  changed: 'Cập nhật giải thưởng thành công',
  deleted: 'Đã xoá giải thưởng',
};

function timeOf(month?: ProfileMoment, year?: ProfileMoment) {
  const date = monthOf(month, year);
  return { month: date ? date.getMonth() + 1 : null, year: date ? date.getFullYear() : null };
}
