import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { PageFooter } from '#/UIComponents/PageFooter';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';
import { CVSources } from '../../components/apply/CVSources';
import { LetterField } from '../../components/apply/LetterField';
import { Notes, SafetyNote, SupportEmail } from '../../components/apply/Notes';
import { useApplyForm } from '../../hooks/useApplyForm';
import { jobActions } from '../../state/jobState';

/** The application to one job. */
export function ApplyJob({ jobId, taSource }: ScreenProps<'ApplyJob'>) {
  const dispatch = useAppDispatch();
  const apply = useApplyForm(application => dispatch(jobActions.applyJob({ ...application, id: jobId, taSource })), jobId);
  return (
    <View style={styles.page}>
      <TitleBackHeader title="Ứng tuyển" />
      {apply.isLoading ? (
        <ActivityIndicator size="large" color={ColorEnum.main} style={styles.spinner} />
      ) : (
        <KeyboardScrollView
          contentContainerStyle={styles.content}
          footer={
            <PageFooter>
              <Button title="Ứng tuyển" onPress={apply.submit} />
            </PageFooter>
          }
        >
          <Title>CV ứng tuyển</Title>
          <CVSources apply={apply} />
          <Title>Thư giới thiệu</Title>
          <LetterField apply={apply} />
          <Title>Lưu ý</Title>
          <Notes>
            {[
              <>
                Velka khuyên tất cả các bạn hãy luôn cẩn trọng trong quá trình tìm việc và chủ động nghiên cứu về thông tin công ty, vị trí
                việc làm trước khi ứng tuyển.Ứng viên cần có trách nhiệm với hành vi ứng tuyển của mình. Nếu bạn gặp phải tin tuyển dụng
                hoặc nhận được liên lạc đáng ngờ của nhà tuyển dụng, hãy báo cáo ngay cho Velka qua email <SupportEmail /> để được hỗ trợ
                kịp thời.
              </>,
              <SafetyNote />,
            ]}
          </Notes>
        </KeyboardScrollView>
      )}
    </View>
  );
}

const Title = ({ children }: { children: string }) => (
  <AppText style={styles.title} role="heading">
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  spinner: { marginTop: 32 },
  content: { gap: 12, padding: 16, paddingBottom: 32 },
  title: { marginTop: 8, fontSize: 16, lineHeight: 24, fontWeight: '600' },
});
