import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { socketUtils } from '#/platform/socket';
import { currentScreen, navigationRef, ScreenName } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { type ChatScreen, closeWhileAway, connectSocket } from '../channel';

type Options = {
  /** What the search bar of the Plyx list holds. */
  keyword?: string;
  /** Loads what the screen shows: when it opens, and when the user has signed in under it. */
  load: () => void;
  /** Loads it again when the user comes back to this screen after the app was away. */
  reload: () => void;
};

/** Keeps the chat's channel open for a screen, and what it shows up to date. */
export function useChatChannel(screen: ChatScreen, { keyword = '', load, reload }: Options) {
  const accessToken = useAppSelector(state => state.authState.accessToken);
  const isOpened = useRef(false);
  const getKeyword = useEffectEvent(() => keyword);
  const connect = useEffectEvent(() => connectSocket(screen, () => getKeyword()));

  const open = useEffectEvent(() => {
    connect();
    load();
  });
  useEffect(() => {
    // A sign-out closes the channel, and this screen leaves it closed.
    if (!isOpened.current || accessToken) open();
    isOpened.current = true;
  }, [accessToken]);

  const comeBack = useEffectEvent(() => {
    const isList = screen === 'list' || screen === 'plyxList';
    if (currentScreen() !== (isList ? ScreenName.ListConversation : ScreenName.Conversation)) return;
    connect();
    reload();
  });
  useEffect(() => closeWhileAway(() => comeBack()), []);

  // The app may have come back on another screen, which leaves the channel closed.
  const wakeUp = useEffectEvent(() => {
    if (accessToken && AppState.currentState === 'active' && !socketUtils.getSocket()) comeBack();
  });
  useEffect(() => navigationRef.addListener('state', () => wakeUp()), []);
}
