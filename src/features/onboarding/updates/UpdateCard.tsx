import type { ReactNode } from 'react';
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Dialog } from '#/UIComponents/Dialog';

/** The card of everything that concerns updates: a picture, what it is about, and the buttons in a row. */
export function UpdateCard({ open, onClose, closable, closeButton, picture, title, titleColor, text, children }: UpdateCardProps) {
  return (
    <Dialog open={open} onClose={onClose} closable={closable} closeButton={closeButton} contentStyle={styles.content}>
      <Image source={picture} style={styles.picture} resizeMode="contain" />
      <AppText style={[styles.title, titleColor ? { color: titleColor } : undefined]} role="heading">
        {title}
      </AppText>
      <AppText style={styles.text}>{text}</AppText>
      <View style={styles.buttons}>{children}</View>
    </Dialog>
  );
}
/** Buttons in a row share its width, on narrow phones with hardly any to spare. */
export const shared = { flex: 1, paddingHorizontal: 6 };

type UpdateCardProps = {
  open: boolean;
  onClose: () => void;
  closable?: boolean;
  closeButton?: boolean;
  picture: ImageRequireSource;
  title: string;
  titleColor?: string;
  text: string;
  children: ReactNode;
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 20 },
  picture: { width: 180, height: 160 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 21, color: ColorEnum.gray600 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 8 },
});
