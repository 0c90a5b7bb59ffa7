import { Image, StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { Sheet } from '#/UIComponents/Sheet';

/** Explains an action of the sheet beneath. */
export const ModalFeatureInfo = ({ open, onClose, title, content }: ModalFeatureInfoProps) => (
  <Sheet open={open} onClose={onClose} title={title} backdropOpacity={0} contentStyle={styles.content}>
    <Image source={images.mimzo_question} style={styles.picture} />
    <AppText style={styles.text}>{content}</AppText>
  </Sheet>
);
type ModalFeatureInfoProps = { open: boolean; onClose: () => void; title: string; content: string };

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  picture: { width: 126, height: 126 },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
});
