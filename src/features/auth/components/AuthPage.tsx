import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { moderateScale, verticalScale } from '#/services/scaling';
import { appTextStyle } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { KeyboardScrollView, type KeyboardScrollViewHandle } from '#/UIComponents/KeyboardScrollView';
import { Touchable } from '#/UIComponents/Touchable';
import { useKeyboardHeight } from '#/UIComponents/useKeyboardHeight';

/** The page of the forms that let somebody in. With `onBack` it shows an arrow. */
export function AuthPage({ title, onBack, children }: { title: string; onBack?: () => void; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardHeight() > 0;
  const form = useRef<KeyboardScrollViewHandle>(null);
  useEffect(() => {
    if (!isTyping) form.current?.scrollTo({ y: 0 });
  }, [isTyping]);
  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <Arrows isTyping={isTyping} />
      {onBack && (
        <Touchable aria-label="Quay lại" onPress={onBack} style={[styles.back, { top: top + 8 }]}>
          <SvgIcon name="arrowLeft" size={24} color={ColorEnum.gray700} />
        </Touchable>
      )}
      <KeyboardScrollView
        ref={form}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom + 88 }]}
      >
        <Image source={images.login.bottomLeftDecor} style={[styles.corner, styles.left]} />
        <Image source={images.login.bottomRightDecor} style={[styles.corner, styles.right]} />
        <Welcome title={title} isTyping={isTyping} />
        {children}
      </KeyboardScrollView>
    </View>
  );
}

const Arrows = ({ isTyping }: { isTyping: boolean }) => (
  <View style={[StyleSheet.absoluteFill, styles.behind]}>
    <Image source={images.login.arrowDecor} style={styles.arrows} />
    <LinearGradient colors={['#FFFFFF00', ColorEnum.white]} locations={[isTyping ? 0.2 : 0.5, 1]} style={styles.arrows} />
  </View>
);

/** Makes room for the fields while the keyboard is up. */
function Welcome({ title, isTyping }: { title: string; isTyping: boolean }) {
  const smallness = useSharedValue(0);
  useEffect(() => smallness.set(withTiming(isTyping ? 1 : 0, { duration: 300, easing: Easing.ease })), [isTyping, smallness]);
  const between = (large: number, small: number) => {
    'worklet';
    return interpolate(smallness.get(), [0, 1], [large, small]);
  };
  const logo = useAnimatedStyle(() => ({ height: between(sizes.logo, sizes.logo / 2), marginTop: between(sizes.above, 0) }));
  const welcome = useAnimatedStyle(() => ({ fontSize: between(sizes.text, sizes.smallText) }));
  const heading = useAnimatedStyle(() => ({ marginTop: between(sizes.between, sizes.between / 2) }));
  return (
    <View style={styles.welcome}>
      <Animated.Image source={images.logo} style={logo} resizeMode="contain" aria-label="Velka" />
      <Animated.Text style={[appTextStyle(styles.text), welcome]}>Chào mừng bạn đến với Velka</Animated.Text>
      <Animated.Text role="heading" style={[appTextStyle(styles.title), heading]}>
        {title}
      </Animated.Text>
    </View>
  );
}

const sizes = {
  above: verticalScale(40),
  logo: verticalScale(72),
  text: moderateScale(16),
  smallText: moderateScale(10),
  between: verticalScale(36),
};
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  content: { flexGrow: 1, paddingHorizontal: 24 },
  back: { position: 'absolute', zIndex: 1, left: 16, width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },

  behind: { pointerEvents: 'none' },
  arrows: { position: 'absolute', top: 0, left: 0, width: '100%', aspectRatio: 375 / 240 },
  corner: { position: 'absolute', bottom: 0, width: 150, height: 130, opacity: 0.6 },
  left: { left: 0 },
  right: { right: 0 },

  welcome: { alignItems: 'center' },
  text: { marginTop: 8, color: ColorEnum.gray600 },
  title: { fontSize: moderateScale(24), lineHeight: moderateScale(32), fontWeight: '700', marginBottom: verticalScale(20) },
});
