import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Input } from '#/UIComponents/Form/Input';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** The bar over every block of a CV. Its title is that of the block in the CV, and can be written where the template allows it. */
export function BlockEditorHeader({
  title,
  editable = true,
  invalid,
  placeholder,
  onChangeTitle,
  onCancel,
  onSave,
  onUpdate,
}: BlockEditorHeaderProps) {
  const action = onSave ?? onUpdate;
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <Touchable aria-label="Quay lại" onPress={onCancel} style={styles.back}>
          <VectorIcon kind="light" name="arrow-left" size={20} color={ColorEnum.gray700} />
        </Touchable>
      </View>
      {editable ? (
        <Input
          aria-label="Tiêu đề mục"
          value={title}
          onChangeText={onChangeTitle}
          placeholder={placeholder}
          returnKeyType="done"
          style={[styles.title, styles.input, invalid && styles.invalid]}
        />
      ) : (
        <AppText role="heading" level={1} numberOfLines={2} style={styles.title}>
          {title}
        </AppText>
      )}
      <View style={[styles.side, styles.right]}>
        {action && (
          <Touchable onPress={action} style={styles.action}>
            <AppText style={styles.actionText}>{onSave ? 'Lưu' : 'Cập nhật'}</AppText>
          </Touchable>
        )}
      </View>
    </View>
  );
}
type BlockEditorHeaderProps = {
  title: string;
  editable?: boolean;
  invalid?: boolean;
  placeholder?: string;
  onChangeTitle?: (title: string) => void;
  onCancel: () => void;
  /** "Lưu" */
  onSave?: () => void;
  /** "Cập nhật", unless there is something to save */
  onUpdate?: () => void;
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: ColorEnum.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral20,
  },
  // Both sides are equally wide, so the title stands in the middle.
  side: { minWidth: 60 },
  right: { alignItems: 'flex-end' },
  back: { width: 32, height: 32, justifyContent: 'center' },
  action: { minHeight: 32, justifyContent: 'center' },
  actionText: { fontSize: 14, fontWeight: '600', color: ColorEnum.main },
  title: { flex: 1, minWidth: 0, textAlign: 'center', fontSize: 16, fontWeight: '600', color: ColorEnum.gray700 },
  input: {
    minHeight: 36,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.transparent,
    backgroundColor: ColorEnum.neutral10,
    fontFamily: 'Inter-SemiBold',
    fontWeight: 'normal',
  },
  invalid: { borderColor: ColorEnum.red50 },
});
