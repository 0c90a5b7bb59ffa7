import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { DragList } from '#/UIComponents/DragList';
import type { LayoutBlock } from '../../layoutView';
import { LayoutBlockRow } from './LayoutBlockRow';

type LayoutGroupListProps = {
  blocks: LayoutBlock[];
  isFixed?: boolean;
  columns?: number;
  endDragging: (blocks: LayoutBlock[]) => void;
};

/** The blocks of one group. A block cannot leave its group. */
export function LayoutGroupList({ blocks, isFixed, columns, endDragging }: LayoutGroupListProps) {
  const [isDragging, setDragging] = useState(false);
  return (
    <View style={[styles.card, isDragging && styles.active]}>
      <DragList
        items={blocks}
        keyOf={({ name }) => name}
        disabled={isFixed}
        onDragging={setDragging}
        onReorder={endDragging}
        renderRow={(block, _index, isDragged) => <LayoutBlockRow block={block} isFixed={isFixed} isDragged={isDragged} columns={columns} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 8, borderWidth: 1, borderRadius: 12, borderColor: ColorEnum.white, backgroundColor: ColorEnum.white },
  active: { borderColor: ColorEnum.main },
});
