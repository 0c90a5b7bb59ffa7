import * as SplashScreen from 'expo-splash-screen';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { audioHandlerRef } from '#/features/home/audioHandlerRef';
import { AudioHandler } from '#/features/home/components/AudioHandler';
import { FlashJobSheet, VerifiedJobSheet } from '#/features/jobs/components/badgeSheets';
import { ModalGiveMedal } from '#/features/linkra/components/ModalGiveMedal';
import { AppUpdateNoticeModal } from '#/features/onboarding/updates/AppUpdateNoticeModal';
import { ModalSelectMode } from '#/features/plyx/components/ModalSelectMode';
import { SatisfactionPlyxModal } from '#/features/survey/components/SatisfactionPlyxModal';
import { NavigationRoot } from '#/navigation/NavigationRoot';
import { removeCopies } from '#/platform/download';
import { useScreenWidth } from '#/platform/screen';
import { trackingTransparency } from '#/platform/tracking';
import { hearLinks, noteWindow } from '#/services/navigation/incomingLinks';
import { AppMessages } from '#/UIComponents/AppMessages';
import { loadFonts } from '#/UIComponents/fonts';
import { pressByKeys } from '#/UIComponents/keys';
import { LayerHost } from '#/UIComponents/Layer';
import { noteTouch } from '#/UIComponents/watchView';
import { DevPage } from './DevPage';
import { rootSaga } from './rootSaga';
import { persistor, store, workflows } from './store';

void SplashScreen.preventAutoHideAsync();
workflows.run(rootSaga);
loadFonts();
pressByKeys();
hearLinks();
const ready = persistor.restore().catch(() => {});
let closed: Promise<unknown> = Promise.resolve();

/**
 * After a change of the system's letters or language Android opens a new window before it closes the old one, which then takes the
 * navigation with it. So the new one waits. Gives what tells that this window has gone.
 */
function inPlaceOfOther(begin: () => void) {
  const patience = new Promise(goOn => setTimeout(goOn, 2000));
  void Promise.all([ready, Promise.race([closed, patience])]).then(begin);
  let close = () => {};
  closed = new Promise<void>(resolve => {
    close = resolve;
  });
  return close;
}

/** Holds every screen back until the stored state is there, or a signed-in user would see a guest's app for a moment. */
export function Root() {
  const [isReady, setReady] = useState(false);
  const width = useScreenWidth();
  useEffect(() => {
    noteWindow();
    const close = inPlaceOfOther(() => setReady(true));
    const watching = AppState.addEventListener('change', next => {
      if (next !== 'active') void persistor.flush();
    });
    return () => {
      watching.remove();
      close();
    };
  }, []);
  return (
    <GestureHandlerRootView style={[styles.root, { width }]} onTouchStart={noteTouch}>
      <Provider store={store}>{isReady && <Body />}</Provider>
    </GestureHandlerRootView>
  );
}

function Body() {
  useEffect(() => {
    const timer = setTimeout(() => {
      void SplashScreen.hideAsync();
      void removeCopies();
      if (Platform.OS === 'ios') void trackingTransparency.requestTrackingPermission();
    }, 300);
    return () => clearTimeout(timer);
  }, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.fill}>
      <StatusBar style="dark" />
      <LayerHost>
        <NavigationRoot />
        <VerifiedJobSheet />
        <FlashJobSheet />
        <AppUpdateNoticeModal />
        <AudioHandler ref={audioHandlerRef} />
        <ModalSelectMode />
        <ModalGiveMedal />
        <SatisfactionPlyxModal />
        <DevPage />
      </LayerHost>
      <AppMessages />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, maxWidth: '100%', marginHorizontal: 'auto', overflow: 'hidden' },
  fill: { flex: 1 },
});
