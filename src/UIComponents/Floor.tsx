import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { leaveFocus } from './focus';

/** What sheets, boxes or screens may cover. Meanwhile screen readers and keys pass it by; then they go on where they were. */
export function Floor({ isCovered, ...others }: ViewProps & { isCovered: boolean }) {
  const floor = useRef<View>(null);
  useLayoutEffect(() => {
    if (isCovered) return leaveFocus(floor.current);
  }, [isCovered]);
  return <View ref={floor} aria-hidden={isCovered} {...others} />;
}
