import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, type Ref, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { capture } from '#/platform/capture';
import { shareFile } from '#/platform/share';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** The green page of the badges, with its buttons at the bottom. `picture` lies behind it, to be shared. */
export function BadgePage({ picture, buttons, children }: { picture: ReactNode; buttons: ReactNode; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      <View aria-hidden style={styles.behind}>
        {picture}
      </View>
      <LinearGradient colors={['#1E635A', '#11453E']} style={styles.page}>
        <View style={styles.header}>
          <Touchable aria-label="Quay lại" hitSlop={8} onPress={() => Actions.pop()} style={styles.back}>
            <SvgIcon name="arrowLeft" size={24} stroke={ColorEnum.white} />
          </Touchable>
        </View>
        <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
        <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>{buttons}</View>
      </LinearGradient>
    </View>
  );
}

/** Shares a picture of a view. The user learns nothing of a failure. */
export function useSharedPicture(sizeOf?: () => { width: number; height: number }) {
  const view = useRef<View>(null);
  const share = async () => {
    try {
      await shareFile(await capture(view, 'badge', sizeOf?.()), 'badge.png', 'image/png');
    } catch {
      // The system's sheet was closed, or there is none.
    }
  };
  return { view, share: () => void share() };
}

/** What is captured needs a ground of its own. */
export const Captured = ({ ref, children, ...size }: { ref: Ref<View>; children: ReactNode; width?: number; height?: number }) => (
  <View ref={ref} collapsable={false} style={[styles.captured, size]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  behind: { position: 'absolute', top: 0, left: 0 },
  header: { height: 48 + statusBarHeight, justifyContent: 'flex-end', paddingHorizontal: 16 },
  back: { width: 32, height: 48, justifyContent: 'center' },
  content: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 24 },
  footer: { gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  captured: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#11453E' },
});
