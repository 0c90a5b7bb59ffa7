import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { CloseButton } from '#/UIComponents/CloseButton';
import { SvgIcon } from '#/UIComponents/Icon';
import { Sheet } from '#/UIComponents/Sheet';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** What the setting is good for. */
const Items = () => (
  <View style={styles.items}>
    <Item
      icon={<SvgIcon name="mimzoAI" size={24} color={ColorEnum.main} />}
      title="Gợi ý việc làm với Mimzo AI"
      text="Dựa trên thiết lập công việc mong muốn của bạn, Mimzo AI tự động đề xuất các việc làm phù hợp, giúp bạn có trải nghiệm tìm việc dễ dàng và cá nhân hóa hơn."
    />
    <Item
      icon={<VectorIcon kind="regular" name="square-info" size={24} color={ColorEnum.main} />}
      title="Chia sẻ nhu cầu với NTD"
      text="Bật để NTD có thể xem được các thông tin về công việc mong muốn của bạn."
    />
    <Item
      icon={<VectorIcon kind="regular" name="bell-on" size={24} color={ColorEnum.main} />}
      title="Gửi thông báo việc làm tương tự"
      text="Nhận thông báo qua ứng dụng, email khi có việc làm mới phù hợp với công việc mong muốn của bạn."
    />
  </View>
);

const Item = ({ icon, title, text }: { icon: ReactNode; title: string; text: string }) => (
  <View style={styles.item}>
    {icon}
    <View style={styles.texts}>
      <AppText style={styles.title}>{title}</AppText>
      <AppText style={styles.text}>{text}</AppText>
    </View>
  </View>
);

/** Greets those who have not set anything yet. */
export const DesiredJobIntro = () => (
  <View style={styles.intro}>
    <Image source={images.plyx.banner_intro_update_desired_job} style={styles.banner} resizeMode="contain" />
    <AppText style={styles.heading} role="heading">
      Bạn nhận được gì khi thiết lập?
    </AppText>
    <Items />
  </View>
);

export type DesiredJobInfoHandle = { show: () => void; hide: () => void };

export function DesiredJobInfoSheet({ ref }: { ref: Ref<DesiredJobInfoHandle> }) {
  const [open, setOpen] = useState(false);
  const hide = () => setOpen(false);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide }));
  return (
    <Sheet
      open={open}
      onClose={hide}
      height={445}
      label="Thiết lập công việc mong muốn"
      header={
        <View style={styles.head}>
          <CloseButton onPress={hide} />
        </View>
      }
    >
      <Items />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  items: { gap: 20 },
  item: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 21, fontWeight: '400', color: ColorEnum.gray600 },
  intro: { gap: 20, padding: 16 },
  banner: { alignSelf: 'center', width: 268, height: (268 * 371) / 537 },
  heading: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  head: { alignItems: 'flex-end', paddingTop: 16, paddingHorizontal: 16 },
});
