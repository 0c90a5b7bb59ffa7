import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';
import { AppText } from '#/UIComponents/AppText';
import { Input } from '#/UIComponents/Form/Input';

/** A field that is as high as its text, or its placeholder, within the limits of its frame. */
export const GrowingInput = ({ value, frameStyle, ...field }: TextInputProps & { value: string; frameStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.frame, frameStyle]}>
    {/* Gives the frame its height, on every system alike. */}
    <AppText style={[styles.text, styles.measure]} aria-hidden>
      {`${value || (field.placeholder ?? '')}\u200b`}
    </AppText>
    <Input value={value} multiline {...field} style={[styles.text, styles.field]} />
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  text: { paddingHorizontal: 12, paddingVertical: 8, fontFamily: 'Inter-Regular', fontSize: 15, lineHeight: 22 },
  measure: { opacity: 0 },
  field: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
