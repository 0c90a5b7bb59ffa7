import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions, type ScreenProps } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { isWebAddress } from '#/services/utilities/links';
import { getHostNameAndProtocal } from '#/services/utilities/text';
import { AboveKeyboard } from '#/UIComponents/AboveKeyboard';
import { AppText } from '#/UIComponents/AppText';
import { Backdrop } from '#/UIComponents/Backdrop';
import { LoadingView } from '#/UIComponents/LoadingView';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';
import { WebPage } from '#/UIComponents/WebPage';

/** An article on the web, inside the app. The head names the page that shows; the menu is about the article, wherever its links have led since. */
export function NewsDetail({ url = '' }: ScreenProps<'NewsDetail'>) {
  const [showOptionMenu, setShowOptionMenu] = useState(false);
  const [place, setPlace] = useState(isWebAddress(url) ? '' : url);
  useEffect(() => {
    if (!isWebAddress(url)) utilities.showMessage('Không mở được url');
  }, [url]);
  const closeMenu = () => setShowOptionMenu(false);
  return (
    <View style={styles.screen}>
      <View style={configs.commonStyles.header}>
        <Touchable aria-label="Đóng" onPress={() => Actions.pop()} style={styles.tool}>
          <VectorIcon kind="light" name="xmark" size={26} color={ColorEnum.gray700} />
        </Touchable>
        <Address url={place} />
        <Touchable aria-label="Tùy chọn" onPress={() => setShowOptionMenu(!showOptionMenu)} style={styles.tool}>
          <VectorIcon kind="regular" name="ellipsis" size={26} color={ColorEnum.gray700} />
        </Touchable>
      </View>
      <AboveKeyboard style={styles.page}>
        <WebPage url={url} loading={<LoadingView />} onHistory={history => setPlace(history.isShown ? history.url : '')} />
        <RoomBelow />
        {showOptionMenu && <Backdrop onPress={closeMenu} />}
      </AboveKeyboard>
      {showOptionMenu && <OptionMenu url={url} onClose={closeMenu} />}
    </View>
  );
}

function Address({ url }: { url: string }) {
  const { hostname, protocol } = getHostNameAndProtocal(url);
  const isSafe = Boolean(hostname) && protocol === 'https:';
  return (
    <View style={styles.address}>
      {isSafe && <VectorIcon kind="solid" name="lock" size={14} color={ColorEnum.main} />}
      <AppText numberOfLines={1} style={[styles.url, hostname ? styles.host : undefined, isSafe && styles.safe]}>
        {hostname || url}
      </AppText>
    </View>
  );
}

function OptionMenu({ url, onClose }: { url: string; onClose: () => void }) {
  const copy = async () => {
    await setStringAsync(url);
    utilities.showMessage('Đã sao chép link bài viết vào bộ nhớ tạm', 'success');
  };
  const option = (icon: VectorIconName<'regular'>, title: string, act: () => Promise<void>) => (
    <Touchable
      role="menuitem"
      hitSlop={0}
      onPress={() => {
        onClose();
        void act();
      }}
      style={styles.option}
    >
      <VectorIcon kind="regular" name={icon} size={18} color={ColorEnum.gray500} />
      <AppText style={styles.optionText}>{title}</AppText>
    </Touchable>
  );
  return (
    <Animated.View role="menu" entering={ZoomIn.duration(300)} style={styles.menu}>
      {option('link', 'Sao chép liên kết', copy)}
      {option('globe', 'Mở bằng trình duyệt', () => utilities.openLink(url))}
      {option('share', 'Chia sẻ bài viết', () => utilities.shareUrl(url))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  tool: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingHorizontal: 12 },
  url: { flexShrink: 1, fontSize: 15, lineHeight: 22, color: ColorEnum.gray500 },
  host: { fontWeight: '700' },
  safe: { color: ColorEnum.main },
  page: { flex: 1 },
  menu: {
    position: 'absolute',
    top: 80,
    right: 16,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
    boxShadow: '0px 4px 16px rgba(33, 47, 63, 0.18)',
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 16 },
  optionText: { fontSize: 14, lineHeight: 20 },
});
