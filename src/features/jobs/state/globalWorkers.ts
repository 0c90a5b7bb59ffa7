import { startOfToday } from 'date-fns/startOfToday';
import { put } from 'typed-redux-saga';
import { select } from '#/services/store/effects';
import { watch } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { globalActions } from './globalState';

/** The same keywords are offered for a day, also across restarts. */
export const watchPopularKeywords = watch(
  globalActions.randomPopularKeywords,
  function* () {
    const source = yield* select(state => state.systemState.systemConfigs.popular_keywords);
    const drawn = yield* select(state => state.globalState.popular_keywords);
    const isToday = drawn && new Date(drawn.random_at) >= startOfToday();
    if (isToday || !Array.isArray(source) || !source.length) return;
    yield* put(globalActions.randomPopularKeywordsSuccess({ data: utilities.shuffleArray(source).slice(0, 10) }));
  },
  { kind: 'latest' },
);
