import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { navigate } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { DragRow } from '#/UIComponents/DragList';
import { SvgIcon } from '#/UIComponents/Icon';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { LayoutBlock } from '../../layoutView';

type LayoutBlockRowProps = {
  block: LayoutBlock;
  isFixed?: boolean;
  isDragged?: boolean;
  /** How many stand side by side */
  columns?: number;
};

/** One block of the CV: a press edits it, a long press moves it. */
export function LayoutBlockRow({ block: { name, title, screen }, isFixed, isDragged, columns = 1 }: LayoutBlockRowProps) {
  const isInvalid = useAppSelector(state => state.cvState.cvDataError?.[name]) === false;
  const color = isDragged ? ColorEnum.white : isInvalid ? ColorEnum.red50 : ColorEnum.gray700;
  const faint = isDragged ? ColorEnum.white : ColorEnum.gray400;
  const open = () => {
    if (screen) navigate(screen, { defaultTitle: title });
  };
  const isNarrow = columns > 1;
  const handle = isFixed ? (
    <VectorIcon kind="regular" name="thumbtack" size={14} color={faint} />
  ) : (
    <SvgIcon name="itemList" size={16} color={faint} />
  );
  const text = (
    <AppText style={[styles.title, isNarrow && styles.narrowTitle, columns > 2 && styles.titleBelow, { color }]} numberOfLines={2}>
      {title}
    </AppText>
  );
  return (
    <DragRow
      onPress={open}
      activeOpacity={isDragged ? 1 : undefined}
      aria-label={isInvalid ? `${title}, cần bổ sung thông tin` : title}
      style={[
        styles.row,
        isNarrow && styles.narrow,
        columns > 2 && styles.stacked,
        isInvalid && styles.invalid,
        isDragged && styles.dragged,
      ]}
    >
      {handle}
      {columns < 3 && text}
      <View>
        <VectorIcon kind="regular" name="pen" size={isNarrow ? 12 : 14} color={faint} />
      </View>
      {columns > 2 && text}
    </DragRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ColorEnum.bgLight,
  },
  narrow: { gap: 4, paddingHorizontal: 6 },
  invalid: { backgroundColor: ColorEnum.red10 },
  dragged: {
    backgroundColor: ColorEnum.main,
    shadowColor: ColorEnum.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 8,
    elevation: 6,
  },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  narrowTitle: { fontSize: 12, lineHeight: 16 },
  // No room beside the title: it takes a line of its own.
  stacked: { flexWrap: 'wrap', justifyContent: 'space-between', alignContent: 'center' },
  titleBelow: { flexBasis: '100%' },
});
