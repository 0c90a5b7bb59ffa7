import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { AppText } from './AppText';
import { Touchable } from './Touchable';
import { useTour } from './Tour';

/** What a tour says about its current step. */
export function TourTooltip({ titles, contents, numberOfSteps, containerStyle }: TourTooltipProps) {
  const { step, isLast, next, stop } = useTour();
  return (
    <View style={[styles.box, containerStyle]} role="dialog">
      <AppText style={styles.title} role="heading">
        {titles[step - 1]}
      </AppText>
      {contents[step - 1]}
      <View style={styles.row}>
        {numberOfSteps > 1 ? <AppText style={styles.counter}>{`${step}/${numberOfSteps}`}</AppText> : <View />}
        <Touchable onPress={isLast ? stop : next} hitSlop={configs.iconHitSlop}>
          <AppText style={styles.button}>{isLast ? 'Tôi đã hiểu' : 'Tiếp theo'}</AppText>
        </Touchable>
      </View>
    </View>
  );
}
type TourTooltipProps = { titles: string[]; contents: ReactNode[]; numberOfSteps: number; containerStyle?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  box: { ...configs.commonStyles.tourGuideTooltip, gap: 8, backgroundColor: ColorEnum.white },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.neutral50s },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counter: { fontSize: 12, lineHeight: 16, color: ColorEnum.neutral40s },
  button: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
});
