import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { getStateNavigation, navigationRef, ScreenName } from '#/services/navigation';

/** Going back through a chain of searches passes every result list, but only the newest keyword entry. */
export function useOneKeywordEntry() {
  useEffect(() => {
    const stack = getStateNavigation();
    const older = stack?.routes.at(-4);
    if (!stack || !older || stack.routes.at(-2)?.name !== ScreenName.KeywordSearchScreen || older.name !== ScreenName.KeywordSearchScreen)
      return;
    // The others keep their keys, and so their screens.
    const routes = stack.routes.filter(route => route !== older);
    navigationRef.dispatch(CommonActions.reset({ ...stack, routes, index: routes.length - 1 }));
  }, []);
}
