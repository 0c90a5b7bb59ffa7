/*
 * Shows the medals of an employer and lets users with a professional profile give them. Given
 * medals are kept on the giver, in professional.gaveMedals, as lists of medal ids under the
 * employer's id. An employer's totals are therefore gathered from all accounts on each request and
 * are not stored anywhere.
 */
import { id, list, number, record } from '../check';
import { ok, operation, refuse } from '../operation';
import { find } from '../views';

/**
 * The position in this list is part of a medal's id: employer 12 has 120 to 125. A new order would
 * change the meaning of ids already given, and an eleventh medal would get 130, which belongs to
 * employer 13.
 */
const medals = [
  { tag: 'pro', name: 'Chuyên nghiệp' },
  { tag: 'feedback', name: 'Phản hồi nhanh' },
  { tag: 'heart', name: 'Tận tâm' },
  { tag: 'balance', name: 'Công bằng' },
  { tag: 'positive', name: 'Tích cực' },
  { tag: 'renew', name: 'Đổi mới' },
];

/** Each employer has medal kinds of its own, under ids of its own. */
const medalsOf = (employerId: number) => medals.map((medal, index) => ({ ...medal, id: employerId * 10 + index }));

export const achievement = [
  operation({
    name: 'getEmployerAchievement',
    method: 'GET',
    path: '/professional-profile/get-employer-medals',
    user: true,
    query: { employer_id: number },
    answer: ({ state, user, query }) => {
      const given = state.accounts.flatMap(account => account.professional?.gaveMedals[query.employer_id] ?? []);
      // Adds the medals really given to a steady base of 0 to 4. For employer 12 and index 2 the
      // base is (12 + 14) % 5 = 1, so two givers of medal 122 make 3.
      const achievements = medalsOf(query.employer_id).map((medal, index) => ({
        ...medal,
        count: ((query.employer_id + index * 7) % 5) + given.filter(medalId => medalId === medal.id).length,
      }));
      return ok({ data: { achievements, can_give_medal: user.professional !== undefined } });
    },
  }),
  operation({
    name: 'getGaveMedal',
    method: 'GET',
    path: '/professional-profile/get-medals-by-employer-and-user',
    user: true,
    query: { employer_id: number },
    answer: ({ user, query }) => {
      const given = user.professional?.gaveMedals[query.employer_id] ?? [];
      return ok({ data: { gave_medals: medalsOf(query.employer_id).filter(medal => given.includes(medal.id)) } });
    },
  }),
  operation({
    name: 'giveMedal',
    method: 'POST',
    path: '/professional-profile/give-medals-to-employer',
    user: true,
    body: record({ employer_id: id, employer_medal_ids: list(number) }),
    answer: ({ state, user, body }) => {
      const employer = find(
        state.companies.flatMap(company => company.employers),
        body.employer_id,
      );
      if (!user.professional || !employer) return refuse('Bạn chưa thể tặng huy hiệu cho nhà tuyển dụng này');
      const given = user.professional.gaveMedals;
      // The set keeps earlier medals and drops repeats, so one account counts once per medal: 120
      // and 121, then 121 and 123, give 120, 121, 123.
      given[employer.id] = [...new Set([...(given[employer.id] ?? []), ...body.employer_medal_ids])];
      return ok({ message: 'Tặng huy hiệu thành công' });
    },
  }),
  operation({
    name: 'getUserMedal',
    method: 'GET',
    path: '/professional-profile/get-user-medal',
    user: true,
    // Users without a professional profile get an empty list, the others these fixed numbers.
    answer: ({ user }) =>
      ok({
        data: user.professional
          ? [
              { medal: 'professional', quantity: 7 },
              { medal: 'integrity', quantity: 3 },
              { medal: 'efficiently_communicate', quantity: 4 },
              { medal: 'good_capacity', quantity: 0 },
              { medal: 'quick_response', quantity: 9 },
            ]
          : [],
      }),
  }),
];
