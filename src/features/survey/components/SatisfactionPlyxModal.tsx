import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';

/** Asks members whether they are content with the edition. One of these stands over the whole app and gives way to its other prompts. */
export function SatisfactionPlyxModal() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.userState.info?.profile?.user_id);
  const open = useAppSelector(
    ({ uiState }) =>
      uiState.showSatisfactionPlyxModal &&
      !uiState.showUpdateNoticeModal &&
      !uiState.showSuggestJobsModal &&
      !uiState.showNewVersionCodePushModal,
  );
  const close = () => {
    if (userId) utilities.postponeSatisfactionPlyxSurvey(userId).catch(() => {});
    dispatch(uiActions.setShowSatisfactionPlyxModal({ value: false }));
  };
  const takePart = () => {
    if (!userId) return;
    close();
    void utilities.completeSatisfactionPlyxSurvey(userId);
  };
  return (
    // Another prompt that covers this one closes it too.
    <Dialog open={open} onClose={close} onHidden={close} closeButton label="Tham gia khảo sát" contentStyle={styles.content}>
      <View style={styles.head}>
        <Image source={images.plyx.satisfaction_plyx_popup} style={styles.picture} resizeMode="cover" />
        <AppText role="heading" style={styles.title}>
          THAM GIA KHẢO SÁT
        </AppText>
      </View>
      <AppText style={styles.text}>
        Bạn có cảm thấy hài lòng khi sử dụng <AppText style={styles.name}>Velka Plyx</AppText> hay không? Giúp chúng tôi cải thiện sản phẩm,
        hỗ trợ bạn tốt hơn bằng cách đóng góp ý kiến
      </AppText>
      <Button title="Tham gia ngay" onPress={takePart} style={styles.button} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { padding: 0 },
  head: { height: 160 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  title: { margin: 16, fontSize: 18, lineHeight: 26, fontWeight: '700', color: ColorEnum.white },
  text: { margin: 16, textAlign: 'center', fontSize: 14, lineHeight: 21, fontWeight: '400' },
  name: { fontSize: 14, fontWeight: '600', color: ColorEnum.main },
  button: { marginHorizontal: 16, marginBottom: 16 },
});
