import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { ProfileAttachment } from '../model';

type AttachmentCardProps = { attachment?: ProfileAttachment; onEdit: () => void; onRemove: () => void };

/** An attachment in the editor of its item: pictures as tiles, everything with an address as rows. */
export function AttachmentCard({ attachment, onEdit, onRemove }: AttachmentCardProps) {
  const { type, title, description, url, image_url } = attachment ?? {};
  const buttons = (
    <>
      <RoundIcon label="Chỉnh sửa" onPress={onEdit}>
        <VectorIcon kind="regular" name="pen" size={14} color={ColorEnum.gray700} />
      </RoundIcon>
      <RoundIcon label="Xóa" onPress={onRemove}>
        <VectorIcon kind="regular" name="trash" size={14} color={ColorEnum.gray700} />
      </RoundIcon>
    </>
  );
  if (type === 'image') {
    if (!image_url) return null;
    return (
      <View style={styles.tile}>
        <FallbackImage source={{ uri: image_url }} style={styles.picture} />
        <View style={styles.foot}>
          <View style={styles.texts}>
            <AppText numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
            {Boolean(description) && (
              <AppText numberOfLines={1} style={styles.description}>
                {description}
              </AppText>
            )}
          </View>
          {buttons}
        </View>
      </View>
    );
  }
  if (!url) return null;
  return (
    <View style={styles.row}>
      {image_url ? <FallbackImage source={{ uri: image_url }} style={styles.preview} /> : <View style={styles.preview} />}
      <AppText numberOfLines={1} style={styles.url}>
        {url}
      </AppText>
      {buttons}
    </View>
  );
}

const RoundIcon = ({ label, onPress, children }: { label: string; onPress: () => void; children: ReactNode }) => (
  <Touchable aria-label={label} onPress={onPress} hitSlop={{ top: 10, bottom: 10, left: 3, right: 3 }} style={styles.button}>
    {children}
  </Touchable>
);

const edge = { borderWidth: 1, borderColor: ColorEnum.neutral20, borderRadius: 8 } as const;
const styles = StyleSheet.create({
  tile: { ...edge, width: 180, overflow: 'hidden' },
  picture: { height: 120 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 52, padding: 8 },
  texts: { flex: 1 },
  title: { fontSize: 13, lineHeight: 18 },
  description: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  row: { ...edge, flexDirection: 'row', alignItems: 'center', gap: 6, padding: 8 },
  preview: { width: 56, height: 32, borderRadius: 4, backgroundColor: ColorEnum.neutral20 },
  url: { flex: 1, marginHorizontal: 2, fontSize: 13, lineHeight: 18 },
  button: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14, backgroundColor: ColorEnum.neutral10 },
});
