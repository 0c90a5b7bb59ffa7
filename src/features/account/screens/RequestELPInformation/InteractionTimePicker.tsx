import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { SvgIcon } from '#/UIComponents/Icon';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';

const times = ['1 tuần trước', '1 tháng trước', '3 tháng trước', '6 tháng trước', '1 năm trước'];
const label = 'Thời gian NTD tương tác với hồ sơ của bạn';
const invitation = 'Chọn thời gian';

type InteractionTimePickerProps = { value: string; onChange: (time: string) => void; showError: boolean };

export function InteractionTimePicker({ value, onChange, showError }: InteractionTimePickerProps) {
  const [isOpen, setOpen] = useState(false);
  const isMissing = showError && !value;
  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };
  return (
    <View style={styles.block}>
      <FormLabel label={label} required />
      <Touchable
        aria-label={[label, value || invitation].join(', ')}
        hitSlop={0}
        onPress={open}
        style={[fieldStyles.box, fieldStyles.row, styles.field, isMissing && fieldStyles.invalid]}
      >
        <SvgIcon name="calendarLine" size={20} color={ColorEnum.gray500} />
        <AppText style={[styles.value, !value && { color: ColorEnum.gray400 }]}>{value || invitation}</AppText>
        <SvgIcon name="arrowDown" size={20} color={ColorEnum.gray500} />
      </Touchable>
      {isMissing && <FormError message="Vui lòng chọn thời gian NTD tương tác với hồ sơ của bạn" />}
      <Sheet open={isOpen} onClose={() => setOpen(false)} title={invitation}>
        {times.map(time => (
          <Touchable
            key={time}
            role="radio"
            aria-checked={time === value}
            hitSlop={0}
            onPress={() => {
              onChange(time);
              setOpen(false);
            }}
            style={styles.option}
          >
            <AppText style={[styles.value, time === value && styles.chosen]}>{time}</AppText>
            {time === value && <SvgIcon name="check" size={20} color={ColorEnum.main} />}
          </Touchable>
        ))}
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4, marginBottom: 16 },
  field: { minHeight: 48 },
  value: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '400' },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  chosen: { fontWeight: '600', color: ColorEnum.main },
});
