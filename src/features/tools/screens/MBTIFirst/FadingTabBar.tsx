import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import type { TabBarProps } from '#/UIComponents/TabView';
import { Touchable } from '#/UIComponents/Touchable';

/** Labels over the whole width. Those of the other pages are fainter, as far as the swipe has come. */
export const FadingTabBar = ({ tabs, current, progress, onPress }: TabBarProps) => (
  <View style={styles.bar} role="tablist">
    {tabs.map(({ title }, page) => (
      <Touchable
        key={title}
        role="tab"
        aria-selected={page === current}
        hitSlop={0}
        onPress={() => onPress(page)}
        style={[styles.tab, { flexBasis: 24 + title.length * 7 }]}
      >
        <Faded page={page} progress={progress}>
          <AppText style={[styles.label, page === current && styles.current]}>{title}</AppText>
        </Faded>
      </Touchable>
    ))}
  </View>
);

function Faded({ page, progress, children }: { page: number; progress: SharedValue<number>; children: ReactNode }) {
  const style = useAnimatedStyle(() => ({ opacity: interpolate(Math.abs(progress.get() - page), [0, 1], [1, 0.7], 'clamp') }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: ColorEnum.white, borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral10 },
  tab: { flexGrow: 1, flexShrink: 1, minHeight: verticalScale(50), alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '600', color: 'gray' },
  current: { color: ColorEnum.secondary },
});
