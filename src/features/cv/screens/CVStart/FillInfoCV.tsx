import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { TemplateFinder } from '../../components/TemplateFinder';
import type { CVOptions } from '../../model';
import { cvActions } from '../../state/cvState';

/** Where a CV starts that is written in one screen. */
export function FillInfoCV() {
  const dispatch = useAppDispatch();
  const start = (cvOptions: Required<CVOptions>) => {
    const language = cvOptions.cvLanguage.id;
    dispatch(cvActions.setCVLanguage({ language }));
    dispatch(cvActions.setCVOptions({ cvOptions }));
    dispatch(cvActions.getListTemplates({ language }));
    Actions.SelectCV();
  };
  return <TemplateFinder title="Tạo CV" languageLabel="Ngôn ngữ CV" languageName="ngôn ngữ CV" onStart={start} />;
}
