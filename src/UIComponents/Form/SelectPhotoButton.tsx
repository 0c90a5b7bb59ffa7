import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PickedPicture } from '#/platform/pictures';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { PhotoSheet } from '../PhotoSheet';
import { Touchable } from '../Touchable';
import { VectorIcon } from '../VectorIcon';

export type SelectPhotoButtonProps = {
  /** Of the sheet */
  title?: string;
  onPickedFile?: (picture: PickedPicture) => void;
};

/** Takes or picks a picture and lets the user crop it. */
export function SelectPhotoButton({ title = 'Chọn ảnh', onPickedFile }: SelectPhotoButtonProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Touchable onPress={() => setOpen(true)} activeOpacity={0.9} hitSlop={2} style={styles.button}>
        <VectorIcon kind="regular" name="image" size={16} color={ColorEnum.neutral50} />
        <AppText style={styles.text}>Chọn ảnh</AppText>
      </Touchable>
      <PhotoSheet open={open} onClose={() => setOpen(false)} title={title} onTake={picture => onPickedFile?.(picture)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: ColorEnum.neutral10,
  },
  text: { fontSize: 14, fontWeight: '600', color: ColorEnum.neutral50 },
});
