import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { ErrorView } from '#/UIComponents/ErrorView';
import { LoadingView } from '#/UIComponents/LoadingView';
import { NavBar } from '#/UIComponents/NavBar';
import { RoundButton } from '#/UIComponents/RoundButton';
import { QuestionList, type QuestionListHandle } from '../../components/QuestionList';
import type { MIAnswerTrack } from '../../model';
import { miTestActions } from '../../state/miTestState';
import { unanswered } from '../../unanswered';
import { MIQuestionItem } from './MIQuestionItem';

const now = () => Date.now() / 1000;

/** The statements of the multiple-intelligences test. What is chosen, and how long it took, goes with the screen. */
export function MIDoTest() {
  const dispatch = useAppDispatch();
  const { listQuestion, isLoadingListQuestion } = useAppSelector(state => state.miTestState);
  const [answers, setAnswers] = useState<Record<number, number>>({});
  const [isSubmitButtonPressed, setSubmitButtonPressed] = useState(false);
  const list = useRef<QuestionListHandle>(null);
  const timeToComplete = useRef(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const answerTracks = useRef<MIAnswerTrack[]>([]);

  const load = () => dispatch(miTestActions.getListMIQuestion());
  // Before the first picture, which would show the list of an earlier visit.
  useLayoutEffect(() => {
    dispatch(miTestActions.getListMIQuestion());
  }, [dispatch]);
  useEffect(() => {
    timeToComplete.current = 0;
    answerTracks.current = [{ index: 'Bắt đầu làm bài', answer: '', time: now() }];
    timer.current = setInterval(() => {
      timeToComplete.current += 1;
    }, 1000);
    return () => clearInterval(timer.current);
  }, []);

  const choose = (question: number, answer: number) => {
    setAnswers(held => ({ ...held, [question]: answer }));
    answerTracks.current.push({ index: question, answer, time: now() });
  };
  const submitAnswers = () => {
    // Without questions nothing can be missing, and an empty sheet would take the place of the last result.
    if (!listQuestion.length) return load();
    setSubmitButtonPressed(true);
    const [missing] = unanswered(answers, listQuestion.length);
    if (missing) {
      utilities.showMessage('Bạn chưa hoàn thành hết các câu hỏi, vui lòng hoàn thành hết để xem kết quả');
      return list.current?.jumpTo(missing - 1);
    }
    const answer_tracks = [...answerTracks.current];
    dispatch(miTestActions.submitMITestAnswer({ answers, complete_in_seconds: timeToComplete.current, answer_tracks }));
    clearInterval(timer.current);
  };
  return (
    <View style={styles.page}>
      <NavBar title="Trắc nghiệm MI" />
      <View style={styles.page}>
        {isLoadingListQuestion ? (
          <LoadingView />
        ) : (
          <QuestionList
            ref={list}
            data={listQuestion}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => (
              <MIQuestionItem question={item} answer={answers[item.id]} isChecked={isSubmitButtonPressed} onChoose={choose} />
            )}
            empty={<ErrorView onRetry={load} />}
            footer={<RoundButton title="Xem kết quả" onPress={submitAnswers} backgroundColor={ColorEnum.main} style={styles.button} />}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  button: { minWidth: 200, marginTop: 16, marginBottom: 32 },
});
