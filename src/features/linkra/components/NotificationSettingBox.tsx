import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { linking } from '#/platform/linking';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { useIsPushAllowed } from '#/services/useIsPushAllowed';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** Invites users to allow notifications, so that they miss no message. */
export function NotificationSettingBox({ style }: { style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(state => state.uiState.showBoxSettingOnNotificationAtLinkra);
  const isAllowed = useIsPushAllowed();
  if (isAllowed !== false || !isWanted) return null;

  const openSettings = () => {
    trackingEvent(gaEvents.CLICK_APPSETTING_LINKRA);
    void linking.openSettings();
  };
  return (
    <View style={[styles.box, style]}>
      <SvgIcon name="infoCircleSolid" size={20} color={ColorEnum.hyperlink} />
      <View style={styles.texts}>
        <AppText style={styles.title}>Bật thông báo?</AppText>
        <AppText style={styles.text}>
          Cho phép Velka gửi thông báo để không bỏ lỡ tin nhắn từ Nhà tuyển dụng.{'\n'}
          <AppText style={styles.link} role="link" onPress={openSettings}>
            Cập nhật cài đặt
          </AppText>
        </AppText>
      </View>
      <Touchable aria-label="Đóng" onPress={() => dispatch(uiActions.setShowBoxSettingOnNotificationAtLinkra({ value: false }))}>
        <SvgIcon name="close" size={16} color={ColorEnum.gray500} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.semanticBlue02,
    backgroundColor: ColorEnum.semanticBlue01,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  text: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
  link: { fontSize: 13, lineHeight: 20, fontWeight: '600', color: ColorEnum.hyperlink },
});
