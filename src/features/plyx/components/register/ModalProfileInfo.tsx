import { Image, StyleSheet } from 'react-native';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Sheet } from '#/UIComponents/Sheet';

export const ModalProfileInfo = ({ open, onClose }: { open: boolean; onClose: () => void }) => (
  <Sheet
    open={open}
    onClose={onClose}
    title="Velka Profile"
    footer={<Button title="Tôi đã hiểu" onPress={onClose} />}
    contentStyle={styles.content}
  >
    <Image source={images.mimzo_question} style={styles.picture} resizeMode="contain" />
    <AppText style={styles.text}>Velka Profile là hồ sơ ứng viên khi nhà tuyển dụng tìm kiếm và kết nối trên ứng dụng Plyx.</AppText>
  </Sheet>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  picture: { width: 160, height: 160 },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400' },
});
