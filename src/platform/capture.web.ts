import type { RefObject } from 'react';
import type { View } from 'react-native';

/** The picture itself stands in the address. What draws it is large, and comes when it is first needed. */
export async function capture(view: RefObject<View | null>, _fileName: string, size?: { width: number; height: number }) {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', quality: 0.7, result: 'data-uri', ...size });
}
