import { put } from 'typed-redux-saga';
import { dataServices } from '#/services/dataServices';
import { ask } from '#/services/store/ask';
import { watch } from '#/services/store/runner';
import { jobFitnessActions } from './jobFitnessState';

export const watchJobDetailFitness = watch(
  jobFitnessActions.getJobDetailFitness,
  function* ({ payload: { jobId } }) {
    const { ok, data } = yield* ask(dataServices.jobs.getFitnessJobs, [jobId]);
    const jobFitness = data?.analyses?.[0] ?? null;
    yield* put(ok ? jobFitnessActions.getJobDetailFitnessSuccess({ jobFitness }) : jobFitnessActions.getJobDetailFitnessFailed());
  },
  { kind: 'latest' },
);
