import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';
import type { CVTemplate } from '../../model';
import { cvActions } from '../../state/cvState';
import { TemplateList } from './TemplateList';
import { VerifyEmailModal } from './VerifyEmailModal';

/** The templates for a new CV. The workers open its editor with the chosen one. */
export function SelectCV() {
  const dispatch = useAppDispatch();
  const { cvOptions, lang } = useAppSelector(state => state.cvState);
  const isShowConfirmEmail = useAppSelector(state => state.uiState.isShowConfirmEmail);
  const signedIn = useAppSelector(isSignedIn);

  const selectCV = (template: CVTemplate, color?: string) => {
    if (!signedIn) return utilities.requestLogin();
    dispatch(cvActions.createCVByTemplate({ template, lang, color, category_id: cvOptions?.cvCategory?.id, inOneScreen: true }));
  };
  return (
    <>
      <TemplateList title="Tạo CV" onUse={selectCV} />
      <VerifyEmailModal show={isShowConfirmEmail} onClose={() => dispatch(uiActions.hideConfirmEmail())} />
    </>
  );
}
