import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { leaveFocus } from './focus';

/** What sheets, boxes or screens may cover. Meanwhile screen readers and keys pass it by; then they go on where they were. */
export function Floor({ isCovered, ...others }: ViewProps & { isCovered: boolean }) {
  const floor = useRef<View>(null);
  useLayoutEffect(() => {
    if (isCovered) return leaveFocus(floor.current);
  }, [isCovered]);
  // Otherwise phones take all that it holds out of the window and put it back, each time it is covered: a map starts anew then.
  return <View ref={floor} collapsable={false} aria-hidden={isCovered} {...others} />;
}
