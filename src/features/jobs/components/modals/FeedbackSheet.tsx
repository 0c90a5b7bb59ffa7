import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { FormCheckBox } from '#/UIComponents/Form/FormCheckBox';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { Input } from '#/UIComponents/Form/Input';
import { SvgIcon } from '#/UIComponents/Icon';
import { Sheet, type SheetProps } from '#/UIComponents/Sheet';

// What the sheets after a vote on an analysis have in common.

type FeedbackSheetProps = Omit<SheetProps, 'title' | 'footer'> & {
  thanks: string;
  invitation: string;
  onSend: () => void;
  children: ReactNode;
};

export const FeedbackSheet = ({ thanks, invitation, onSend, children, ...sheet }: FeedbackSheetProps) => (
  <Sheet
    {...sheet}
    title="Đánh giá tính năng"
    contentStyle={styles.content}
    footer={
      <View style={styles.buttons}>
        <Button title="Thoát" kind="outline" onPress={sheet.onClose} style={styles.button} />
        <Button title="Gửi" onPress={onSend} style={styles.button} />
      </View>
    }
  >
    <View style={styles.head}>
      <AppText style={styles.thanks}>{thanks}</AppText>
      <AppText style={styles.invitation}>{invitation}</AppText>
    </View>
    {children}
  </Sheet>
);

type SurveyFormInputProps = {
  label: string;
  required?: boolean;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  error?: string;
};

/** A question with room for a few lines. */
export function SurveyFormInput({ label, required, error, ...input }: SurveyFormInputProps) {
  return (
    <View style={styles.field}>
      <FormLabel label={label} required={required} />
      <FeedbackText {...input} name={label} error={error} />
    </View>
  );
}

type FeedbackTextProps = Omit<SurveyFormInputProps, 'label' | 'required'> & { name?: string };

export function FeedbackText({ name, error, ...input }: FeedbackTextProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <>
      <Input
        {...input}
        aria-label={name ?? input.placeholder}
        multiline
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[fieldStyles.box, styles.input, isFocused && styles.focused, Boolean(error) && fieldStyles.invalid]}
      />
      {error && (
        <View style={styles.error}>
          <SvgIcon name="infoCircleSolid" size={16} color={ColorEnum.red50} />
          <FormError message={error} />
        </View>
      )}
    </>
  );
}

type CriteriaProps = { question: string; required?: boolean; criteria: string[]; ticked: string[]; onChange: (ticked: string[]) => void };

/** Any number of them, kept in the order in which they were ticked. */
export const Criteria = ({ question, required, criteria, ticked, onChange }: CriteriaProps) => (
  <View style={styles.criteria}>
    <FormLabel label={question} required={required} />
    {criteria.map(name => {
      const isTicked = ticked.includes(name);
      return (
        <FormCheckBox
          key={name}
          label={<AppText style={styles.criterion}>{name}</AppText>}
          active={isTicked}
          onPress={() => onChange(isTicked ? ticked.filter(each => each !== name) : [...ticked, name])}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 20 },
  head: { gap: 4 },
  thanks: { textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.main },
  invitation: { textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  field: { gap: 8 },
  input: { height: 84, borderRadius: 8 },
  focused: { borderColor: ColorEnum.main },
  error: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  criteria: { gap: 14 },
  criterion: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
});
