import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { RootState } from '#/app/store';
import { getState } from '#/services/store/current';

/** For what the store holds one of at a time: a screen that comes back to the front after another one's loads its own again. */
export function useOwnContent(isOwn: (state: RootState) => boolean, load: () => void) {
  const navigation = useNavigation();
  const comeBack = useEffectEvent(() => {
    const state = getState();
    if (state && !isOwn(state)) load();
  });
  useEffect(() => navigation.addListener('focus', () => comeBack()), [navigation]);
}
