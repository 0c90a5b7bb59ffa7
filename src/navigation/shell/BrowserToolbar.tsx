import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { getHostNameAndProtocal } from '#/services/utilities/text';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';

/** Without a handler, an arrow is disabled. */
export function BrowserToolbar({ url, progress, onClose, onBack, onForward, onMenu }: BrowserToolbarProps) {
  return (
    <View style={styles.bar}>
      {progress !== undefined && <Animated.View style={[moving.progress, { width: `${100 * progress}%` }]} />}
      <Tool icon="times" label="Đóng" onPress={onClose} />
      <Tool icon="arrow-left" label="Trang trước" onPress={onBack} />
      <Address url={url} />
      <Tool icon="arrow-right" label="Trang sau" onPress={onForward} />
      <Tool icon="ellipsis" label="Tùy chọn" onPress={onMenu} />
    </View>
  );
}
type BrowserToolbarProps = {
  url: string;
  /** From 0 to 1 while a page loads */
  progress?: number;
  onClose: () => void;
  onBack?: () => void;
  onForward?: () => void;
  onMenu: () => void;
};

const Tool = ({ icon, label, onPress }: { icon: VectorIconName<'regular'>; label: string; onPress?: () => void }) => (
  <Touchable onPress={onPress} disabled={!onPress} aria-label={label} hitSlop={4} style={styles.tool}>
    <VectorIcon kind="regular" name={icon} size={20} color={onPress ? '#777777' : '#cacaca'} />
  </Touchable>
);

function Address({ url }: { url: string }) {
  const { hostname, protocol } = getHostNameAndProtocal(url);
  const isSafe = protocol === 'https:';
  return (
    <View style={styles.address}>
      {isSafe && <VectorIcon kind="solid" name="lock" size={14} color={green} />}
      <AppText numberOfLines={1} style={[styles.url, hostname ? styles.host : undefined, isSafe && { color: green }]}>
        {hostname ?? url}
      </AppText>
    </View>
  );
}
const green = '#16a45f';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  tool: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingHorizontal: 4 },
  url: { flexShrink: 1, fontSize: 15, color: '#777777' },
  host: { fontWeight: '700' },
});
const moving = css.create({
  progress: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    backgroundColor: '#f2f3f5',
    transitionProperty: 'width',
    transitionDuration: 200,
  },
});
