import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { refresh } from '#/services/navigation';

/**
 * The job below learns that the user has applied, however the screen above it is left: by its buttons, the system's back
 * or a swipe. Gives the function that ends the watch. A replaced screen has a successor that does the same.
 */
export function refreshJobAfterwards(navigation: NavigationProp<ParamListBase>) {
  return navigation.addListener('beforeRemove', ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') setTimeout(() => refresh({ applySuccess: true }), 500);
  });
}
