const shelfLife = 60_000;

/**
 * For what is saved as a whole: whether a record that came then may still serve. The app may have rested for days, and the user
 * have changed it on the web site. A moment ahead comes from a clock that was set back since.
 */
export const isFresh = (since: number) => Math.abs(Date.now() - since) < shelfLife;
