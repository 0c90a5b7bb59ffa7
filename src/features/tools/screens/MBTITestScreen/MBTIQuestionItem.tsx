import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { FormRadio } from '#/UIComponents/Form/FormRadio';
import type { MBTIQuestion } from '../../content/mbtiQuestions';

export type Letter = 'a' | 'b';

type MBTIQuestionItemProps = {
  number: number;
  question: MBTIQuestion;
  answer?: Letter;
  isMissing: boolean;
  onChoose: (question: number, answer: Letter) => void;
};

export const MBTIQuestionItem = ({ number, question, answer, isMissing, onChoose }: MBTIQuestionItemProps) => (
  <View style={styles.item}>
    <AppText style={[styles.question, isMissing && styles.missing]}>{`${number}. ${question.question}`}</AppText>
    <View style={styles.answers} role="radiogroup" aria-label={question.question}>
      {question.answers.map(({ label, value }) => {
        const letter = value ? 'b' : 'a';
        return <FormRadio key={value} label={label} active={answer === letter} onPress={() => onChoose(number, letter)} />;
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  item: { gap: 14, padding: 16, borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral20 },
  question: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
  missing: { color: ColorEnum.danger },
  answers: { gap: 14 },
});
