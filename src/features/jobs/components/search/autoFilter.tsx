import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { UserLevelEnum } from '#/services/levels';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Switch } from '#/UIComponents/Form/Switch';
import { SvgIcon } from '#/UIComponents/Icon';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';

type AutoFilterProps = { isOn: boolean; onFlip: () => void };

/** Tells that results are chosen by the user's level. Beginners see all jobs, and no word of it. */
export function AutoFilterBar({ isOn, onFlip, onExplain }: AutoFilterProps & { onExplain: () => void }) {
  const userLevel = useAppSelector(state => state.userState.userLevel);
  if (userLevel === UserLevelEnum.Junior) return null;
  return (
    <View style={styles.row}>
      <SvgIcon name="mimzoAI" size={28} />
      <View style={styles.fill}>
        <AppText style={styles.text}>Tối ưu kết quả tự động bởi MimzoAI</AppText>
        <Touchable role="link" onPress={onExplain} style={styles.link}>
          <AppText style={styles.linkText}>Tìm hiểu thêm</AppText>
        </Touchable>
      </View>
      <SmallSwitch isOn={isOn} onFlip={onFlip} />
    </View>
  );
}

export type AutoFilterInfoSheetHandle = { show: () => void; hide: () => void };

export function AutoFilterInfoSheet({ ref, isOn, onFlip }: AutoFilterProps & { ref?: Ref<AutoFilterInfoSheetHandle> }) {
  const [open, setOpen] = useState(false);
  const hide = () => setOpen(false);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide }));
  return (
    <Sheet open={open} onClose={hide} title="Tối ưu kết quả bởi Mimzo AI" contentStyle={styles.info}>
      <View style={styles.row}>
        <SvgIcon name="mimzoAI" size={28} />
        <AppText style={[styles.text, styles.fill]}>Tối ưu kết quả tự động bởi Mimzo AI</AppText>
        <SmallSwitch isOn={isOn} onFlip={onFlip} />
      </View>
      <AppText style={styles.explanation}>
        Để mang lại cho bạn trải nghiệm tìm việc chất lượng hơn, Mimzo AI đã tự động loại bỏ đi một số việc làm ít phù hợp với hồ sơ và nhu
        cầu tìm việc của bạn. Bạn có thể hiển thị tất cả kết quả bằng cách tắt phần tối ưu tại nút bên trên.
      </AppText>
      <Button title="Tôi đã hiểu" onPress={hide} />
    </Sheet>
  );
}

const SmallSwitch = ({ isOn, onFlip }: AutoFilterProps) => (
  <View style={styles.switch}>
    <Switch value={isOn} onPress={onFlip} label="Tối ưu kết quả tự động" />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ColorEnum.accentPrimary20,
  },
  text: { fontSize: 13, lineHeight: 18, fontWeight: '600' },
  link: { alignSelf: 'flex-start', marginTop: 2 },
  linkText: { fontSize: 12, lineHeight: 16, color: ColorEnum.main },
  switch: { width: 28, height: 16, alignItems: 'center', justifyContent: 'center', transform: [{ scale: 28 / 44 }] },
  info: { gap: 16 },
  explanation: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
});
