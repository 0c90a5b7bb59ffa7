import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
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
  const { loadingEmployerMedals: isLoading, employerMedals, medalGave, ...medals } = useAppSelector(state => state.medalState);

  // The whole app holds one employer at a time: a screen above may have put its own in the place of this one.
  const isInFront = useIsFocused();
  const isOwn = String(employerProfile?.id) === String(employerID);
  const asked = useRef<Id>(undefined);
  const loadEmployer = useEffectEvent((employerId: Id) => {
    if (!hasAccount || (isOwn && asked.current === employerId)) return;
    asked.current = employerId;
    dispatch(chatActions.getEmployerProfile({ employerId }));
  });
  useEffect(() => {
    if (employerID && isInFront) loadEmployer(employerID);
  }, [employerID, isInFront]);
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
