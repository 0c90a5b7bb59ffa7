import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInLeft } from 'react-native-reanimated';

/** A text that comes in from the left under what was pressed. */
export const Unfolded = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>
    <Animated.View entering={SlideInLeft.duration(300)} style={styles.text}>
      {children}
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, text: { gap: 8, padding: 12 } });
