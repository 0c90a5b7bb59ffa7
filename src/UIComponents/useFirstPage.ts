import { useState } from 'react';
import { useHasFailed } from './useHasFailed';

/** How far a list is that its screen loads as it opens. Until that has begun, an empty list does not mean that there is nothing. */
export function useFirstPage(list: readonly unknown[], isLoading: boolean) {
  const isFailed = useHasFailed(list, isLoading);
  const [hasBegun, setBegun] = useState(false);
  if (isLoading && !hasBegun) setBegun(true);
  return { isLoading: isLoading || !hasBegun, isFailed };
}
