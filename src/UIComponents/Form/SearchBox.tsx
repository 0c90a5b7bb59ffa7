import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { SvgIcon } from '../Icon';
import { Touchable } from '../Touchable';
import { fieldStyles } from './fieldStyles';
import { Input } from './Input';
import { useTypingPause } from './useTypingPause';

/** Tells what was typed once the typing pauses, and at once that the field was cleared. */
export function SearchBox({ startText = '', onSearch, autoFocus = false, ...input }: SearchBoxProps) {
  const [text, setText] = useState(startText);
  const [isFocused, setFocused] = useState(autoFocus);
  const search = useTypingPause(300, onSearch);
  const type = (typed: string) => {
    setText(typed);
    search.type(typed);
  };
  const clear = () => {
    search.cancel();
    setText('');
    onSearch('');
  };
  return (
    <View style={[fieldStyles.box, fieldStyles.row, styles.box, isFocused && styles.focused]}>
      <SvgIcon name="search" size={20} color={ColorEnum.gray400} />
      <Input
        {...input}
        autoFocus={autoFocus}
        autoCorrect={false}
        value={text}
        onChangeText={type}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={fieldStyles.inputInRow}
      />
      {text !== '' && (
        <Touchable onPress={clear} aria-label="Xóa nội dung tìm kiếm">
          <SvgIcon name="circleClose" size={20} color={ColorEnum.gray400} />
        </Touchable>
      )}
    </View>
  );
}
type SearchBoxProps = Pick<TextInputProps, 'keyboardType' | 'autoFocus'> & {
  placeholder: string;
  startText?: string;
  onSearch: (keyword: string) => void;
};

const styles = StyleSheet.create({
  box: { minHeight: 44, borderRadius: 8 },
  focused: { borderColor: ColorEnum.main },
});
