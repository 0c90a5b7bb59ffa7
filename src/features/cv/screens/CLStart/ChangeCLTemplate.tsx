import { StyleSheet, View } from 'react-native';
import type { CLTemplate } from '#/features/upload-cv/model';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { LoadingView } from '#/UIComponents/LoadingView';
import { NavBar } from '#/UIComponents/NavBar';
import { RetryErrorView } from '../../components/RetryErrorView';
import { clActions } from '../../state/clState';
import { TemplateCarousel } from './TemplateCarousel';

/** Gives the open letter another template. It comes back as it was saved. */
export function ChangeCLTemplate() {
  const dispatch = useAppDispatch();
  const { clTemplates, isLoadingClTemplate, loadingFailed, lang, cl_id } = useAppSelector(state => state.clState);

  const selectCL = (template: CLTemplate, selectedColor: number) => {
    if (cl_id === null) return;
    dispatch(clActions.resetCLData());
    dispatch(clActions.getEditCL({ cl_id, template_name: template.name, color: template.colors[selectedColor] }));
    dispatch(clActions.setSelectedCL({ cl: template }));
    Actions.pop();
    dispatch(clActions.setCLTemplateName({ templateName: template.name }));
  };
  return (
    <View style={styles.screen}>
      <NavBar title="Chọn mẫu Cover Letter khác" />
      <View style={styles.content}>
        {isLoadingClTemplate ? (
          <LoadingView />
        ) : loadingFailed && clTemplates.length === 0 ? (
          <RetryErrorView
            imagePath={images.mimzoEmptyCV}
            title="Đã có lỗi xảy ra. Xin vui lòng thử lại"
            onPress={() => dispatch(clActions.getListTemplateCL({ lang }))}
          />
        ) : (
          <TemplateCarousel templates={clTemplates} language={lang} onUse={selectCL} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.bgLight },
  content: { flex: 1 },
});
