import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Glyph } from '#/UIComponents/Glyph';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { language as texts } from '../../language';
import type { CVLanguageEnum } from '../../model';
import { type CLBlockKey, letterBlocks } from './letter';

const titleOf = (block: CLBlockKey, language: CVLanguageEnum) => texts[language][`block.${block}`] ?? letterBlocks[block].name;

/** A block that the letter shows: green once it says something, red where the save has found it wanting. */
export function BlockRow({ block, language, isFilled, isMarked, onPress, onRemove }: BlockRowProps) {
  const color = isFilled ? ColorEnum.main : ColorEnum.gray600;
  const title = titleOf(block, language);
  return (
    <View style={[styles.row, isMarked && styles.marked]}>
      <Touchable
        hitSlop={0}
        aria-label={isMarked ? `${title}, cần bổ sung thông tin` : title}
        onPress={onPress}
        style={[styles.press, styles.open]}
      >
        <Glyph name={letterBlocks[block].icon} size={28} color={color} />
        <AppText style={[styles.title, { color }]}>{title}</AppText>
      </Touchable>
      {onRemove && (
        <Touchable hitSlop={0} aria-label={`Bỏ mục ${title}`} onPress={onRemove} style={styles.remove}>
          <Glyph name="icon-delete" size={24} color={ColorEnum.red50} />
        </Touchable>
      )}
    </View>
  );
}
type BlockRowProps = {
  block: CLBlockKey;
  language: CVLanguageEnum;
  isFilled: boolean;
  isMarked: boolean;
  onPress: () => void;
  /** Missing where the template fixes the block. */
  onRemove?: () => void;
};

/** The blocks that the letter does not show, behind "Thêm mục". */
export function HiddenBlocks({ blocks, language, onAdd, onToggle }: HiddenBlocksProps) {
  const [isShowAddBlocks, setShowAddBlocks] = useState(false);
  if (blocks.length === 0) return null;
  const toggle = () => {
    setShowAddBlocks(!isShowAddBlocks);
    onToggle();
  };
  return (
    <>
      <Touchable aria-expanded={isShowAddBlocks} onPress={toggle} style={styles.toggle}>
        <VectorIcon kind="regular" name={isShowAddBlocks ? 'chevron-up' : 'chevron-down'} size={14} color={ColorEnum.main} />
        <AppText style={styles.toggleText}>Thêm mục</AppText>
      </Touchable>
      {isShowAddBlocks &&
        blocks.map(block => (
          <Touchable
            key={block}
            hitSlop={0}
            aria-label={`Thêm mục ${titleOf(block, language)}`}
            onPress={() => onAdd(block)}
            style={[styles.row, styles.press]}
          >
            <Glyph name={letterBlocks[block].icon} size={28} color={ColorEnum.gray600} />
            <AppText style={styles.title}>{titleOf(block, language)}</AppText>
          </Touchable>
        ))}
    </>
  );
}
type HiddenBlocksProps = { blocks: CLBlockKey[]; language: CVLanguageEnum; onAdd: (block: CLBlockKey) => void; onToggle: () => void };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.transparent,
    backgroundColor: ColorEnum.white,
  },
  marked: { borderStyle: 'dashed', borderColor: ColorEnum.red50 },
  press: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  open: { flex: 1 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: '500', color: ColorEnum.gray600 },
  remove: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 40, paddingHorizontal: 4 },
  toggleText: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.main },
});
