import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { DragRow } from '#/UIComponents/DragList';
import { SvgIcon } from '#/UIComponents/Icon';
import { StarBar } from '#/UIComponents/Stars';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { RowLines } from './itemBlocks';
import { RichText } from './RichTextField';

/** One item of a block: a press opens it, a long one picks it up. */
export function ItemRow({ title, text, note, stars, html, isDragged, onPress, onDelete }: ItemRowProps) {
  return (
    <View style={[styles.row, isDragged && styles.dragged]}>
      <DragRow onPress={onPress} style={styles.item}>
        <SvgIcon name="itemList" size={20} color={ColorEnum.neutral40} />
        <View style={styles.lines}>
          {title && (
            <AppText numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
          )}
          {text && (
            <AppText numberOfLines={1} style={styles.text}>
              {text}
            </AppText>
          )}
          {note && (
            <AppText numberOfLines={1} style={[styles.text, { color: ColorEnum.neutral40 }]}>
              {note}
            </AppText>
          )}
          {stars !== undefined && <StarBar count={stars} />}
          {html && <RichText html={html} width={screenWidth - 100} />}
        </View>
      </DragRow>
      <Touchable aria-label="Xoá" onPress={onDelete} hitSlop={0} style={styles.delete}>
        <VectorIcon kind="regular" name="trash" size={16} color={ColorEnum.neutral40} />
      </Touchable>
    </View>
  );
}
type ItemRowProps = RowLines & { isDragged: boolean; onPress: () => void; onDelete: () => void };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  dragged: { backgroundColor: ColorEnum.semanticBlue01, borderColor: ColorEnum.semanticBlue02 },
  item: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 12, paddingVertical: 10 },
  lines: { flex: 1, minWidth: 0 },
  title: { fontSize: 14, lineHeight: 22, fontWeight: '700', color: ColorEnum.neutral50 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.neutral50 },
  delete: { width: 48, alignItems: 'center', justifyContent: 'center' },
});
