/*
 * Hands out the questions, turns submitted answers into scores on the account and gives the latest
 * scores back. submitAnswers fills user.miScores, replacing earlier scores, and getLastResult
 * reads it.
 */
import type { MIQuestion, MIResult } from '#/features/tools/model';
import { anyRecord, list, number, record } from '../check';
import { ok, operation, refuse } from '../operation';
import { miQuestions, scoresOf } from '../seed/mi';

export const miTest = [
  operation({
    name: 'getListMIQuestion',
    method: 'GET',
    path: '/mi-test/questions',
    user: true,
    // Just id and name go out; whatever else a seeded question holds stays behind.
    answer: () => ok({ data: { questions: miQuestions.map(({ id, name }): MIQuestion => ({ id, name })) } }),
  }),
  operation({
    name: 'submitAnswers',
    method: 'POST',
    path: '/mi-test/submit-answer',
    user: true,
    body: record({ answers: anyRecord, complete_in_seconds: number, answer_tracks: list(anyRecord) }),
    answer: ({ user, url, body }) => {
      // One answer is enough to be scored; an empty set is refused before it can overwrite earlier
      // scores.
      if (!Object.keys(body.answers).length) return refuse('Vui lòng trả lời các câu hỏi');
      user.miScores = scoresOf(body.answers);
      return ok({ data: { url: url(`/mi-test/${user.id}`) } });
    },
  }),
  operation({
    name: 'getLastResult',
    method: 'GET',
    path: '/mi-test/last-result',
    user: true,
    answer: ({ user, url }) => {
      // Before the first test data is an empty object, not a refusal.
      const data: MIResult = user.miScores ? { url: url(`/mi-test/${user.id}`), scores: user.miScores } : {};
      return ok({ data });
    },
  }),
];
