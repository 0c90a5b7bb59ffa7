import { type ReactNode, useDeferredValue } from 'react';

/** What a screen has below its first view. It is drawn in small pieces right after the rest, so that the press which opened the screen is answered sooner. */
export const BelowFold = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
