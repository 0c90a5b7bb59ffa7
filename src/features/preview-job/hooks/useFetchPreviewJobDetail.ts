import { useEffect, useEffectEvent, useState } from 'react';
import { fetchFitness, fetchJob, type Visit } from '#/features/jobs/fetchJob';
import type { Id, JobDetailInfo, JobFitnessAnalysis } from '#/features/jobs/model';
import { useRequests } from '#/services/http/lateness';
import { utilities } from '#/services/utilities';

type Preview = { jobDetail?: JobDetailInfo; jobDetailFitness?: JobFitnessAnalysis; isLoading: boolean };

/** Loads the job once, when its preview opens. What cannot be had stays away without a word. */
export function useFetchPreviewJobDetail({ jobId, ...visit }: Visit & { jobId: Id }) {
  const [preview, setPreview] = useState<Preview>({ isLoading: true });
  const begin = useRequests();
  const load = useEffectEvent(async () => {
    const isLate = begin();
    const jobDetail = await fetchJob(jobId, visit).catch(() => undefined);
    const jobDetailFitness = !isLate() && utilities.isAuthenticated() ? await fetchFitness(jobId) : undefined;
    if (!isLate()) setPreview({ jobDetail, jobDetailFitness, isLoading: false });
  });
  useEffect(() => void load(), []);
  return preview;
}
