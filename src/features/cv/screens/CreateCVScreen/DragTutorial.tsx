import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ColorEnum } from '#/services/colors';
import { configs, screenWidth } from '#/services/configs';
import { images } from '#/services/images';
import { isFirstTime } from '#/services/utilities/firstTime';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

const { HAS_SHOWN_NEW_CV_TUTORIAL } = configs.constant;

/** Grows out of the lower corner, once on every phone. */
export function DragTutorial() {
  const [isShown, setShown] = useState(false);
  const size = useSharedValue(0);
  const panel = useAnimatedStyle(() => ({ width: size.get(), height: size.get() }));
  useEffect(() => {
    const show = async () => {
      if (!(await isFirstTime(HAS_SHOWN_NEW_CV_TUTORIAL))) return;
      setShown(true);
      size.set(withSpring(screenWidth, { stiffness: 230, damping: 22, mass: 1 }));
    };
    void show();
  }, [size]);
  const close = () =>
    size.set(
      withTiming(0, { duration: 300 }, () => {
        'worklet';
        scheduleOnRN(setShown, false);
      }),
    );
  if (!isShown) return null;
  return (
    <Animated.View style={[styles.panel, panel]}>
      <View style={styles.content}>
        <AppText style={styles.text} maxFontSizeMultiplier={1.2}>
          <AppText style={styles.strong}>Thay đổi bố cục</AppText>
          {' trong CV bằng cách '}
          <AppText style={styles.strong}>nhấn giữ</AppText>
          {' một mục trong 1 giây rồi kéo thả lên xuống'}
        </AppText>
        <View style={styles.pictures}>
          <Image source={images.guideline.cvLayout0} style={styles.picture} />
          <Image source={images.guideline.cvLayout1} style={styles.picture} />
        </View>
        <Touchable hitSlop={10} onPress={close} style={styles.button}>
          <AppText style={styles.buttonText}>Đã hiểu</AppText>
        </Touchable>
      </View>
    </Animated.View>
  );
}

const picture = screenWidth * 0.24;
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderTopLeftRadius: 200,
    backgroundColor: `${ColorEnum.main}E6`,
    overflow: 'hidden',
  },
  // As wide as the open panel, so that no line breaks anew while it grows.
  content: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: screenWidth,
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 48,
    paddingBottom: 20,
  },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.white },
  strong: { fontWeight: 'bold', color: ColorEnum.white },
  pictures: { flexDirection: 'row', gap: 16 },
  picture: { width: picture, height: (picture * 190) / 150 },
  button: { paddingHorizontal: 24, paddingVertical: 8, borderWidth: 1, borderRadius: 20, borderColor: ColorEnum.white },
  buttonText: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ColorEnum.white },
});
