import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { medalActions } from '../state/medalState';

/** The medals of the employer that the app holds. None while they load, or while those held are another one's. */
export function useOwnMedals() {
  const employerId = useAppSelector(state => state.chatState.employerProfile?.id);
  const { medalEmployerID, employerMedals, loadingEmployerMedals } = useAppSelector(state => state.medalState);
  const areOwn = String(medalEmployerID) === String(employerId);
  return areOwn && !loadingEmployerMedals ? employerMedals : undefined;
}

/** Asks for the medals between the user and the employer that the app holds. */
export function useMedalLoad() {
  const dispatch = useAppDispatch();
  const employer = useAppSelector(state => state.chatState.employerProfile);
  useEffect(() => {
    if (!employer) return;
    dispatch(medalActions.getEmployerMedal({ employerID: employer.id }));
    dispatch(medalActions.getGaveMedal({ employerID: employer.id }));
  }, [employer, dispatch]);
}
