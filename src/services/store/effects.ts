import type { Action } from '@reduxjs/toolkit';
import { delay, fork, race, type SagaGenerator, take, select as typedSelect } from 'typed-redux-saga';
import type { RootState } from '#/app/store';

type Matcher = { match: (action: unknown) => boolean };

/** `yield* select(state => state.authState.accessToken)` */
export const select = <T>(pick: (state: RootState) => T) => typedSelect(pick);

/**
 * Waits for whichever of the actions comes first, for a flow that goes on after another action's result.
 * Gives nothing when the limit passes. The purge ends the waiting run itself, so it needs no place in the list.
 */
export function* waitFor(answers: readonly Matcher[], limit = 60_000): SagaGenerator<Action | undefined> {
  const isAnswer = (action: Action): action is Action => answers.some(answer => answer.match(action));
  const { answer } = yield* race({ answer: take(isAnswer), late: delay(limit) });
  return answer;
}

/** The same, begun now and joined later: for answers that may come before the flow is ready to wait. */
export const listenFor = (answers: readonly Matcher[], limit?: number) => fork(() => waitFor(answers, limit));
