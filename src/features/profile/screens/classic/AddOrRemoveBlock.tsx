import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { confirmDelete } from '#/services/utilities/feedback';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Glyph } from '#/UIComponents/Glyph';
import { NavBar } from '#/UIComponents/NavBar';
import { Touchable } from '#/UIComponents/Touchable';
import { blocks } from '../../components/classic/blocks';
import { ProfilePending } from '../../components/ProfilePending';
import type { OnlineProfile, ProfileSection } from '../../model';
import { listUpdates } from '../../state/listUpdates';
import { knowsProfile } from '../../state/profileState';

const isSection = (name: string): name is ProfileSection => Object.hasOwn(blocks, name);
const sections = Object.keys(blocks).filter(isSection);

function loadBlockFromProfile(profile?: OnlineProfile) {
  return sections.map(section => {
    const { title, icon, list } = blocks[section];
    return { section, title, icon, isHasData: Boolean(profile?.[section]?.length), screen: list };
  });
}

/** Leads to the list of every section, and empties whole sections. */
export function AddOrRemoveBlock() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.profileState.profileOnlineInfo.profile);
  const isKnown = useAppSelector(knowsProfile);
  const confirm = (title: string, section: ProfileSection) =>
    confirmDelete(`Bạn có chắc chắn muốn xóa "${title}" không?`, () => dispatch(listUpdates[section]([])));
  if (!isKnown) {
    return (
      <View style={configs.commonStyles.container}>
        <NavBar title="Hồ sơ trực tuyến" />
        <ProfilePending />
      </View>
    );
  }
  return (
    <View style={configs.commonStyles.container}>
      <NavBar title="Hồ sơ trực tuyến" />
      <ScrollView contentContainerStyle={styles.list}>
        <View style={styles.head}>
          <FallbackImage source={{ uri: profile?.avatar }} fallbackPic={images.defaultAvatar} style={styles.avatar} />
          <View style={styles.fill}>
            <AppText style={styles.name}>{profile?.name || 'CHƯA CẬP NHẬT TÊN'}</AppText>
            <AppText style={styles.position}>{profile?.position || 'Chưa cập nhật vị trí'}</AppText>
          </View>
        </View>
        {loadBlockFromProfile(profile).map(({ section, title, icon, isHasData, screen }) => {
          const color = isHasData ? configs.mainColor : '#333';
          return (
            <View key={section} style={styles.block}>
              <Touchable hitSlop={0} onPress={() => Actions.navigate(screen)} style={styles.opener}>
                <Glyph aria-hidden name={icon} size={32} color={color} />
                <AppText style={[styles.title, { color }]}>{title}</AppText>
              </Touchable>
              {isHasData && (
                <Touchable aria-label={`Xóa ${title}`} onPress={() => confirm(title, section)} style={styles.remove}>
                  <Glyph name="icon-delete" size={24} color={ColorEnum.red50} />
                </Touchable>
              )}
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { gap: 12, padding: 16, paddingBottom: 24 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: '#333' },
  position: { fontSize: 14, lineHeight: 20, color: ColorEnum.gray500 },
  block: { flexDirection: 'row', alignItems: 'center', minHeight: 52, borderRadius: 8, backgroundColor: ColorEnum.white },
  opener: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: 'bold' },
  remove: { padding: 14 },
});
