import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { FormError } from '#/UIComponents/Form/FormError';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';

type Props = { button: string; onPress: () => void; children: ReactNode };

/** One step, with its button always in view. */
export const StepPage = ({ button, onPress, children }: Props) => (
  <KeyboardScrollView contentContainerStyle={styles.content} footer={<Button title={button} onPress={onPress} style={styles.button} />}>
    {children}
  </KeyboardScrollView>
);

export const StepTitle = ({ children }: { children: string }) => (
  <AppText role="heading" style={styles.title}>
    {children}
  </AppText>
);
export const StepText = ({ children }: { children: ReactNode }) => <AppText style={styles.text}>{children}</AppText>;
export const StepError = ({ message }: { message?: string }) => <FormError message={message} style={styles.error} />;

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 24, paddingVertical: 16 },
  button: { marginHorizontal: 24, marginVertical: 16 },
  title: { textAlign: 'center', fontSize: 24, lineHeight: 34, fontWeight: '700', color: ColorEnum.white },
  // A little wider than the page's column, so that its own line breaks hold on narrow phones.
  text: { marginHorizontal: -8, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.whiteO3 },
  error: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: '#FE5D4E' },
});
