import { StyleSheet, View } from 'react-native';
import type { CLTemplate } from '#/features/upload-cv/model';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { LoadingView } from '#/UIComponents/LoadingView';
import { NavBar } from '#/UIComponents/NavBar';
import { RetryErrorView } from '../../components/RetryErrorView';
import { clActions } from '../../state/clState';
import { TemplateCarousel } from './TemplateCarousel';
import { templateQuery } from './templateQuery';

/** The templates that suit the answers given before. The workers open the editor with the chosen one. */
export function SelectCL() {
  const dispatch = useAppDispatch();
  const { clTemplates, isLoadingClTemplate, loadingFailed, clOptions, color, lang } = useAppSelector(state => state.clState);
  const signedIn = useAppSelector(isSignedIn);
  const setColor = (chosen?: string) => dispatch(clActions.setCLColor({ color: chosen ?? null }));

  const selectCL = (template: CLTemplate) => {
    if (!signedIn) return utilities.requestLogin();
    dispatch(clActions.resetCLData());
    dispatch(clActions.setSelectedCL({ cl: template }));
    dispatch(clActions.getCreateCL({ template_name: template.name, lang, category_id: clOptions.cvCategory?.id }));
    if (!color) setColor(clTemplates[0]?.colors[0]);
    dispatch(clActions.setCLTemplateName({ templateName: template.name }));
  };
  return (
    <View style={styles.screen}>
      <NavBar title="Tạo Cover Letter" />
      <View style={styles.content}>
        {isLoadingClTemplate ? (
          <LoadingView />
        ) : loadingFailed ? (
          <RetryErrorView
            imagePath={images.mimzoEmptyCV}
            title="Đã có lỗi xảy ra. Xin vui lòng thử lại"
            onPress={() => dispatch(clActions.getListTemplateCL(templateQuery(clOptions)))}
          />
        ) : (
          // The editor above can change the language: the templates then start again.
          <TemplateCarousel key={lang} templates={clTemplates} language={lang} onColor={setColor} onUse={selectCL} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight },
  content: { flex: 1 },
});
