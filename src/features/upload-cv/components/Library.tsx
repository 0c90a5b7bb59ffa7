import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { CVListItem } from './CVListItem';

// What the two tabs of documents have in common.

type Layout = keyof typeof CVListItem;

/** A grid at first; the choice lasts as long as the tab does. */
export function useLayout() {
  const [layout, setLayout] = useState<Layout>('Column');
  return { layout, Item: CVListItem[layout], toggle: () => setLayout(layout === 'Row' ? 'Column' : 'Row') };
}

export const Page = ({ children }: { children: ReactNode }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    {children}
  </ScrollView>
);

/** Without `onToggle` there is nothing to lay out yet. */
export const Caption = ({ text, layout, onToggle }: { text: string; layout: Layout; onToggle?: () => void }) => (
  <View style={styles.captionRow}>
    <AppText style={styles.caption} role="heading">
      {text.toUpperCase()}
    </AppText>
    {onToggle && (
      <Touchable onPress={onToggle} aria-label={layout === 'Row' ? 'Xem dạng lưới' : 'Xem dạng danh sách'} style={styles.toggle}>
        <VectorIcon kind="regular" name={layout === 'Row' ? 'grid-2' : 'list'} size={18} color={ColorEnum.gray600} />
      </Touchable>
    )}
  </View>
);

export const Tiles = ({ layout, children }: { layout: Layout; children: ReactNode }) => (
  <View style={layout === 'Row' ? styles.rows : styles.grid}>{children}</View>
);

export function AddButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Touchable onPress={onPress} aria-label={label} style={[styles.add, { bottom: 16 + bottom }]}>
      <VectorIcon kind="regular" name="plus" size={24} color={ColorEnum.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Room for the round button below the last tile
  page: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 120 },
  captionRow: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  caption: { flex: 1, fontSize: 12, lineHeight: 16, fontWeight: '600', color: ColorEnum.gray500 },
  toggle: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 13, marginHorizontal: -6.5 },
  rows: { gap: 13 },
  add: {
    position: 'absolute',
    right: 16,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorEnum.main,
    shadowColor: ColorEnum.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 8,
    elevation: 6,
  },
});
