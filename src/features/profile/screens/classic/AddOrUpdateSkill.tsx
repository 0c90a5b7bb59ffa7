import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { Star } from '#/UIComponents/Stars';
import { Touchable } from '#/UIComponents/Touchable';
import { ClassicForm, DescriptionField, LabelledField } from '../../components/classic/ClassicForm';
import { BorderedPickerField } from '../../components/classic/fields';
import { SkillPickerModal } from '../../components/classic/pickers';
import { useItemChange } from '../../components/editors/ItemPage';
import type { SkillSuggestion } from '../../model';

/** Adds or changes a skill, rated with stars. */
export function AddOrUpdateSkill({ skillData, skillAt, route }: ScreenProps<'AddOrUpdateSkill'>) {
  const { isUpdate, save } = useItemChange({ section: 'skills', item: skillData, at: skillAt, form: route.key });
  const [skill, setSkill] = useState<SkillSuggestion | undefined>(
    skillData?.title ? { id: skillData.skill_id, name: skillData.title } : undefined,
  );
  const [rate, setRate] = useState(Number(skillData?.rate) || 0);
  const [description, setDescription] = useState(skillData?.description ?? '');
  const [isPicking, setPicking] = useState(false);

  const submit = () => {
    if (!skill) return utilities.showMessage('Vui lòng chọn kỹ năng và thử lại');
    if (!rate) return utilities.showMessage('Vui lòng chọn mức độ đánh giá của kỹ năng và thử lại');
    save({ title: skill.name, skill_id: skill.id, rate, description });
  };
  return (
    <>
      <ClassicForm title="Kỹ năng" button={isUpdate ? 'Cập nhật' : 'Thêm mới'} onSave={submit}>
        <LabelledField label="Tên kỹ năng" required>
          <BorderedPickerField placeholder="VD: Kỹ năng tiếng Anh" value={skill?.name} onPress={() => setPicking(true)} />
        </LabelledField>
        <LabelledField label="Đánh giá" required>
          <StarRatingInput initRate={rate} onRate={setRate} />
        </LabelledField>
        <DescriptionField placeholder="Mô tả chi tiết kỹ năng" value={description} onChangeText={setDescription} />
      </ClassicForm>
      <SkillPickerModal show={isPicking} onClose={() => setPicking(false)} onSelectSkill={setSkill} />
    </>
  );
}

/** A rating can be changed, not taken back. */
function StarRatingInput({ initRate, onRate }: { initRate: number; onRate: (rate: number) => void }) {
  const [shown, setShown] = useState(initRate);
  const choose = (rate: number) => {
    setShown(rate);
    onRate(rate);
  };
  return (
    <View role="radiogroup" aria-label="Đánh giá" style={styles.stars}>
      {[1, 2, 3, 4, 5].map(rate => (
        <Touchable
          key={rate}
          role="radio"
          aria-label={`${rate} sao`}
          aria-checked={rate === shown}
          hitSlop={0}
          onPress={() => choose(rate)}
          style={styles.star}
        >
          <Star isFilled={rate <= shown} size={32} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  star: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
});
