import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { LayoutView } from '../../layoutView';
import { CVBlockKeys } from '../../model';

type AdjustBlocksSheetProps = {
  visible: boolean;
  onClose: () => void;
  onSave: (layout: LayoutView) => void;
  masterLayout: LayoutView;
  layout: LayoutView;
};

/** Which of the template's blocks the CV shows. */
export function AdjustBlocksSheet({ visible, onClose, onSave, masterLayout, layout }: AdjustBlocksSheetProps) {
  const shown = Object.values(layout).flatMap(({ blocks }) => blocks.map(({ name }) => name));
  const [choice, setChoice] = useState({ from: shown.join(), marked: shown });
  // Marks that were not saved last until the CV shows other blocks.
  const marked = choice.from === shown.join() ? choice.marked : shown;
  const flip = (name: string) =>
    setChoice({ from: shown.join(), marked: marked.includes(name) ? marked.filter(other => other !== name) : [...marked, name] });

  const save = () => {
    const kept = Object.entries(masterLayout).map(([group, { blocks, fixed }]) => [
      group,
      { blocks: blocks.filter(({ name }) => marked.includes(name)), fixed },
    ]);
    // A template that names no groups would leave nothing to show.
    if (kept.length) onSave(Object.fromEntries(kept));
    onClose();
  };
  return (
    <Sheet
      open={visible}
      onClose={onClose}
      title="Điều chỉnh mục"
      height={verticalScale(600)}
      footer={<Button title="Lưu" onPress={save} />}
      contentStyle={styles.list}
    >
      {Object.values(masterLayout).flatMap(({ blocks, fixed }) =>
        blocks.map(({ name, title }) => (
          <Row
            key={name}
            title={title}
            isMarked={marked.includes(name)}
            onPress={fixed || name === CVBlockKeys.profile ? undefined : () => flip(name)}
          />
        )),
      )}
    </Sheet>
  );
}

/** Without `onPress` the block stays as it is. */
function Row({ title, isMarked, onPress }: { title: string; isMarked: boolean; onPress?: () => void }) {
  const text = (
    <AppText style={[styles.title, !onPress && styles.lockedTitle]} numberOfLines={1}>
      {title}
    </AppText>
  );
  if (!onPress) return <View style={[styles.row, styles.locked]}>{text}</View>;
  return (
    <Touchable hitSlop={0} role="checkbox" aria-label={title} aria-checked={isMarked} onPress={onPress} style={styles.row}>
      {text}
      <View style={[styles.box, isMarked && styles.marked]}>
        {isMarked && <VectorIcon kind="solid" name="check" size={12} color={ColorEnum.white} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.neutral20,
  },
  locked: { borderColor: ColorEnum.neutral10, backgroundColor: ColorEnum.neutral10 },
  title: { flex: 1, fontSize: 14, lineHeight: 22 },
  lockedTitle: { color: ColorEnum.gray400 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorEnum.gray300,
  },
  marked: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.main },
});
