import { AppState, type AppStateStatus } from 'react-native';
import { closeSocket, createSocket, type Socket, socketUtils } from '#/platform/socket';
import { configs } from '#/services/configs';
import { getAccessToken } from '#/services/http/accessToken';
import { currentScreen, ScreenName } from '#/services/navigation';
import { dispatch, getState } from '#/services/store/current';
import type { OnlineStatus, ReceivedMessage, SeenMark } from './model';
import { chatActions } from './state/chatState';

/** The screens that keep the channel open. The news of a socket is handled in the way of the screen that created it. */
export type ChatScreen = 'list' | 'plyxList' | 'conversation' | 'plyxConversation';

/** Whom each socket speaks for, once it has said so. */
const tokens = new WeakMap<Socket, string>();

/** Sees to it that the app has one live channel to the chat host, and that it speaks for the present user. */
export function connectSocket(screen: ChatScreen, getKeyword = () => '') {
  const held = socketUtils.getSocket();
  const isForeign = held && (tokens.get(held) ?? getAccessToken()) !== getAccessToken();
  if (isForeign) closeSocket();
  if (!held || isForeign) socketUtils.setSocket(openSocket(screen, getKeyword));
  introduceUser();
}

/** Until the chat host knows the user, the app asks for the rules again, and the user's own messages stand on the employer's side. */
function introduceUser() {
  const chat = getState()?.chatState;
  if (getAccessToken() && !chat?.user_id && !chat?.isAuthenticating) dispatch(chatActions.authenticate());
}

/** How often the app catches up at most, in milliseconds: a chat host in trouble may drop each connection after a second. */
const pause = 10_000;

function openSocket(screen: ChatScreen, getKeyword: () => string) {
  const socket = createSocket(configs.constant.HOST_NAME_CHAT);
  let isLate = false;
  let caughtUpAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  // The first connection may fail as well: the user comes back to the app before the network does.
  for (const loss of ['disconnect', 'connect_error'])
    socket.on(loss, () => {
      isLate = true;
      clearTimeout(timer);
    });
  socket.on('connect', () => {
    const sso_token = getAccessToken();
    tokens.set(socket, sso_token);
    socket.emit('authenticate', { sso_token, ac: 'U' });
    if (isLate && sso_token) {
      const due = Math.max(caughtUpAt + pause - Date.now(), 0);
      timer = setTimeout(() => {
        caughtUpAt = Date.now();
        catchUp(screen, getKeyword());
      }, due);
    }
    isLate = false;
  });
  socket.on('MARK_AS_SEEN', (data: SeenMark) => dispatch(chatActions.updateSeenMessage({ data })));
  socket.on('ONLINE_STATUS', (data: OnlineStatus) => dispatch(chatActions.updateConversations({ data })));
  socket.on('RECEIVE_MESSAGE', (news: ReceivedMessage) => {
    refreshLists[screen](getKeyword(), news);
    const { user_id, conversation_id } = getState()?.chatState ?? {};
    if (user_id) dispatch(chatActions.getUnreadMessage({ user_id }));
    dispatch(chatActions.updateConversation({ message: news.message }));

    const isLookingAt = currentScreen() === ScreenName.Conversation && conversation_id && news.conversation?._id === conversation_id;
    const isAsked = news.notification_status === true || (screen === 'conversation' && news.notification_status === 1);
    if (isLookingAt) dispatch(chatActions.maskAsSeenMessage({ conversationID: conversation_id }));
    else if (isAsked) socket.emit('NOTIFY_WHEN_AWAY', news);
  });
  return socket;
}

/** Nobody repeats what was said while the connection was lost. */
function catchUp(screen: ChatScreen, keyword: string) {
  introduceUser();
  refreshLists[screen](keyword);
  const employer_id = getState()?.chatState.employer_id;
  if (employer_id && currentScreen() === ScreenName.Conversation)
    dispatch(chatActions.checkCanCreateNewConversation({ employer_id, isRefreshing: true }));
}

const refreshActive = (keyword: string, isRefreshing = true) => dispatch(chatActions.getConversations({ isRefreshing, keyword }));
const refreshBoth = (keyword: string, isRefreshing = true) => {
  refreshActive(keyword, isRefreshing);
  dispatch(chatActions.getRequestingConversations({ isRefreshing, keyword }));
};
const refreshLists: Record<ChatScreen, (keyword: string, news?: ReceivedMessage & OnlineStatus) => void> = {
  list: () => refreshActive(''),
  conversation: () => refreshActive(''),
  plyxConversation: () => refreshBoth(getState()?.chatState.keyword ?? ''),
  plyxList: (keyword, data) => {
    refreshBoth(keyword, false);
    if (data) dispatch(chatActions.updateConversations({ data }));
  },
};

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

// Also once no chat screen is left: while the channel stands, the chat host leaves it to the app to ask for a push, and iPhones
// stop an app that is away.
AppState.addEventListener('change', next => {
  if (isAway(next)) closeSocket();
});

/** Tells when the app is back in front. Gives the end of that. */
export function onReturn(act: () => void) {
  let last = AppState.currentState;
  const watching = AppState.addEventListener('change', next => {
    if (isAway(last) && next === 'active') act();
    last = next;
  });
  return () => watching.remove();
}
