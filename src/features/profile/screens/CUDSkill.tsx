import { useForm } from 'react-hook-form';
import type { ScreenProps } from '#/services/navigation';
import { StarRateField } from '#/UIComponents/Form/StarRateField';
import { yupResolver } from '#/UIComponents/Form/yupResolver';
import { ControlledTextArea, SkillPickerField } from '../components/editors/controlledFields';
import { ItemPage, useItemChange } from '../components/editors/ItemPage';
import type { SkillOption } from '../components/editors/SkillSearchModal';
import { validateSkill } from '../schemas';

/** Adds, changes or deletes a rated skill. */
export function CUDSkill({ skill, skillIndex, route }: ScreenProps<'CUDSkill'>) {
  const item = typeof skillIndex === 'number' ? skill : undefined;
  const { isUpdate, save, remove } = useItemChange({ section: 'skills', item, at: skillIndex, form: route.key });
  const { control, handleSubmit } = useForm<Values, unknown, Values>({
    defaultValues: {
      skill: { id: item?.skill_id ?? 0, name: item?.title ?? '' },
      rate: item?.rate ?? 0,
      description: item?.description ?? '',
    },
    resolver: yupResolver(validateSkill),
  });
  const submit = handleSubmit(({ skill: { id, name }, rate, description }) => save({ title: name, skill_id: id, rate, description }));
  return (
    <ItemPage noun="kỹ năng" question="kỹ năng" isUpdate={isUpdate} onSave={submit} onDelete={remove}>
      <SkillPickerField control={control} name="skill" label="Tên kỹ năng" placeholder="Nhập tên kỹ năng" required />
      <StarRateField control={control} name="rate" label="Mức độ kỹ năng" />
      <ControlledTextArea
        control={control}
        name="description"
        label="Mô tả chi tiết"
        placeholder="Nhập mô tả chi tiết"
        numberOfLines={3}
        height={120}
      />
    </ItemPage>
  );
}
type Values = { skill: SkillOption; rate: number; description: string };
