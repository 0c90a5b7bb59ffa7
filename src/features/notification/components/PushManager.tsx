import { useEffect } from 'react';
import { AppState } from 'react-native';
import { shallowEqual } from 'react-redux';
import { type PushMessage, push } from '#/platform/push';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { getAccessToken } from '#/services/http/accessToken';
import { getStateNavigation } from '#/services/navigation';
import { handleNotification } from '#/services/navigation/handleNotification';
import { whenInFront } from '#/services/navigation/leaving';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { notificationActions } from '../state/notificationState';

/** Draws nothing. While it is mounted, push messages reach the phone, and a pressed one opens its place. */
export function PushManager() {
  const accessToken = useAppSelector(state => state.authState.accessToken);
  useEffect(() => {
    push.requestPermission().catch(() => console.error('Request permission failed'));
  }, []);
  useMessages();
  usePresses();
  // A sign-out ends the phone's push token and topics.
  return <Reach key={accessToken} />;
}

function Reach() {
  useDevice();
  useTopics();
  return null;
}

const ignore = () => {};

/** Tells the server where the user can be reached. */
function useDevice() {
  useEffect(() => {
    let known: string | undefined;
    const receive = (token: string) => {
      if (token === known) return;
      known = token;
      if (!getAccessToken()) return;
      dataServices.auth.updateDevice(token).catch(() => {
        known = undefined;
      });
    };
    const ask = () => push.token().then(receive, () => console.error('Update device push token failed'));
    void ask();
    // On a slow net the service may have none yet, or the server not hear of it.
    const watching = AppState.addEventListener('change', next => {
      if (next === 'active' && !known) void ask();
    });
    return () => watching.remove();
  }, []);
}

/** The sign-out leaves the user's topic. */
function useTopics() {
  const shared = useAppSelector(state => state.systemState.systemConfigs.firebase_topics, shallowEqual);
  const own = useAppSelector(state => state.userState.info?.firebase_topic);
  useEffect(() => subscribe(shared), [shared]);
  useEffect(() => subscribe(own ? [own] : []), [own]);
}
function subscribe(topics: string[] = []) {
  for (const topic of topics) push.subscribe(topic).catch(ignore);
}

/** Android shows no message that arrives while the app is in front. What arrives behind is told to the phone alone. */
function useMessages() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    let isDue = false;
    // The badge can wait while a form lies over it, which an expired session would take away.
    const count = () => {
      const tabs = getStateNavigation()?.routes.find(({ name }) => name === 'bottomTabs');
      if (!tabs || isDue) return;
      isDue = true;
      whenInFront(tabs.key, () => {
        isDue = false;
        if (getAccessToken()) dispatch(notificationActions.countNotification());
      });
    };
    const stop = push.onMessage(message => {
      show(message).catch(ignore);
      const { need_to_recount_notification: recount = 'yes' } = message.data ?? {};
      if (recount === 'yes') count();
    });
    const watching = AppState.addEventListener('change', next => {
      if (next === 'active') count();
    });
    return () => {
      stop();
      watching.remove();
    };
  }, [dispatch]);
}

async function show({ notification, data }: PushMessage) {
  if (notification) await push.show({ title: notification.title, body: notification.body, data, color: configs.mainColor });
}

/** What was pressed before waits until the first screen has come to rest. */
function usePresses() {
  useEffect(() => {
    let stop = ignore;
    const timer = setTimeout(() => {
      stop = push.onPress(handleNotification);
    }, 300);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);
}
