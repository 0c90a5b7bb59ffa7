import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { listenToBack } from './backPress';

/** Takes the system's back action while `active`, unless another route covers the one this is drawn in. The latest comes first. */
export function useBackPress(active: boolean, onBack: () => void) {
  const navigation = use(NavigationContext);
  const back = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => {
    if (active) return listenToBack(() => back());
  }, [active]);
  useSwipeHeld(active);
}

/** An iPhone's back action is a swipe that takes the whole route away, and nobody can answer it: it rests while `active`. */
export function useSwipeHeld(active: boolean) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!active || !navigation || Platform.OS !== 'ios') return;
    const hold = (change: number) => {
      const count = (holds.get(navigation) ?? 0) + change;
      holds.set(navigation, count);
      navigation.setOptions({ gestureEnabled: count === 0 });
    };
    hold(1);
    return () => hold(-1);
  }, [active, navigation]);
}
const holds = new WeakMap<object, number>();
