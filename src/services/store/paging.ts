import { type SagaGenerator, select } from 'typed-redux-saga';
import type { RootState } from '#/app/store';

type Flag<State> = { [Name in keyof State]-?: State[Name] extends boolean ? Name : never }[keyof State];
type Names<State, List extends keyof State> = {
  list: List;
  loading: Flag<State>;
  loadingMore?: Flag<State>;
  canLoadMore?: Flag<State>;
  refreshing?: Flag<State>;
};

/**
 * The state changes of a list that is loaded page by page, on the slice's own field names.
 * A first page replaces the list, a next one is appended, and a failure keeps what is shown.
 */
export function pagedList<State extends object, List extends keyof State>(names: Names<State, List>) {
  const set = (state: State, field: keyof State | undefined, value: unknown) => {
    if (field !== undefined) Object.assign(state, { [field]: value });
  };
  const fail = (state: State) => {
    for (const flag of [names.loading, names.refreshing]) set(state, flag, false);
  };
  const failMore = (state: State) => set(state, names.loadingMore, false);
  const open = (state: State, canLoadMore?: boolean) => {
    if (canLoadMore !== undefined) set(state, names.canLoadMore, canLoadMore);
  };
  return {
    start(state: State, isRefresh = false) {
      set(state, names.loading, true);
      set(state, names.refreshing, isRefresh);
    },
    startMore: (state: State) => set(state, names.loadingMore, true),
    show(state: State, items: State[List] | null | undefined, canLoadMore?: boolean) {
      set(state, names.list, items ?? []);
      open(state, canLoadMore);
      fail(state);
      failMore(state);
    },
    append(state: State, items: State[List] | null | undefined, canLoadMore?: boolean) {
      const shown = state[names.list];
      if (Array.isArray(shown) && Array.isArray(items)) shown.push(...items);
      open(state, canLoadMore);
      failMore(state);
    },
    fail,
    failMore,
  };
}

type Id = number | string;

/**
 * Asks for the page after the items that a list shows. Nothing comes of it when the list has changed in the meantime:
 * that page would leave some out and bring others twice.
 */
export function* nextPage<Reply>(
  shownIds: (state: RootState) => Id[],
  load: (ids: Id[]) => SagaGenerator<Reply>,
): SagaGenerator<Reply | undefined> {
  const shown = yield* select(shownIds);
  const reply = yield* load(shown);
  return String(yield* select(shownIds)) === String(shown) ? reply : undefined;
}
