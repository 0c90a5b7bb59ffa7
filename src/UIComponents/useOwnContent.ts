import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { RootState } from '#/app/store';
import { getState } from '#/services/store/current';

/** A screen that comes to the front loads what the store has lost for it, or holds for another screen by now. */
export function useOwnContent(isOwn: (state: RootState) => boolean, load: () => void) {
  const navigation = useNavigation();
  const comeBack = useEffectEvent(() => {
    const state = getState();
    if (state && !isOwn(state)) load();
  });
  useEffect(() => navigation.addListener('focus', () => comeBack()), [navigation]);
}
