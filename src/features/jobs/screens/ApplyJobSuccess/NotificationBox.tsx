import { StyleSheet, View } from 'react-native';
import { linking } from '#/platform/linking';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { useIsPushAllowed } from '#/services/useIsPushAllowed';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** Stands while the phone shows no notifications of the app, and goes once the user has allowed them in the settings. */
export function NotificationBox() {
  const isAllowed = useIsPushAllowed();
  if (isAllowed) return null;
  const openSettings = () => {
    trackingEvent(gaEvents.CLICK_APPSETTING_APPLYSUCCESS);
    void linking.openSettings();
  };
  return (
    <View style={styles.box}>
      <SvgIcon name="infoCircle" size={20} color={ColorEnum.semanticBlue05} />
      <View style={styles.fill}>
        <AppText style={styles.text}>Cho phép Velka gửi thông báo để không bỏ lỡ tin nhắn từ nhà tuyển dụng.</AppText>
        <Touchable onPress={openSettings}>
          <AppText style={styles.action}>Bật thông báo</AppText>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', flexDirection: 'row', gap: 8, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.semanticBlue01 },
  fill: { flex: 1, gap: 4 },
  text: { fontSize: 13, lineHeight: 20, fontWeight: '400' },
  action: { fontSize: 13, lineHeight: 20, fontWeight: '600', color: ColorEnum.semanticBlue05 },
});
