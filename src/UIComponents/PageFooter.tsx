import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useBottomInset } from './useKeyboardHeight';

/** Stays under a page and holds its buttons. */
export function PageFooter({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const bottom = useBottomInset();
  return <View style={[styles.footer, { paddingBottom: 12 + bottom }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  footer: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
    backgroundColor: ColorEnum.white,
  },
});
