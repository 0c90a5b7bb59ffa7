import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { ErrorView } from '#/UIComponents/ErrorView';
import { SkeletonList } from '#/UIComponents/Skeleton';
import { profileActions } from '../state/profileState';

/** Stands for the profile until it is known: a full one would look empty. */
export function ProfilePending() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(state => state.profileState.isLoadingProfileOnline);
  return isLoading ? <SkeletonList /> : <ErrorView onRetry={() => dispatch(profileActions.getProfileOnline())} />;
}
