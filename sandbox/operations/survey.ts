/*
 * Stores a user's job survey and looks up job positions by keyword or id. Both survey operations
 * answer through `answersOf`, so a submission returns the same shape as a later check. Submitting
 * also copies the answers into `user.suggestion`.
 */
import { flag, id, ids, list, number, optional, record, text } from '../check';
import { ok, operation, reply } from '../operation';
import { positions } from '../seed/configuration';
import type { Account } from '../state';
import { matches } from '../text';

/** `status` tells here whether the server holds answers. */
const answersOf = ({ survey }: Account) =>
  reply(
    200,
    survey ? { status: true, data: { exp: survey.exp, positions: survey.positions, locations: survey.locations } } : { status: false },
  );

export const survey = [
  operation({ name: 'checkSurvey', method: 'GET', path: '/check-submit-survey', user: true, answer: ({ user }) => answersOf(user) }),
  operation({
    name: 'submitSurvey',
    method: 'POST',
    path: '/submit-survey',
    user: true,
    body: record({
      exp: id,
      positions: list(number),
      custom_positions: optional(list(text)),
      locations: list(number),
      showSuggestJobModal: optional(flag),
    }),
    // `showSuggestJobModal` is split off here so that it isn't stored with the answers.
    answer: ({ user, body: { showSuggestJobModal, ...answers } }) => {
      user.survey = answers;
      const { exp, positions, custom_positions, locations: cities } = answers;
      // Spreading the old suggestion first keeps the fields the survey doesn't ask for, while an
      // omitted custom_positions clears the earlier ones.
      user.suggestion = { ...user.suggestion, exp, positions, custom_positions, cities };
      return answersOf(user);
    },
  }),
  operation({
    name: 'searchPosition',
    method: 'GET',
    path: '/search-position',
    query: { keyword: text },
    answer: ({ query }) => ok({ data: positions.filter(({ name }) => matches(query.keyword, name)).slice(0, 20) }),
  }),
  operation({
    name: 'positionByIds',
    method: 'GET',
    path: '/job-position',
    query: { ids },
    // Results follow the order of the catalogue, not that of the ids, and unknown ids are skipped.
    answer: ({ query }) => ok({ positions: positions.filter(position => query.ids.includes(position.id)) }),
  }),
];
