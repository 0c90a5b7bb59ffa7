import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { trimAndRemoveMultipleSpace } from '#/services/utilities/text';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { fieldStyles } from './fieldStyles';

/** A link and the button that adds it. What was added leaves the field. */
export function LinkInput({ onAdd }: { onAdd?: (text: string) => void }) {
  const [text, setText] = useState('');
  const add = () => {
    const link = trimAndRemoveMultipleSpace(text);
    if (!link) return;
    onAdd?.(link);
    setText('');
  };
  return (
    <View style={[fieldStyles.box, styles.row]}>
      <TextInput
        aria-label="Nhập link"
        placeholder="Nhập link"
        placeholderTextColor={ColorEnum.neutral30}
        selectionColor={ColorEnum.main}
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        value={text}
        onChangeText={setText}
        onSubmitEditing={add}
        style={[fieldStyles.input, styles.input]}
      />
      <Touchable onPress={add} style={styles.button}>
        <AppText style={styles.add}>Thêm</AppText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 6 },
  // Without the least width, browsers keep an input wider than a narrow row.
  input: { flex: 1, minWidth: 0, minHeight: 38 },
  button: { minHeight: 28, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 4, backgroundColor: ColorEnum.neutral10 },
  add: { fontSize: 12, fontWeight: '600', color: ColorEnum.neutral50 },
});
