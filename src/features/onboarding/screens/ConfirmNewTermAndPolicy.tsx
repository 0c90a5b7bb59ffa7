import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useEffect, useState } from 'react';
import { Image, ImageBackground, Platform, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { userActions } from '#/features/user/state/userState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { moderateScale } from '#/services/scaling';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** The terms have changed: the app goes on with the user's consent only. */
export function ConfirmNewTermAndPolicy() {
  const dispatch = useAppDispatch();
  const [hasAgreed, setAgreed] = useState(false);
  useEffect(() => trackingEvent(gaEvents.VIEW_UPDATE_TERMS_MODAL), []);
  const confirm = () => {
    trackingEvent(gaEvents.AGREE_UPDATE_TERMS);
    dispatch(userActions.confirmNewPolicy({ agreement: 1 }));
  };
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar style="dark" />
      <Banner />
      <Notice />
      <View style={styles.footer}>
        <Agreement isGiven={hasAgreed} onPress={() => setAgreed(!hasAgreed)} />
        <Button title="Xác nhận" size="medium" disabled={!hasAgreed} onPress={confirm} style={styles.button} />
      </View>
    </SafeAreaView>
  );
}

const Banner = () => (
  <ImageBackground source={images.banner_update_term_policy} style={styles.banner} imageStyle={styles.bannerPicture} resizeMode="cover">
    <View style={styles.bannerTexts}>
      <Image source={images.velkaLogoWhite} style={styles.logo} resizeMode="contain" aria-label="Velka" />
      <AppText style={styles.heading} role="heading" maxFontSizeMultiplier={1.3}>
        {'Thông báo: \nCập nhật Điều khoản dịch vụ và Chính sách bảo mật'}
      </AppText>
    </View>
    <Image source={images.mimzo_tablet} style={styles.mascot} resizeMode="contain" />
  </ImageBackground>
);

/** Fades out at its foot until the user starts to read, to show that there is more. */
function Notice() {
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
  });
  const fading = useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), [0, 160], [1, 0], 'clamp') }));
  return (
    <View style={styles.notice}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.noticeContent}
      >
        <Paragraph>
          Velka xử lý dữ liệu cá nhân của bạn để kết nối người tìm việc với doanh nghiệp, và tôn trọng quyền riêng tư của bạn theo quy định
          của pháp luật Việt Nam.
        </Paragraph>
        <Paragraph>
          Chúng tôi cập nhật Điều khoản dịch vụ và Chính sách bảo mật theo nghị định mới nhất của Chính phủ về bảo vệ dữ liệu cá nhân.
        </Paragraph>
        <Paragraph>Nội dung cập nhật gồm:</Paragraph>
        <Bullet>Các loại dữ liệu cá nhân được thu thập</Bullet>
        <Bullet>Mục đích và cách thức Velka xử lý dữ liệu cá nhân</Bullet>
        <Bullet>Quyền và nghĩa vụ đối với dữ liệu được thu thập</Bullet>
        <Paragraph>Mời bạn đọc toàn văn tại:</Paragraph>
        <BulletLink title="Điều khoản dịch vụ" onPress={Actions.Term} />
        <BulletLink title="Chính sách bảo mật" onPress={Actions.Policy} />
        <Paragraph>Việc đồng ý với nội dung cập nhật là điều kiện để bạn tiếp tục sử dụng dịch vụ.</Paragraph>
        <Paragraph>Vui lòng đọc kỹ và xác nhận bên dưới.</Paragraph>
        <Paragraph>
          Nếu cần hỗ trợ, bạn có thể gọi {configs.support.hotline} (giờ hành chính) hoặc gửi email đến{' '}
          <AppText style={styles.highlight}>{configs.support.email}</AppText>.
        </Paragraph>
        <Paragraph>
          {'Trân trọng,\n'}
          <AppText style={styles.highlight}>{configs.support.company}</AppText>
        </Paragraph>
      </Animated.ScrollView>
      <Animated.View style={[styles.fade, fading]}>
        <LinearGradient colors={['#FFFFFF00', ColorEnum.white]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

const Paragraph = ({ children }: { children: ReactNode }) => <AppText style={styles.text}>{children}</AppText>;

const Bullet = ({ children }: { children: ReactNode }) => (
  <View style={styles.bullet}>
    <View style={styles.dot} />
    <AppText style={[styles.text, styles.fill]}>{children}</AppText>
  </View>
);

const BulletLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable role="link" hitSlop={0} onPress={onPress}>
    <Bullet>
      <AppText style={styles.highlight}>{title}</AppText>
    </Bullet>
  </Touchable>
);

const TermsLink = () => (
  <AppText role="link" style={styles.highlight} onPress={Actions.Term}>
    Điều khoản dịch vụ
  </AppText>
);
const PolicyLink = () => (
  <AppText role="link" style={styles.highlight} onPress={Actions.Policy}>
    Chính sách bảo mật
  </AppText>
);

/** The whole row flips the tick but for the links. Screen readers get box and links one by one. */
const Agreement = ({ isGiven, onPress }: { isGiven: boolean; onPress: () => void }) => (
  <Touchable role="none" accessible={false} tabIndex={-1} activeOpacity={1} hitSlop={0} onPress={onPress} style={styles.agreement}>
    <Touchable
      role="checkbox"
      aria-checked={isGiven}
      aria-label="Tôi đã đọc và đồng ý"
      hitSlop={12}
      onPress={onPress}
      style={[styles.box, isGiven && styles.ticked]}
    >
      {isGiven && <SvgIcon name="check" size={14} color={ColorEnum.white} />}
    </Touchable>
    <AppText style={[styles.text, styles.fill]} maxFontSizeMultiplier={1.6}>
      Tôi đã đọc và đồng ý với <TermsLink /> và <PolicyLink /> của Velka
    </AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  fill: { flex: 1 },

  banner: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 168,
    marginHorizontal: 16,
    marginTop: 8,
    paddingLeft: 16,
    paddingRight: 8,
  },
  bannerPicture: { ...configs.commonStyles.ground, borderRadius: 16 },
  bannerTexts: { flex: 1, alignSelf: 'flex-start', gap: 8, paddingVertical: 16 },
  logo: { width: 75, height: 32 },
  heading: { fontSize: moderateScale(16, 0.9), lineHeight: moderateScale(22, 0.9), fontWeight: '600', color: ColorEnum.white },
  mascot: { width: 103, height: 132 },

  notice: {
    flex: 1,
    marginHorizontal: 16,
    marginTop: 16,
    borderRadius: 16,
    backgroundColor: ColorEnum.accentPrimary10,
    overflow: 'hidden',
  },
  noticeContent: { padding: 16, gap: 12 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  highlight: { fontWeight: '500', color: ColorEnum.main },
  bullet: { flexDirection: 'row', gap: 8, marginTop: -4, paddingLeft: 8 },
  dot: { width: 5, height: 5, marginTop: 9, borderRadius: 3, backgroundColor: ColorEnum.main },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 42, pointerEvents: 'none' },

  footer: { gap: 12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: Platform.OS === 'ios' ? 32 : 12 },
  agreement: { flexDirection: 'row', gap: 12 },
  box: {
    width: 24,
    height: 24,
    borderWidth: 1.5,
    borderRadius: 6,
    borderColor: ColorEnum.gray300,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.main },
  button: { alignSelf: 'center', width: 180 },
});
