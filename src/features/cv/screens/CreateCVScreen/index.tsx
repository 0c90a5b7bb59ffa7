import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { isEqual } from '#/services/utilities/isEqual';
import { AppText } from '#/UIComponents/AppText';
import { EmptyInvitation } from '#/UIComponents/EmptyInvitation';
import { Input } from '#/UIComponents/Form/Input';
import { NavBar } from '#/UIComponents/NavBar';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { RoundButton } from '#/UIComponents/RoundButton';
import { discardDraft } from '../../autosave';
import { askToLeave } from '../../components/askToLeave';
import { OpenCVPage } from '../../components/CVPage';
import { CVPhotoSheet } from '../../components/CVPhotoSheet';
import { useBlockTitles } from '../../components/useBlockTitles';
import { useEditorKey } from '../../components/useOpenCV';
import { sourceOf, useOpeningReport } from '../../components/useOpeningReport';
import { language } from '../../language';
import { layoutView, masterView } from '../../layoutView';
import { sendCV } from '../../saveCV';
import { type CVState, cvActions, untitled } from '../../state/cvState';
import { useAutosave } from '../PreviewCV/following';
import { RestoreDraftModal } from '../PreviewCV/RestoreDraftModal';
import { useFoundDraft } from '../PreviewCV/useFoundDraft';
import { CVCustomizeModal } from './CVCustomizeModal';
import { CVLayoutModal } from './CVLayoutModal';
import { emptyBlocks } from './emptyBlocks';
import { usePreviewAtRest } from './usePreviewAtRest';

/** The editor that does with one screen: the page of the CV, its look and its content in boxes above it. */
export function CreateCVScreen() {
  const { isLoadingInitialCV, cvoData } = useAppSelector(state => state.cvState);
  const key = useEditorKey();
  // After a restart the phone knows the template that was open, but no CV.
  return cvoData.layout || isLoadingInitialCV ? <Editor key={key} /> : <NothingOpen />;
}

function Editor() {
  const dispatch = useAppDispatch();
  const cv = useAppSelector(state => state.cvState);
  const { cvoData, cvTitle, cvStructure, cvOptions, cv_id, lang } = cv;
  const isNew = cv.cvActionType === configs.cvActionType.CREATE;
  const template = cvStructure.template;
  const [isStyling, setStyling] = useState(false);
  const [isArranging, setArranging] = useState(false);
  const [isChoosingPhoto, setChoosingPhoto] = useState(false);

  useOpeningReport();
  const haveTitles = useBlockTitles();
  const isFocused = useIsFocused();
  const askAgain = usePreviewAtRest(isFocused && haveTitles && !isStyling && !isArranging);
  const { isSettled, question } = useFoundDraft();
  useAutosave(isSettled);

  const layout = layoutView(cv);
  const shown = Object.values(layout).flatMap(({ blocks }) => blocks.map(({ name }) => name));
  const offered = Object.values(masterView(cv)).flatMap(({ blocks }) => blocks);
  const invalidBlocks = emptyBlocks(cvoData);

  const changeTitle = (cv_title: string) => {
    utilities.setCVData('global', { cv_title });
    dispatch(cvActions.setCVTitle({ cvTitle: cv_title }));
  };
  const save = () => {
    Keyboard.dismiss();
    if (cv.isSendingCV || cv.isLoadingInitialCV) return;
    if (!cvTitle.trim() || cvTitle.trim() === untitled) return utilities.showMessage('Vui lòng sửa tiêu đề CV!');
    if (!invalidBlocks.length) return sendCV(cv, sourceOf(cv));
    setArranging(true);
    utilities.showMessage('Vui lòng điền đầy đủ các mục thông tin còn thiếu và thử lại');
  };
  const cancel = () => {
    Keyboard.dismiss();
    if (isAsLoaded(cv)) Actions.pop();
    else askToLeave(() => void discardDraft(cv_id));
  };
  const changeTemplate = () => {
    if (isNew) return Actions.pop();
    dispatch(cvActions.getListTemplates({ language: lang }));
    Actions.ChangeCVTemplate();
  };
  const update = () => {
    setStyling(false);
    if (!isNew || !template) return;
    dispatch(cvActions.getInitialCV({ template_name: template.name, lang, category_id: cvOptions?.cvCategory?.id, keepsText: true }));
    dispatch(cvActions.getListTemplates({ language: lang }));
  };
  const arrange = () => {
    Keyboard.dismiss();
    setArranging(true);
  };

  return (
    <View style={styles.screen}>
      <NavBar title={isNew ? 'Tạo CV' : 'Sửa CV'} leftTitle="Hủy" onLeftButtonPress={cancel} rightTitle="Lưu" onRightButtonPress={save} />
      <View style={styles.actions}>
        <Action title="Đổi mẫu" onPress={changeTemplate} />
        <View style={styles.line} />
        <Action title="Tuỳ chỉnh" onPress={() => setStyling(true)} />
        <View style={styles.line} />
        <Action title="Nội dung" onPress={arrange} />
      </View>
      <Input
        value={cvTitle}
        onChangeText={changeTitle}
        placeholder={language[lang]['field.common.cvtitle']}
        selectTextOnFocus={cvTitle === untitled}
        returnKeyType="done"
        style={styles.title}
      />
      <AppText style={styles.template} numberOfLines={1}>
        [{template?.title}]
      </AppText>
      <View style={styles.page}>
        <OpenCVPage onRetry={askAgain} />
      </View>
      <RoomBelow />
      <CVLayoutModal
        isVisible={isArranging}
        hide={() => setArranging(false)}
        layout={layout}
        inactiveBlocks={offered.filter(({ name }) => !shown.includes(name))}
        invalidBlocks={invalidBlocks}
        choosePhoto={() => setChoosingPhoto(true)}
      />
      <CVCustomizeModal show={isStyling} onClose={() => setStyling(false)} onUpdate={update} />
      <CVPhotoSheet open={isChoosingPhoto} onClose={() => setChoosingPhoto(false)} />
      <RestoreDraftModal {...question} />
    </View>
  );
}

const isAsLoaded = ({ cvoData, color, font, fontsize, spacing, cvStructure: { initialData } }: CVState) =>
  isEqual(
    { cvoData, color, font, fontSize: fontsize, spacing },
    {
      cvoData: initialData?.cvData,
      color: initialData?.color,
      font: initialData?.font,
      fontSize: initialData?.fontSize,
      spacing: initialData?.spacing,
    },
  );

const Action = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <RoundButton title={title} textColor={ColorEnum.main} onPress={onPress} style={styles.action} />
);

function NothingOpen() {
  return (
    <View style={styles.screen}>
      <NavBar title="Tạo CV" />
      <EmptyInvitation
        title="Chưa có CV nào đang mở"
        text="Trả lời vài câu hỏi để nhận mẫu CV phù hợp với bạn."
        action="Chọn mẫu CV"
        onPress={() => Actions.FillInfoCV()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: ColorEnum.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  action: { flex: 1, minWidth: 0, minHeight: 48 },
  line: { width: 1, height: 24, backgroundColor: ColorEnum.neutral20 },
  title: {
    width: '70%',
    minHeight: 44,
    marginTop: 12,
    alignSelf: 'center',
    textAlign: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: ColorEnum.gray300,
    backgroundColor: ColorEnum.white,
    fontSize: 16,
    color: ColorEnum.main,
  },
  template: { marginTop: 8, paddingHorizontal: 16, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: 'bold' },
  page: {
    flex: 1,
    margin: 16,
    marginTop: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ColorEnum.gray300,
    overflow: 'hidden',
  },
});
