import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { Input } from '#/UIComponents/Form/Input';
import { useTypingPause } from '#/UIComponents/Form/useTypingPause';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type CompanySearchBarProps = {
  /** In place of going back. */
  onLeftButtonPress?: () => void;
  /** Hears a text once it has rested for `delay` milliseconds. */
  onChangeText: (text: string) => void;
  delay: number;
  onSubmit?: () => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
};

export function CompanySearchBar({
  onLeftButtonPress = () => Actions.pop(),
  onChangeText,
  delay,
  onSubmit,
  placeholder = 'Tên công ty',
  style,
}: CompanySearchBarProps) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const pause = useTypingPause(delay, onChangeText);
  // The empty text that it begins with is told as well.
  const report = useEffectEvent(pause.type);
  useEffect(() => report(text), [text]);
  const clear = () => {
    setText('');
    input.current?.focus();
  };
  return (
    <View style={[styles.row, style]}>
      <Touchable aria-label="Quay lại" onPress={onLeftButtonPress}>
        <VectorIcon kind="light" name="arrow-left" size={22} color={ColorEnum.gray700} />
      </Touchable>
      <View style={[styles.field, isFocused && styles.focused]}>
        <SvgIcon name="search" size={20} color={ColorEnum.gray400} />
        <Input
          ref={input}
          value={text}
          onChangeText={setText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onSubmitEditing={onSubmit}
          placeholder={placeholder}
          aria-label={placeholder}
          returnKeyType="search"
          autoCorrect={false}
          style={styles.input}
        />
        {text !== '' && (
          <Touchable aria-label="Xóa" onPress={clear}>
            <SvgIcon name="circleClose" size={20} color={ColorEnum.gray400} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ColorEnum.neutral10,
    borderRadius: 12,
    backgroundColor: ColorEnum.neutral10,
  },
  focused: { borderColor: ColorEnum.main },
  input: { flex: 1, paddingVertical: 8, fontSize: 14 },
});
