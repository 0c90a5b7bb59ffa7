import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { DragArea, DragList } from '#/UIComponents/DragList';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { BlockEditorHeader } from '../../components/blocks/BlockEditorHeader';
import { BlockFooter } from '../../components/blocks/BlockFooter';
import { blockEditorStyles } from '../../components/blocks/blockEditorStyles';
import { ItemRow } from '../../components/blocks/ItemRow';
import { type CVItem, type ItemBlock, itemBlocks } from '../../components/blocks/itemBlocks';
import { storeBlockTitle, useBlockTitle } from '../../components/blocks/useBlockTitle';
import type { CVListBlockKey } from '../../model';
import { cvActions } from '../../state/cvState';

/** The items of a block. Every change of them is in the document at once; only the title waits for "Cập nhật". */
export function ItemList({ blockName, defaultTitle }: { blockName: CVListBlockKey; defaultTitle?: string }) {
  const dispatch = useAppDispatch();
  const block: ItemBlock = itemBlocks[blockName];
  const items: readonly CVItem[] = useAppSelector(({ cvState }) => cvState.cvoData[blockName]) ?? [];
  const { title, titleInvalid, editable, onChangeTitle } = useBlockTitle(defaultTitle ?? block.title, blockName);

  const update = () => {
    if (title) storeBlockTitle(blockName, title);
    Actions.pop();
  };
  const remove = (index: number) => {
    utilities.deleteBlockChild(blockName, index);
    utilities.showMessage(block.deleted ?? `Xoá ${block.noun} thành công`, 'success');
  };
  return (
    <View style={blockEditorStyles.screen}>
      <BlockEditorHeader {...{ title, editable, onChangeTitle }} invalid={titleInvalid} onCancel={() => Actions.pop()} onUpdate={update} />
      <View style={styles.body}>
        <DragArea contentContainerStyle={styles.list}>
          <DragList
            items={items}
            onReorder={reordered => dispatch(cvActions.setCVOData({ cvoData: { [blockName]: reordered } }))}
            renderRow={(item, index, isDragged) => (
              <ItemRow
                {...block.row(item)}
                isDragged={isDragged}
                onPress={() => Actions.navigate(block.form, { mode: 'edit', index, data: item })}
                onDelete={() => remove(index)}
              />
            )}
          />
        </DragArea>
        <Touchable
          aria-label={`Thêm ${block.noun}`}
          onPress={() => Actions.navigate(block.form, { mode: 'create', index: items.length })}
          style={styles.add}
        >
          <VectorIcon kind="regular" name="plus" size={20} color={ColorEnum.white} />
        </Touchable>
      </View>
      <BlockFooter title="Cập nhật" onPress={update} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  // The last row can be scrolled out from under the button.
  list: { padding: 16, paddingBottom: 88 },
  add: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorEnum.main,
    boxShadow: '0 4px 12px rgba(0, 177, 79, 0.3)',
  },
});
