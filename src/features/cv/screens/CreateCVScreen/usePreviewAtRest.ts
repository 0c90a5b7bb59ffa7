import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { isEqual } from '#/services/utilities/isEqual';
import { cvActions } from '../../state/cvState';

/** Asks the server for the page anew when it would look different, but only while the user is not about to change more. Gives a way to ask once more. */
export function usePreviewAtRest(isAtRest: boolean) {
  const dispatch = useAppDispatch();
  const { cvoData, color, font, fontsize, spacing, lang, cvStructure, isLoadingInitialCV } = useAppSelector(state => state.cvState);
  const template = cvStructure.template?.name;
  const cvStyle = { color, font, fontsize, spacing, lang };
  // The page does not print the CV's own title.
  const page = { template, cvStyle, cvoData: { ...cvoData, global: undefined } };
  const asked = useRef<typeof page>(undefined);
  const ask = () => {
    asked.current = page;
    dispatch(cvActions.getPreview({ cvStyle, isChangeLang: false }));
  };
  const follow = useEffectEvent(() => {
    if (!isEqual(page, asked.current)) ask();
  });
  const mayAsk = isAtRest && !isLoadingInitialCV;
  useEffect(() => {
    if (mayAsk) follow();
  }, [mayAsk, template, cvoData, color, font, fontsize, spacing, lang]);
  return ask;
}
