import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { focusOn } from './focus';

/** A question or notice in a white box, as a screen of its own. Only its buttons and the system's back action close it. */
export function Box({ children, margin = 20, maxWidth = 360, contentStyle }: BoxProps) {
  const frame = useRef<View>(null);
  useEffect(() => focusOn(frame.current), []);
  return (
    <SafeAreaView style={[styles.screen, { padding: margin }]}>
      <View ref={frame} style={[styles.frame, { maxWidth }]} role="dialog" aria-modal onAccessibilityEscape={() => Actions.pop()}>
        {/* With large letters it can be higher than the screen, and its buttons would lie out of reach. */}
        <ScrollView style={styles.scroll} contentContainerStyle={[styles.content, contentStyle]} bounces={false}>
          {children}
        </ScrollView>
      </View>
    </SafeAreaView>
  );
}
type BoxProps = { children: ReactNode; margin?: number; maxWidth?: number; contentStyle?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { width: '100%', flexShrink: 1, borderRadius: 16, backgroundColor: ColorEnum.white, overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { padding: 20, gap: 16 },
});
