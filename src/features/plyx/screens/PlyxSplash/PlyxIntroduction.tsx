import { LinearGradient } from 'expo-linear-gradient';
import { Image, type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { images } from '#/services/images';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Step } from '#/UIComponents/Step';
import { sideways } from '#/UIComponents/sideways';

type PlyxIntroductionProps = {
  onJoin: () => void;
  /** Without it there is only the way in. */
  onLater?: () => void;
};

export function PlyxIntroduction({ onJoin, onLater }: PlyxIntroductionProps) {
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Image source={images.plyx.logo} style={styles.logo} resizeMode="contain" aria-label="Plyx" />
          <AppText style={styles.title} role="heading">
            {'Trải nghiệm\nphiên bản nâng cấp'}
          </AppText>
          <AppText style={styles.text}>Velka mời bạn tham nền tảng dành riêng cho ứng viên Pro.</AppText>
        </View>
        <Slides />
      </ScrollView>
      <View style={styles.buttons}>
        <Button title="Tham gia ngay" onPress={onJoin} />
        {onLater && <Button title="Để sau" kind="text" onPress={onLater} textStyle={{ color: ColorEnum.white }} />}
      </View>
    </SafeAreaView>
  );
}

const slides = [
  {
    picture: images.plyx.carousel1,
    title: 'Việc làm đa dạng,\nchọn lọc kỹ lưỡng',
    text: 'Nơi tổng hợp các công việc chọn lọc, độc quyền',
  },
  {
    picture: images.plyx.carousel2,
    title: 'Được nhà tuyển dụng\nchủ động liên hệ',
    text: 'Trải nghiệm cảm giác nhà tuyển dụng ứng tuyển bạn',
  },
  {
    picture: images.plyx.carousel3,
    title: 'Trải nghiệm sử dụng\nkhác biệt',
    text: 'Đặc quyền sử dụng những tính năng dành riêng cho ứng viên Pro',
  },
];

const margin = 16;
const gap = 10;
const width = verticalScale(268);
const interval = width + gap;

function Slides() {
  const progress = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    progress.set(contentOffset.x / interval);
  });
  return (
    <View style={styles.carousel}>
      <Animated.ScrollView
        {...sideways}
        snapToInterval={interval}
        decelerationRate="fast"
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.slides}
      >
        {slides.map(slide => (
          <Slide key={slide.title} {...slide} />
        ))}
      </Animated.ScrollView>
      <View style={styles.steps}>
        {slides.map(({ title }, index) => (
          <Step key={title} progress={progress} index={index} size={9} />
        ))}
      </View>
    </View>
  );
}

const Slide = ({ picture, title, text }: { picture: ImageRequireSource; title: string; text: string }) => (
  <LinearGradient colors={[ColorEnum.darkGreen100, ColorEnum.backgroundPlyxHg]} style={styles.slide}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <AppText style={styles.slideTitle}>{title}</AppText>
    <AppText style={styles.text}>{text}</AppText>
  </LinearGradient>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-evenly', gap: 16, paddingVertical: 12 },
  head: { alignItems: 'center', gap: 8, paddingHorizontal: 40 },
  logo: { width: 150, height: 52, marginBottom: 8 },
  title: { textAlign: 'center', fontSize: moderateScale(20), lineHeight: moderateScale(28), fontWeight: '700', color: ColorEnum.white },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray200 },
  carousel: { gap: 16 },
  // The last slide comes to rest at the left edge like the others.
  slides: { gap, paddingLeft: margin, paddingRight: screenWidth - width - margin },
  slide: { width, minHeight: verticalScale(342), alignItems: 'center', gap: 8, padding: 16, borderRadius: 16 },
  picture: { height: verticalScale(174), aspectRatio: 118 / 87, marginBottom: 8 },
  slideTitle: { textAlign: 'center', fontSize: 16, lineHeight: 22, fontWeight: '600', color: ColorEnum.white },
  steps: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  buttons: { gap: 4, paddingHorizontal: margin, paddingVertical: 12 },
});
