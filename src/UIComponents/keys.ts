/** Phones press what has the focus by themselves. */
export const pressByKeys = () => {};

/** Phones have a gesture for it. */
export const turnedByKeys = (_turn: (steps: number) => void) => ({});
