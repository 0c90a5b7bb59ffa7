import Feather from '@expo/vector-icons/Feather';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { mappingTitle } from '#/services/navigation/mappingTitle';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { DragArea, DragList, useMoves } from '#/UIComponents/DragList';
import { NavBar } from '#/UIComponents/NavBar';
import { PageFooter } from '#/UIComponents/PageFooter';
import { RoundButton } from '#/UIComponents/RoundButton';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { JobDisplaySettingEntry } from '../model';
import { jobDisplaySettingActions } from '../state/jobDisplaySettingState';

/** Order and visibility of the kinds of jobs. Nothing is kept before it is saved. */
export function JobDisplaySettings() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => state.jobDisplaySettingState.displaySettings);
  const [entries, setEntries] = useState(stored);
  const flip = (jobType: string) =>
    setEntries(entries.map(entry => (entry.jobType === jobType ? { ...entry, isDisplaying: !entry.isDisplaying } : entry)));
  const save = () => {
    Actions.pop();
    setTimeout(() => dispatch(jobDisplaySettingActions.setDisplaySettings({ settingData: entries })), 150);
  };
  return (
    <View style={configs.commonStyles.container}>
      <NavBar title="Cài đặt hiển thị" />
      <DragArea style={styles.fill} contentContainerStyle={styles.list}>
        <DragList
          items={entries}
          keyOf={({ jobType }) => jobType}
          onReorder={setEntries}
          renderRow={(entry, _, isDragged) => <DisplaySettingRow entry={entry} isDragged={isDragged} onFlip={() => flip(entry.jobType)} />}
        />
        <AppText style={styles.tip}>
          <AppText style={styles.tipTitle}>Mẹo</AppText>: Nhấn giữ một mục vào kéo thả để thay đổi vị trí hiển thị của một mục việc làm.
        </AppText>
      </DragArea>
      <PageFooter>
        <RoundButton title="Lưu thay đổi" backgroundColor={ColorEnum.main} onPress={save} style={styles.save} />
      </PageFooter>
    </View>
  );
}

type DisplaySettingRowProps = { entry: JobDisplaySettingEntry; isDragged: boolean; onFlip: () => void };

function DisplaySettingRow({ entry: { icon, title, jobType, isDisplaying, canHide }, isDragged, onFlip }: DisplaySettingRowProps) {
  return (
    <View style={[styles.row, isDragged && styles.dragged]}>
      {isFeather(icon) && <Feather name={icon} size={20} color={isDisplaying ? ColorEnum.main : hiddenColor} />}
      {/* VoiceOver asks no text what can be done with it. */}
      <View accessible {...useMoves()} style={styles.fill}>
        <AppText style={[styles.title, !isDisplaying && styles.hidden]}>{titles.get(jobType) ?? title}</AppText>
      </View>
      {canHide && (
        <Touchable aria-label={`${isDisplaying ? 'Ẩn' : 'Hiện'} ${titles.get(jobType) ?? title}`} onPress={onFlip} style={styles.toggle}>
          <VectorIcon kind="regular" name={isDisplaying ? 'eye-slash' : 'eye'} size={16} color={ColorEnum.gray500} />
          <AppText style={styles.toggleText}>{isDisplaying ? 'Ẩn' : 'Hiện'}</AppText>
        </Touchable>
      )}
    </View>
  );
}

const titles = new Map<string, string>(Object.entries(mappingTitle));
const isFeather = (name: string): name is keyof typeof Feather.glyphMap => Object.hasOwn(Feather.glyphMap, name);

const hiddenColor = '#cacaca';
const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { gap: 16, padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
    ...configs.commonStyles.boxShadow,
  },
  dragged: { transform: [{ scale: 1.03 }] },
  title: { fontSize: 15, lineHeight: 21 },
  hidden: { color: hiddenColor, textDecorationLine: 'line-through' },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6, minWidth: 60, minHeight: 32 },
  toggleText: { fontSize: 13, lineHeight: 18, color: ColorEnum.gray500 },
  tip: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
  tipTitle: { fontSize: 13, lineHeight: 20, fontWeight: '700' },
  save: { alignSelf: 'stretch' },
});
