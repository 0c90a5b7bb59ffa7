import { useState } from 'react';

/** Whether a page of a list could not be loaded: an answer always brings a new list, were it an empty one. */
export function useHasFailed(list: object | null | undefined, isLoading: boolean) {
  const [replaced, setReplaced] = useState<object | null>();
  if (isLoading && replaced !== list) setReplaced(list);
  return !isLoading && replaced === list;
}
