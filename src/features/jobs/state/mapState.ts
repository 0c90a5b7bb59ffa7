import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import { sortFeatured } from '#/services/utilities/lists';
import type { JobRecord } from '../model';
import { jobActions } from './jobState';

/** The jobs of the marker or cluster that was pressed last; null stands for all that were found. */
type MapState = { focusedJobs: JobRecord[] | null };
const initialState: MapState = { focusedJobs: [] };

const slice = createSlice({
  name: 'mapState',
  initialState,
  reducers: {
    focusJobs: (state, { payload }: PayloadAction<{ jobs: JobRecord[] }>) => {
      state.focusedJobs = sortFeatured(payload.jobs);
    },
    reset: () => initialState,
  },
  extraReducers: builder => {
    builder.addCase(jobActions.searchJobsSucceeded, state => {
      state.focusedJobs = null;
    });
    for (const [marked, is_saved] of [
      [jobActions.setSavedJob, true],
      [jobActions.setUnSavedJob, false],
    ] as const)
      builder.addCase(marked, ({ focusedJobs }, { payload }) => {
        const job = focusedJobs?.find(({ id }) => String(id) === String(payload.jobId));
        if (job) job.is_saved = is_saved;
      });
    builder.addCase(purge, () => initialState);
  },
});

export const mapState = slice.reducer;
export const mapActions = slice.actions;
