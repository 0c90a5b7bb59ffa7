import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { trimAndRemoveMultipleSpace as tidy } from '#/services/utilities/text';
import { FormKit } from '#/UIComponents/Form/FormKit';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { ActionDialog } from './ActionDialog';

type ModalRenameCVProps = { open: boolean; onClose: () => void; defaultInput?: string; onConfirm: (name: string) => void };

export function ModalRenameCV({ open, onClose, defaultInput = '', onConfirm }: ModalRenameCVProps) {
  const [typed, setTyped] = useState<string>();
  const text = typed ?? defaultInput;
  const submit = () => {
    const name = tidy(text);
    if (name) onConfirm(name);
    else onClose();
  };
  return (
    <ActionDialog open={open} onClose={onClose} onHidden={() => setTyped(undefined)} title="Đổi tên" action="Đổi tên" onAction={submit}>
      <View style={styles.field}>
        <FormKit.FormLabel label="Tên CV" required />
        <View>
          <FormKit.FormInput
            aria-label="Tên CV"
            value={text}
            onChangeText={setTyped}
            autoFocus
            returnKeyType="done"
            onSubmitEditing={submit}
            inputStyle={styles.input}
          />
          {text !== '' && (
            <Touchable onPress={() => setTyped('')} aria-label="Xóa nội dung" style={styles.clear}>
              <VectorIcon kind="regular" name="xmark" size={10} color={ColorEnum.gray600} />
            </Touchable>
          )}
        </View>
      </View>
    </ActionDialog>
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
