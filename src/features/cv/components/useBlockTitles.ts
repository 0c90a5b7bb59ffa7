import { useEffect } from 'react';
import { useAppDispatch } from '#/services/store/hooks';
import { missingTitles } from '../layoutView';
import { cvActions } from '../state/cvState';
import { useOpenCV } from './useOpenCV';

/** Gives every block of the open CV a title. Tells whether all have theirs. */
export function useBlockTitles() {
  const dispatch = useAppDispatch();
  const { cvoData, cvStructure, lang } = useOpenCV();
  const missing = missingTitles({ cvoData, cvStructure, lang });
  useEffect(() => {
    for (const title of missingTitles({ cvoData, cvStructure, lang })) dispatch(cvActions.setCVData(title));
  }, [dispatch, cvoData, cvStructure, lang]);
  return missing.length === 0;
}
