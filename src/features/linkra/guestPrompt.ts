import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';

export const showLinkraGuestPrompt = () =>
  utilities.requestLogin({ afterLogin: () => Actions.ListConversation() }, () => {
    // The box, then the tab, which has nothing for a guest.
    Actions.pop();
    Actions.pop();
  });

/** Asks a guest to sign in as the tab opens, and at every press of its button. A sign-out elsewhere may draw the tab anew. */
export function useGuestPrompt() {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const isGuest = !useAppSelector(isSignedIn);
  const ask = useEffectEvent(() => {
    if (isGuest && navigation.isFocused()) showLinkraGuestPrompt();
  });
  useEffect(() => {
    ask();
    let timer: ReturnType<typeof setTimeout>;
    // The press has yet to bring the tab to the front, which would close the box.
    const stop = navigation.addListener('tabPress', () => {
      timer = setTimeout(() => ask());
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [navigation]);
}
