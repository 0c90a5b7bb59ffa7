import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { linking } from '#/platform/linking';
import { storage } from '#/platform/storage';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Sheet } from '#/UIComponents/Sheet';
import type { ModalHandle } from './OpenToWorkRequirementsModal';

const key = AsyncStorageKeyEnum.HAS_SHOWN_ALLOW_NOTIFICATION_MODAL;

export function openNotificationSettings() {
  trackingEvent(gaEvents.CLICK_APPSETTING_WAYTOCONNECT);
  void linking.openSettings();
}

/** Reminds a member who talks to employers in the app to let it notify, until the member wants no more of it. */
export function AllowNotificationModal({ ref }: { ref: Ref<ModalHandle> }) {
  const [open, setOpen] = useState(false);
  const [isNeverAgain, setNeverAgain] = useState(false);
  const hide = () => setOpen(false);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide }));
  useEffect(() => {
    storage.getItem(key).then(
      answer => setNeverAgain(answer === 'true'),
      () => {},
    );
  }, []);
  const allow = () => {
    hide();
    openNotificationSettings();
  };
  const never = () => {
    hide();
    storage.setItem(key, 'true').then(
      () => setNeverAgain(true),
      () => {},
    );
  };
  return (
    <Sheet open={open && !isNeverAgain} onClose={hide} title="Cho phép gửi thông báo" contentStyle={styles.content}>
      <Image source={images.notification_on_phone_screen_1} style={styles.picture} />
      <AppText style={styles.text}>Cho phép Velka gửi thông báo để không bỏ lỡ tin nhắn từ Nhà tuyển dụng.</AppText>
      <Button title="Bật thông báo" onPress={allow} />
      <Button title="Không hiển thị lại" kind="outline" onPress={never} />
      <Button title="Để sau" kind="text" onPress={hide} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  picture: { alignSelf: 'center', width: 156, height: 156 },
  text: { marginBottom: 4, textAlign: 'center', fontSize: 14, lineHeight: 21, fontWeight: '400', color: ColorEnum.gray600 },
});
