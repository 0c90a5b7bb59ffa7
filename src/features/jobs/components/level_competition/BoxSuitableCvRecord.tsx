import { StyleSheet, View } from 'react-native';
import { AppText } from '#/UIComponents/AppText';
import { Switch } from '#/UIComponents/Form/Switch';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';
import { EdgeBox, EdgeBoxLink } from '../analysis/EdgeBox';

type BoxSuitableCvRecordProps = {
  suitableOnly: boolean;
  onPressToRelatedJobs: () => void;
  onChangeSuitableOnly: (value: boolean) => void;
};

/** What the employer thinks of the user's CV, once there is a verdict. */
export function BoxSuitableCvRecord({ suitableOnly, onPressToRelatedJobs, onChangeSuitableOnly }: BoxSuitableCvRecordProps) {
  const { levelCompetitionCvRecord: verdict } = useGetDataJobDetail();
  const isSuitable = verdict?.user_is_suitable_cv_record;
  if (typeof isSuitable !== 'boolean') return null;
  const { number_suitable_cv_record: count = 0, suitable_cv_record_job_percent: share = '' } = verdict ?? {};
  const suited = `${typeof share === 'number' ? `${share}%` : share} CV ứng tuyển vào công việc này được NTD đánh giá phù hợp.`;
  const others = 'Gia tăng cơ hội, ứng tuyển thêm các công việc liên quan.';
  return (
    <View style={styles.place}>
      {isSuitable ? (
        <EdgeBox
          tone="good"
          icon="linearTickCircle"
          title="NTD đánh giá bạn phù hợp"
          text={`${suited} Gia tăng cơ hội, tham khảo các cơ hội khác.`}
        >
          <EdgeBoxLink title="Xem việc làm liên quan" onPress={onPressToRelatedJobs} />
        </EdgeBox>
      ) : (
        <EdgeBox
          tone="info"
          icon="infoCircle"
          title="NTD đánh giá bạn chưa phù hợp"
          text={`${count ? suited : 'Chưa có ứng viên nào được NTD đánh giá phù hợp.'} ${others}`}
        >
          <EdgeBoxLink title="Xem việc làm liên quan" onPress={onPressToRelatedJobs} />
        </EdgeBox>
      )}
      {isSuitable && count > 1 && (
        <View style={styles.row}>
          <AppText style={styles.label}>So sánh với ứng viên phù hợp</AppText>
          <Switch value={suitableOnly} onPress={() => onChangeSuitableOnly(!suitableOnly)} label="So sánh với ứng viên phù hợp" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { gap: 16, marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, fontSize: 14, lineHeight: 20 },
});
