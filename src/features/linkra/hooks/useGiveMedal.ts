import type { Id } from '#/services/dataServices/wire';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { useOwnEmployer } from './useOwnEmployer';
import { useMedalLoad } from './useOwnMedals';

/** One of each kind. */
const medalKinds = 6;

/** Loads an employer with the medals between them and the user, and offers the dialog to give more. */
export function useGiveMedal({ employerID }: { employerID?: Id }) {
  const hasAccount = useAppSelector(isSignedIn);
  const employerProfile = useAppSelector(state => state.chatState.employerProfile);
  const { loadingEmployerMedals: isLoading, employerMedals, medalGave, ...medals } = useAppSelector(state => state.medalState);

  const isOwn = useOwnEmployer(hasAccount ? employerID : undefined) !== undefined;
  useMedalLoad();

  const canGiveMedal = medals.canGiveMedal && isOwn;
  const hasMedalsLeft = canGiveMedal && medalGave.length < medalKinds;
  return {
    isLoading,
    canGiveMedal,
    employerMedals,
    medalGave,
    employerProfile,
    hasMedalsLeft,
    showGiveMedalModal: () => {
      if (hasMedalsLeft) utilities.showModalGiveMedal();
    },
    closeGiveMedalModal: () => utilities.hideModalGiveMedal(),
  };
}
