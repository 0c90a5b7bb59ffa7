import type { ReactNode } from 'react';
import { Image, type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { emptyImages } from '#/UIComponents/emptyImages';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { ProfileAttachment } from '../model';

export const ProfileCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.card, style]}>{children}</View>
);

type ProfileSectionProps = {
  title: string;
  /** What the section holds, inside its texts */
  noun: string;
  emptyText?: string;
  isEmpty: boolean;
  /** Opens the editor for something new, or for the whole section. */
  onAdd: () => void;
  icon?: 'plus' | 'pen';
  /** The button at the top stays beside the one that an empty section offers. */
  keepsButton?: boolean;
  children?: ReactNode;
};

/** What all sections of the profile look like: a card with its items, or an invitation to add the first. */
export function ProfileSection({ title, noun, emptyText, isEmpty, onAdd, icon, keepsButton = false, children }: ProfileSectionProps) {
  return (
    <ProfileCard>
      <ProfileSectionHeader title={title} icon={icon} hideIcon={isEmpty && !keepsButton} onPress={onAdd} />
      {isEmpty ? (
        <>
          <ProfileEmptyBlock text={emptyText ?? `Chưa có thông tin ${noun}`} />
          <ProfileAddButton text={`Thêm ${noun}`} onPress={onAdd} />
        </>
      ) : (
        children
      )}
    </ProfileCard>
  );
}

type ProfileSectionHeaderProps = { title: string; icon?: 'plus' | 'pen'; hideIcon?: boolean; onPress: () => void };

const ProfileSectionHeader = ({ title, icon = 'plus', hideIcon, onPress }: ProfileSectionHeaderProps) => (
  <View style={styles.header}>
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    {!hideIcon && (
      <Touchable
        aria-label={`${icon === 'plus' ? 'Thêm' : 'Sửa'}: ${title.trim()}`}
        hitSlop={6}
        onPress={() => onPress()}
        style={styles.round}
      >
        <VectorIcon kind="regular" name={icon} size={16} color={ColorEnum.gray700} />
      </Touchable>
    )}
  </View>
);

const ProfileEmptyBlock = ({ text }: { text: string }) => (
  <View style={styles.empty}>
    <Image source={emptyImages.empty_outline_2} style={styles.emptyPicture} resizeMode="contain" />
    <AppText style={styles.emptyText}>{text}</AppText>
  </View>
);

const ProfileAddButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable hitSlop={2} onPress={() => onPress()} style={styles.add}>
    <AppText style={styles.addText}>{text}</AppText>
  </Touchable>
);

type ProfileItemProps = {
  /** Before the texts */
  picture?: ReactNode;
  title?: string;
  titleLines?: number;
  /** Empty ones take no room. */
  details?: (string | null | undefined)[];
  /** Long texts are cut: the title after two lines, the details after one. */
  isBrief?: boolean;
  /** Picture and pen stand at half height. */
  isCentered?: boolean;
  attachments?: ProfileAttachment[] | null;
  /** After everything else, in a darker colour */
  note?: string;
  onPress: () => void;
};

/** A row that opens the editor of what it shows. */
export const ProfileItem = ({
  picture,
  title,
  isBrief = false,
  titleLines = isBrief ? 2 : undefined,
  details = [],
  isCentered = false,
  attachments,
  note,
  onPress,
}: ProfileItemProps) => (
  <Touchable hitSlop={0} onPress={onPress} style={[styles.item, isCentered && styles.centered]}>
    {picture}
    <View style={styles.texts}>
      <AppText style={styles.itemTitle} numberOfLines={titleLines}>
        {title}
      </AppText>
      {details.filter(Boolean).map((detail, index) => (
        <AppText key={`${index} ${detail}`} style={styles.detail} numberOfLines={isBrief ? 1 : undefined}>
          {detail}
        </AppText>
      ))}
      {attachments?.[0] && <FallbackImage source={{ uri: attachments[0].image_url }} style={styles.attachment} />}
      {note !== undefined && <AppText style={styles.note}>{note}</AppText>}
    </View>
    <View style={[styles.pen, isCentered && styles.centeredPen]}>
      <VectorIcon kind="regular" name="pen" size={16} color={ColorEnum.gray500} />
    </View>
  </Touchable>
);

/** A built-in picture before the texts of an item */
export const ProfileItemPicture = ({ source, size }: { source: ImageRequireSource; size: number }) => (
  <View style={styles.square}>
    <Image source={source} style={{ width: size, height: size }} resizeMode="contain" />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.white, boxShadow: '0px 1px 6px rgba(33, 47, 63, 0.08)' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  round: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16, backgroundColor: ColorEnum.neutral10 },
  empty: { alignItems: 'center', gap: 8 },
  emptyPicture: { width: 129, height: 129 },
  emptyText: { textAlign: 'center', fontSize: 14, lineHeight: 22, color: ColorEnum.gray500 },
  add: {
    alignSelf: 'center',
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 100,
    backgroundColor: ColorEnum.neutral10,
  },
  addText: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '600' },

  item: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.neutral100 },
  centered: { alignItems: 'center' },
  texts: { flex: 1, gap: 4 },
  itemTitle: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  detail: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  attachment: { width: 112, height: 63, marginVertical: 4, borderRadius: 8, backgroundColor: ColorEnum.neutral20 },
  note: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray700 },
  pen: { alignSelf: 'flex-end', width: 32, height: 32, margin: -4, alignItems: 'center', justifyContent: 'center' },
  centeredPen: { alignSelf: 'center' },
  square: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: ColorEnum.white },
});
