import { useEffect, useEffectEvent } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { chatActions } from '../state/chatState';
import { useMedalLoad } from './useOwnMedals';

/** One of each kind. */
const medalKinds = 6;

/** Loads an employer with the medals between them and the user, and offers the dialog to give more. */
export function useGiveMedal({ employerID }: { employerID?: Id }) {
  const dispatch = useAppDispatch();
  const hasAccount = useAppSelector(isSignedIn);
  const employerProfile = useAppSelector(state => state.chatState.employerProfile);
  const { loadingEmployerMedals: isLoading, canGiveMedal, employerMedals, medalGave } = useAppSelector(state => state.medalState);

  const loadEmployer = useEffectEvent((employerId: Id) => {
    if (hasAccount) dispatch(chatActions.getEmployerProfile({ employerId }));
  });
  useEffect(() => {
    if (employerID) loadEmployer(employerID);
  }, [employerID]);
  useMedalLoad();

  const hasMedalsLeft = canGiveMedal && medalGave.length < medalKinds;
  const isOwn = String(employerProfile?.id) === String(employerID);
  return {
    isLoading,
    canGiveMedal,
    employerMedals,
    medalGave,
    employerProfile,
    hasMedalsLeft,
    showGiveMedalModal: () => {
      if (hasMedalsLeft && isOwn) utilities.showModalGiveMedal();
    },
    closeGiveMedalModal: () => utilities.hideModalGiveMedal(),
  };
}
