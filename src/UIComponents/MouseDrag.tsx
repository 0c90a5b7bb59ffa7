import type { ReactNode } from 'react';

export type MouseDragProps = {
  /** Distance from one place of rest to the next, and the free space before the first. */
  snap?: number;
  inset?: number;
  /** The content follows the pointer without help; only its presses need care. */
  movesItself?: boolean;
  children: ReactNode;
};

/** Lets a mouse pull a horizontal list, and takes the end of a pull for no press. Fingers need no help: only the browser's twin does anything. */
export const MouseDrag = ({ children }: MouseDragProps) => children;
