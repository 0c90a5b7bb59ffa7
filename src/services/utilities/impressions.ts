import { configs } from '#/services/configs';

export type SeenJob = { id?: number; jb_id?: number; job_recommendation_id?: number };
/** The handle of a screen's `JobImpressionTracker` */
export type ImpressionTracker = {
  addJobImpression: (job: SeenJob, box: string, type: string, page?: string, recommendationId?: number) => void;
  addJobOutViewPort: (job: SeenJob) => void;
};

/** Reports the rows of a list that came into view or left it. */
export function flatlistViewItemChangedImpressionHandle(
  changedItems: readonly { item: SeenJob; isViewable: boolean }[] = [],
  trackerHandle?: { current: ImpressionTracker | null },
  box = '',
  page?: string,
) {
  const tracker = trackerHandle?.current;
  if (!tracker || !box) return;
  for (const { item, isViewable } of changedItems) {
    if (isViewable) tracker.addJobImpression(item, box, configs.typeImpression.JOB_IN_VIEWPORT, page, item.job_recommendation_id);
    else tracker.addJobOutViewPort(item);
  }
}
