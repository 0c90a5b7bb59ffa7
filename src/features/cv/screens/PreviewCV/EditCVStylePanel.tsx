import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import { sideways } from '#/UIComponents/sideways';
import { ConfirmModal } from '../../components/ConfirmModal';
import { CVLanguageEnum, type CVStyle } from '../../model';
import { EditCVStyleActionEnum, StyleActionTab } from './StyleActionTab';
import { useStyle } from './StyleContext';
import { StyleColorPicker, type StyleOption, StyleOptionList } from './StyleOptions';

const languages = Object.values(CVLanguageEnum).map(value => ({
  value,
  title: configs.cvLanguages.find(({ id }) => id === value)?.name ?? '',
}));
const sizes = (list: readonly { id: string; name: string }[]): StyleOption[] => list.map(({ id, name }) => ({ value: id, title: name }));

/** Everything about the look of a CV, one kind at a time. A saved CV keeps its language. */
export function EditCVStylePanel({ editMode }: { editMode: boolean }) {
  const { style, update, changedStyleRef } = useStyle();
  const template = useAppSelector(state => state.cvState.cvStructure.template);
  const [chosenTab, setTab] = useState<EditCVStyleActionEnum>();
  const [newLanguage, setNewLanguage] = useState<CVLanguageEnum>();
  const { bottom } = useSafeAreaInsets();
  const tabs = Object.values(EditCVStyleActionEnum).filter(tab => !editMode || tab !== EditCVStyleActionEnum.Language);
  const tab = chosenTab ?? tabs[0];

  const change = (choice: Partial<CVStyle>) => {
    const next = { ...style, ...choice };
    if (JSON.stringify(next) === JSON.stringify(style)) return;
    update(next);
    changedStyleRef.current = true;
  };

  return (
    <View style={[styles.panel, { paddingBottom: 8 + bottom }]}>
      {tab === EditCVStyleActionEnum.Language && (
        <StyleOptionList
          options={languages.filter(({ value }) => template?.available_languages?.includes(value))}
          selected={style.lang}
          onChange={value => value !== style.lang && setNewLanguage(languages.find(language => language.value === value)?.value)}
        />
      )}
      {tab === EditCVStyleActionEnum.Font && (
        <StyleOptionList options={template?.fonts ?? []} selected={style.font} onChange={font => change({ font })} />
      )}
      {tab === EditCVStyleActionEnum.FontSize && (
        <StyleOptionList options={sizes(configs.cvFontSize)} selected={style.fontsize} onChange={fontsize => change({ fontsize })} />
      )}
      {tab === EditCVStyleActionEnum.Spacing && (
        <StyleOptionList options={sizes(configs.cvSpacing)} selected={style.spacing} onChange={spacing => change({ spacing })} />
      )}
      {tab === EditCVStyleActionEnum.Color && <StyleColorPicker selected={style.color} onChange={color => change({ color })} />}
      <ScrollView {...sideways} contentContainerStyle={styles.tabs} role="tablist">
        {tabs.map(action => (
          <StyleActionTab key={action} action={action} active={action === tab} onChange={setTab} />
        ))}
      </ScrollView>
      <ConfirmModal
        visible={newLanguage !== undefined}
        title="Thay đổi ngôn ngữ"
        message="Thông tin chưa lưu trên CV này sẽ bị mất và không thể phục hồi. Bạn có chắc chắn muốn thay đổi ngôn ngữ?"
        cancelText="Huỷ"
        okText="Xác nhận"
        onClose={() => setNewLanguage(undefined)}
        onOk={() => {
          change({ lang: newLanguage });
          setNewLanguage(undefined);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: ColorEnum.white, borderTopWidth: 1, borderTopColor: ColorEnum.neutral10 },
  tabs: { flexGrow: 1, justifyContent: 'space-around', gap: 4, paddingTop: 8, paddingHorizontal: 8 },
});
