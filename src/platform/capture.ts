import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { device } from './device';

type Size = { width: number; height: number };

/** Takes a picture of a view and gives the address of the file, a PNG of that name. Android takes the size for pixels, so there it stays the view's own. */
export const capture = (view: RefObject<View | null>, fileName: string, size?: Size) =>
  captureRef(view, { fileName, format: 'png', quality: 0.7, ...(device.isIOS && size) });
