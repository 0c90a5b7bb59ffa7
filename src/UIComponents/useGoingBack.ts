import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the screen is left backwards: by its arrow, the system's back action or a swipe. */
export function useGoingBack(onLeave: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(onLeave);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (action.type === 'GO_BACK' || action.type === 'POP') leave();
      }),
    [navigation],
  );
}
