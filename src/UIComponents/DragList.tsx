import { createContext, type ReactElement, use, useRef, useState } from 'react';
import type { AccessibilityProps, ScrollViewProps } from 'react-native';
import Animated, { type AnimatedRef, useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { ActionSheet } from './ActionSheet';
import { Touchable, type TouchableProps } from './Touchable';

const AreaContext = createContext<AnimatedRef<Animated.ScrollView> | undefined>(undefined);

/** The scrolling page around lists of this kind. It moves along when a row is dragged to its edge. */
export function DragArea(props: ScrollViewProps) {
  const area = useAnimatedRef<Animated.ScrollView>();
  return (
    <AreaContext value={area}>
      <Animated.ScrollView ref={area} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" {...props} />
    </AreaContext>
  );
}

/** Rows that a long press picks up and drags to another place. Let go where it was, it offers the way up and down instead. */
export function DragList<Item extends object | string>({ items, renderRow, onReorder, onDragging, keyOf, gap = 8, disabled }: Props<Item>) {
  const area = use(AreaContext);
  const [dragged, setDragged] = useState<string>();
  const drag = (key?: string) => {
    setDragged(key);
    onDragging?.(key !== undefined);
  };
  const hasMoved = useRef(false);
  const [held, setHeld] = useState(-1);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const movesOf = (index: number) => (disabled ? [] : moves.filter(({ by }) => items[index] && items[index + by]));
  const move = (index: number, by: number) => {
    const reordered = [...items];
    reordered.splice(index + by, 0, ...reordered.splice(index, 1));
    onReorder(reordered);
  };
  const rows = items.map((item, index) => ({ item, index, key: keyOf?.(item) ?? ownKey(item) }));
  return (
    <>
      <Sortable.Grid
        columns={1}
        data={rows}
        keyExtractor={({ key }) => key}
        renderItem={({ item: { item, index, key } }) => (
          <MovesContext
            value={{
              accessibilityActions: movesOf(index),
              onAccessibilityAction: ({ nativeEvent: { actionName } }) => {
                const chosen = movesOf(index).find(({ name }) => name === actionName);
                if (chosen) move(index, chosen.by);
              },
            }}
          >
            {renderRow(item, index, key === dragged)}
          </MovesContext>
        )}
        rowGap={gap}
        scrollableRef={area}
        autoScrollEnabled={Boolean(area)}
        sortEnabled={!disabled}
        dragActivationDelay={holdTime}
        activeItemScale={1}
        inactiveItemOpacity={1}
        overDrag="vertical"
        hapticsEnabled={false}
        onDragStart={({ key }) => {
          hasMoved.current = false;
          drag(key);
        }}
        onOrderChange={() => {
          hasMoved.current = true;
        }}
        onActiveItemDropped={() => drag()}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          if (fromIndex !== toIndex) return onReorder(data.map(({ item }) => item));
          if (hasMoved.current || !movesOf(fromIndex).length) return;
          setHeld(fromIndex);
          setMenuOpen(true);
        }}
      />
      <ActionSheet
        open={isMenuOpen}
        onClose={() => setMenuOpen(false)}
        options={movesOf(held).map(({ label, by }) => ({ title: label, onPress: () => move(held, by) }))}
      />
    </>
  );
}
type Props<Item> = {
  items: readonly Item[];
  renderRow: (item: Item, index: number, isDragged: boolean) => ReactElement;
  /** Not called for a row that was dropped where it came from. */
  onReorder: (items: Item[]) => void;
  onDragging?: (isDragging: boolean) => void;
  /** For items that are made anew at each drawing. */
  keyOf?: (item: Item) => string;
  gap?: number;
  disabled?: boolean;
};

const holdTime = 250;
const moves = [
  { name: 'up', label: 'Chuyển lên', by: -1 },
  { name: 'down', label: 'Chuyển xuống', by: 1 },
];

const MovesContext = createContext<Pick<AccessibilityProps, 'accessibilityActions' | 'onAccessibilityAction'>>({});
/** For what screen readers find first in a row: there they offer to move it. */
export const useMoves = () => use(MovesContext);

/** Letting go after a drag is no tap. */
export const DragRow = (props: TouchableProps) => (
  <Touchable hitSlop={0} delayLongPress={holdTime} onLongPress={() => {}} {...useMoves()} {...props} />
);

// Items of one list may hold the same texts, so each record has a key of its own, outside of the document.
const keys = new WeakMap<object, string>();
let given = 0;
function ownKey(item: object | string) {
  if (typeof item === 'string') return item;
  const key = keys.get(item) ?? `row ${++given}`;
  keys.set(item, key);
  return key;
}
