import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { JobTitleBar } from '../../components/JobTitleBar';

type JobDetailTabBarProps = { tabs: { name: string; label: string }[]; active: number; onPress: (index: number) => void };

export function JobDetailTabBar({ tabs, active, onPress }: JobDetailTabBarProps) {
  const row = useRef<ScrollView>(null);
  const [frames, setFrames] = useState<LayoutRectangle[]>([]);
  const frame = frames[active];
  useEffect(() => {
    if (frame) row.current?.scrollTo({ x: frame.x - 48, animated: true });
  }, [frame]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.tabs}
      contentContainerStyle={styles.tabsContent}
    >
      {tabs.map(({ name, label }, index) => (
        <Touchable
          key={name}
          role="tab"
          aria-selected={index === active}
          hitSlop={0}
          onPress={() => onPress(index)}
          onLayout={({ nativeEvent }) => setFrames(known => Object.assign([...known], { [index]: nativeEvent.layout }))}
          style={[styles.tab, index === active && styles.activeTab]}
        >
          <AppText style={[styles.label, index === active && styles.activeLabel]}>{label}</AppText>
        </Touchable>
      ))}
    </ScrollView>
  );
}

type StickyHeaderProps = {
  isShown: boolean;
  title: string;
  onPressMenu: () => void;
  onHeight: (height: number) => void;
  children: ReactNode;
};

/** Takes the place of the tab bar once that has reached the top. */
export function StickyHeader({ isShown, title, onPressMenu, onHeight, children }: StickyHeaderProps) {
  return (
    <View aria-hidden={!isShown} style={[styles.sticky, !isShown && styles.hidden]}>
      <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
        <JobTitleBar title={title} onPressMenu={onPressMenu} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral20 },
  tabsContent: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 16 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingTop: 12,
    paddingBottom: 10,
    borderBottomWidth: 2,
    borderBottomColor: ColorEnum.transparent,
  },
  activeTab: { borderBottomColor: ColorEnum.main },
  label: { fontSize: 14, lineHeight: 20, color: ColorEnum.gray500 },
  activeLabel: { fontWeight: '600', color: ColorEnum.main },

  sticky: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, paddingTop: statusBarHeight, backgroundColor: ColorEnum.white },
  hidden: { zIndex: -1, opacity: 0, pointerEvents: 'none' },
});
