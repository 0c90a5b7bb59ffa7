import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import type { ScreenProps } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { BackHeader } from '#/UIComponents/BackHeader';
import { List } from '#/UIComponents/List';
import { useOwnContent } from '#/UIComponents/useOwnContent';
import { CVLanguagePicker } from '../../components/CVLanguagePicker';
import { CVLanguageEnum, type CVTemplate, FilterCVTemplateEnum } from '../../model';
import { cvActions } from '../../state/cvState';
import { CVTemplateCard, CVTemplateSkeleton } from './CVTemplateCard';
import { CVTemplateSortFilter } from './CVTemplateSortFilter';

/** Where a new CV starts, and where the open one gets another template. The workers go on to the editor. */
export function SelectCVTemplate({ mode }: ScreenProps<'SelectCVTemplate'>) {
  const dispatch = useAppDispatch();
  const [language, setLanguage] = useState<CVLanguageEnum>(CVLanguageEnum.VI);
  const [order, setOrder] = useState<FilterCVTemplateEnum>(FilterCVTemplateEnum.MOST_USE);
  const { cvTemplates, isLoadingCvTemplate, loadingFailed } = useAppSelector(state => state.cvState);
  const mayCreate = useAppSelector(isSignedIn);

  const load = () => dispatch(cvActions.getListTemplates({ language, order }));
  useEffect(() => {
    dispatch(cvActions.getListTemplates({ language, order }));
  }, [dispatch, language, order]);
  useOwnContent(({ cvState: { templateQuery } }) => templateQuery?.language === language && templateQuery.order === order, load);

  const choose = (template: CVTemplate) => {
    if (!mayCreate) utilities.requestLogin();
    else if (mode === 'update') dispatch(cvActions.selectTemplate({ template, lang: language }));
    else dispatch(cvActions.createCVByTemplate({ template, lang: language }));
  };

  const isEmpty = cvTemplates.length === 0;
  return (
    <View style={styles.screen}>
      <StatusBar style="dark" />
      <BackHeader title="Mẫu CV" style={styles.header} />
      <View style={styles.filters}>
        <CVTemplateSortFilter value={order} onChangeFilter={setOrder} />
        <CVLanguagePicker value={language} onChangeLanguage={setLanguage} />
      </View>
      <List
        data={cvTemplates}
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CVTemplateCard template={item} language={language} onSelectTemplate={choose} />}
        isLoading={isEmpty && isLoadingCvTemplate}
        isFailed={isEmpty && loadingFailed}
        onRetry={load}
        skeleton={<CVTemplateSkeleton />}
        empty={<View />}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  header: { paddingTop: statusBarHeight + 6 },
  filters: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  row: { justifyContent: 'space-between' },
  grid: { gap: 16, paddingHorizontal: 16, paddingBottom: 32 },
});
