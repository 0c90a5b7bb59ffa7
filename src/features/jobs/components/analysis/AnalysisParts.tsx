import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';

// What both analyses of a job are drawn with: how well the user fits it, and how the user stands against the others.

/** The dark ground of all charts. */
export const AnalysisGround = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <LinearGradient colors={['#212F3F', '#165A43']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={style}>
    {children}
  </LinearGradient>
);

/** A percentage as a bar. */
export function Meter({ percent = 0, color }: { percent?: number; color: string }) {
  const width: DimensionValue = `${Math.min(Math.max(percent, 0), 100)}%`;
  return (
    <View style={styles.track}>
      <View style={[styles.fill, { width, backgroundColor: color }]} />
    </View>
  );
}

/** Tells more about the bar above, to which it points. */
export const PointedNote = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <View style={styles.pointer} />
    <SvgIcon name="star" size={16} color={ColorEnum.white} />
    <AppText style={styles.noteText}>{text}</AppText>
  </View>
);

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: ColorEnum.darkGreen100 },
  fill: { height: 6, borderRadius: 3 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: ColorEnum.darkGreen100,
  },
  pointer: {
    position: 'absolute',
    top: -4,
    left: '50%',
    width: 10,
    height: 10,
    backgroundColor: ColorEnum.darkGreen100,
    transform: [{ rotate: '45deg' }],
  },
  noteText: { flex: 1, fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.white },
});
