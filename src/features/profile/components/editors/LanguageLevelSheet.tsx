import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';
import { ProfileLevelLanguageArrayData } from '../../professionalTables';
import { useOpenings } from './useOpenings';

type Level = (typeof ProfileLevelLanguageArrayData)[number];
type LevelOptions = { selected?: Level[]; onSelect: (level: Level) => void };
export type LanguageLevelHandle = { show: (options: LevelOptions) => void; hide: () => void };

export function LanguageLevelSheet({ ref }: { ref?: Ref<LanguageLevelHandle> }) {
  const { open, options, show, close } = useOpenings<LevelOptions>();
  useImperativeHandle(ref, () => ({ show, hide: close }));
  return (
    <Sheet open={open} onClose={close} label="Trình độ" contentStyle={styles.content}>
      {ProfileLevelLanguageArrayData.map(level => {
        const isChosen = options?.selected?.some(({ id }) => id === level.id);
        return (
          <Touchable
            key={level.id}
            role="radio"
            aria-checked={isChosen}
            hitSlop={0}
            style={[styles.row, isChosen && styles.chosen]}
            onPress={() => {
              options?.onSelect(level);
              close();
            }}
          >
            <AppText style={styles.name}>{level.name}</AppText>
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, paddingTop: 0 },
  row: { minHeight: 48, paddingHorizontal: 16, paddingVertical: 12 },
  chosen: { backgroundColor: ColorEnum.neutral10 },
  name: { fontSize: 14, lineHeight: 22, color: ColorEnum.neutral50 },
});
