import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { storage } from '#/platform/storage';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { reset } from '#/services/navigation';
import { useIncomingLinks } from '#/services/navigation/incomingLinks';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { navActions } from '#/services/store/navState';
import { AppText } from '#/UIComponents/AppText';
import { announce } from '#/UIComponents/announce';
import { Carousel, type CarouselHandle } from '#/UIComponents/Carousel';
import { Touchable } from '#/UIComponents/Touchable';
import { CarouselItem, measureSlide, type Slide } from '../components/CarouselItem';
import { GuestButtons } from '../components/GuestButtons';
import { NextButton } from '../components/NextButton';
import { StepDots } from '../components/StepDots';

const slides: Slide[] = [
  {
    title: 'Việc làm xứng tầm',
    description: 'Thăng tiến nhanh, công việc hấp dẫn, thu nhập xứng tầm',
    picture: images.intro.intro1,
  },
  {
    title: 'Cá nhân hoá trải nghiệm',
    description: 'Sử dụng công nghệ AI dự đoán, cá nhân hoá việc làm',
    picture: images.intro.intro3,
  },
  {
    title: 'Đồng hành cùng bạn trên hành trình sự nghiệp',
    description: 'Tìm kiếm, kết nối, xây dựng thành công',
    picture: images.intro.intro2,
  },
];

const last = slides.length - 1;

/** The first thing a new user sees. A guest who has seen it before gets the ways in instead of the tour's buttons. */
export function Introduces() {
  const isReturning = useAppSelector(state => state.navState.showIntroFirstTime);
  const dispatch = useAppDispatch();
  const carousel = useRef<CarouselHandle>(null);
  const progress = useSharedValue(0);
  const [slide, setSlide] = useState(0);
  const [room, setRoom] = useState<{ width: number; height: number }>();
  useVisitReport(isReturning);
  useIncomingLinks();

  const finish = () => {
    storage.setItem(AsyncStorageKeyEnum.IS_SHOW_INTRO, 'OK').catch(() => {});
    dispatch(navActions.hideIntro());
    reset('AuthScreen');
  };
  const next = () => {
    if (progress.get() >= last - 0.5) finish();
    else carousel.current?.next();
  };
  const turnTo = (index: number) => {
    setSlide(index);
    if (index !== slide) announce(`${slides[index].title}. ${slides[index].description}`);
  };
  const measures = room && measureSlide(room);
  return (
    <ImageBackground source={images.intro.splash} style={styles.page} imageStyle={styles.picture} resizeMode="cover">
      <StatusBar style="light" />
      <Image source={images.intro.ellipseDecor} style={styles.ellipses} />
      <Image source={images.intro.arrowDecor} style={styles.arrows} />
      <Animated.View entering={FadeIn.duration(500)} style={styles.fill}>
        <SafeAreaView style={styles.fill}>
          <View style={styles.top}>
            {!isReturning && (
              <Touchable onPress={finish}>
                <AppText style={styles.skip}>Bỏ qua</AppText>
              </Touchable>
            )}
          </View>
          <View style={styles.fill} onLayout={({ nativeEvent: { layout } }) => setRoom({ width: layout.width, height: layout.height })}>
            {room && measures && (
              <>
                <Carousel
                  ref={carousel}
                  data={slides}
                  width={room.width}
                  height={room.height}
                  progress={progress}
                  onSnapToItem={turnTo}
                  renderItem={({ item, index }) => <CarouselItem slide={item} index={index} progress={progress} measures={measures} />}
                />
                <StepDots count={slides.length} progress={progress} top={measures.dots} />
              </>
            )}
          </View>
          <View style={styles.bottom}>
            {isReturning ? (
              <GuestButtons onSignIn={finish} />
            ) : (
              <NextButton last={last} isLast={slide === last} progress={progress} onPress={next} />
            )}
          </View>
        </SafeAreaView>
      </Animated.View>
    </ImageBackground>
  );
}

function useVisitReport(isReturning: boolean) {
  const [event] = useState(isReturning ? gaEvents.ONBOARD_RETURN : gaEvents.ONBOARD_NEW);
  useEffect(() => trackingEvent(event), [event]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.gray900 },
  picture: { width: '100%', height: '100%' },
  fill: { flex: 1 },
  ellipses: { position: 'absolute', top: 12, right: -56, width: 180, height: 180 },
  arrows: { position: 'absolute', bottom: 96, left: -24, width: 120, height: 120 },
  top: { height: 48, paddingHorizontal: 20, alignItems: 'flex-end', justifyContent: 'center' },
  skip: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.green40 },
  bottom: { paddingHorizontal: 24, paddingTop: 12, paddingBottom: 20 },
});
