import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { Actions, type ModalProps } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { isWebAddress } from '#/services/utilities/links';
import { AboveKeyboard } from '#/UIComponents/AboveKeyboard';
import { AppText } from '#/UIComponents/AppText';
import { Backdrop } from '#/UIComponents/Backdrop';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { WebPage } from '#/UIComponents/WebPage';
import type { WebPageHandle } from '#/UIComponents/webPageModel';
import { BrowserMenu } from './BrowserMenu';
import { BrowserToolbar } from './BrowserToolbar';

export const ViewBlogPost = ({ link }: ModalProps<'ViewBlogPost'>) => (isWebAddress(link) ? <Browser link={link} /> : <Refusal />);

/** Only pages of the web show inside the app. */
function Refusal() {
  useEffect(() => {
    utilities.showMessage('Không mở được url');
    Actions.pop();
  }, []);
  return null;
}

/** A web page in a sheet, with a small browser's toolbar. */
function Browser({ link }: { link: string }) {
  const page = useRef<WebPageHandle>(null);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [isLoading, setLoading] = useState(true);
  const [progress, setProgress] = useState(0);
  const [place, setPlace] = useState({ url: link, isShown: false, canGoBack: false, canGoForward: false });
  const { tint, leave } = useTint();
  return (
    <View style={styles.screen}>
      <Animated.View style={[StyleSheet.absoluteFill, tint]} />
      {Platform.OS === 'ios' && <View style={styles.grabber} />}
      <AboveKeyboard style={styles.sheet}>
        <BrowserToolbar
          url={place.isShown ? place.url : ''}
          progress={isLoading ? progress : undefined}
          onClose={leave}
          onBack={place.canGoBack ? () => page.current?.goBack() : undefined}
          onForward={place.canGoForward ? () => page.current?.goForward() : undefined}
          onMenu={() => setMenuOpen(!isMenuOpen)}
        />
        <View style={styles.page}>
          {progress <= 0.5 && <AppText style={styles.waiting}>Đang tải nội dung...</AppText>}
          <WebPage
            ref={page}
            url={link}
            onLoadStart={() => setLoading(true)}
            onProgress={setProgress}
            onLoadEnd={() => setLoading(false)}
            onHistory={setPlace}
            // Never fully opaque: see `WebPage`.
            style={{ opacity: progress * 0.99 }}
          />
          {isMenuOpen && <Backdrop onPress={() => setMenuOpen(false)} />}
        </View>
        <RoomBelow />
        <BrowserMenu open={isMenuOpen} url={place.url} onClose={() => setMenuOpen(false)} />
      </AboveKeyboard>
    </View>
  );
}

/** The screen below darkens once the sheet has come up, and brightens before it goes. */
function useTint() {
  const shown = useSharedValue(0);
  const navigation = useNavigation();
  // The system's back action may have closed the sheet meanwhile.
  const close = () => {
    if (navigation.isFocused()) Actions.pop();
  };
  useEffect(() => {
    shown.set(withDelay(350, withTiming(1, { duration: 300 })));
  }, [shown]);
  const tint = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(shown.get(), [0, 1], ['rgba(0, 0, 0, 0.0)', 'rgba(0, 0, 0, 0.5)']),
  }));
  const leave = () =>
    shown.set(
      withTiming(0, { duration: 100 }, finished => {
        'worklet';
        if (finished) scheduleOnRN(close);
      }),
    );
  return { tint, leave };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  grabber: {
    position: 'absolute',
    top: statusBarHeight + 4,
    zIndex: 1,
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    backgroundColor: ColorEnum.neutral10,
  },
  sheet: {
    flex: 1,
    marginTop: statusBarHeight,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: ColorEnum.white,
    overflow: 'hidden',
  },
  page: { flex: 1 },
  waiting: {
    position: 'absolute',
    top: '40%',
    alignSelf: 'center',
    fontSize: 16,
    fontWeight: '700',
    color: ColorEnum.gray400,
  },
});
