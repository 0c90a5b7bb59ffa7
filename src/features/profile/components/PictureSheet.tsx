import type { ComponentProps } from 'react';
import { PhotoSheet } from '#/UIComponents/PhotoSheet';

type PictureSheetProps = Omit<ComponentProps<typeof PhotoSheet>, 'onTake' | 'isWhole'> & {
  /** Gets the picture as a data address. */
  onTake: (picture: string) => void;
};

/** Asks for a new picture of the user. */
export const PictureSheet = ({ onTake, ...sheet }: PictureSheetProps) => (
  <PhotoSheet {...sheet} onTake={({ mime, data }) => onTake(`data:${mime};base64,${data}`)} />
);
