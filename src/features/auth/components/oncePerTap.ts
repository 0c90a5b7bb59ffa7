let last = Number.NEGATIVE_INFINITY;

/** For what must not happen twice: the blocking loader comes too late for the second tap of a double one. */
export const oncePerTap = (act: () => void) => () => {
  const now = performance.now();
  if (now - last < 600) return;
  last = now;
  act();
};
