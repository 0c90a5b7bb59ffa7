import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { pop } from '#/services/navigation';
import { focusOn } from './focus';

/** The white box of a question or notice that is a screen of its own. Only its buttons and the system's back action close it. */
export function BoxFrame({ children, maxWidth = 360, contentStyle }: BoxFrameProps) {
  const frame = useRef<View>(null);
  useEffect(() => focusOn(frame.current), []);
  return (
    <View ref={frame} style={[styles.frame, { maxWidth }]} role="dialog" aria-modal onAccessibilityEscape={() => pop()}>
      {/* With large letters it can be higher than the screen, and its buttons would lie out of reach. */}
      <ScrollView style={styles.scroll} contentContainerStyle={[styles.content, contentStyle]} bounces={false}>
        {children}
      </ScrollView>
    </View>
  );
}
type BoxFrameProps = { children: ReactNode; maxWidth?: number; contentStyle?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  frame: { width: '100%', flexShrink: 1, borderRadius: 16, backgroundColor: ColorEnum.white, overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { padding: 20, gap: 16 },
});
