import { configs } from '#/services/configs';
import { jobActions } from './jobState';
import { mapActions, mapState } from './mapState';

test('a bookmark shows on the jobs of a pressed marker as well', () => {
  const mark = { jobType: configs.typeListJob.SEARCH_LIST_JOB, jobId: '2' };
  const focused = mapState(
    undefined,
    mapActions.focusJobs({
      jobs: [
        { id: 1, title: 'A' },
        { id: 2, title: 'B' },
      ],
    }),
  );
  const saved = mapState(focused, jobActions.setSavedJob(mark));
  expect(saved.focusedJobs).toEqual([
    { id: 1, title: 'A' },
    { id: 2, title: 'B', is_saved: true },
  ]);
  expect(mapState(saved, jobActions.setUnSavedJob(mark)).focusedJobs?.[1].is_saved).toBe(false);
});
