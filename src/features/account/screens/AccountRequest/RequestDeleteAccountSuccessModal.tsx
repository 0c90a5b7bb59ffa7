import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions, type ModalProps } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Box } from '#/UIComponents/Box';
import { Button } from '#/UIComponents/Button';

/** The request has arrived; nothing has happened to the account yet. */
export function RequestDeleteAccountSuccessModal({ type_request }: ModalProps<'RequestDeleteAccountSuccessModal'>) {
  return (
    <Box margin={16} maxWidth={343} contentStyle={styles.content}>
      <AppText role="heading" style={styles.title}>
        Thông báo
      </AppText>
      <AppText style={styles.text}>
        Vì lý do bảo mật, yêu cầu {type_request ? 'vô hiệu hóa' : 'xóa'} tài khoản của bạn sẽ được kiểm tra và xử lý bởi hệ thống trong vòng
        72 giờ
      </AppText>
      <Button title="Đóng" onPress={() => Actions.pop()} />
    </Box>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700', color: ColorEnum.main },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400' },
});
