import type { ReactNode } from 'react';

type Props = {
  /** Distance from one place of rest to the next, and the free space before the first. */
  snap?: number;
  inset?: number;
  children: ReactNode;
};

/** Lets a mouse pull a horizontal list, and takes the end of a pull for no press. Fingers need no help: only the browser's twin does anything. */
export const MouseDrag = ({ children }: Props) => children;
