import { format } from 'date-fns/format';
import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import Animated, { BounceInLeft } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { DatePicker } from '#/UIComponents/Form/DatePicker';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { Input } from '#/UIComponents/Form/Input';
import { PickerField, type PickerFieldProps } from '#/UIComponents/Form/PickerField';
import { Glyph } from '#/UIComponents/Glyph';
import { Touchable } from '#/UIComponents/Touchable';

// What the classic forms are drawn with.

export const FieldLabel = ({ title, required }: { title: string; required?: boolean }) => (
  <AppText style={styles.label}>
    {title} {required && <AppText style={[styles.label, styles.star]}>*</AppText>}
  </AppText>
);

type BorderedTextInputProps = TextInputProps & { ref?: Ref<TextInput>; containerStyles?: StyleProp<ViewStyle> };
export const BorderedTextInput = ({ containerStyles, style, ...input }: BorderedTextInputProps) => (
  <View style={[styles.frame, containerStyles]}>
    <Input underlineColorAndroid="transparent" {...input} style={[styles.input, style]} />
  </View>
);

/** Looks like a text input and opens a picker. */
export const BorderedPickerField = ({ style, ...field }: PickerFieldProps) => <PickerField {...field} style={[styles.frame, style]} />;

const formats = { 'MM/YYYY': 'MM/yyyy', 'DD/MM/YYYY': 'dd/MM/yyyy' };

/** A date or a time. Once picked it is shown whole, whatever part of it is handed over. */
export function DateTimeField({
  text,
  value,
  mode = 'date',
  dateFormat = 'MM/YYYY',
  title = 'Chọn thời gian',
  label,
  containerStyle,
  onSelectDateTime,
}: DateTimeFieldProps) {
  const [isPicking, setPicking] = useState(false);
  const [picked, setPicked] = useState<Date>();
  const write = (date: Date, pattern: string) => format(date, mode === 'time' ? 'HH:mm' : pattern);
  const shown = picked ? write(picked, 'dd/MM/yyyy') : value && text;
  return (
    <>
      <BorderedPickerField label={label} value={shown} placeholder={text} onPress={() => setPicking(true)} style={containerStyle} />
      <DatePicker
        open={isPicking}
        mode={mode}
        title={title}
        value={picked ?? value}
        onCancel={() => setPicking(false)}
        onConfirm={date => {
          setPicking(false);
          setPicked(date);
          onSelectDateTime(write(date, formats[dateFormat]));
        }}
      />
    </>
  );
}
type DateTimeFieldProps = {
  /** Shown until a date is picked here */
  text: string;
  /** The date that the text tells, if it tells one: there the picker starts. */
  value?: Date;
  mode?: 'date' | 'time';
  /** What of a date is handed over */
  dateFormat?: keyof typeof formats;
  /** Of the picker */
  title?: string;
  /** What screen readers call it */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onSelectDateTime: (text: string) => void;
};

type AddLinkFieldProps = { placeholder: string; value: string; onChangeText: (text: string) => void; onAddLink: () => void };
export const AddLinkField = ({ onAddLink, ...input }: AddLinkFieldProps) => (
  <Animated.View entering={BounceInLeft.duration(700)} style={styles.link}>
    <Input
      {...input}
      autoFocus
      keyboardType="url"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
      onSubmitEditing={onAddLink}
      style={fieldStyles.inputInRow}
    />
    <Touchable onPress={onAddLink} style={styles.add}>
      <AppText style={styles.addText}>Thêm</AppText>
    </Touchable>
  </Animated.View>
);

/** `icon` is a glyph of the platform's icon font. */
export const IconTextButton = ({ icon, text, style, onPress }: IconTextButtonProps) => (
  <Touchable onPress={onPress} hitSlop={2} style={[styles.button, style]}>
    <Glyph aria-hidden set="Ionicons" name={icon} size={18} color={configs.mainColor} />
    <AppText style={styles.buttonText}>{text}</AppText>
  </Touchable>
);
type IconTextButtonProps = { icon: string; text: string; style?: StyleProp<ViewStyle>; onPress: () => void };

const styles = StyleSheet.create({
  label: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: '#333' },
  star: { color: ColorEnum.red50 },
  frame: { minHeight: 45, borderWidth: 1, borderRadius: 4, borderColor: ColorEnum.neutral20, backgroundColor: ColorEnum.white },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 12 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral20 },
  add: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: configs.mainColor,
  },
  addText: { fontSize: 13, fontWeight: '600', color: configs.mainColor },
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 40,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: ColorEnum.neutral20,
  },
  buttonText: { fontSize: 13, color: '#333' },
});
