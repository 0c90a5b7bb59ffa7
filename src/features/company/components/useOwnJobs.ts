import type { Id } from '#/services/dataServices/wire';
import { useAppDispatch } from '#/services/store/hooks';
import { useOwnContent } from '#/UIComponents/useOwnContent';
import { companyActions } from '../state/companyState';

/** The jobs of only one company are held. */
export function useOwnJobs(companyId?: Id | null) {
  const dispatch = useAppDispatch();
  useOwnContent(
    ({ companyState }) => !companyId || String(companyState.jobsCompanyId) === String(companyId),
    () => companyId && dispatch(companyActions.getJobsOfCompany({ companyId })),
  );
}
