import { useRef } from 'react';
import type Animated from 'react-native-reanimated';
import { navigate } from '#/services/navigation';
import type { Feature } from './features';

/** Remembers where the groups of a page lie, and takes the user there. */
export function useScrollToSection() {
  const scrollViewRef = useRef<Animated.ScrollView>(null);
  const offsets = useRef(new Map<string, number>());
  const offsetOf = (name?: string) => (name && offsets.current.get(name)) || 0;
  return {
    scrollViewRef,
    /** The offset within the page, or within the group that holds it. */
    handleOnLayoutItem: (name: string, offset: number) => {
      offsets.current.set(name, offset);
    },
    onPressFeatureItem: ({ name, screen, parent }: Feature) => {
      if (screen) navigate(screen);
      const offset = offsetOf(name);
      if (offset) scrollViewRef.current?.scrollTo({ y: offset + offsetOf(parent), animated: true });
    },
  };
}
