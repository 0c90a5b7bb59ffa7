import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from './CloseButton';
import { Overlay, type OverlayProps } from './Overlay';

/** A centred box over the screen. A content higher than the screen scrolls. */
export function Dialog({ closeButton = false, contentStyle, style, children, ...overlay }: DialogProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Overlay
      testID="dialog"
      {...overlay}
      from="zoom"
      frame={{ justifyContent: 'center', alignItems: 'center', padding: 16, paddingTop: top + 16, paddingBottom: bottom + 16 }}
      style={[styles.panel, style]}
    >
      <ScrollView
        style={styles.shrink}
        contentContainerStyle={[styles.content, contentStyle]}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      >
        {children}
      </ScrollView>
      {closeButton && (
        <View style={styles.close}>
          <CloseButton onPress={overlay.onClose} />
        </View>
      )}
    </Overlay>
  );
}
type DialogProps = OverlayProps & {
  /** A round cross at the top right. */
  closeButton?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  panel: { width: '100%', maxWidth: 400, borderRadius: 16 },
  shrink: { flexGrow: 0, flexShrink: 1 },
  content: { padding: 16 },
  close: { position: 'absolute', top: 12, right: 12 },
});
