import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { getState } from '#/services/store/current';
import { useAppDispatch } from '#/services/store/hooks';
import { companyActions } from '../state/companyState';

/** The jobs of only one company are held: a page that comes back to the front asks for its own again. */
export function useOwnJobs(navigation: NavigationProp<ParamListBase>, companyId?: Id | null) {
  const dispatch = useAppDispatch();
  const load = useEffectEvent(() => {
    const held = getState()?.companyState.jobsCompanyId;
    if (companyId && String(held) !== String(companyId)) dispatch(companyActions.getJobsOfCompany({ companyId }));
  });
  useEffect(() => navigation.addListener('focus', () => load()), [navigation]);
}
