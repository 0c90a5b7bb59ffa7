import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { PickedFile } from '#/platform/documents';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { FormError } from '#/UIComponents/Form/FormError';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { isCVFile } from '../../cvSources';

type CVFileFieldProps = {
  file?: PickedFile;
  error?: string;
  onPick: () => void;
  onRemove: () => void;
  /** Drawn inside the card of the file */
  children?: ReactNode;
};

/** A CV from the phone. As long as the picked file cannot be sent, the box above it takes another one. */
export function CVFileField({ file, error, onPick, onRemove, children }: CVFileFieldProps) {
  const hasContent = Boolean(file?.size);
  return (
    <View style={styles.column}>
      {!isCVFile(file) && (
        <View style={styles.field}>
          <UploadCVDropBox onPress={onPick} invalid={Boolean(error) && !hasContent} />
          {!hasContent && <FormError message={error} />}
        </View>
      )}
      {file && (
        <UploadedFileCard file={file} onRemove={onRemove}>
          {hasContent && <FormError message={error} />}
          {children}
        </UploadedFileCard>
      )}
    </View>
  );
}

/** Opens the document picker of its owner. */
const UploadCVDropBox = ({ onPress, invalid }: { onPress: () => void; invalid?: boolean }) => (
  <Touchable hitSlop={0} onPress={onPress} style={[styles.box, invalid && styles.invalid]}>
    <Image source={images.icon_upload} style={styles.picture} />
    <AppText style={styles.title}>Nhấn để tải lên</AppText>
    <AppText style={styles.hint}>
      Hỗ trợ định dạng .doc, .docx, pdf có kích thước dưới <AppText style={styles.limit}>5MB</AppText>
    </AppText>
  </Touchable>
);

type UploadedFileCardProps = { file: Pick<PickedFile, 'name' | 'size'>; onRemove: () => void; children?: ReactNode };

const UploadedFileCard = ({ file, onRemove, children }: UploadedFileCardProps) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <VectorIcon kind="solid" name="file-lines" size={28} color={ColorEnum.main} />
      <View style={styles.fill}>
        <AppText style={styles.name} numberOfLines={1}>
          {file.name}
        </AppText>
        <AppText style={styles.size}>{sizeText(file.size)}</AppText>
      </View>
      <Touchable aria-label="Xóa tệp" onPress={onRemove}>
        <VectorIcon kind="regular" name="xmark" size={18} color={ColorEnum.gray600} />
      </Touchable>
    </View>
    {children}
  </View>
);

const units = ['B', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** 1536 bytes are "2KB". */
function sizeText(size: number) {
  if (!size) return '0B';
  const unit = Math.floor(Math.log(size) / Math.log(1024));
  return `${Math.round(size / 1024 ** unit)}${units[unit]}`;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { gap: 12 },
  field: { gap: 4 },
  box: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: ColorEnum.main,
    backgroundColor: ColorEnum.accentPrimary10,
  },
  invalid: { borderColor: ColorEnum.red50 },
  picture: { width: 40, height: 40 },
  title: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  hint: { textAlign: 'center', fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  limit: { fontSize: 12, lineHeight: 18, fontWeight: '600', color: ColorEnum.gray600 },

  card: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.neutral10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  size: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
});
