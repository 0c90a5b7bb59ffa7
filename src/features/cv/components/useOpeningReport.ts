import { useEffect, useEffectEvent } from 'react';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import type { CVState } from '../state/cvState';

const isNew = ({ cvActionType }: CVState) => cvActionType === configs.cvActionType.CREATE;

/** How the user has come to the open CV, for the statistics. */
export const sourceOf = (cv: CVState) => (isNew(cv) ? 'UseTemplateInSelectCV' : 'EditCVInCVProfileScreen');

export function useOpeningReport() {
  const cv = useAppSelector(state => state.cvState);
  const report = useEffectEvent(() =>
    trackingEvent(isNew(cv) ? gaEvents.CREATE_CV : gaEvents.EDIT_CV, { ta_source: sourceOf(cv), t_i: cv.selectedTemplateId }),
  );
  useEffect(() => {
    report();
  }, []);
}
