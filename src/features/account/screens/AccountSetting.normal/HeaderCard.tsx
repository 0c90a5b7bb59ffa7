import { type ReactNode, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AccountProfile } from '#/features/user/model';
import { ColorEnum } from '#/services/colors';
import { CARD_SHADOW } from '#/services/configs';
import { images } from '#/services/images';
import { UserLevelEnum } from '#/services/levels';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { AvatarActions } from './AvatarActions';

/** The way of scrolling over which the card becomes a bar. */
export const headerRange = verticalScale(128);
const fadedAt = verticalScale(50);
const goneAt = verticalScale(84);
/** What the card measures open and as a bar. An animated style can use numbers only: it runs where `verticalScale` cannot be called. */
const open = {
  height: verticalScale(126),
  width: moderateScale(343),
  top: verticalScale(76),
  ring: verticalScale(84),
  badge: verticalScale(32),
};
const bar = { height: verticalScale(56), width: moderateScale(375), ring: verticalScale(40) };

const userLevelColor = {
  [UserLevelEnum.Graduate]: ColorEnum.orange500,
  [UserLevelEnum.Junior]: ColorEnum.lightBlue500,
  [UserLevelEnum.Middle]: ColorEnum.lightBlue500,
  [UserLevelEnum.Senior]: ColorEnum.main,
};
const useRingColor = () => userLevelColor[useAppSelector(state => state.userState.userLevel) ?? UserLevelEnum.Junior];

/** The ground of the card. It leaves room for the part of the card that hangs over its edge. */
export function HeaderBand({ offset }: { offset: SharedValue<number> }) {
  const isGuest = useAppSelector(state => !state.userState.info?.profile);
  const fading = useAnimatedStyle(() => ({
    opacity: isGuest ? 1 : interpolate(offset.get(), [0, headerRange / 2, headerRange], [1, 0.8, 0], 'clamp'),
  }));
  return (
    <View style={styles.ground}>
      <Animated.View style={[styles.band, fading]}>
        <Image source={images.headerBg} resizeMode="cover" style={styles.picture} />
      </Animated.View>
    </View>
  );
}

export function GuestCard() {
  return (
    <View style={[styles.card, styles.openCard]}>
      <View style={[styles.ring, styles.openRing, { borderColor: useRingColor() }]}>
        <FallbackImage source={{}} fallbackPic={images.accountDefaultAvatar} style={styles.avatar} />
        <View style={[styles.badge, styles.openBadge]}>
          <SvgIcon name="camera" size={16} color={ColorEnum.white} />
        </View>
      </View>
      <View style={styles.texts}>
        <AppText style={styles.name}>Vui lòng đăng nhập</AppText>
        <Pill title="Đăng nhập" onPress={() => Actions.reset('AuthScreen')} />
      </View>
    </View>
  );
}

/** Who is signed in. Scrolling turns the card into a bar at the top with a small picture and the name. */
export function ProfileCard({ profile, offset }: { profile: AccountProfile; offset: SharedValue<number> }) {
  const { top } = useSafeAreaInsets();
  const [isChangingAvatar, setChangingAvatar] = useState(false);
  const card = useAnimatedStyle(() => {
    const between = (start: number, end: number) => interpolate(offset.get(), [0, headerRange], [start, end], 'clamp');
    return {
      height: between(open.height, bar.height + top),
      width: between(open.width, bar.width),
      top: between(open.top, 0),
      paddingTop: between(0, top),
      borderRadius: between(16, 0),
    };
  });
  const ring = useAnimatedStyle(() => {
    const between = (start: number, end: number) => interpolate(offset.get(), [0, headerRange], [start, end], 'clamp');
    const size = between(open.ring, bar.ring);
    return { width: size, height: size, padding: between(2.5, 0), borderWidth: between(1.5, 0) };
  });
  const badge = useAnimatedStyle(() => {
    const size = interpolate(offset.get(), [0, headerRange], [open.badge, 0], 'clamp');
    return { width: size, height: size };
  });
  const shrinking = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(offset.get(), [0, headerRange], [1, 0], 'clamp') }],
  }));
  return (
    <Animated.View style={[styles.card, card]}>
      <Animated.View style={[styles.ring, { borderColor: useRingColor() }, ring]}>
        <FallbackImage source={{ uri: profile.avatar }} fallbackPic={images.accountDefaultAvatar} style={styles.avatar} />
        <Passing offset={offset} style={[styles.badge, badge]}>
          <Touchable aria-label="Cập nhật ảnh đại diện" onPress={() => setChangingAvatar(true)} style={styles.badgePress}>
            <SvgIcon name="camera" size={16} color={ColorEnum.white} />
          </Touchable>
        </Passing>
      </Animated.View>
      <View style={styles.texts}>
        <AppText style={styles.name} numberOfLines={1} role="heading">
          {profile.fullname}
        </AppText>
        <Passing offset={offset}>
          <AppText style={styles.code}>Mã ứng viên: {profile.user_id}</AppText>
        </Passing>
        {!profile.is_email_verified && (
          <Passing offset={offset} style={shrinking}>
            <Pill title="Xác thực tài khoản" onPress={Actions.VerifyEmail} />
          </Passing>
        )}
      </View>
      <AvatarActions open={isChangingAvatar} onClose={() => setChangingAvatar(false)} />
    </Animated.View>
  );
}

/** What the bar has no room for: it fades while its place closes, and then it leaves the layout. */
function Passing({ offset, style, children }: PassingProps) {
  const passing = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, fadedAt], [1, 0], 'clamp'),
    maxHeight: interpolate(offset.get(), [0, goneAt], [60, 0], 'clamp'),
    display: offset.get() >= goneAt ? 'none' : 'flex',
  }));
  return <Animated.View style={[style, passing]}>{children}</Animated.View>;
}
type PassingProps = { offset: SharedValue<number>; style?: StyleProp<AnimatedStyle<ViewStyle>>; children: ReactNode };

const Pill = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.pill}>
    <AppText style={styles.pillLabel}>{title}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  ground: { paddingBottom: verticalScale(80), backgroundColor: ColorEnum.white },
  band: { width: moderateScale(375), height: verticalScale(128), backgroundColor: ColorEnum.headerBackground },
  picture: { width: '100%', height: '100%' },
  card: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    backgroundColor: ColorEnum.white,
    ...CARD_SHADOW,
    shadowOpacity: 0.1,
  },
  openCard: { top: verticalScale(76), width: moderateScale(343), height: verticalScale(126), borderRadius: 16 },
  ring: { borderRadius: 100, borderStyle: 'solid' },
  openRing: { width: verticalScale(84), height: verticalScale(84), padding: 2.5, borderWidth: 1.5 },
  avatar: { flex: 1, borderRadius: 100 },
  badge: { position: 'absolute', right: -4, bottom: -4, borderRadius: 100, overflow: 'hidden', backgroundColor: ColorEnum.gray700 },
  openBadge: { alignItems: 'center', justifyContent: 'center', width: verticalScale(32), height: verticalScale(32) },
  badgePress: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  code: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  pill: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 100,
    backgroundColor: ColorEnum.main,
  },
  pillLabel: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: ColorEnum.white },
});
