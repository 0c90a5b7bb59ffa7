import { useEffect, useState } from 'react';
import { fetchFitness, fetchJob, type Visit } from '#/features/jobs/fetchJob';
import type { Id, JobDetailInfo, JobFitnessAnalysis } from '#/features/jobs/model';
import { utilities } from '#/services/utilities';

type Preview = { jobDetail?: JobDetailInfo; jobDetailFitness?: JobFitnessAnalysis; isLoading: boolean };

/** Loads the job once, when its preview opens. What cannot be had stays away without a word. */
export function useFetchPreviewJobDetail({ jobId, ...visit }: Visit & { jobId: Id }) {
  const [preview, setPreview] = useState<Preview>({ isLoading: true });
  useEffect(() => {
    const token = utilities.getAccessToken();
    let isOpen = true;
    const isOver = () => !isOpen || token !== utilities.getAccessToken();
    const load = async () => {
      const jobDetail = await fetchJob(jobId, visit).catch(() => undefined);
      const jobDetailFitness = token && !isOver() ? await fetchFitness(jobId) : undefined;
      if (!isOver()) setPreview({ jobDetail, jobDetailFitness, isLoading: false });
    };
    void load();
    return () => {
      isOpen = false;
    };
  }, []);
  return preview;
}
