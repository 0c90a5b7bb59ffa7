import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions, currentScreen, ScreenName } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';
import { SvgIcon } from '#/UIComponents/Icon';

const title = 'Gửi yêu cầu thành công!';

/** Stands over the form once the request has arrived. Leaving the form takes it back. */
export function InteractionRequestSuccessModal() {
  const isSent = useAppSelector(state => state.userState.requestInteractionDataSuccess) === true;
  const close = () => {
    if (currentScreen() === ScreenName.RequestELPInformation) Actions.pop();
  };
  return (
    <Dialog open={isSent} onClose={close} closable={false} label={title} contentStyle={styles.content}>
      <SvgIcon name="tickCircle" size={72} color={ColorEnum.main} />
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      <AppText style={styles.text}>Velka sẽ gửi phản hồi qua email bạn đã nhập trong vòng tối đa 72h.</AppText>
      <AppText style={styles.text}>
        Liên hệ hotline nếu sau 72h bạn chưa nhận được phản hồi qua email:{'\n'}
        <AppText style={styles.contact}>{configs.support.hotline} (Giờ hành chính)</AppText>
      </AppText>
      <AppText style={styles.text}>
        Hoặc email trực tiếp cho Velka tại địa chỉ:{'\n'}
        <AppText style={styles.contact}>{configs.support.email}</AppText>
      </AppText>
      <AppText style={styles.text}>Xin cảm ơn!</AppText>
      <Button title="Đóng" onPress={close} style={styles.button} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 24 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700', color: ColorEnum.main },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400' },
  contact: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
  button: { alignSelf: 'stretch', marginTop: 4 },
});
