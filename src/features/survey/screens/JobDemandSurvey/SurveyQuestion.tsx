import { useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText, appTextStyle } from '#/UIComponents/AppText';
import { RadioMark, TickMark } from '#/UIComponents/Form/ChoiceRow';
import { Touchable } from '#/UIComponents/Touchable';
import { choose } from './answerTexts';
import { type JobDemandQuestion, SurveyQuestionTypeEnum } from './jobDemandQuestions';

type SurveyQuestionProps = Omit<JobDemandQuestion, 'tip'> & {
  selected: readonly number[];
  customAnswer: string;
  onChooseAnswer: (selected: number[], customAnswer: string) => void;
};

/** A question with its options. What is chosen belongs to the owner, who gives each question a key of its own. */
export function SurveyQuestion({
  question,
  subInfo,
  answers,
  type,
  multiple,
  maxSelected,
  showCustomAnswer,
  customAnswerPlaceholder = 'Nhập thêm thông tin khác bạn quan tâm',
  selected,
  customAnswer,
  onChooseAnswer,
}: SurveyQuestionProps) {
  const [text, setText] = useState(customAnswer);
  const [isFocused, setFocused] = useState(false);
  const isRadio = type === SurveyQuestionTypeEnum.RADIO;
  const press = (option: number) => {
    Keyboard.dismiss();
    onChooseAnswer([...choose(selected, option, { multiple, maxSelected })], text);
  };
  const write = (typed: string) => {
    setText(typed);
    onChooseAnswer([...selected], typed);
  };
  return (
    <View style={styles.block}>
      <AppText style={styles.question} role="heading">
        {question}
        {subInfo !== '' && <AppText style={styles.hint}>{` ${subInfo}`}</AppText>}
      </AppText>
      {answers.map((answer, option) => {
        const isChosen = selected.includes(option);
        return (
          <Touchable
            key={answer}
            role={isRadio ? 'radio' : 'checkbox'}
            aria-checked={isChosen}
            hitSlop={0}
            onPress={() => press(option)}
            style={[styles.option, isChosen && styles.chosen]}
          >
            {isRadio ? <RadioMark active={isChosen} /> : <TickMark active={isChosen} />}
            <AppText style={[styles.answer, isChosen && styles.chosenAnswer]}>{answer}</AppText>
          </Touchable>
        );
      })}
      {showCustomAnswer && (
        <TextInput
          multiline
          numberOfLines={3}
          aria-label={customAnswerPlaceholder}
          placeholder={customAnswerPlaceholder}
          placeholderTextColor={ColorEnum.gray400}
          value={text}
          onChangeText={write}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={appTextStyle([styles.field, isFocused && styles.focused])}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  question: { marginBottom: 6, fontSize: 16, lineHeight: 24, fontWeight: '700' },
  hint: { fontSize: 14, lineHeight: 24, fontWeight: '400', color: ColorEnum.gray500 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  chosen: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.green100 },
  answer: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '400' },
  chosenAnswer: { fontWeight: '600' },
  field: {
    minHeight: 84,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.neutral20,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '400',
    textAlignVertical: 'top',
  },
  focused: { borderColor: ColorEnum.main },
});
