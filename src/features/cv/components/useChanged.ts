import { useState } from 'react';

/** Whether any of the values has become another one since the screen opened. Stays so. */
export function useChanged(isChangedAlready: boolean, ...values: unknown[]) {
  const [first] = useState(values);
  const [isChanged, setChanged] = useState(isChangedAlready);
  if (!isChanged && values.some((value, index) => value !== first[index])) setChanged(true);
  return isChanged;
}
