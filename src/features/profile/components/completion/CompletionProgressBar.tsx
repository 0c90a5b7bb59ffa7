import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { VectorIcon } from '#/UIComponents/VectorIcon';

const milestone = 70;

export function CompletionProgressBar({ percentage }: { percentage: number }) {
  const isReached = percentage >= milestone;
  return (
    <View style={styles.box} role="progressbar" aria-valuenow={percentage} aria-valuemin={0} aria-valuemax={100}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percentage}%` }]} />
      </View>
      <View style={[styles.mark, { right: `${100 - milestone}%` }, isReached && { backgroundColor: ColorEnum.main }]}>
        <VectorIcon kind="regular" name="check" size={16} color={isReached ? ColorEnum.white : ColorEnum.main} />
      </View>
      <View style={[styles.mark, { right: 0 }]}>
        <VectorIcon kind="solid" name="star" size={14} color={ColorEnum.main} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', marginVertical: 5, height: 24 },
  track: { height: 10, borderRadius: 5, overflow: 'hidden', backgroundColor: ColorEnum.neutral20 },
  fill: { height: 10, borderRadius: 5, backgroundColor: ColorEnum.main },
  mark: {
    position: 'absolute',
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
    boxShadow: '0px 1px 4px rgba(33, 47, 63, 0.2)',
  },
});
