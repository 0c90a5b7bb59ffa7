import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenWidth } from '#/platform/screen';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { confirmDelete } from '#/services/utilities/feedback';
import { AppText } from '#/UIComponents/AppText';
import { AutoSizeImage } from '#/UIComponents/AutoSizeImage';
import { Glyph } from '#/UIComponents/Glyph';
import { NavBar } from '#/UIComponents/NavBar';
import { RoundButton } from '#/UIComponents/RoundButton';
import { Touchable } from '#/UIComponents/Touchable';
import type { ProfileSection } from '../../model';
import { knowsProfile, profileActions } from '../../state/profileState';
import type { AnyItem } from '../editors/itemForm';
import { ProfilePending } from '../ProfilePending';
import { useProfileList } from '../sections/useProfileList';
import { type Block, blocks } from './blocks';

/** The items of a section, and all that can be done with them. `form` is the key of the route. */
export function BlockList({ section, form }: { section: ProfileSection; form: string }) {
  const dispatch = useAppDispatch();
  const { title, noun, picture, openForm, drawCard, columns }: Block = blocks[section];
  const items: AnyItem[] = useProfileList(section);
  const isKnown = useAppSelector(knowsProfile);
  const { bottom } = useSafeAreaInsets();

  const remove = (item: AnyItem, at: number) =>
    confirmDelete(`Bạn có chắc chắn muốn xóa thông tin ${noun} này không?`, () =>
      dispatch(profileActions.saveItem({ section, opened: { item, at, of: items.length }, form })),
    );
  return (
    <View style={configs.commonStyles.container}>
      <NavBar title={title} />
      <FlatList
        data={items}
        numColumns={columns}
        keyExtractor={({ id }, index) => String(id ?? index)}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }) =>
          drawCard(item, { onEdit: () => openForm(item, index), onDelete: () => remove(item, index) }, index)
        }
        ListEmptyComponent={
          isKnown ? (
            <BlockEmptyCard
              title={`Thông tin ${noun} đang trống, hãy cập nhật ngay thông tin ${noun} cho hồ sơ của bạn`}
              onPress={() => openForm()}
              image={picture}
            />
          ) : (
            <ProfilePending />
          )
        }
      />
      <BlockAddButton onPress={() => openForm()} bottom={24 + bottom} />
    </View>
  );
}

const BlockAddButton = ({ onPress, bottom }: { onPress: () => void; bottom: number }) => (
  <Touchable aria-label="Thêm mới" onPress={onPress} style={[styles.add, { bottom }]}>
    <Glyph name="icon-more-infomation" size={26} color={ColorEnum.white} />
  </Touchable>
);

function BlockEmptyCard({ title, onPress, image }: { title: string; onPress: () => void; image: Block['picture'] }) {
  const width = useScreenWidth();
  return (
    <View style={styles.empty}>
      <View style={styles.card}>
        <AppText style={styles.text}>{title}</AppText>
        <RoundButton title="Cập nhật" backgroundColor={configs.mainColor} onPress={onPress} style={styles.button} />
      </View>
      <AutoSizeImage localImage={image} width={width / 2} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The button never hides the last card.
  list: { paddingTop: 16, paddingBottom: 90 },
  add: {
    position: 'absolute',
    right: 16,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: configs.mainColor,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  empty: { alignItems: 'center', gap: 60, paddingHorizontal: 16 },
  card: {
    ...configs.commonStyles.boxShadow,
    alignSelf: 'stretch',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: ColorEnum.white,
  },
  text: { textAlign: 'center', fontSize: 15, lineHeight: 22, color: '#333' },
  button: { width: 120, minHeight: 40 },
});
