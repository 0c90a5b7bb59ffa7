import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { parseDateCVUpload } from '#/services/utilities/time';
import { timeText } from '#/services/utilities/timeText';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { profileCV, setPrimary } from '../library';
import { MenuButton, StarButton } from './CVListItem';

/** The online profile, which also serves as a CV. */
export function OnlineProfileCard({ onPressMenu }: { onPressMenu: () => void }) {
  const profile = useAppSelector(state => state.profileState.profileOnlineInfo.profile);
  if (!profile) return null;
  const { cv_id, is_primary, updated_at, avatar, name, position } = profile;
  return (
    <View style={styles.card}>
      <Touchable hitSlop={0} aria-label="Velka Profile" onPress={() => Actions.ProfileOnline()}>
        <View style={styles.head}>
          <Image source={images.profile.profile_black_cover} style={styles.cover} />
          <FallbackImage source={{ uri: avatar }} fallbackPic={images.profile.default_avatar} style={styles.avatar} />
          <View style={styles.fill}>
            <AppText style={styles.name} numberOfLines={1}>
              {name}
            </AppText>
            {position ? (
              <AppText style={styles.position} numberOfLines={1}>
                {position}
              </AppText>
            ) : null}
          </View>
        </View>
        <AppText style={styles.date} numberOfLines={1}>
          {timeText(parseDateCVUpload(updated_at))}
        </AppText>
      </Touchable>
      <StarButton isPrimary={is_primary} onPress={() => !is_primary && cv_id && setPrimary(profileCV(profile))} style={styles.star} />
      <MenuButton title="Velka Profile" onPress={onPressMenu} style={styles.menu} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { borderWidth: 1, borderRadius: 8, borderColor: ColorEnum.neutral20, backgroundColor: ColorEnum.white, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 96, paddingLeft: 16, paddingRight: 52 },
  cover: configs.commonStyles.ground,
  avatar: { width: 64, height: 64, borderRadius: 32, borderWidth: 2, borderColor: ColorEnum.white },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.white },
  position: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.white },
  date: { minHeight: 40, paddingLeft: 12, paddingRight: 48, fontSize: 12, lineHeight: 40, fontWeight: '400', color: ColorEnum.gray500 },
  star: { position: 'absolute', top: 10, right: 10 },
  menu: { position: 'absolute', right: 10, bottom: 8 },
});
