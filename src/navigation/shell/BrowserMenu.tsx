import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';

/** What can be done with the page that the user has reached. */
export function BrowserMenu({ open, url, onClose }: { open: boolean; url: string; onClose: () => void }) {
  const [isCopied, setCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return;
    const hiding = setTimeout(() => setCopied(false), 1000);
    return () => clearTimeout(hiding);
  }, [isCopied]);

  const copy = async () => {
    onClose();
    if (!url) return;
    await setStringAsync(url);
    setCopied(true);
  };
  const openOutside = () => {
    onClose();
    if (url) void utilities.openLink(url);
  };
  const share = async () => {
    await utilities.shareUrl(url);
    onClose();
  };
  return (
    <>
      {open && (
        <Animated.View entering={ZoomIn.duration(300)} style={styles.menu} role="menu">
          <Row icon="link" title="Sao chép liên kết" onPress={copy} />
          <Row icon="globe" title="Mở bằng trình duyệt" onPress={openOutside} />
          <Row icon="share" title="Chia sẻ bài viết" onPress={share} />
        </Animated.View>
      )}
      {isCopied && (
        <View style={styles.layer} pointerEvents="none">
          <View style={styles.copied} aria-live="polite">
            <VectorIcon kind="solid" name="check" size={28} color={ColorEnum.white} />
            <AppText style={styles.copiedText}>Đã sao chép</AppText>
          </View>
        </View>
      )}
    </>
  );
}

const Row = ({ icon, title, onPress }: { icon: VectorIconName<'regular'>; title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} hitSlop={0} role="menuitem" style={styles.row}>
    <VectorIcon kind="regular" name={icon} size={18} color="#777777" />
    <AppText style={styles.rowText}>{title}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: 52,
    right: 16,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: ColorEnum.white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 12,
    elevation: 8,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 16 },
  rowText: { fontSize: 14, color: ColorEnum.gray600 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  copied: {
    width: 100,
    height: 100,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  copiedText: { fontSize: 13, color: ColorEnum.white },
});
