import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { Button } from '#/UIComponents/Button';
import { DragArea } from '#/UIComponents/DragList';
import { LoadingView } from '#/UIComponents/LoadingView';
import { OpenCVHeader } from '../../components/OpenCVHeader';
import { useBlockTitles } from '../../components/useBlockTitles';
import { useChanged } from '../../components/useChanged';
import {
  type LayoutBlock,
  type LayoutView,
  layoutBlock,
  layoutView,
  masterView,
  sections,
  showsContact,
  writtenLayout,
} from '../../layoutView';
import { CVBlockKeys } from '../../model';
import { AdjustBlocksSheet } from './AdjustBlocksSheet';
import { LayoutGroupList } from './LayoutGroupList';

/** The content of the CV, its blocks arranged as the template prints them. */
export function EditCVLayout({ changedData = false }: ScreenProps<'EditCVLayout'>) {
  const cvoData = useAppSelector(state => state.cvState.cvoData);
  const cvStructure = useAppSelector(state => state.cvState.cvStructure);
  const lang = useAppSelector(state => state.cvState.lang);
  const cv = { cvoData, cvStructure, lang };
  const isChanged = useChanged(changedData, cvoData);
  const [isAdjusting, setAdjusting] = useState(false);
  const isReady = useMovedIn();
  const { bottom } = useSafeAreaInsets();
  const view = layoutView(cv);
  useBlockTitles();

  const write = (layout: LayoutView) => utilities.setCVData('layout', writtenLayout(layout));
  const reorder = (group: string, blocks: LayoutBlock[]) => write({ ...view, [group]: { ...view[group], blocks } });

  return (
    <View style={styles.screen}>
      <OpenCVHeader isChanged={isChanged} steps={2} />
      {isReady ? (
        <DragArea contentContainerStyle={styles.content}>
          {!showsContact(view) && <LayoutGroupList blocks={[layoutBlock(CVBlockKeys.profile, cv)]} isFixed endDragging={() => {}} />}
          <Groups names={sections.top} view={view} onReorder={reorder} />
          <Columns view={view} onReorder={reorder} />
          <Groups names={sections.bottom} view={view} onReorder={reorder} />
          <Button title="Thêm/bớt mục" kind="outline" onPress={() => setAdjusting(true)} style={styles.adjust} />
        </DragArea>
      ) : (
        <View style={styles.fill}>
          <LoadingView />
        </View>
      )}
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <Button title="Xem trước" onPress={() => Actions.pop()} />
      </View>
      <AdjustBlocksSheet
        visible={isAdjusting}
        onClose={() => setAdjusting(false)}
        onSave={write}
        masterLayout={masterView(cv)}
        layout={view}
      />
    </View>
  );
}

/** Many lists that can be dragged would make the screen stumble on its way in. */
function useMovedIn() {
  const [isIn, setIn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIn(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isIn;
}

type GroupsProps = { names: string[]; view: LayoutView; columns?: number; onReorder: (group: string, blocks: LayoutBlock[]) => void };

const Groups = ({ names, view, columns, onReorder }: GroupsProps) =>
  names.map(name => {
    const group = view[name];
    if (!group?.blocks.length) return null;
    return (
      <LayoutGroupList
        key={name}
        blocks={group.blocks}
        isFixed={group.fixed}
        columns={columns}
        endDragging={blocks => onReorder(name, blocks)}
      />
    );
  });

function Columns({ view, onReorder }: Pick<GroupsProps, 'view' | 'onReorder'>) {
  const columns = sections.columns.filter(names => names.some(name => view[name]));
  if (!columns.length) return null;
  return (
    <View style={styles.columns}>
      {columns.map(names => (
        <View key={names[0]} style={styles.column}>
          <Groups names={names} view={view} columns={columns.length} onReorder={onReorder} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight },
  fill: { flex: 1 },
  content: { gap: 8, padding: 16 },
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 8 },
  adjust: { marginTop: 16 },
  footer: {
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: ColorEnum.white,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
  },
});
