import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';

export function BoxMessage({ message }: { message?: string | (() => ReactNode) }) {
  if (typeof message === 'function') return message();
  return typeof message === 'string' && <AppText style={styles.message}>{message}</AppText>;
}

export const BoxTitle = ({ children }: { children: string }) => (
  <View style={styles.head}>
    <AppText style={styles.title} role="heading">
      {children}
    </AppText>
  </View>
);

/** `framed` puts the picture into a frame with a shadow. */
export const BoxPicture = ({ source, size = 150, framed }: { source: ImageSourcePropType; size?: number; framed?: boolean }) => (
  <View style={[styles.picture, framed && styles.frame]}>
    <Image source={source} style={{ width: size, height: size }} resizeMode="contain" />
  </View>
);

export const BoxButtons = ({ children }: { children: ReactNode }) => <View style={styles.buttons}>{children}</View>;

const styles = StyleSheet.create({
  head: { paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral20 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 24, fontWeight: '600' },
  picture: { alignSelf: 'center' },
  frame: {
    borderRadius: 16,
    backgroundColor: ColorEnum.white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 12,
    elevation: 6,
  },
  message: { textAlign: 'center', fontSize: 16, lineHeight: 20, color: ColorEnum.gray600 },
  buttons: { flexDirection: 'row', gap: 12 },
});
