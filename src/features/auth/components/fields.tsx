import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { ValidatedInput, type ValidatedInputHandle, type ValidatedInputProps } from '#/UIComponents/Form/ValidatedInput';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

type FieldProps = ValidatedInputProps & { ref?: Ref<ValidatedInputHandle> };

const asTyped = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false } as const;

export const NameField = (props: FieldProps) => (
  <ValidatedInput
    field="fullname"
    placeholder="Họ và tên"
    autoComplete="name"
    textContentType="name"
    {...asTyped}
    autoCapitalize="words"
    left={<SvgIcon name="person" size={20} color={ColorEnum.main} />}
    style={styles.input}
    {...props}
  />
);

export const EmailField = (props: FieldProps) => (
  <ValidatedInput
    field="email"
    placeholder="Email"
    keyboardType="email-address"
    autoComplete="email"
    textContentType="username"
    {...asTyped}
    left={<SvgIcon name="email" size={20} color={ColorEnum.main} />}
    style={styles.input}
    {...props}
  />
);

/** Hides what is typed until its eye is pressed. */
export function PasswordField(props: FieldProps) {
  const [isVisible, setVisible] = useState(false);
  return (
    <ValidatedInput
      field="password"
      placeholder="Nhập mật khẩu"
      autoComplete="current-password"
      textContentType="password"
      {...asTyped}
      secureTextEntry={!isVisible}
      left={<SvgIcon name="lock" size={20} color={ColorEnum.main} />}
      right={
        <Touchable onPress={() => setVisible(!isVisible)} aria-label={isVisible ? 'Ẩn mật khẩu' : 'Hiện mật khẩu'}>
          <SvgIcon name={isVisible ? 'eye' : 'hiddenEye'} size={20} color={isVisible ? ColorEnum.main : ColorEnum.gray400} />
        </Touchable>
      }
      style={styles.input}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  input: { minHeight: 48, borderWidth: 1, borderColor: ColorEnum.gray100, borderRadius: 12, backgroundColor: ColorEnum.white },
});
