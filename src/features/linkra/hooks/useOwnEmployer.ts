import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { chatActions } from '../state/chatState';

/**
 * Loads an employer for a screen, and gives it while the app holds it. The whole app holds one at a time: what another screen
 * has put in its place, even by a late answer, is replaced as soon as this screen is in front.
 */
export function useOwnEmployer(employerID?: Id) {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const held = useAppSelector(state => state.chatState.employerProfile);
  const isOwn = held !== null && String(held.id) === String(employerID);
  const asked = useRef<Id>(undefined);
  const load = useEffectEvent((employerId: Id) => {
    if (isOwn && asked.current === employerId) return;
    asked.current = employerId;
    dispatch(chatActions.getEmployerProfile({ employerId }));
  });
  const heldId = held?.id;
  useEffect(() => {
    if (employerID && isInFront) load(employerID);
  }, [employerID, isInFront, heldId]);
  return isOwn ? held : undefined;
}
