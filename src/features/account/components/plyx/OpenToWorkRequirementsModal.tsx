import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

export type ModalHandle = { show: () => void; hide: () => void };

/** What the profile lacks before employers may be told that its owner is open to work. */
export function OpenToWorkRequirementsModal({ ref }: { ref: Ref<ModalHandle> }) {
  const [open, setOpen] = useState(false);
  const hide = () => setOpen(false);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), hide }));
  const isVerified = useAppSelector(state => state.userState.info?.profile?.is_email_verified);
  const hasExperience = useAppSelector(state => Boolean(state.profileState.profileOnlineInfo.profile?.experiences?.length));
  const goTo = (screen: () => void) => () => {
    hide();
    screen();
  };
  return (
    <Dialog open={open} onClose={hide} closeButton label="Sẵn sàng cho cơ hội mới" contentStyle={styles.content}>
      <AppText role="heading" style={styles.title}>
        {'Bạn muốn bật trạng thái\n“Sẵn sàng cho cơ hội mới”'}
      </AppText>
      <AppText style={styles.text}>
        Hãy hoàn thành các bước sau để bật trạng thái <AppText style={styles.name}>"Sẵn sàng cho cơ hội mới"</AppText> và làm hồ sơ của bạn
        nổi bật hơn
      </AppText>
      <View style={styles.steps}>
        {!isVerified && <Step title="Xác thực tài khoản" onPress={goTo(Actions.VerifyEmail)} />}
        {!hasExperience && <Step title="Thêm ít nhất 1 kinh nghiệm làm việc" onPress={goTo(Actions.CUDProfileExp)} />}
      </View>
      <Button title="Hủy" kind="secondary" size="medium" onPress={hide} />
    </Dialog>
  );
}

const Step = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable hitSlop={2} onPress={onPress} style={styles.step}>
    <AppText style={styles.stepText}>{title}</AppText>
    <VectorIcon kind="regular" name="arrow-right" size={16} color={ColorEnum.main} />
  </Touchable>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 20 },
  title: { paddingHorizontal: 36, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 21, fontWeight: '400', color: ColorEnum.gray600 },
  name: { fontSize: 14, fontWeight: '600' },
  steps: { gap: 12 },
  step: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: ColorEnum.main,
  },
  stepText: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
