import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions, navigate } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { isEqual } from '#/services/utilities/isEqual';
import { Button } from '#/UIComponents/Button';
import { LoadingView } from '#/UIComponents/LoadingView';
import { NavBar } from '#/UIComponents/NavBar';
import { askToLeave } from '../../components/askToLeave';
import { BlockFooter } from '../../components/blocks/BlockFooter';
import { clActions } from '../../state/clState';
import { templateQuery } from '../CLStart/templateQuery';
import { BlockRow, HiddenBlocks } from './BlockRows';
import { CustomCLModal } from './CustomCLModal';
import { LetterHead } from './LetterHead';
import { blockRows, type CLBlockKey, isFilled, letterBlocks, problemOf, toggled } from './letter';

/** The open cover letter: its head, its blocks and its look. */
export function CreateCLScreen() {
  const isEdited = useAppSelector(state => state.clState.clActionType === configs.cvActionType.EDIT);
  // A letter on its way has nothing to show yet, and nothing that could be changed.
  const isLoading = useAppSelector(state => state.clState.isLoadingInitialCL || state.clState.isLoadingSavedCL);
  const [marked, setMarked] = useState<CLBlockKey>();
  return (
    <View style={styles.screen}>
      <NavBar title={isEdited ? 'Sửa Cover Letter' : 'Tạo Cover Letter'} />
      <View style={styles.screen}>{isLoading ? <LoadingView /> : <Editor marked={marked} setMarked={setMarked} />}</View>
    </View>
  );
}

type EditorProps = { marked?: CLBlockKey; setMarked: (block?: CLBlockKey) => void };
function Editor({ marked, setMarked }: EditorProps) {
  const dispatch = useAppDispatch();
  const letter = useAppSelector(state => state.clState);
  const [showCustomCL, setShowCustomCL] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const { clActionType, cl_id, clStructure, clOptions, cvoData, lang, template_name } = letter;
  const isNew = clActionType === configs.cvActionType.CREATE;
  const rows = blockRows(letter);

  const toggleItem = (block: CLBlockKey) => utilities.setCLData('layout', toggled(letter, block));
  const handleItemPress = (block: CLBlockKey) => {
    setMarked(undefined);
    navigate(letterBlocks[block].screen, { clLanguage: lang || 'vi' });
  };
  const changeTemplate = () => {
    if (isNew) return Actions.pop();
    dispatch(clActions.getListTemplateCL({ lang }));
    Actions.ChangeCLTemplate();
  };
  const onUpdate = () => {
    setShowCustomCL(false);
    if (!isNew) return;
    dispatch(clActions.getCreateCL({ template_name, lang, category_id: clOptions.cvCategory?.id }));
    dispatch(clActions.getListTemplateCL({ ...templateQuery(clOptions), lang }));
  };
  const cancel = () => {
    if (isEqual(cvoData, clStructure.initialData?.cvData)) Actions.pop();
    else askToLeave();
  };
  const onCreateCL = () => {
    if (letter.isSendingCL) return;
    const problem = problemOf(letter);
    setMarked(problem?.block);
    if (problem) utilities.showMessage(problem.message);
    else if (isNew) dispatch(clActions.createCL());
    else if (cl_id !== null) dispatch(clActions.editCL({ cl_id }));
  };

  return (
    <>
      <View style={styles.actions}>
        <Button title="Chọn mẫu khác" kind="outline" size="medium" onPress={changeTemplate} style={styles.action} />
        <Button title="Tuỳ chỉnh thiết kế" kind="outline" size="medium" onPress={() => setShowCustomCL(true)} style={styles.action} />
      </View>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" style={styles.screen} contentContainerStyle={styles.content}>
        <LetterHead />
        {rows
          .filter(({ show }) => show)
          .map(({ block, fixed }) => (
            <BlockRow
              key={block}
              block={block}
              language={lang || 'vi'}
              isFilled={isFilled(letter, block)}
              isMarked={block === marked}
              onPress={() => handleItemPress(block)}
              onRemove={fixed ? undefined : () => toggleItem(block)}
            />
          ))}
        <HiddenBlocks
          blocks={rows.filter(({ show }) => !show).map(({ block }) => block)}
          language={lang || 'vi'}
          onAdd={toggleItem}
          onToggle={() => setTimeout(() => scroller.current?.scrollToEnd({ animated: true }), 300)}
        />
      </ScrollView>
      <BlockFooter title="Lưu" onPress={onCreateCL} cancel={{ title: 'Hủy', onPress: cancel, kind: 'outline' }} />
      <CustomCLModal show={showCustomCL} onUpdate={onUpdate} onClose={() => setShowCustomCL(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight },
  actions: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 8 },
  action: { flex: 1, paddingHorizontal: 4 },
  content: { gap: 12, padding: 16, paddingTop: 8 },
});
