/**
 * For all that scrolls sideways. A tap on the clock of an iPhone brings a page back to its top, but does nothing as soon as two that
 * scroll on it would answer.
 */
export const sideways = { horizontal: true, showsHorizontalScrollIndicator: false, scrollsToTop: false } as const;
