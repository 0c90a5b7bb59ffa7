import { useEffect, useRef } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import type { ScreenProps } from '#/services/navigation';
import { close } from '#/services/navigation/leaving';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { PageFooter } from '#/UIComponents/PageFooter';
import { SurfaceContext } from '#/UIComponents/usePress';
import { jobDemandSurveyActions } from '../../state/jobDemandSurveyState';
import { answerTexts } from './answerTexts';
import { JOB_DEMAND_QUESTIONS, tipOf } from './jobDemandQuestions';
import { SurveyHeader } from './SurveyHeader';
import { SurveyQuestion } from './SurveyQuestion';
import { JobDemandSurveyExitModal, JobDemandSurveyHalfwayModal, JobDemandSurveyIntroModal, type SurveyModalHandle } from './surveyModals';

const total = JOB_DEMAND_QUESTIONS.length;
/** Questions that have one answer at most lead on by themselves, from the one after the halfway notice. */
const movesOn = (question: number) => question >= 6 && question < total - 1;

/** Fourteen questions about what matters in jobs. Every answer is kept at once, so that the survey can be left at any point. */
export function JobDemandSurvey({ route }: ScreenProps<'JobDemandSurvey'>) {
  const dispatch = useAppDispatch();
  const { currentQuestion: current, answers, customAnswers } = useAppSelector(state => state.jobDemandSurveyState);
  const halfway = useRef<SurveyModalHandle>(null);
  const exit = useRef<SurveyModalHandle>(null);
  const leave = () => close(route.key);
  const step = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(step.current), []);

  const { tip: _, ...question } = JOB_DEMAND_QUESTIONS[current];
  const texts = answerTexts(answers, customAnswers);
  const hasAnswer = !!texts[current]?.length;

  const goTo = (next: number) => {
    clearTimeout(step.current);
    Keyboard.dismiss();
    dispatch(jobDemandSurveyActions.setCurrentQuestion({ currentQuestion: next }));
  };
  const goOn = () => {
    if (current === 5) halfway.current?.show();
    else if (current < total - 1) goTo(current + 1);
    else dispatch(jobDemandSurveyActions.sendJobDemandSurvey({ answers: texts }));
  };
  const store = (selected: number[], customAnswer: string) => {
    clearTimeout(step.current);
    dispatch(jobDemandSurveyActions.setAnswers({ answers: { ...answers, [current]: selected } }));
    const text = customAnswer.trim() ? customAnswer : '';
    dispatch(jobDemandSurveyActions.setCustomAnswers({ customAnswers: { ...customAnswers, [current]: text } }));
    // The choice is seen for a moment before the next question comes.
    if (movesOn(current) && selected.length) step.current = setTimeout(() => goTo(current + 1), 100);
  };
  return (
    <View style={configs.commonStyles.screenContainer}>
      <SurveyHeader rightText={`${current + 1}/${total}`} onPressBackIcon={() => exit.current?.show()} />
      <View style={styles.track} role="progressbar" aria-valuenow={current + 1} aria-valuemin={0} aria-valuemax={total}>
        <View style={[styles.done, { width: `${((current + 1) / total) * 100}%` }]} />
      </View>
      <View style={styles.tipRow}>
        <Image source={images.mimzo_mascot_face} style={styles.face} resizeMode="contain" />
        <View style={styles.bubble}>
          <AppText style={styles.tip}>{tipOf(current, answers)}</AppText>
        </View>
      </View>
      {/* The second tap of a double one is not meant for the next question. */}
      <SurfaceContext value={`question ${current}`}>
        <KeyboardScrollView
          key={current}
          contentContainerStyle={styles.question}
          footer={
            <PageFooter style={styles.footer}>
              {current > 0 && <Button title="Câu trước" kind="outline" onPress={() => goTo(current - 1)} style={styles.button} />}
              <Button
                title={current === 0 ? 'Tiếp tục' : current < total - 1 ? 'Câu tiếp theo' : 'Hoàn thành'}
                disabled={!hasAnswer}
                onPress={goOn}
                style={styles.button}
              />
            </PageFooter>
          }
        >
          <SurveyQuestion
            {...question}
            question={`${current + 1}. ${question.question}`}
            selected={answers[current] ?? []}
            customAnswer={customAnswers[current] ?? ''}
            onChooseAnswer={store}
          />
        </KeyboardScrollView>
      </SurfaceContext>
      <JobDemandSurveyIntroModal onLeave={leave} />
      <JobDemandSurveyHalfwayModal ref={halfway} onConfirm={() => goTo(6)} />
      <JobDemandSurveyExitModal onLeave={leave} ref={exit} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, backgroundColor: ColorEnum.neutral20 },
  done: { height: 4, backgroundColor: ColorEnum.main },
  tipRow: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  face: { width: 48, height: 48 },
  bubble: { flex: 1, padding: 12, borderRadius: 12, borderBottomLeftRadius: 2, backgroundColor: ColorEnum.green100 },
  tip: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  question: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 24 },
  footer: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
