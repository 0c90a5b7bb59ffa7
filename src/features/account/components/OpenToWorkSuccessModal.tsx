import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { linking } from '#/platform/linking';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { useIsPushAllowed } from '#/services/useIsPushAllowed';
import { AppText } from '#/UIComponents/AppText';
import { Dialog } from '#/UIComponents/Dialog';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

type Handle = { show: () => void; hide: () => void };
type OpenToWorkSuccessProps = { isDue?: boolean /** Milliseconds from the saved change */; delay: number };

/** Tells the good news once after a change was saved, and only while the tab is in front. */
export function OpenToWorkSuccess({ isDue = false, delay }: OpenToWorkSuccessProps) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const modal = useRef<Handle>(null);
  useEffect(() => {
    if (!isDue || !isInFront) return;
    const showing = setTimeout(() => {
      modal.current?.show();
      navigation.setParams({ turnOnFindJobSuccess: false });
    }, delay);
    return () => clearTimeout(showing);
  }, [isDue, isInFront, delay, navigation]);
  return <OpenToWorkSuccessModal ref={modal} />;
}

/** Employers see now that the user looks for work. */
function OpenToWorkSuccessModal({ ref }: { ref: Ref<Handle> }) {
  const [open, setOpen] = useState(false);
  const isNotified = useIsPushAllowed();
  const hide = () => setOpen(false);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide }));
  const openSettings = () => {
    hide();
    trackingEvent(gaEvents.CLICK_APPSETTING_OPENTOWORK);
    void linking.openSettings();
  };
  return (
    <Dialog open={open} onClose={hide} closeButton label="Bật tìm việc thành công" contentStyle={styles.content}>
      <Image source={images.checkmark_circle_green} style={styles.picture} />
      <AppText role="heading" style={styles.title}>
        Bật tìm việc thành công
      </AppText>
      <AppText style={styles.text}>Khi có cơ hội việc làm phù hợp, Nhà tuyển dụng sẽ chủ động liên hệ và trao đổi với bạn qua:</AppText>
      <View style={styles.ways}>
        <Way text="Nhắn tin qua Linkra trên Velka" />
        <Way text="Email và Số điện thoại của bạn" />
      </View>
      {!isNotified && (
        <>
          <View style={styles.line} />
          <View style={styles.hint}>
            <SvgIcon name="infoCircle" size={20} color={ColorEnum.semanticBlue05} />
            <View style={styles.fill}>
              <AppText style={styles.hintText}>Cho phép Velka gửi thông báo để không bỏ lỡ tin nhắn từ Nhà tuyển dụng.</AppText>
              <Touchable onPress={openSettings} style={styles.button}>
                <AppText style={styles.link}>Cập nhật cài đặt</AppText>
              </Touchable>
            </View>
          </View>
        </>
      )}
    </Dialog>
  );
}

const Way = ({ text }: { text: string }) => (
  <View style={styles.way}>
    <SvgIcon name="check" size={16} color={ColorEnum.main} />
    <AppText style={[styles.hintText, styles.fill]}>{text}</AppText>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 32 },
  picture: { alignSelf: 'center', width: 68, height: 68 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  ways: { gap: 8 },
  way: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { height: 1, backgroundColor: ColorEnum.neutral10 },
  hint: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.semanticBlue01 },
  hintText: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
  fill: { flex: 1, gap: 4 },
  button: { alignSelf: 'flex-start' },
  link: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.semanticBlue05 },
});
