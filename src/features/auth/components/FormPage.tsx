import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';
import { useBottomInset } from '#/UIComponents/useKeyboardHeight';

type Props = {
  /** A bare back arrow by default */
  header?: ReactNode;
  /** Buttons side by side, which stay in view. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A white page with a form. */
export function FormPage({ header = <TitleBackHeader style={styles.bare} />, footer, children }: Props) {
  const bottom = useBottomInset();
  const isInFront = useIsFocused();
  // With the keyboard up, the buttons stand right on it.
  const floor = useAnimatedStyle(() => ({ height: withTiming(bottom, { duration: 50, easing: Easing.ease }) }));
  return (
    <View style={styles.page}>
      {header}
      <KeyboardScrollView
        contentContainerStyle={styles.content}
        footer={
          <>
            {footer && <View style={styles.footer}>{footer}</View>}
            <Animated.View style={floor} />
          </>
        }
      >
        {children}
      </KeyboardScrollView>
      {/* On its way out the page takes no second press, which would close the one below. */}
      {!isInFront && <View style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/** What the form is for. */
export const FormIntro = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.intro}>
    <AppText role="heading" level={1} style={styles.title}>
      {title}
    </AppText>
    <AppText style={styles.text}>{children}</AppText>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  bare: { borderBottomWidth: 0 },
  content: { gap: 16, padding: 24 },
  footer: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 24, paddingVertical: 12 },
  intro: { gap: 8, marginBottom: 8 },
  title: { fontSize: 24, lineHeight: 32, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
});
