import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useScreenWidth } from '#/platform/screen';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { verticalScale } from '#/services/scaling';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { showConfirm } from '#/services/utilities/feedback';
import { AppText } from '#/UIComponents/AppText';
import { BackHeader } from '#/UIComponents/BackHeader';
import { Button } from '#/UIComponents/Button';
import { Carousel, type CarouselHandle } from '#/UIComponents/Carousel';
import { Step } from '#/UIComponents/Step';
import { profileActions } from '../../state/profileState';
import { ProfileOnboardingChooseCVSheet } from './ProfileOnboardingChooseCVSheet';
import { benefits, choice, introduction } from './steps';

/** Tells what the online profile is good for and creates it. Whoever has one is led on to it. */
export function ProfileOnboarding() {
  const { bottom } = useSafeAreaInsets();
  const hasProfile = useAppSelector(state => isSignedIn(state) && Boolean(state.profileState.profileOnlineInfo.profile));
  const isFocused = useIsFocused();
  useEffect(() => {
    if (hasProfile && isFocused) Actions.replace('ProfileOnline');
  }, [hasProfile, isFocused]);

  const [page, setPage] = useState<'introduction' | 'benefits' | 'choice'>('introduction');
  if (hasProfile) return <View style={styles.screen} />;
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <BackHeader title="Velka Profile" style={{ minHeight: 48 + statusBarHeight, paddingTop: statusBarHeight }} />
      {page === 'introduction' && (
        <>
          <Slide {...introduction} />
          <Footer title="Tìm hiểu ngay" onPress={() => setPage('benefits')} />
        </>
      )}
      {page === 'benefits' && <Benefits onDone={() => setPage('choice')} />}
      {page === 'choice' && (
        <Slide {...choice}>
          <Choices />
        </Slide>
      )}
    </View>
  );
}

const Footer = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <View style={styles.footer}>
    <Button title={title} onPress={onPress} />
  </View>
);

type SlideProps = { picture: ImageRequireSource; title: string; subtitle?: string; description?: string; children?: ReactNode };

const Slide = ({ picture, title, subtitle, description, children }: SlideProps) => (
  <ScrollView style={styles.fill} contentContainerStyle={styles.slide} bounces={false} showsVerticalScrollIndicator={false}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    {subtitle && <AppText style={styles.subtitle}>{subtitle}</AppText>}
    {description && <AppText style={styles.description}>{description}</AppText>}
    {children}
  </ScrollView>
);

function Benefits({ onDone }: { onDone: () => void }) {
  const slides = useRef<CarouselHandle>(null);
  const progress = useSharedValue(0);
  const [height, setHeight] = useState(0);
  const [isLast, setLast] = useState(false);
  const width = useScreenWidth();
  useAnimatedReaction(
    () => progress.get() >= benefits.length - 1.5,
    (now, before) => {
      if (now !== before) scheduleOnRN(setLast, now);
    },
  );
  return (
    <>
      <View style={styles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {height > 0 && (
          <Carousel
            ref={slides}
            data={benefits}
            width={width}
            height={height}
            progress={progress}
            renderItem={({ item, index }) => (
              <Fading progress={progress} index={index}>
                <Slide {...item} />
              </Fading>
            )}
          />
        )}
      </View>
      <View style={styles.steps}>
        {benefits.map(({ title }, index) => (
          <View key={title} style={styles.step}>
            <Step progress={progress} index={index} />
          </View>
        ))}
      </View>
      <Footer title={isLast ? 'Khởi tạo ngay' : 'Tiếp tục'} onPress={() => (isLast ? onDone() : slides.current?.next())} />
    </>
  );
}

/** Clear in its own place, gone a slide further. */
function Fading({ progress, index, children }: { progress: SharedValue<number>; index: number; children: ReactNode }) {
  const fading = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, Math.abs(progress.get() - index)) }));
  return <Animated.View style={[styles.fill, fading]}>{children}</Animated.View>;
}

function Choices() {
  const dispatch = useAppDispatch();
  const cvs = useAppSelector(state => state.userState.info?.['input-data']?.cvs) ?? [];
  const [isChoosing, setChoosing] = useState(false);
  return (
    <View style={styles.choices}>
      <Button title="Từ CV" kind="outline" onPress={() => (cvs.length > 0 ? setChoosing(true) : offerToCreateCV())} style={styles.fill} />
      <Button title="Từ đầu" onPress={() => dispatch(profileActions.initBlankProfile())} style={styles.fill} />
      <ProfileOnboardingChooseCVSheet
        open={isChoosing}
        listCVs={cvs.map(({ cv_id, title }) => ({ id: cv_id, name: title }))}
        onChoose={cv_id => dispatch(profileActions.initProfileFromCV({ cv_id }))}
        onClose={() => setChoosing(false)}
      />
    </View>
  );
}

const offerToCreateCV = () =>
  showConfirm('Thông báo', 'Chưa có CV nào, bạn có muốn tạo ngay một CV mới không?', 'Tạo CV', 'Để sau', () => Actions.SelectCVTemplate());

const pictureSize = verticalScale(300);
const styles = StyleSheet.create({
  fill: { flex: 1 },
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  slide: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  picture: { width: pictureSize, height: pictureSize },
  title: { marginTop: 8, textAlign: 'center', fontSize: 20, lineHeight: 28, fontWeight: '700' },
  subtitle: { textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.main },
  description: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  steps: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 8 },
  step: { borderRadius: 100, backgroundColor: ColorEnum.neutral20 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
  choices: { flexDirection: 'row', gap: 12, alignSelf: 'stretch', marginTop: 16 },
});
