import { Image, StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Sheet } from '#/UIComponents/Sheet';

type Props = { open: boolean; onClose: () => void; onHidden: () => void };

export const RegisterEventSuccessModal = (props: Props) => (
  <Sheet {...props} label="Đăng ký thành công" contentStyle={styles.content}>
    <Image source={images.mimzo_mascot.press_heart} style={styles.mascot} resizeMode="contain" />
    <AppText role="heading" style={styles.title}>
      Đăng ký thành công
    </AppText>
    <AppText style={styles.text}>Bạn sẽ nhận được thông báo nhắc nhở khi sự kiện sắp diễn ra</AppText>
    <Button title="Đóng" onPress={props.onClose} style={styles.close} />
  </Sheet>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8 },
  mascot: { width: 161, height: 190 },
  title: { marginTop: 8, textAlign: 'center', fontSize: 20, lineHeight: 28, fontWeight: '700', color: ColorEnum.main },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  close: { alignSelf: 'stretch', marginTop: 16 },
});
