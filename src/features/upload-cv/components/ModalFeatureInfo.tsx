import { Image, StyleSheet } from 'react-native';
import { images } from '#/services/images';
import { Sheet } from '#/UIComponents/Sheet';
import { DialogText } from './ActionDialog';

/** Explains an action of the sheet beneath. */
export const ModalFeatureInfo = ({ open, onClose, title, content }: ModalFeatureInfoProps) => (
  <Sheet open={open} onClose={onClose} title={title} backdropOpacity={0} contentStyle={styles.content}>
    <Image source={images.mimzo_question} style={styles.picture} />
    <DialogText>{content}</DialogText>
  </Sheet>
);
type ModalFeatureInfoProps = { open: boolean; onClose: () => void; title: string; content: string };

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  picture: { width: 126, height: 126 },
});
