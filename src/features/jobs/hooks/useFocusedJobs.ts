import { useAppSelector } from '#/services/store/hooks';

/** The jobs that the map's user has pressed, or else all that it found. */
export const useFocusedJobs = () => useAppSelector(state => state.mapState.focusedJobs ?? state.jobState.listJobsSearch);
