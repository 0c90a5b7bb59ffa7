import type { ReactNode, Ref } from 'react';
import { type ScrollViewProps, StyleSheet, type TextInput, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { FieldContext } from '#/UIComponents/Form/fieldContext';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { NavBar } from '#/UIComponents/NavBar';
import { PageFooter } from '#/UIComponents/PageFooter';
import { RoundButton } from '#/UIComponents/RoundButton';
import { BorderedTextInput, FieldLabel } from './fields';

type ClassicFormProps = Pick<ScrollViewProps, 'onScroll' | 'contentContainerStyle'> & {
  title: string;
  /** The button that leaves everything as it was */
  cancel?: string;
  /** The button that saves */
  button: string;
  onSave: () => void;
  /** Lies over the top of the fields, which scroll away beneath it. */
  cover?: ReactNode;
  children: ReactNode;
};

/** The page of a classic form: the fields scroll, the two buttons that end it stay. */
export const ClassicForm = ({
  title,
  cancel = 'Hủy',
  button,
  onSave,
  cover,
  contentContainerStyle,
  onScroll,
  children,
}: ClassicFormProps) => (
  <View style={styles.page}>
    <NavBar title={title} />
    {/* Fields in a box of their own would not know how far down they reach, and the keyboard would hide the buttons. */}
    <View style={styles.cover}>{cover}</View>
    <KeyboardScrollView
      onScroll={onScroll}
      contentContainerStyle={[styles.body, contentContainerStyle]}
      footer={
        <PageFooter style={styles.foot}>
          <RoundButton title={cancel} textColor={configs.mainColor} onPress={() => Actions.pop()} style={[styles.button, styles.cancel]} />
          <RoundButton title={button} backgroundColor={configs.mainColor} onPress={onSave} style={styles.button} />
        </PageFooter>
      }
    >
      {children}
    </KeyboardScrollView>
  </View>
);

export const LabelledField = ({ label, required, children }: { label: string; required?: boolean; children: ReactNode }) => (
  <View style={styles.field}>
    <FieldLabel title={label} required={required} />
    <FieldContext value={{ label }}>{children}</FieldContext>
  </View>
);

type DescriptionFieldProps = {
  ref?: Ref<TextInput>;
  label?: string;
  placeholder: string;
  value?: string;
  onChangeText: (text: string) => void;
};

/** A text of several lines. */
export const DescriptionField = ({ label = 'Mô tả chi tiết', ...input }: DescriptionFieldProps) => (
  <LabelledField label={label}>
    <BorderedTextInput {...input} multiline containerStyles={styles.description} />
  </LabelledField>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  cover: { zIndex: 1 },
  body: { gap: 16, padding: 16, paddingBottom: 120 },
  field: { gap: 8 },
  description: { height: 120 },
  foot: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  cancel: { borderWidth: 1, borderColor: configs.mainColor, backgroundColor: ColorEnum.white },
});
