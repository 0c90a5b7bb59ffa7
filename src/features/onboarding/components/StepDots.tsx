import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';
import { Step } from '#/UIComponents/Step';

/** Tells where the carousel stands. */
export const StepDots = ({ count, progress, top }: { count: number; progress: SharedValue<number>; top: number }) => (
  <View style={[styles.row, { top }]} pointerEvents="none">
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={styles.dot}>
        <Step progress={progress} index={index} size={8} />
      </View>
    ))}
  </View>
);

const size = moderateScale(8);
const styles = StyleSheet.create({
  row: { position: 'absolute', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 10, height: 32 },
  dot: { width: size, height: size, borderRadius: size / 2, backgroundColor: ColorEnum.greenDisable },
});
