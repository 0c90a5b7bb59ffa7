import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useScreenWidth } from '#/platform/screen';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { Glyph } from '#/UIComponents/Glyph';
import { Touchable } from '#/UIComponents/Touchable';
import { profileActions } from '../../state/profileState';
import { PictureSheet } from '../PictureSheet';
import { ProfileCover } from '../ProfileCover';

/** The user's two pictures, each with a button that changes it at once. */
export function EditableCover({ scroll }: { scroll: SharedValue<number> }) {
  const dispatch = useAppDispatch();
  const [changing, setChanging] = useState<'avatar' | 'cover'>();
  const avatarLeft = (useScreenWidth() - ProfileCover.avatarSize) / 2;
  const shrink = useAnimatedStyle(() => ({ transform: [{ scale: shrunk(scroll.get()) }] }));
  const avatar = useAnimatedStyle(() => ({
    transform: [
      { translateX: avatarLeft },
      { translateY: interpolate(scroll.get(), [0, 75], [50, 0], 'clamp') },
      { scale: shrunk(scroll.get()) },
    ],
  }));
  const close = () => setChanging(undefined);
  return (
    <>
      <ProfileCover
        scroll={scroll}
        darkestAt={scrollEnd}
        avatarStyle={avatar}
        avatarButton={
          <View style={styles.onAvatar}>
            <RoundGlyph label="Cập nhật ảnh đại diện hồ sơ" name="icon-cam" onPress={() => setChanging('avatar')} />
          </View>
        }
      >
        <Animated.View style={[styles.left, shrink]}>
          <RoundGlyph label="Quay lại" name="icon-back" onPress={() => Actions.pop()} />
        </Animated.View>
        <Animated.View style={[styles.right, shrink]}>
          <RoundGlyph label="Cập nhật ảnh bìa hồ sơ" name="icon-cam" onPress={() => setChanging('cover')} />
        </Animated.View>
      </ProfileCover>
      <PictureSheet
        open={changing === 'avatar'}
        onClose={close}
        title="Cập nhật ảnh đại diện hồ sơ"
        onTake={picture => dispatch(profileActions.updateProfileAvatar({ avatar: picture }))}
      />
      <PictureSheet
        open={changing === 'cover'}
        onClose={close}
        title="Cập nhật ảnh bìa hồ sơ"
        ratio="721/248"
        onTake={picture => dispatch(profileActions.updateProfileCover({ cover: picture }))}
      />
    </>
  );
}

const RoundGlyph = ({ label, name, onPress }: { label: string; name: string; onPress: () => void }) => (
  <Touchable aria-label={label} hitSlop={6} onPress={onPress} style={styles.button}>
    <Glyph name={name} size={20} color={configs.mainColor} />
  </Touchable>
);

const scrollEnd = 150;
function shrunk(offset: number) {
  'worklet';
  return interpolate(offset, [0, scrollEnd], [1, 0.8], 'clamp');
}

const styles = StyleSheet.create({
  left: { position: 'absolute', top: 60, left: 16 },
  right: { position: 'absolute', top: 60, right: 16 },
  onAvatar: { position: 'absolute', right: 0, bottom: 0 },
  button: {
    ...configs.commonStyles.boxShadow,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: ColorEnum.white,
  },
});
