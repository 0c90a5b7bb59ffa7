import type { Action } from '@reduxjs/toolkit';
import { forkSandbox } from '../../sandbox/forked';
import type { RootState } from './store';

type Matcher<A extends Action> = { match: (action: unknown) => action is A };
type Request = {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  /** Null until it is answered. */
  status: number | null;
  operation?: string;
  problem?: string;
};

export const password = 'matkhau123';

/** The real store with its real workers against a sandbox of its own, for tests. Screens are absent. */
export async function startApp({ as }: { as?: string } = {}) {
  const { host, control, stop } = await forkSandbox();
  globalThis.__SETTINGS__ = { SANDBOX_HOST: host, APP_VARIANT: 'test' };
  globalThis.localStorage?.clear();
  jest.resetModules();
  const { store, workflows }: typeof import('./store') = require('./store');
  const { rootSaga }: typeof import('./rootSaga') = require('./rootSaga');
  const { authActions }: typeof import('#/features/auth/state/authState') = require('#/features/auth/state/authState');

  const { utilities }: typeof import('#/services/utilities') = require('#/services/utilities');
  const messages: string[] = [];
  utilities.setToast({ show: text => messages.push(text) });
  utilities.setSnackBar({ show: ({ content }) => messages.push(content), hide: () => {} });

  let open = 0;
  let losesNext = false;
  const send = fetch;
  globalThis.fetch = async (...request) => {
    const isOwn = !String(request[0]).includes('/__sandbox/');
    if (isOwn) open += 1;
    const isLost = isOwn && losesNext;
    if (isOwn) losesNext = false;
    try {
      const answer = await send(...request);
      if (isLost) throw new TypeError('Failed to fetch');
      return answer;
    } finally {
      if (isOwn) open -= 1;
    }
  };
  const requests = (): Promise<Request[]> => control('requests');

  const listeners = new Set<(action: Action) => void>();
  const task = workflows.run(rootSaga);
  const watching = workflows.run(function* () {
    const { take } = require('redux-saga/effects');
    while (true) {
      const action: Action = yield take('*');
      for (const listener of listeners) listener(action);
    }
  });

  const signIn = async (email: string) => {
    const answer = await fetch(`${host}/api/v1/auth/login`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'Device-ID': 'test', Platform: '1', 'App-Version': '1.0.0' },
      body: JSON.stringify({ email, password }),
    });
    const { access_token, refresh_token } = await answer.json();
    store.dispatch(authActions.loginSuccess({ accessToken: access_token, refreshToken: refresh_token }));
    await control('requests', 'DELETE');
  };
  if (as) await signIn(as);

  return {
    store,
    state: (): RootState => store.getState(),
    dispatch: (action: Action) => void store.dispatch(action),
    signIn,
    /** The next action of a kind, whoever dispatches it. Ask before dispatching what leads to it. */
    next: <A extends Action>(creator: Matcher<A>, limit = 5000) =>
      new Promise<A>((resolve, reject) => {
        const late = setTimeout(() => reject(new Error(`no ${String(Reflect.get(creator, 'type'))} within ${limit} ms`)), limit);
        const listener = (action: Action) => {
          if (!creator.match(action)) return;
          clearTimeout(late);
          listeners.delete(listener);
          resolve(action);
        };
        listeners.add(listener);
      }),
    /** Waits for something that no single action tells. */
    async until(holds: () => boolean, limit = 5000) {
      for (const end = Date.now() + limit; !holds(); await new Promise(resolve => setTimeout(resolve, 10)))
        if (Date.now() > end) throw new Error(`still not: ${holds}`);
    },
    /** The toasts and snacks so far; to be emptied by the test. */
    messages,
    requests,
    /** Until the server has all that was asked, answered or not. */
    async arrive() {
      const waiting = async () => (await requests()).filter(({ status }) => status === null).length;
      while ((await waiting()) < open) await new Promise(resolve => setTimeout(resolve, 5));
    },
    /** Until no request is open, and none follows. */
    async settle() {
      for (let quiet = 0; quiet < 4; quiet++) {
        if (open) quiet = 0;
        await new Promise(resolve => setTimeout(resolve, 10));
      }
    },
    forget: () => control('requests', 'DELETE'),
    /** Answers chosen requests otherwise: see the sandbox's control addresses. */
    rules: (rules: { method?: string; path: string; status?: number; body?: unknown; delay?: number; times?: number }[]) =>
      control('rules', 'PUT', rules),
    /** The server takes the next request, but its answer gets lost. */
    loseNextAnswer() {
      losesNext = true;
    },
    async close() {
      watching.cancel();
      task.cancel();
      globalThis.fetch = send;
      stop();
    },
  };
}
