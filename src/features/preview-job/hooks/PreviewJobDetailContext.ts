import { createContext, useContext } from 'react';
import type { Id, JobDetailInfo, JobFitnessAnalysis } from '#/features/jobs/model';

type PreviewJobDetailData = { jobId?: Id; jobDetailInfo?: JobDetailInfo; jobDetailFitness?: JobFitnessAnalysis };

const PreviewJobDetailContext = createContext<PreviewJobDetailData>({});
PreviewJobDetailContext.displayName = 'PreviewJobDetailContext';

export const PreviewJobDetailProvider = PreviewJobDetailContext.Provider;
export const useGetDataPreviewJobDetail = () => useContext(PreviewJobDetailContext);
