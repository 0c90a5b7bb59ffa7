import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions, type ScreenProps } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { AppText } from '#/UIComponents/AppText';
import { BelowFold } from '#/UIComponents/BelowFold';
import { CoverStatusBar } from '#/UIComponents/CoverStatusBar';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { AppVersionLine } from '../../components/AppVersionLine';
import { askToSignOut } from '../../components/accountActions';
import { AccountSectionTitle } from './AccountSectionTitle';
import { AccountToolList } from './AccountToolList';
import { GuestCard, HeaderBand, headerRange, ProfileCard } from './HeaderCard';
import { JobPreferences } from './JobPreferences';
import { JobSearchManagement } from './JobSearchManagement';
import { JobSeekingStatus } from './JobSeekingStatus';
import { AccountSettingLinks, PolicySupportLinks } from './SettingLinks';

/** The account tab of the basic version. */
export function AccountSettingNormal({ turnOnFindJobSuccess }: ScreenProps<'AccountSettings'>) {
  const profile = useAppSelector(state => state.userState.info?.profile);
  // A member who uses the basic version may go back to Plyx.
  const canSwitch = useAppSelector(({ userSeniorState }) => userSeniorState.isPlyx && !userSeniorState.proMode);
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
  });
  return (
    <View style={styles.page}>
      <CoverStatusBar offset={offset} until={headerRange / 2} />
      <Animated.ScrollView
        // The header of a guest stays where it is, that of a user shrinks.
        key={profile ? 'user' : 'guest'}
        stickyHeaderIndices={profile ? undefined : [0]}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <HeaderBand offset={offset} />
        {canSwitch && <EditionSwitch />}
        {profile && (
          <>
            <JobPreferences />
            <AccountSectionTitle title="Quản lý hồ sơ" />
            <JobSeekingStatus hasTurnedOn={turnOnFindJobSuccess} />
          </>
        )}
        <BelowFold>
          <AccountSectionTitle title="Quản lý tìm việc" />
          <JobSearchManagement />
          <NearbyJobsBanner />
          <View style={styles.separator} />
          <AccountSectionTitle title="Tiện ích" />
          <AccountToolList />
          <View style={styles.separator} />
          {profile && (
            <>
              <AccountSectionTitle title="Cài đặt tài khoản" />
              <AccountSettingLinks />
              <View style={styles.separator} />
            </>
          )}
          <AccountSectionTitle title="Chính sách và hỗ trợ" />
          <PolicySupportLinks />
          <Footer isSignedIn={Boolean(profile)} />
        </BelowFold>
      </Animated.ScrollView>
      {profile ? <ProfileCard profile={profile} offset={offset} /> : <GuestCard />}
    </View>
  );
}

function EditionSwitch() {
  const dispatch = useAppDispatch();
  const choose = () => {
    trackingEvent(gaEvents.PRESS_BUTTON_SWITCH_MODE);
    dispatch(uiActions.setShowModalSelectMode({ value: true }));
  };
  return (
    <Touchable onPress={choose} hitSlop={0} style={styles.edition}>
      <Image source={images.logo} style={styles.logo} resizeMode="contain" />
      <AppText style={styles.editionName}>Phiên bản cơ bản</AppText>
      <SvgIcon name="arrowDown" size={14} color={ColorEnum.gray500} />
    </Touchable>
  );
}

function NearbyJobsBanner() {
  const open = () => {
    trackingEvent(gaEvents.VIEW_NEARBY_JOB);
    Actions.MapScreen();
  };
  return (
    <Touchable onPress={open} hitSlop={0} aria-label="Việc làm quanh bạn" style={styles.banner}>
      <Image source={images.bannerLocation} style={styles.bannerPicture} resizeMode="cover" />
    </Touchable>
  );
}

const Footer = ({ isSignedIn }: { isSignedIn: boolean }) => (
  <View style={styles.footer}>
    <AppVersionLine />
    {isSignedIn && (
      <Touchable onPress={askToSignOut} style={styles.signOut}>
        <Image source={images.settings.logout} style={styles.signOutIcon} />
        <AppText style={styles.signOutLabel}>Đăng xuất</AppText>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  content: { paddingBottom: 24 },
  edition: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginHorizontal: 16,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: ColorEnum.neutral10,
  },
  logo: { width: 56, height: 24 },
  editionName: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  banner: { marginTop: 12, alignSelf: 'center', width: moderateScale(343), aspectRatio: 3.0625, borderRadius: 12, overflow: 'hidden' },
  bannerPicture: { width: '100%', height: '100%' },
  separator: { height: verticalScale(8), marginTop: 16, backgroundColor: ColorEnum.neutral10 },
  footer: { gap: 16, paddingHorizontal: 16, paddingTop: 16 },
  signOut: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    borderRadius: 24,
    backgroundColor: ColorEnum.red100,
  },
  signOutIcon: { width: 20, height: 20 },
  signOutLabel: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.danger },
});
