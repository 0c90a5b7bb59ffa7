import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { cancelAnimation, interpolate, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { RoundButton } from '#/UIComponents/RoundButton';

/** A finger pulls a job aside, over and over. */
export function SwipeToUnSaveGuide() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(1, { duration: 1500 }), -1));
    return () => cancelAnimation(progress);
  }, [progress]);
  const card = useAnimatedStyle(() => ({ width: interpolate(progress.get(), [0, 1], [0.48, 0.28], 'clamp') * screenWidth }));
  const hand = useAnimatedStyle(() => ({ left: interpolate(progress.get(), [0, 1], [0.45, 0.25], 'clamp') * screenWidth }));
  return (
    <View style={styles.content}>
      <View>
        <Image source={images.guideline.mobile} style={styles.phone} />
        <View style={styles.row}>
          <SvgIcon name="trash" size={18} color={ColorEnum.danger} />
        </View>
        <Animated.View style={[styles.row, styles.card, card]}>
          <View style={styles.logo} />
          <View style={styles.lines}>
            <View style={styles.line} />
            <View style={[styles.line, styles.shortLine]} />
          </View>
        </Animated.View>
        <Animated.Image source={images.guideline.hand} style={[styles.hand, hand]} />
      </View>
      {/* Longer, it would push the button off the screen. */}
      <AppText style={styles.text} maxFontSizeMultiplier={1.2}>
        {'Dùng ngón tay kéo từ phải qua trái\nđể bỏ một tin tuyển dụng'}
      </AppText>
      <RoundButton title="Đã hiểu" onPress={() => Actions.pop()} backgroundColor={ColorEnum.main} style={styles.button} />
    </View>
  );
}

// The second job on the phone's picture, which is 675 wide.
const phone = screenWidth * 0.6;
const unit = phone / 675;
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  phone: { width: phone, height: 1368 * unit },
  row: {
    position: 'absolute',
    top: 438 * unit,
    left: 53 * unit,
    width: screenWidth * 0.5,
    height: 172 * unit,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 14,
    borderRadius: 8,
    backgroundColor: ColorEnum.gray50,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 10,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ColorEnum.gray300,
    backgroundColor: ColorEnum.white,
    overflow: 'hidden',
  },
  logo: { width: 36, height: 36, borderRadius: 8, backgroundColor: ColorEnum.green100 },
  lines: { flex: 1, gap: 8 },
  line: { height: 6, borderRadius: 3, backgroundColor: ColorEnum.gray300 },
  shortLine: { width: '60%', backgroundColor: ColorEnum.gray100 },
  hand: { position: 'absolute', top: 480 * unit, width: 24, height: 30 },
  text: { textAlign: 'center', fontSize: 16, lineHeight: 24, color: ColorEnum.white },
  button: { minWidth: 140 },
});
