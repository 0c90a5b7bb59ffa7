import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { screenHeight, statusBarHeight } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { TourStep } from '#/UIComponents/Tour';

/** Tells which edition is on and leads to the other one. Needs a tour around it. */
export function SwitchModeHeader() {
  const dispatch = useAppDispatch();
  const ownAvatar = useAppSelector(state => state.profileState.profileOnlineInfo.profile?.avatar);
  const accountAvatar = useAppSelector(state => state.userState.info?.profile?.avatar);
  const choose = () => {
    trackingEvent(gaEvents.PRESS_BUTTON_SWITCH_MODE);
    dispatch(uiActions.setShowModalSelectMode({ value: true }));
  };
  return (
    <View style={styles.header}>
      <View style={styles.filler} />
      <TourStep name="switch_mode" order={1} radius={6}>
        <View style={styles.bar}>
          <Touchable aria-label="Tài khoản" hitSlop={4} onPress={() => Actions.AccountSettings()} style={styles.ring}>
            <FallbackImage source={{ uri: ownAvatar || accountAvatar }} fallbackPic={images.profile.default_avatar} style={styles.avatar} />
          </Touchable>
          <Touchable aria-label="Phiên bản cao cấp" hitSlop={0} onPress={choose} style={styles.mode}>
            <LinearGradient colors={[ColorEnum.backgroundPlyxHg, ColorEnum.white, ColorEnum.backgroundPlyxHg]} style={styles.divider} />
            <Image source={images.plyx.logoWithoutText} style={styles.logo} resizeMode="contain" />
            <AppText style={styles.label} numberOfLines={2}>
              Phiên bản cao cấp
            </AppText>
            <SvgIcon name="arrowDown" size={20} color={ColorEnum.main} />
          </Touchable>
        </View>
      </TourStep>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: statusBarHeight + 12, paddingHorizontal: 16 },
  // Seen while the page is pulled down.
  filler: { position: 'absolute', right: 0, bottom: 0, left: 0, height: screenHeight, backgroundColor: ColorEnum.backgroundPlyx },
  bar: { flexDirection: 'row', alignItems: 'center', borderRadius: 6, backgroundColor: ColorEnum.backgroundPlyxHg },
  ring: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 6,
    marginLeft: 8,
    borderRadius: 20,
    backgroundColor: ColorEnum.main,
  },
  avatar: { width: 36, height: 36, borderRadius: 18, backgroundColor: ColorEnum.white },
  mode: { flex: 1, minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12 },
  divider: { width: 2, height: 33 },
  logo: { width: 80, height: 30 },
  label: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.white },
});
