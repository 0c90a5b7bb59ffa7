import { Image, StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions, type ModalProps } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Box } from '#/UIComponents/Box';
import { Button } from '#/UIComponents/Button';

/** Thanks for a report. */
export function ReportJobSuccessModal({ onClose = Actions.pop }: ModalProps<'ReportJobSuccessModal'>) {
  return (
    <Box margin={16} maxWidth={343} contentStyle={styles.content}>
      <Image source={images.job_detail.check_circle_highlight} style={styles.picture} resizeMode="contain" />
      <AppText style={styles.title} role="heading">
        Thành công!
      </AppText>
      <AppText style={styles.text}>
        Cảm ơn bạn! Velka sẽ tiến hành xác minh thông tin trong vòng 3 ngày làm việc gần nhất. Velka sẽ có phản hồi chính thức lại cho bạn
        qua điện thoại hoặc email.
      </AppText>
      <Button title="Đóng" size="medium" onPress={() => onClose()} style={styles.button} />
    </Box>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: 108, height: 108 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700', color: ColorEnum.main },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
  button: { width: 136, marginTop: 8 },
});
