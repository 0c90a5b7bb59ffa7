import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormInput } from '#/UIComponents/Form/FormInput';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { FormRadio } from '#/UIComponents/Form/FormRadio';

export const interactionTypes = [
  'NTD xem hồ sơ ứng viên qua Danh sách kết quả tìm kiếm',
  'NTD xem hồ sơ của tôi qua Danh sách ứng tuyển',
  'NTD xem hồ sơ của tôi qua Danh sách được Mimzo AI gợi ý',
];
const label = 'Danh sách NTD bạn muốn xem';

type InteractionTypePickerProps = { value: string; onChange: (type: string) => void; showError: boolean };

/** One of the known ways in which employers come across a profile, or another in the user's words. */
export function InteractionTypePicker({ value, onChange, showError }: InteractionTypePickerProps) {
  const [isOther, setOther] = useState(false);
  const choose = (type?: string) => {
    setOther(type === undefined);
    onChange(type ?? '');
  };
  return (
    <View style={styles.block}>
      <FormLabel label={label} required />
      <View role="radiogroup" aria-label={label} style={styles.rows}>
        {interactionTypes.map(type => (
          <FormRadio key={type} label={type} active={!isOther && value === type} onPress={() => choose(type)} />
        ))}
        <FormRadio label="Khác" active={isOther} onPress={() => isOther || choose()} />
      </View>
      {isOther && (
        <FormInput
          aria-label="Khác"
          placeholder="Nhập loại tương tác của NTD với hồ sơ của bạn mà bạn muốn xem"
          value={value}
          onChangeText={onChange}
        />
      )}
      {showError && !value.trim() && <FormError message={`${label} không được để trống`} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: 16 },
  rows: { gap: 16 },
});
