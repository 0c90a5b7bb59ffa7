import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { trimAndRemoveMultipleSpace as tidy } from '#/services/utilities/text';
import { FormKit } from '#/UIComponents/Form/FormKit';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { ActionDialog, DialogButtons } from './ActionDialog';

type FormProps = { onClose: () => void; defaultInput?: string; onConfirm: (name: string) => void };

export const ModalRenameCV = ({ open, ...form }: FormProps & { open: boolean }) => (
  <ActionDialog open={open} onClose={form.onClose} title="Đổi tên">
    <RenameForm {...form} />
  </ActionDialog>
);

/** Begins anew with each opening. */
function RenameForm({ onClose, defaultInput = '', onConfirm }: FormProps) {
  const [text, setText] = useState(defaultInput);
  const submit = () => {
    const name = tidy(text);
    if (name) onConfirm(name);
    else onClose();
  };
  return (
    <>
      <View style={styles.field}>
        <FormKit.FormLabel label="Tên CV" required />
        <View>
          <FormKit.FormInput
            aria-label="Tên CV"
            value={text}
            onChangeText={setText}
            autoFocus
            returnKeyType="done"
            onSubmitEditing={submit}
            inputStyle={styles.input}
          />
          {text !== '' && (
            <Touchable onPress={() => setText('')} aria-label="Xóa nội dung" style={styles.clear}>
              <VectorIcon kind="regular" name="xmark" size={10} color={ColorEnum.gray600} />
            </Touchable>
          )}
        </View>
      </View>
      <DialogButtons action="Đổi tên" onPress={submit} onCancel={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  input: { paddingRight: 40 },
  clear: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorEnum.neutral20,
  },
});
