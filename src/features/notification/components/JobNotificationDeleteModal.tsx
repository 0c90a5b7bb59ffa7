import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';

export type JobNotificationDeleteModalHandle = { show: (keyword: string, onConfirm: () => void) => void; close: () => void };

/** Asks before an alert goes. */
export function JobNotificationDeleteModal({ ref }: { ref?: Ref<JobNotificationDeleteModalHandle> }) {
  const [asked, setAsked] = useState<{ keyword: string; onConfirm: () => void }>();
  const close = () => setAsked(undefined);
  useImperativeHandle(ref, () => ({ show: (keyword, onConfirm) => setAsked({ keyword, onConfirm }), close }));
  const confirm = () => {
    asked?.onConfirm();
    close();
  };
  return (
    <Dialog open={asked !== undefined} onClose={close} label="Xóa thông báo việc làm" contentStyle={styles.content}>
      <Image source={images.confirm} style={styles.picture} resizeMode="contain" />
      <AppText style={styles.text}>
        Bạn có chắc muốn xóa thông báo việc làm <AppText style={styles.keyword}>"{asked?.keyword}"</AppText> không?
      </AppText>
      <View style={styles.buttons}>
        <Button title="Hủy" kind="secondary" onPress={close} style={styles.button} />
        <Button title="Xóa" kind="danger" onPress={confirm} style={styles.button} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  picture: { alignSelf: 'center', width: 140, height: 140 },
  text: { textAlign: 'center', fontSize: 15, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  keyword: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: ColorEnum.gray700 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
