import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

type Size = { width: number; height: number };

/** Takes a picture of a view and gives the address of the file, a PNG of that name. Without a size it is as large as the view. */
export const capture = (view: RefObject<View | null>, fileName: string, size?: Size) =>
  captureRef(view, { fileName, format: 'png', quality: 0.7, ...size });
