import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay, type OverlayProps } from './Overlay';

/** A whole page that slides over the screen without being a route of its own. Its content keeps clear of the status bar. */
export function Cover({ from = 'right', style, ...overlay }: OverlayProps & { from?: 'right' | 'left' | 'bottom' | 'fade' }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Overlay testID="cover" {...overlay} from={from} frame={{}} style={[styles.panel, { paddingTop: top, paddingBottom: bottom }, style]} />
  );
}

const styles = StyleSheet.create({ panel: { flex: 1 } });
