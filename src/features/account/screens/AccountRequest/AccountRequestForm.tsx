import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { BasicFormKit } from '#/UIComponents/Form/BasicFormKit';
import { ChoiceKit } from '#/UIComponents/Form/ChoiceKit';
import { FormError } from '#/UIComponents/Form/FormError';
import type { FormInputProps } from '#/UIComponents/Form/FormInput';
import { FieldContext } from '#/UIComponents/Form/fieldContext';
import { TextArea } from '#/UIComponents/Form/TextArea';
import { SvgIcon } from '#/UIComponents/Icon';
import { emailError } from '../../emailError';

export type AccountRequestFormHandle = { submit: () => void };
type AccountRequestFormProps = { ref?: Ref<AccountRequestFormHandle>; type: 0 | 1; reasonHeading: string };

const reasons = [
  'Tôi không còn nhu cầu sử dụng nữa',
  'Tôi đã có tài khoản khác',
  'Tôi bị NTD có dấu hiệu lừa đảo liên hệ',
  'Tôi muốn tạo tài khoản Nhà tuyển dụng',
  'Khác',
];
const other = reasons.length - 1;

export function AccountRequestForm({ ref, type, reasonHeading }: AccountRequestFormProps) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.userState.info?.profile);
  const [ownEmail] = useState(profile?.email ?? '');
  const [email, setEmail] = useState(ownEmail);
  const [phone, setPhone] = useState('');
  const [reason, setReason] = useState(0);
  const [otherReason, setOtherReason] = useState('');
  const [errors, setErrors] = useState<{ email?: string; phone?: string }>({});
  const emailField = useRef<TextInput>(null);
  const phoneField = useRef<TextInput>(null);

  const submit = () => {
    const found = { email: email ? emailError(email, ownEmail) : isMissing, phone: phoneError(phone) };
    setErrors(found);
    if (found.email) return emailField.current?.focus();
    if (found.phone) return phoneField.current?.focus();
    const reasonText = (reason === other && otherReason.trim()) || reasons[reason];
    dispatch(userActions.requestDeleteAccount({ email, phone, reason: reasonText, type_request: type }));
  };
  useImperativeHandle(ref, () => ({ submit }));

  return (
    <View style={styles.form}>
      <View style={styles.field}>
        <BasicFormKit.FormLabel label="Mã ứng viên" />
        <BasicFormKit.FormInput
          editable={false}
          aria-label="Mã ứng viên"
          value={String(profile?.user_id ?? '')}
          inputStyle={styles.locked}
        />
      </View>
      <Field
        ref={emailField}
        label="Email"
        placeholder="Nhập email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        value={email}
        onChangeText={setEmail}
        error={errors.email}
      />
      <Field
        ref={phoneField}
        label="Số điện thoại"
        placeholder="Nhập số điện thoại"
        keyboardType="number-pad"
        autoComplete="tel"
        value={phone}
        onChangeText={setPhone}
        error={errors.phone}
      />
      <View style={styles.reasons} role="radiogroup" aria-label={reasonHeading}>
        <BasicFormKit.FormLabel required label={reasonHeading} />
        {reasons.map((label, index) => (
          <ChoiceKit.RadioBlock
            key={label}
            label={label}
            active={reason === index}
            onPress={() => setReason(index)}
            radioLabelTextStyle={styles.reason}
          >
            {index === other && reason === other && (
              <TextArea placeholder="Nhập lý do khác" numberOfLines={3} value={otherReason} onChangeText={setOtherReason} />
            )}
          </ChoiceKit.RadioBlock>
        ))}
      </View>
    </View>
  );
}

const isMissing = 'Không được để trống trường thông tin này';

function phoneError(phone: string) {
  if (!phone) return isMissing;
  return utilities.validatePhoneNumber(phone.replace(' ', '')) ? undefined : 'Định dạng số điện thoại không hợp lệ';
}

const Field = ({ label, error, ...input }: FormInputProps & { label: string; error?: string }) => (
  <View style={styles.field}>
    <BasicFormKit.FormLabel required label={label} />
    <FieldContext value={{ label, required: true, error }}>
      <BasicFormKit.FormInput {...input} invalid={Boolean(error)} />
    </FieldContext>
    {error && (
      <View style={styles.error}>
        <SvgIcon name="infoCircleSolid" size={16} color={ColorEnum.red50} />
        <FormError message={error} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  form: { gap: 16 },
  field: { gap: 4 },
  locked: { color: ColorEnum.gray600, backgroundColor: ColorEnum.neutral10 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  reasons: { gap: 8 },
  reason: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
});
