import { useEffect, useRef, useState } from 'react';
import type { ViewabilityConfigCallbackPair } from 'react-native';
import { utilities } from '#/services/utilities';
import type { ImpressionTracker } from '#/services/utilities/impressions';

/** Reports the jobs that a list shows: `tracker` goes to the screen's `JobImpressionTracker`, the rest to the list. */
export function useSeenJobs(box: string) {
  const tracker = useRef<ImpressionTracker>(null);
  const shownBox = useRef(box);
  useEffect(() => {
    shownBox.current = box;
  }, [box]);
  // A list takes no other handler after its first drawing.
  const [viewabilityConfigCallbackPairs] = useState((): ViewabilityConfigCallbackPair[] => [
    {
      viewabilityConfig: { viewAreaCoveragePercentThreshold: 100 },
      onViewableItemsChanged: ({ changed }) => utilities.flatlistViewItemChangedImpressionHandle(changed, tracker, shownBox.current),
    },
  ]);
  return { tracker, viewabilityConfigCallbackPairs };
}
