import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { Meter, PointedNote } from '../analysis/AnalysisParts';

type Criterion = 'position' | 'exp' | 'skill' | 'direction' | 'other';
const order: Criterion[] = ['position', 'exp', 'skill', 'direction', 'other'];

type JobFitnessScoreBarsProps = { percents: Record<Criterion, number>; enoughData: boolean; isOverExperienced?: boolean };

/** One bar for each criterion, which also tells what it means. */
export function JobFitnessScoreBars({ percents, enoughData, isOverExperienced }: JobFitnessScoreBarsProps) {
  const [explained, setExplained] = useState<Criterion>();
  const close = () => setExplained(undefined);
  return (
    <View style={styles.bars}>
      {order.map(key => (
        <View key={key} style={styles.bar}>
          <JobFitnessScoreBar
            label={fitnessCriteriaInfo[key].title}
            value={percents[key]}
            enoughData={enoughData}
            onPress={() => setExplained(key)}
          />
          {key === 'exp' && enoughData && isOverExperienced && (
            <PointedNote text="Mức độ kinh nghiệm của bạn cao hơn so với yêu cầu của việc làm" />
          )}
        </View>
      ))}
      <Dialog open={Boolean(explained)} onClose={close} closable={false} contentStyle={styles.dialog}>
        {explained && (
          <>
            <Image source={images.confirm} style={styles.picture} />
            <AppText style={styles.title} role="heading">
              {fitnessCriteriaInfo[explained].title}
            </AppText>
            <AppText style={styles.message}>{fitnessCriteriaInfo[explained].message}</AppText>
            <Button title="Đã hiểu" onPress={close} style={styles.button} />
          </>
        )}
      </Dialog>
    </View>
  );
}

type JobFitnessScoreBarProps = {
  label: string;
  value: number;
  enoughData: boolean;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const JobFitnessScoreBar = ({ label, value, enoughData, onPress, containerStyle }: JobFitnessScoreBarProps) => (
  <View style={[styles.bar, containerStyle]}>
    <View style={styles.row}>
      <AppText style={styles.label}>{label}</AppText>
      <Touchable aria-label={`Giải thích: ${label}`} onPress={onPress}>
        <SvgIcon name="infoCircle" size={16} color={ColorEnum.gray300} />
      </Touchable>
      <AppText style={styles.value}>{enoughData ? value : '--'}%</AppText>
    </View>
    <Meter percent={enoughData ? value : 0} color={ColorEnum.main} />
  </View>
);

const fitnessCriteriaInfo: Record<Criterion, { title: string; message: string }> = {
  position: {
    title: 'Vị trí công việc',
    message: 'Mức độ tương đồng của vị trí bạn đang làm việc/sẵn sàng ứng tuyển với vị trí mà công việc yêu cầu',
  },
  exp: { title: 'Mức độ kinh nghiệm', message: 'Mức độ tương đồng kinh nghiệm của bạn với kinh nghiệm mà công việc yêu cầu' },
  skill: { title: 'Kỹ năng', message: 'Mức độ tương đồng của các kỹ năng bạn có với các kỹ năng mà công việc yêu cầu' },
  direction: {
    title: 'Định hướng',
    message:
      'Mức độ tương đồng về định hướng nghề nghiệp của bạn (thể hiện qua thông tin ngành nghề và các hoạt động tương tác gần đây của bạn trên nền tảng) với yêu cầu về định hướng nghề nghiệp của công việc đang xem',
  },
  other: {
    title: 'Yếu tố khác',
    message:
      'Mức độ tương đồng về các yếu tố khác (ví dụ Địa điểm, Giới tính,...) giữa hồ sơ của bạn với các yêu cầu của công việc đang xem',
  },
};

const styles = StyleSheet.create({
  bars: { gap: 20, paddingHorizontal: 16, paddingBottom: 8 },
  bar: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ColorEnum.white },
  value: { marginLeft: 'auto', fontSize: 16, lineHeight: 22, fontWeight: '700', color: ColorEnum.white },
  dialog: { alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: 164, height: 164 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '600' },
  message: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
