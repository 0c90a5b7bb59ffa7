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
  const settle = (state: State, canLoadMore?: boolean) => {
    for (const flag of [names.loading, names.loadingMore, names.refreshing]) set(state, flag, false);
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
      settle(state, canLoadMore);
    },
    append(state: State, items: State[List] | null | undefined, canLoadMore?: boolean) {
      const shown = state[names.list];
      if (Array.isArray(shown) && Array.isArray(items)) shown.push(...items);
      settle(state, canLoadMore);
    },
    fail: (state: State) => settle(state),
  };
}
