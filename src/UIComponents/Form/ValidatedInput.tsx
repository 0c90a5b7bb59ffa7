import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { VectorIcon } from '../VectorIcon';
import { FormError } from './FormError';
import { Input } from './Input';
import { messageOf } from './rules';
import { useValidatedText } from './useValidatedText';
import type { ValidatedHandle } from './validateFields';

export type ValidatedInputHandle = ValidatedHandle & { clear: () => void };

export type ValidatedInputProps = Omit<TextInputProps, 'value' | 'style'> & {
  ref?: Ref<ValidatedInputHandle>;
  field?: string;
  validateRule?: readonly string[];
  /** Keeps errors hidden until the field has lost the focus once. */
  disableErrorMessage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the input itself */
  style?: StyleProp<TextStyle>;
  /** Drawn over the ends of the input, which leaves 44 free for each. */
  left?: ReactNode;
  right?: ReactNode;
};

/** A text field that checks itself against a list of rules and says what is wrong. */
export function ValidatedInput({
  ref,
  field = '',
  validateRule,
  defaultValue,
  disableErrorMessage = false,
  onChangeText,
  onBlur,
  containerStyle,
  style,
  left,
  right,
  ...input
}: ValidatedInputProps) {
  const {
    text,
    setText,
    error,
    validate,
    input: inputRef,
    focus,
  } = useValidatedText(defaultValue, value => messageOf(value, field, validateRule));
  const [showsError, setShowsError] = useState(!disableErrorMessage);
  if (!disableErrorMessage && !showsError) setShowsError(true);
  useImperativeHandle(ref, () => ({ validate, focus, clear: () => setText('') }));

  const message = showsError ? error : '';
  return (
    <View style={containerStyle}>
      <View>
        <Input
          accessibilityHint={message || undefined}
          aria-invalid={message !== ''}
          placeholderTextColor={ColorEnum.grey99}
          {...input}
          ref={inputRef}
          value={text}
          onChangeText={value => {
            setText(value);
            onChangeText?.(value);
            if (showsError) validate(value);
          }}
          onBlur={event => {
            onBlur?.(event);
            setShowsError(true);
            validate();
          }}
          style={[styles.input, left ? styles.withLeft : null, right ? styles.withRight : null, style]}
        />
        {message !== '' && <View style={[styles.outline, { borderRadius: StyleSheet.flatten(style)?.borderRadius }]} />}
        {left && <View style={[styles.side, styles.left]}>{left}</View>}
        {right && <View style={[styles.side, styles.right]}>{right}</View>}
      </View>
      {message !== '' && (
        <View style={styles.error}>
          <VectorIcon kind="light" name="circle-exclamation" size={14} color={ColorEnum.danger} />
          <FormError message={message} style={styles.message} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  input: { minHeight: 44, color: ColorEnum.secondary },
  withLeft: { paddingLeft: 44 },
  withRight: { paddingRight: 44 },
  outline: {
    pointerEvents: 'none',
    position: 'absolute',
    top: -1,
    right: -1,
    bottom: -1,
    left: -1,
    borderWidth: 1,
    borderColor: ColorEnum.danger,
  },
  side: { position: 'absolute', top: 0, bottom: 0, width: 44, alignItems: 'center', justifyContent: 'center' },
  left: { pointerEvents: 'none', left: 0 },
  right: { right: 0 },
  error: { flexDirection: 'row', gap: 4, marginTop: 6 },
  message: { flex: 1, fontWeight: '500', color: ColorEnum.danger },
});
