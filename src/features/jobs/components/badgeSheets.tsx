import type { Action } from '@reduxjs/toolkit';
import { useRef } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppEventListener } from '#/services/events';
import { images } from '#/services/images';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Sheet } from '#/UIComponents/Sheet';
import { VectorIcon } from '#/UIComponents/VectorIcon';

const criteria = [
  'Đã xác thực email tên miền công ty',
  'Đã xác thực số điện thoại',
  'Đã được duyệt Giấy phép kinh doanh',
  'Tài khoản NTD được tạo tối thiểu 6 tháng',
  'Chưa có lịch sử báo cáo tin đăng',
];

/** What the mark of a verified employer stands for. One of these stands over the whole app. */
export function VerifiedJobSheet() {
  const open = useAppSelector(state => state.uiState.isShowModalJobVerified);
  const show = uiActions.showModalVerifiedJob({ authLevel: configs.constant.AUTH_LEVEL_GREEN_CHECK });
  const close = useSheetEvent('modal.job-verified.show', show, uiActions.hideModalVerifiedJob());
  return (
    <Sheet open={open} onClose={close} onHidden={close} label="Nhà tuyển dụng đã xác thực" contentStyle={styles.content}>
      <Image source={images.greenCheck} style={styles.shield} />
      <View style={styles.rows}>
        {criteria.map(text => (
          <View key={text} style={styles.row}>
            <VectorIcon kind="duotone" name="circle-check" size={20} color={ColorEnum.main} />
            <AppText style={styles.criterion}>{text}</AppText>
          </View>
        ))}
      </View>
    </Sheet>
  );
}

/** What the badge of a flash job stands for. One of these stands over the whole app. */
export function FlashJobSheet() {
  const open = useAppSelector(state => state.uiState.isShowModalFlashJob);
  const close = useSheetEvent('modal.job-flash.show', uiActions.showModalFlashJob(), uiActions.hideModalFlashJob());
  return (
    <Sheet open={open} onClose={close} onHidden={close} label="Tin đăng được tương tác thường xuyên" contentStyle={styles.content}>
      <Image source={images.flash_job.big_badge} style={styles.badge} />
      <AppText style={styles.text}>Tin đăng được NTD tương tác thường xuyên trong 24 giờ qua</AppText>
      <Button title="Đã hiểu" onPress={close} style={styles.button} />
      {Platform.OS === 'ios' && <View style={styles.spacer} />}
    </Sheet>
  );
}

/** The sheet also opens on an event, whose sender may wait for its end. Gives the function that closes the sheet. */
function useSheetEvent(name: 'modal.job-verified.show' | 'modal.job-flash.show', show: Action, hide: Action) {
  const dispatch = useAppDispatch();
  const waiting = useRef<() => void>(undefined);
  useAppEventListener(name, ({ onHide, delay }) => {
    waiting.current = onHide;
    if (typeof delay === 'number') setTimeout(() => dispatch(show), delay);
    else dispatch(show);
  });
  return () => {
    dispatch(hide);
    const { current } = waiting;
    waiting.current = undefined;
    current?.();
  };
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingTop: 8 },
  shield: { width: 94, height: 94 },
  rows: { alignSelf: 'stretch', gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  criterion: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '400' },
  badge: { width: 109.49, height: 154 },
  text: { maxWidth: 280, textAlign: 'center', fontSize: 15, lineHeight: 22 },
  button: { alignSelf: 'stretch' },
  spacer: { height: 4 },
});
