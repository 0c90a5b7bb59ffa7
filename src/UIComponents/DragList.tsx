import { createContext, type ReactElement, use, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import Animated, { type AnimatedRef, useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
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

/** Rows that a long press picks up and drags to another place. */
export function DragList<Item extends object | string>({ items, renderRow, onReorder, onDragging, keyOf, gap = 8, disabled }: Props<Item>) {
  const area = use(AreaContext);
  const [dragged, setDragged] = useState<string>();
  const drag = (key?: string) => {
    setDragged(key);
    onDragging?.(key !== undefined);
  };
  const rows = items.map((item, index) => ({ item, index, key: keyOf?.(item) ?? ownKey(item) }));
  return (
    <Sortable.Grid
      columns={1}
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { item, index, key } }) => renderRow(item, index, key === dragged)}
      rowGap={gap}
      scrollableRef={area}
      autoScrollEnabled={Boolean(area)}
      sortEnabled={!disabled}
      dragActivationDelay={holdTime}
      activeItemScale={1}
      inactiveItemOpacity={1}
      overDrag="vertical"
      hapticsEnabled={false}
      onDragStart={({ key }) => drag(key)}
      onActiveItemDropped={() => drag()}
      onDragEnd={({ data, fromIndex, toIndex }) => {
        if (fromIndex !== toIndex) onReorder(data.map(({ item }) => item));
      }}
    />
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

/** Letting go after a drag is no tap. */
export const DragRow = (props: TouchableProps) => <Touchable hitSlop={0} delayLongPress={holdTime} onLongPress={() => {}} {...props} />;

// Items of one list may hold the same texts, so each record has a key of its own, outside of the document.
const keys = new WeakMap<object, string>();
let given = 0;
function ownKey(item: object | string) {
  if (typeof item === 'string') return item;
  const key = keys.get(item) ?? `row ${++given}`;
  keys.set(item, key);
  return key;
}
