import { format } from 'date-fns/format';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { trimAndRemoveMultipleSpace } from '#/services/utilities/text';
import { FormField } from '#/UIComponents/Form/FormField';
import { FormInput } from '#/UIComponents/Form/FormInput';
import { TimeInput } from '#/UIComponents/Form/TimeInput';
import { ItemPage } from '../../components/editors/ItemPage';
import { monthOf } from '../../components/editors/itemForm';
import { TypeChips } from '../../components/editors/TypeChips';
import { required, useCheckedForm } from '../../components/editors/useCheckedForm';
import type { AchievementItem } from '../../professionalModel';
import { ProfileAchievementData, ProfileAchievementImageMap } from '../../professionalTables';
import { userSeniorActions } from '../../state/userSeniorState';

/** Adds, changes or deletes an achievement. */
export function CUDAchievement({ achievement }: ScreenProps<'CUDAchievement'>) {
  const dispatch = useAppDispatch();
  const { form, errors, change, isRight } = useCheckedForm(formOf(achievement), ({ name, type }) => ({
    name: required(name, 'Tiêu đề không được để trống'),
    type: type ? undefined : 'Loại thành tích không được để trống',
  }));
  const { id, name, type, received } = form;
  const save = () => {
    if (!isRight()) return;
    const received_at = received && { received_at_year: format(received, 'yyyy'), received_at_month: format(received, 'MM') };
    const formData = { id, name: trimAndRemoveMultipleSpace(name), type, ...received_at };
    dispatch(userSeniorActions.cuAchievementProfile({ formData }));
  };
  return (
    <ItemPage
      noun="thành tích"
      addTitle="Thêm mới thành tích"
      addButton="Thêm"
      isUpdate={Boolean(id)}
      onSave={save}
      onDelete={() => id && dispatch(userSeniorActions.deleteAchievementProfile({ formData: { id } }))}
    >
      <FormField label="Tiêu đề" required error={errors.name}>
        <FormInput
          placeholder="Nhập tiêu đề thành tích"
          value={name}
          invalid={Boolean(errors.name)}
          onChangeText={text => change({ name: text })}
        />
      </FormField>
      <FormField label="Loại thành tích" required error={errors.type}>
        <TypeChips
          labels={ProfileAchievementData}
          pictures={ProfileAchievementImageMap}
          pictureSize={28}
          value={type}
          onChange={chosen => change({ type: chosen })}
        />
      </FormField>
      <FormField label="Thời gian nhận">
        <TimeInput
          mode="month"
          placeholder="Chọn thời gian nhận"
          value={received && format(received, 'MM/yyyy')}
          defaultDate={received}
          onSelect={date => change({ received: date })}
        />
      </FormField>
    </ItemPage>
  );
}

function formOf({ id, name = '', type, received_at }: Partial<AchievementItem> = {}) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d{4})$/.exec(received_at ?? '') ?? [];
  return { id, name, type, received: monthOf(month, year) };
}
