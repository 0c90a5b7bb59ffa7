import type { ReactNode, Ref } from 'react';
import { type StyleProp, type TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { VectorIcon } from '../VectorIcon';
import { fieldStyles } from './fieldStyles';
import { Input } from './Input';

export type FormInputProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>;
  invalid?: boolean;
  /** Shows the text in a grey box that cannot be edited. */
  disable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A one-line text field. The owner holds its value and draws its errors. */
export function FormInput({ containerStyle, ...field }: FormInputProps) {
  return (
    <View style={containerStyle}>
      <Field {...field} />
    </View>
  );
}

/** A password field. The owner flips `visible`. */
export function FormInputEye({ visible = false, onPressEye, containerStyle, inputStyle, ...field }: FormInputEyeProps) {
  return (
    <View style={containerStyle}>
      <Field
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        {...field}
        secureTextEntry={!visible}
        inputStyle={[{ paddingRight: 48 }, inputStyle]}
      />
      <Touchable
        onPress={onPressEye}
        aria-label={visible ? 'Ẩn mật khẩu' : 'Hiện mật khẩu'}
        hitSlop={4}
        style={{ position: 'absolute', top: 0, right: 0, bottom: 0, width: 40, alignItems: 'center', justifyContent: 'center' }}
      >
        <VectorIcon kind="regular" name={visible ? 'eye' : 'eye-slash'} size={14} color={ColorEnum.neutral40} />
      </Touchable>
    </View>
  );
}
export type FormInputEyeProps = FormInputProps & { visible?: boolean; onPressEye?: () => void };

function Field({ invalid, disable, inputStyle, ...input }: Omit<FormInputProps, 'containerStyle'>): ReactNode {
  if (disable) return <DisabledField {...input} />;
  return <Input {...input} style={[fieldStyles.box, inputStyle, invalid && fieldStyles.invalid]} />;
}

function DisabledField({ value, defaultValue, placeholder, secureTextEntry }: TextInputProps) {
  const text = value || defaultValue;
  return (
    <View style={[fieldStyles.box, fieldStyles.disabled, { justifyContent: 'center' }]}>
      <AppText numberOfLines={1} style={text ? [fieldStyles.value, { color: ColorEnum.gray600 }] : fieldStyles.placeholder}>
        {text && secureTextEntry ? '•'.repeat(text.length) : text || placeholder}
      </AppText>
    </View>
  );
}
