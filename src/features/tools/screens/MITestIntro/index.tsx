import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions, push, ScreenName } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { LoadingView } from '#/UIComponents/LoadingView';
import { NavBar } from '#/UIComponents/NavBar';
import { TwoButtons } from '../../components/TwoButtons';
import { miTestActions } from '../../state/miTestState';
import { MIResultSummary } from './MIResultSummary';
import { MIStart } from './MIStart';

/** The user's last result in the multiple-intelligences test, or what that test is. */
export function MITestIntro() {
  const dispatch = useAppDispatch();
  const hasAccount = useAppSelector(isSignedIn);
  const { lastResult, isLoadingLastResult } = useAppSelector(state => state.miTestState);
  const url = lastResult?.url;
  const load = useEffectEvent(() => {
    if (hasAccount) dispatch(miTestActions.getLastResult());
  });
  // Before the first picture, which would show a start that the user has behind them.
  useLayoutEffect(() => load(), []);

  const [hasShownResult, setShownResult] = useState(false);
  if (url && !isLoadingLastResult && !hasShownResult) setShownResult(true);
  const explain = () => {
    utilities.setPreScreen(ScreenName.MITestIntro);
    push('MIResult', { url });
  };
  return (
    <View style={styles.page}>
      <NavBar title="Trắc nghiệm MI" />
      <View style={styles.body}>
        {isLoadingLastResult ? <LoadingView /> : url ? <MIResultSummary scores={lastResult.scores} /> : <MIStart />}
      </View>
      {hasShownResult && (
        <TwoButtons
          second={{ title: 'Làm lại', onPress: () => Actions.MIInstruction() }}
          main={{ title: 'Xem giải thích', onPress: explain }}
          ink={ColorEnum.gray600}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ColorEnum.white }, body: { flex: 1 } });
