import type { ReactNode, Ref } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, screenWidth } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { FormError } from '#/UIComponents/Form/FormError';
import { Input } from '#/UIComponents/Form/Input';
import { Glyph } from '#/UIComponents/Glyph';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { NavBar } from '#/UIComponents/NavBar';
import { BlockFooter } from '../../components/blocks/BlockFooter';

/** The frame around the fields of one block of a cover letter. */
export function BlockForm({ title, onSave, children }: { title?: string; onSave: () => void; children: ReactNode }) {
  const isEdited = useAppSelector(({ clState }) => clState.clActionType === configs.cvActionType.EDIT);
  return (
    <View style={styles.screen}>
      <NavBar title={isEdited ? 'Sửa Cover Letter' : 'Tạo Cover Letter'} />
      <KeyboardScrollView
        contentContainerStyle={styles.body}
        footer={<BlockFooter title="Lưu" onPress={onSave} cancel={{ title: 'Hủy', onPress: () => Actions.pop(), kind: 'outline' }} />}
      >
        <CLBlockLabel text={title} />
        {children}
      </KeyboardScrollView>
    </View>
  );
}

const CLBlockLabel = ({ text }: { text?: string }) => (
  <View style={styles.label}>
    <AppText role="heading" numberOfLines={1} style={styles.labelText}>
      {text}
    </AppText>
  </View>
);

/** One line of a block. Its message comes once the field was left, and then follows the typing. */
export function CLField<Values extends FieldValues, Checked = Values>({ control, name, ...row }: CLFieldProps<Values, Checked>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <View style={styles.field}>
      <CLInputRow {...row} ref={field.ref} value={field.value ?? ''} onChangeText={field.onChange} onBlur={field.onBlur} />
      <FormError message={fieldState.error?.message} style={styles.error} />
    </View>
  );
}
type CLFieldProps<Values extends FieldValues, Checked> = CLInputRowProps & {
  control: Control<Values, unknown, Checked>;
  name: FieldPath<Values>;
};

const CLInputRow = ({ icon, hideBorderBottom, ...input }: CLInputRowProps & { ref?: Ref<TextInput> }) => (
  <View style={[styles.row, !hideBorderBottom && styles.line]}>
    <Glyph name={icon} size={30} color={ColorEnum.gray400} />
    <Input returnKeyType="done" {...input} style={styles.input} />
  </View>
);
type CLInputRowProps = Omit<TextInputProps, 'style'> & { icon: string; hideBorderBottom?: boolean };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  body: { gap: 12, padding: 16, paddingBottom: 60 },
  label: {
    height: 45,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: ColorEnum.neutral30,
  },
  labelText: { fontSize: 18, fontWeight: 'bold', color: ColorEnum.gray700 },
  field: { gap: 4 },
  error: { color: '#EA2027' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  line: { borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral20 },
  input: { flex: 1, minWidth: 0, minHeight: 44, fontSize: screenWidth < 360 ? 14 : 16, color: ColorEnum.gray700 },
});
