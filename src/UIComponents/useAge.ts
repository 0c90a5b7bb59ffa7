import { useSyncExternalStore } from 'react';

const pace = 30_000;
const fromTimeToTime = (tell: () => void) => {
  const timer = setInterval(tell, pace);
  return () => clearInterval(timer);
};

/** How old a moment is, in the words of `print`. Lists stay on screen for hours, and their times grow with them. */
export const useAge = <Moment, Age extends string | number | boolean | undefined>(moment: Moment, print: (moment: Moment) => Age) =>
  useSyncExternalStore(fromTimeToTime, () => print(moment));
