import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { awaitsProfile, hasCurrentProfile, profileActions } from '../../state/profileState';

/** Whether the online profile that is held is newer than every change, and how to get such a one. */
export function useCurrentProfile() {
  const dispatch = useAppDispatch();
  const isHeld = useAppSelector(hasCurrentProfile);
  const isLoading = useAppSelector(awaitsProfile);
  const load = () => {
    if (!isLoading) dispatch(profileActions.getProfileOnline());
  };
  return { isHeld, isLoading, load };
}
