import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { HtmlContent } from '#/UIComponents/HtmlContent';
import { Touchable } from '#/UIComponents/Touchable';

/** A form's formatted text. It is written on a screen of its own. */
export function RichTextField<Values extends FieldValues, Checked = Values>({
  control,
  name,
  label,
  required,
  placeholder,
  action,
  onSave,
}: RichTextFieldProps<Values, Checked>) {
  const { field, fieldState } = useController({ control, name });
  const write = () =>
    Actions.HTMLEditor({
      ...{ name, label, required, placeholder, action, initValue: field.value || '' },
      onSave: html => {
        field.onChange(html);
        onSave?.(html);
      },
    });
  return (
    <View style={styles.field}>
      <FormLabel label={label} required={required} />
      <Touchable
        {...{ ref: field.ref }}
        aria-label={label}
        hitSlop={0}
        onPress={write}
        style={[fieldStyles.box, styles.box, fieldState.invalid && fieldStyles.invalid]}
      >
        {field.value ? (
          <RichText html={field.value} width={screenWidth - 56} />
        ) : (
          <AppText style={styles.placeholder}>{placeholder}</AppText>
        )}
      </Touchable>
      <FormError message={fieldState.error?.message} />
    </View>
  );
}
type RichTextFieldProps<Values extends FieldValues, Checked> = {
  control: Control<Values, unknown, Checked>;
  name: FieldPath<Values>;
  label: string;
  required?: boolean;
  placeholder?: string;
  /** Title of the screen where the text is written */
  action: string;
  /** After the field has taken a new text */
  onSave?: (html: string) => void;
};

/** Formatted text inside something that can be pressed: its links are only text. */
export const RichText = ({ html, width }: { html: string; width: number }) => (
  <View style={styles.text}>
    <HtmlContent html={`<div>${html}</div>`} width={width} tagsStyles={tagsStyles} />
  </View>
);
const tagsStyles = { div: { fontSize: 14, lineHeight: 22, marginVertical: 0, color: ColorEnum.neutral50 } };

const styles = StyleSheet.create({
  field: { gap: 4 },
  box: { minHeight: 100, paddingVertical: 8 },
  placeholder: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.neutral30 },
  text: { pointerEvents: 'none' },
});
