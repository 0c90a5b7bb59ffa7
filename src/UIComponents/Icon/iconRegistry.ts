import { drawings } from './generated/drawings';

export type IconName = keyof typeof drawings;

/** Where a shape gets its paint: the icon's colour, its stroke, or its stroke when it has one and else its colour. */
export type Paint = 'fill' | 'stroke' | 'line' | 'none' | 'green';

export type Drawing = {
  box?: string;
  /** The icon's colour and stroke also reach the shapes that set none of their own. */
  inherits?: boolean;
  shapes: { d: string; fill?: Paint; stroke?: Paint; width?: number }[];
};

export const iconRegistry: Record<IconName, Drawing> = drawings;
