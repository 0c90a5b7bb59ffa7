import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { trimAndRemoveMultipleSpace } from '#/services/utilities/text';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { fieldStyles } from './fieldStyles';
import { Input } from './Input';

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
      <Input
        placeholder="Nhập link"
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        value={text}
        onChangeText={setText}
        onSubmitEditing={add}
        style={fieldStyles.inputInRow}
      />
      <Touchable onPress={add} style={styles.button}>
        <AppText style={styles.add}>Thêm</AppText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 6 },
  button: { minHeight: 28, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 4, backgroundColor: ColorEnum.neutral10 },
  add: { fontSize: 12, fontWeight: '600', color: ColorEnum.neutral50 },
});
