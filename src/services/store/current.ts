import type { Action } from '@reduxjs/toolkit';
import type { RootState } from '#/app/store';

type CurrentStore = { getState: () => RootState; dispatch: (action: Action) => unknown };
let current: CurrentStore | undefined;

/** Called once, as soon as the store exists: code outside screens and workers reads and dispatches through it. */
export function setStore(store: CurrentStore) {
  current = store;
}

/** The state as it is now; nothing before the store exists. Never for drawing: screens subscribe with `useAppSelector`. */
export const getState = () => current?.getState();

export const getUserId = () => getState()?.userState.info?.profile?.user_id;

export const dispatch = (action: Action) => {
  current?.dispatch(action);
};
