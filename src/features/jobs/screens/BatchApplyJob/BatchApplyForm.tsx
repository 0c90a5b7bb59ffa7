import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { PageFooter } from '#/UIComponents/PageFooter';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { CVSources } from '../../components/apply/CVSources';
import { LetterField } from '../../components/apply/LetterField';
import { TypeCVApplyJob } from '../../cvSources';
import type { ApplyForm } from '../../hooks/useApplyForm';
import { LatestApplyCVBox } from './LatestApplyCVBox';

type BatchApplyFormProps = {
  apply: ApplyForm;
  numberOfJobs: number;
  /** The ways to send a CV have taken the place of the last one, for good. */
  isChoosingCV: boolean;
  onChooseCV: () => void;
  onBack: () => void;
  onSubmit: () => void;
};

/** One CV and one letter for all the jobs. */
export function BatchApplyForm({ apply, numberOfJobs, isChoosingCV, onChooseCV, onBack, onSubmit }: BatchApplyFormProps) {
  const hasApplied = useAppSelector(state => Boolean(state.userState.latestApply));
  const setType = (type: TypeCVApplyJob) => {
    onChooseCV();
    apply.setType(type);
  };
  const footer = (
    <PageFooter>
      <View style={styles.buttons}>
        <Button title="Quay lại" kind="secondary" onPress={onBack} style={styles.fill} />
        <Button title="Ứng tuyển" disabled={apply.isLoading} onPress={onSubmit} style={styles.fill} />
      </View>
    </PageFooter>
  );
  return (
    <KeyboardScrollView contentContainerStyle={styles.content} footer={footer}>
      {apply.isLoading ? (
        <ActivityIndicator size="large" color={ColorEnum.main} style={styles.spinner} />
      ) : (
        <>
          <Touchable hitSlop={0} onPress={onBack} style={styles.chosen}>
            <AppText style={[styles.text, styles.fill]}>
              Bạn đã lựa chọn ứng tuyển cho <AppText style={styles.link}>{`${numberOfJobs} công việc`}</AppText>
            </AppText>
            <VectorIcon kind="regular" name="chevron-right" size={14} color={ColorEnum.gray500} />
          </Touchable>
          <AppText style={styles.title} role="heading">
            CV ứng tuyển
          </AppText>
          {hasApplied && !isChoosingCV && apply.form.type === TypeCVApplyJob.LATEST_APPLY ? (
            <LatestApplyCVBox onPressEdit={onChooseCV} />
          ) : (
            <CVSources apply={{ ...apply, setType }} />
          )}
          <View>
            <AppText style={styles.title} role="heading">
              Thư giới thiệu
            </AppText>
            <AppText style={styles.note}>Thư giới thiệu này sẽ được gửi đến tất cả nhà tuyển dụng bạn đã chọn</AppText>
          </View>
          <LetterField apply={apply} />
        </>
      )}
    </KeyboardScrollView>
  );
}

const text = { fontSize: 14, lineHeight: 22, fontWeight: '400' } as const;
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 12, padding: 16, paddingBottom: 32 },
  spinner: { marginTop: 32 },
  chosen: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ColorEnum.neutral20,
  },
  text,
  link: { ...text, fontWeight: '600', color: ColorEnum.hyperlink },
  title: { marginTop: 8, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  note: { marginTop: 2, fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  buttons: { flexDirection: 'row', gap: 12 },
});
