import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { PickerField } from '#/UIComponents/Form/PickerField';

type JobNotificationSelectFieldProps = { label: string; required?: boolean; placeholder: string; value?: string; onPress: () => void };

/** A field of the alert form that is chosen in a sheet. */
export const JobNotificationSelectField = ({ label, required, ...field }: JobNotificationSelectFieldProps) => (
  <View style={styles.field}>
    <FormLabel label={label} required={required} style={styles.label} />
    <PickerField icon="chevron-down" {...field} style={styles.box} />
  </View>
);

const styles = StyleSheet.create({
  field: { gap: 4, marginBottom: 16 },
  label: { lineHeight: 20, color: ColorEnum.gray700 },
  box: { minHeight: 48, paddingHorizontal: 16, borderColor: ColorEnum.gray200 },
});
