import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from './AppText';
import { Button } from './Button';
import { Dialog } from './Dialog';

/** A box that asks. Its right button acts, and its owner closes it; everything else is `onClose`. */
export function Question({
  title,
  picture,
  text,
  textAlign = 'center',
  children,
  cancel = 'Huỷ',
  cancelColors,
  action,
  actionColors,
  onAction,
  isDangerous,
  ...dialog
}: QuestionProps) {
  return (
    <Dialog closeButton label={title} {...dialog} contentStyle={styles.content}>
      {picture && <View style={styles.picture}>{picture}</View>}
      {title && (
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
      )}
      {text && <AppText style={[styles.text, { textAlign }]}>{text}</AppText>}
      {children}
      <View style={styles.buttons}>
        <Answer title={cancel} kind="secondary" onPress={dialog.onClose} colors={cancelColors} />
        <Answer title={action} onPress={onAction} colors={actionColors ?? (isDangerous ? warning : undefined)} />
      </View>
    </Dialog>
  );
}
type QuestionProps = Omit<ComponentProps<typeof Dialog>, 'contentStyle'> & {
  title?: string;
  picture?: ReactNode;
  text?: ReactNode;
  textAlign?: 'center' | 'left';
  cancel?: string;
  cancelColors?: Colors;
  action: string;
  actionColors?: Colors;
  onAction: () => void;
  /** Something is lost by the action. */
  isDangerous?: boolean;
};
type Colors = { fill: string; ink: string };
const warning = { fill: ColorEnum.red10, ink: ColorEnum.red50 };

type AnswerProps = { title: string; kind?: 'secondary'; onPress: () => void; colors?: Colors };

const Answer = ({ colors, ...button }: AnswerProps) => (
  <Button
    {...button}
    size="medium"
    style={[styles.button, colors && { backgroundColor: colors.fill, borderColor: colors.fill }]}
    textStyle={colors && { color: colors.ink }}
  />
);

/** What the question is about, within its text. */
export const QuestionName = ({ children }: { children: ReactNode }) => <AppText style={styles.name}>{children}</AppText>;

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { alignItems: 'center' },
  title: { minHeight: 24, paddingHorizontal: 36, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  name: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
});
