import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { useAppSelector } from '#/services/store/hooks';
import type { SystemConfigs } from '#/services/systemModel';
import { utilities } from '#/services/utilities';
import { isWebAddress } from '#/services/utilities/links';
import { AboveKeyboard } from '#/UIComponents/AboveKeyboard';
import { BackHeader } from '#/UIComponents/BackHeader';
import { ErrorView } from '#/UIComponents/ErrorView';
import { LoadingView } from '#/UIComponents/LoadingView';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { WebPage } from '#/UIComponents/WebPage';

export const About = () => <InformationPage title="Về Velka" page="intro_url" />;
export const Help = () => <InformationPage title="Trợ giúp" page="help_url" />;
export const Term = () => <InformationPage title="Điều khoản dịch vụ" page="tos_url" />;
export const Policy = () => <InformationPage title="Chính sách bảo mật" page="privacy_url" />;

type InformationPageProps = { title: string; page: keyof NonNullable<SystemConfigs['web_view']> };

/** A page of the web site. Which one the server decides, so its address is taken as it comes. */
function InformationPage({ title, page }: InformationPageProps) {
  const { top } = useSafeAreaInsets();
  const address: unknown = useAppSelector(state => state.systemState.systemConfigs.web_view?.[page]);
  const url = typeof address === 'string' ? address : '';
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (url && !isWebAddress(url)) utilities.showMessage('Không mở được url');
  }, [url]);
  return (
    <View style={styles.screen}>
      <BackHeader title={title} style={{ marginTop: top }} />
      {hasFailed ? (
        <ErrorView onRetry={() => setFailed(false)} />
      ) : (
        <AboveKeyboard style={styles.page}>
          <WebPage url={url} loading={<LoadingView />} onError={() => setFailed(true)} />
          <RoomBelow />
        </AboveKeyboard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: ColorEnum.white }, page: { flex: 1 } });
