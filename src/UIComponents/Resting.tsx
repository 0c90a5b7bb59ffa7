import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { setReachable } from './focus';

/** What is drawn but not on show. Screen readers and keys pass it by while it rests. */
export function Resting({ isResting, ...others }: ViewProps & { isResting: boolean }) {
  const view = useRef<View>(null);
  useLayoutEffect(() => setReachable(view.current, !isResting), [isResting]);
  // As with the floor under a sheet, phones would take its content out of the window for a moment.
  return <View ref={view} collapsable={false} aria-hidden={isResting} {...others} />;
}
