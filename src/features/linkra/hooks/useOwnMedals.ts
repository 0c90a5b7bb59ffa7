import { useAppSelector } from '#/services/store/hooks';

/** The medals of the employer that the app holds. None while they load, or while those held are another one's. */
export function useOwnMedals() {
  const employerId = useAppSelector(state => state.chatState.employerProfile?.id);
  const { medalEmployerID, employerMedals, loadingEmployerMedals } = useAppSelector(state => state.medalState);
  const areOwn = String(medalEmployerID) === String(employerId);
  return areOwn && !loadingEmployerMedals ? employerMedals : undefined;
}
