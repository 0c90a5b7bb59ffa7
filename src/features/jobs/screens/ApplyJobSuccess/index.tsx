import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, statusBarHeight } from '#/services/configs';
import { images } from '#/services/images';
import { Actions, type ScreenProps } from '#/services/navigation';
import { getState } from '#/services/store/current';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SvgIcon } from '#/UIComponents/Icon';
import { PageFooter } from '#/UIComponents/PageFooter';
import { Touchable } from '#/UIComponents/Touchable';
import { useGoingBack } from '#/UIComponents/useGoingBack';
import { Notes, SafetyNote, SupportEmail } from '../../components/apply/Notes';
import { refreshJobAfterwards } from '../../refreshJobAfterwards';
import { NotificationBox } from './NotificationBox';

/** One application, or several at once, has been sent. */
export function ApplyJobSuccess({ isBatch, count, taSource, isElsewhere }: ScreenProps<'ApplyJobSuccess'>) {
  // A replaced screen has a successor that does the same.
  useGoingBack(() => {
    if (isBatch && !isElsewhere) refreshJobAfterwards();
  });

  const close = () => {
    if (isElsewhere) return Actions.pop();
    const hasSimilarJobs = Boolean(getState()?.jobState.similarJobs.length);
    if (!isBatch && hasSimilarJobs) Actions.replace('BatchApplyJob', { taSource });
    else Actions.pop({ applySuccess: true });
  };
  const jobs = isBatch && count && count > 0 ? `Ứng tuyển ${count} công việc` : 'Ứng tuyển công việc';
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Touchable aria-label="Đóng màn hình" hitSlop={configs.iconHitSlop} onPress={close}>
          <SvgIcon name="close" size={24} color={ColorEnum.gray700} />
        </Touchable>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={images.checkmark_circle_green} style={styles.picture} />
        <AppText style={styles.heading} role="heading" level={1}>
          {`${jobs}\nthành công`}
        </AppText>
        <Touchable role="link" onPress={() => Actions.AppliedJobs()}>
          <AppText style={styles.link}>Xem danh sách việc làm đã ứng tuyển</AppText>
        </Touchable>
        <NotificationBox />
        <View style={styles.notes}>
          <View style={styles.notesHead}>
            <SvgIcon name="alert" size={20} color={ColorEnum.danger} />
            <AppText style={styles.notesTitle}>Lưu ý</AppText>
          </View>
          <Notes>
            {[
              'Velka khuyên tất cả các bạn hãy luôn cẩn trọng trong quá trình tìm việc và chủ động nghiên cứu về thông tin công ty, vị trí việc làm trước khi ứng tuyển',
              <>
                Ứng viên cần có trách nhiệm với hành vi ứng tuyển của mình. Nếu bạn gặp phải tin tuyển dụng hoặc nhận được liên lạc đáng ngờ
                của nhà tuyển dụng, hãy báo cáo ngay cho Velka qua email <SupportEmail /> để được hỗ trợ kịp thời.
              </>,
              <SafetyNote />,
            ]}
          </Notes>
        </View>
      </ScrollView>
      <PageFooter>
        <Button title="Đóng" onPress={close} />
      </PageFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: statusBarHeight, backgroundColor: ColorEnum.white },
  bar: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', height: 48, paddingHorizontal: 16 },
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  picture: { width: 120, height: 120 },
  heading: { textAlign: 'center', fontSize: 20, lineHeight: 30, fontWeight: '700' },
  link: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
  notes: { alignSelf: 'stretch', gap: 12, marginTop: 8, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.neutral10 },
  notesHead: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  notesTitle: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
});
