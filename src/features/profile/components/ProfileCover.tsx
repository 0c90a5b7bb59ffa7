import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { useAppSelector } from '#/services/store/hooks';
import { FallbackImage } from '#/UIComponents/FallbackImage';

type ProfileCoverProps = {
  /** How far the page below is scrolled */
  scroll: SharedValue<number>;
  /** Where in the scrolling the cover is at its darkest */
  darkestAt: number;
  avatarStyle: AnimatedStyle<ViewStyle>;
  /** Drawn on the avatar, and moves with it */
  avatarButton?: ReactNode;
  children?: ReactNode;
};

/** The user's cover with the avatar half over it. It lies over the top of a page, which scrolls away beneath it. */
export function ProfileCover({ scroll, darkestAt, avatarStyle, avatarButton, children }: ProfileCoverProps) {
  const profile = useAppSelector(state => state.profileState.profileOnlineInfo.profile);
  const shade = useAnimatedStyle(() => ({ opacity: interpolate(scroll.get(), [0, darkestAt], [0, 0.6], 'clamp') }));
  return (
    <View style={styles.layer}>
      <FallbackImage source={{ uri: profile?.cover }} fallbackPic={images.home_background_title} style={styles.cover} />
      <Animated.View style={[styles.cover, styles.shade, shade]} />
      {children}
      <Animated.View style={[styles.avatarBox, avatarStyle]}>
        <FallbackImage source={{ uri: profile?.avatar }} fallbackPic={images.defaultAvatar} style={styles.avatar} />
        {avatarButton}
      </Animated.View>
    </View>
  );
}

const [coverHeight, avatarSize] = [100, 100];
/** How high the cover and the avatar are together. */
ProfileCover.height = 150;
ProfileCover.avatarSize = avatarSize;

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, height: 150, pointerEvents: 'box-none' },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: coverHeight },
  shade: { backgroundColor: 'black', pointerEvents: 'none' },
  avatarBox: { position: 'absolute', top: 0, left: 0, width: avatarSize, height: avatarSize, pointerEvents: 'box-none' },
  avatar: {
    width: avatarSize,
    height: avatarSize,
    borderRadius: avatarSize / 2,
    borderWidth: 3,
    borderColor: ColorEnum.white,
    backgroundColor: ColorEnum.white,
  },
});
