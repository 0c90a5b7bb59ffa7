import { useEffect } from 'react';
import { userActions } from '#/features/user/state/userState';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';

/** How many jobs and companies the user keeps, counted anew when the component is first shown. */
export function useFindingJobCount() {
  const dispatch = useAppDispatch();
  const hasAccount = useAppSelector(isSignedIn);
  useEffect(() => {
    if (hasAccount) dispatch(userActions.getFindingJobManagementCount());
  }, [hasAccount, dispatch]);
  return useAppSelector(state => state.userState.findingJobCount);
}
