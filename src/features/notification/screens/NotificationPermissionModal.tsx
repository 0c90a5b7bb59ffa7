import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { companyListActions } from '#/features/company/state/companyListState';
import { linking } from '#/platform/linking';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions, type ModalProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Box } from '#/UIComponents/Box';
import { Button } from '#/UIComponents/Button';

/** Invites the user to allow notifications where the system has them switched off. */
export function NotificationPermissionModal({
  onConfirm = openSettings,
  onCancel = Actions.pop,
}: ModalProps<'NotificationPermissionModal'>) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(companyListActions.showModalNotificationPermission());
  }, [dispatch]);
  return (
    <Box contentStyle={styles.content}>
      <Image source={images.notification_permission} style={styles.picture} resizeMode="contain" />
      <AppText style={styles.title} role="heading">
        Velka muốn gửi thông báo cho bạn
      </AppText>
      <AppText style={styles.text}>
        Cho phép ứng dụng Velka gửi thông báo để nhận được cập nhật ngay khi công ty bạn theo dõi đăng tải việc làm mới.
      </AppText>
      <AppText style={styles.text}>
        Vui lòng vào<AppText style={styles.emphasis}> Cài đặt </AppText>để điều chỉnh cấu hình thông báo
      </AppText>
      <View style={styles.buttons}>
        <Button title="Từ chối" kind="secondary" onPress={() => onCancel()} style={styles.button} />
        <Button title="Cho phép" onPress={() => onConfirm()} style={styles.button} />
      </View>
    </Box>
  );
}

function openSettings() {
  Actions.pop();
  void linking.openSettings();
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  picture: { alignSelf: 'center', width: 160, height: 160 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '600' },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  emphasis: { fontSize: 14, lineHeight: 22, fontWeight: '700', color: ColorEnum.gray700 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
