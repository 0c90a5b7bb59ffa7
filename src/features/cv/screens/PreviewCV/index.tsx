import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions, push } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { PageFooter } from '#/UIComponents/PageFooter';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';
import { ConfirmModal } from '../../components/ConfirmModal';
import { CVEditorHeader } from '../../components/CVEditorHeader';
import { OpenCVPage } from '../../components/CVPage';
import { OpenCVHeader } from '../../components/OpenCVHeader';
import { useChanged } from '../../components/useChanged';
import { discardQuestion } from '../../components/useCreateCVAction';
import { useEditorKey, useOpenCV } from '../../components/useOpenCV';
import { useOpeningReport } from '../../components/useOpeningReport';
import { cvActions } from '../../state/cvState';
import { EditCVStylePanel } from './EditCVStylePanel';
import { useAutosave, usePreview } from './following';
import { RestoreDraftModal } from './RestoreDraftModal';
import { CVStyleProvider, styleOf, useStyle } from './StyleContext';
import { useFoundDraft } from './useFoundDraft';
import { useOwnVersion } from './useOwnVersion';

const EditCVActionMode = { Preview: 1, EditLayout: 2 } as const;
type EditCVActionMode = (typeof EditCVActionMode)[keyof typeof EditCVActionMode];

/** The home of the editor: the open CV as employers will see it. */
export function PreviewCV() {
  const key = useEditorKey();
  return (
    <CVStyleProvider key={key}>
      <Editor />
    </CVStyleProvider>
  );
}

function Editor() {
  const cv = useOpenCV();
  const { style } = useStyle();
  const [mode, setMode] = useState<EditCVActionMode>(EditCVActionMode.Preview);
  const isNew = cv.cvActionType === configs.cvActionType.CREATE;
  const isChanged = useChanged(isNew, cv.cvStructure.template?.name, style, cv.cvoData);
  const askAgain = usePreview();
  const { isSettled, question } = useFoundDraft();
  useAutosave(isSettled);
  useOwnVersion(isSettled && !isNew && !isChanged);
  useOpeningReport();

  return (
    <Pressable onPress={Keyboard.dismiss} accessible={false} tabIndex={-1} style={styles.screen}>
      {/* Whoever wrote before the question came would take the draft in it for their new text. */}
      <View collapsable={false} style={[styles.fill, !isSettled && styles.still]}>
        {mode === EditCVActionMode.Preview ? (
          <>
            <OpenCVHeader isChanged={isChanged} steps={1} />
            <TemplateRow />
          </>
        ) : (
          <StyleHead onDone={() => setMode(EditCVActionMode.Preview)} />
        )}
        <View style={styles.page}>
          <OpenCVPage onRetry={askAgain} />
        </View>
        {mode === EditCVActionMode.Preview ? (
          <Footer
            onEditStyle={() => setMode(EditCVActionMode.EditLayout)}
            onEditContent={() => Actions.EditCVLayout({ changedData: isChanged })}
          />
        ) : (
          <EditCVStylePanel editMode={!isNew} />
        )}
      </View>
      <RestoreDraftModal {...question} />
    </Pressable>
  );
}

/** What the CV looks like, and the way to another template. */
function TemplateRow() {
  const title = useOpenCV().selectedTemplate?.title;
  if (!title) return null;
  return (
    <View style={styles.template}>
      <AppText style={styles.templateTitle} numberOfLines={1}>
        {title}
      </AppText>
      <Touchable onPress={() => push('SelectCVTemplate', { mode: 'update' })}>
        <AppText style={styles.link}>Đổi mẫu</AppText>
      </Touchable>
    </View>
  );
}

/** Takes over the style that is being tried on, or gives it up. */
function StyleHead({ onDone }: { onDone: () => void }) {
  const dispatch = useAppDispatch();
  const { style, update, changedStyleRef } = useStyle();
  const cv = useAppSelector(state => state.cvState);
  const [isAsking, setAsking] = useState(false);
  const apply = () => {
    changedStyleRef.current = false;
    dispatch(cvActions.setCVStyle({ cvStyle: style }));
    onDone();
  };
  const discard = () => {
    changedStyleRef.current = false;
    update(styleOf(cv));
    onDone();
  };
  return (
    <>
      <CVEditorHeader
        title="Sửa giao diện"
        editable={false}
        rightLabel="Áp dụng"
        onSave={apply}
        onCancel={() => (changedStyleRef.current ? setAsking(true) : onDone())}
      />
      <ConfirmModal {...discardQuestion} visible={isAsking} onClose={() => setAsking(false)} onOk={discard} />
    </>
  );
}

function Footer({ onEditStyle, onEditContent }: { onEditStyle: () => void; onEditContent: () => void }) {
  return (
    <PageFooter style={styles.footer}>
      <FooterButton icon="brush" title="Sửa giao diện" onPress={onEditStyle} />
      <FooterButton icon="pen" title="Sửa nội dung" onPress={onEditContent} isMain />
    </PageFooter>
  );
}

type FooterButtonProps = { icon: VectorIconName<'regular'>; title: string; onPress: () => void; isMain?: boolean };
const FooterButton = ({ icon, title, onPress, isMain }: FooterButtonProps) => (
  <Touchable hitSlop={0} onPress={onPress} style={[styles.button, isMain && styles.mainButton]}>
    <VectorIcon kind="regular" name={icon} size={16} color={isMain ? ColorEnum.white : ColorEnum.main} />
    <AppText style={[styles.buttonTitle, isMain && styles.mainTitle]}>{title}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight, cursor: 'auto' },
  fill: { flex: 1 },
  still: { pointerEvents: 'none' },
  template: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: ColorEnum.white,
  },
  templateTitle: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ColorEnum.gray500 },
  link: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
  page: { flex: 1, padding: 16 },
  footer: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: ColorEnum.main,
  },
  mainButton: { backgroundColor: ColorEnum.main },
  buttonTitle: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
  mainTitle: { color: ColorEnum.white },
});
