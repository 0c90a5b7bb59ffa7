import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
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
}
