import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions, ScreenName, type ScreenProps } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { isWebAddress } from '#/services/utilities/links';
import { ErrorView } from '#/UIComponents/ErrorView';
import { LoadingView } from '#/UIComponents/LoadingView';
import { NavBar } from '#/UIComponents/NavBar';
import { WebPage } from '#/UIComponents/WebPage';
import { TwoButtons } from '../components/TwoButtons';

/** The server's page about a result. */
export function MIResult({ url, isNavigateFromDoTest }: ScreenProps<'MIResult'>) {
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (url && !isWebAddress(url)) utilities.showMessage('Không mở được url');
  }, [url]);
  useEffect(
    () => () => {
      if (isNavigateFromDoTest) void utilities.showRatingApp();
    },
    [isNavigateFromDoTest],
  );
  const redoTest = () => {
    const isTestBelow = utilities.getPreScreen() === ScreenName.MIDoTest;
    Actions.pop();
    if (!isTestBelow) Actions.MIInstruction();
  };
  return (
    <View style={styles.page}>
      <NavBar title="Trắc nghiệm MI" onLeftButtonPress={isNavigateFromDoTest ? () => Actions.MITestIntro() : undefined} />
      {hasFailed ? (
        <View style={styles.page}>
          <ErrorView onRetry={() => setFailed(false)} />
        </View>
      ) : (
        <WebPage url={url} loading={<LoadingView />} onError={() => setFailed(true)} />
      )}
      <TwoButtons
        second={{ title: 'Làm lại', onPress: redoTest }}
        main={{ title: 'Chia sẻ', onPress: () => void utilities.shareUrl(url, 'Trắc nghiệm đa trí thông minh MI') }}
        ink={ColorEnum.gray600}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ColorEnum.white } });
