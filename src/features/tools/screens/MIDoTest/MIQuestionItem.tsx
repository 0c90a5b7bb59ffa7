import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { MIAnswerLabels } from '../../content/miScale';
import type { MIQuestion } from '../../model';

type MIQuestionItemProps = {
  question: MIQuestion;
  answer?: number;
  /** Says so where there is no answer. */
  isChecked: boolean;
  onChoose: (question: number, answer: number) => void;
};

export const MIQuestionItem = ({ question, answer, isChecked, onChoose }: MIQuestionItemProps) => (
  <View style={styles.item}>
    <AppText style={styles.statement}>{`${question.id}. ${question.name}`}</AppText>
    <View style={styles.row} role="radiogroup" aria-label={question.name}>
      {Object.entries(MIAnswerLabels).map(([key, label]) => {
        const point = Number(key);
        const isChosen = point === answer;
        return (
          <Touchable
            key={key}
            role="radio"
            aria-checked={isChosen}
            aria-label={`${point} - ${label}`}
            hitSlop={6}
            onPress={() => onChoose(question.id, point)}
            style={[styles.point, isChosen && styles.chosen]}
          >
            <AppText style={[styles.digit, isChosen && styles.chosenDigit]}>{point}</AppText>
          </Touchable>
        );
      })}
    </View>
    <AppText style={[styles.label, !answer && styles.missing]}>
      {answer ? MIAnswerLabels[answer] : isChecked ? 'Bạn chưa chọn câu trả lời' : ' '}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  item: { gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  statement: { fontSize: 15, lineHeight: 22 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 14 },
  point: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: ColorEnum.gray300,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorEnum.white,
  },
  chosen: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.main },
  digit: { fontSize: 15, fontWeight: '600', color: ColorEnum.gray600 },
  chosenDigit: { color: ColorEnum.white },
  label: { textAlign: 'center', fontSize: 12, lineHeight: 16, color: ColorEnum.main },
  missing: { color: ColorEnum.danger },
});
