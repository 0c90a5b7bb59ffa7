import { JobCover } from '#/features/jobs/components/JobCover';
import { JobKeyInfoCard } from '#/features/jobs/components/JobKeyInfoCard';
import { matchPercentage } from '#/features/jobs/fitness';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { useGetDataPreviewJobDetail } from '../hooks/PreviewJobDetailContext';

/** Nothing on it leads away from the preview but the way back and the menu. */
export function PreviewJobDetailHeader({ onRightButtonPress }: { onRightButtonPress: () => void }) {
  const { jobDetailInfo, jobDetailFitness } = useGetDataPreviewJobDetail();
  const signedIn = useAppSelector(isSignedIn);
  if (!jobDetailInfo) return null;
  return (
    <>
      <JobCover onPressMenu={onRightButtonPress} />
      <JobKeyInfoCard job={jobDetailInfo} match={signedIn ? matchPercentage(jobDetailFitness) : undefined} />
    </>
  );
}
