import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import type { otherActions } from '#/features/survey/state/otherState';
import type { JobImpression } from './impressionModel';
import { currentScreen } from './navigation';
import { actionOf } from './store/actionOf';
import { dispatch, getUserId } from './store/current';
import type { ImpressionTracker, SeenJob } from './utilities/impressions';

const impression = actionOf<typeof otherActions.impression>('otherState/impression');
const guest = 'ruzozavevaride';

/** Draws nothing. Each screen that lists jobs mounts one and reports through its handle the jobs that come into view and leave it. */
export function JobImpressionTracker({ screen, ref }: { screen: string; ref?: Ref<ImpressionTracker> }) {
  const [tracker] = useState(() => createTracker(screen));
  useImperativeHandle(ref, () => tracker, [tracker]);
  useEffect(tracker.start, [tracker]);
  return null;
}

/** A job counts as seen, once, when it stays in view for a second of the screen being in front. */
function createTracker(screen: string) {
  const deciding = new Set<ReturnType<typeof setTimeout>>();
  const counted = new Set<number>();
  const leftAt = new Map<number, number>();
  let queue: JobImpression[] = [];

  function decide(seen: JobImpression) {
    const hasLeft = (leftAt.get(seen.jb_id) ?? 0) > seen.ts;
    if (currentScreen() !== screen || hasLeft || counted.has(seen.jb_id)) return;
    counted.add(seen.jb_id);
    queue.push(seen);
  }
  function flush() {
    if (queue.length === 0) return;
    const userID = getUserId() ?? guest;
    dispatch(impression({ listImpression: queue, userID }));
    queue = [];
  }
  return {
    addJobImpression(job?: SeenJob, box = '', type = '', page = screen, recommendationId: number | null = null) {
      const id = idOf(job);
      if (id === undefined) return;
      const seen = { jb_id: id, ts: Date.now(), p: page, b: box, type, jr_i: recommendationId };
      const timer = setTimeout(() => {
        deciding.delete(timer);
        decide(seen);
      }, 1000);
      deciding.add(timer);
    },
    addJobOutViewPort(job?: SeenJob) {
      const id = idOf(job);
      if (id !== undefined) leftAt.set(id, Date.now());
    },
    /** Sends what was seen every ten seconds, and the rest when it ends. */
    start() {
      const sending = setInterval(flush, 10_000);
      return () => {
        clearInterval(sending);
        for (const timer of deciding) clearTimeout(timer);
        deciding.clear();
        flush();
      };
    },
  };
}
const idOf = (job?: SeenJob) => job?.id ?? job?.jb_id;
