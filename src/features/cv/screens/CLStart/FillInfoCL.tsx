import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { TemplateFinder } from '../../components/TemplateFinder';
import type { CVOptions } from '../../model';
import { clActions } from '../../state/clState';
import { cvActions } from '../../state/cvState';
import { templateQuery } from './templateQuery';

/** Where a cover letter starts. */
export function FillInfoCL() {
  const dispatch = useAppDispatch();
  const start = (chosen: Required<CVOptions>) => {
    dispatch(clActions.setCLOptions({ clOptions: chosen }));
    dispatch(cvActions.setCVOptions({ cvOptions: chosen }));
    dispatch(clActions.setCLLanguage({ lang: chosen.cvLanguage.id }));
    dispatch(clActions.getListTemplateCL(templateQuery(chosen)));
    Actions.SelectCL();
  };
  return <TemplateFinder title="Tạo Cover Letter" languageLabel="Ngôn ngữ" languageName="ngôn ngữ" onStart={start} />;
}
