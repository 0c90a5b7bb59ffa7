import { get, type Id, type Ids, post } from './wire';

export const achievement = {
  getEmployerAchievement: (employer_id: Id) => get('/professional-profile/get-employer-medals', { employer_id }),
  getGaveMedal: (employer_id: Id) => get('/professional-profile/get-medals-by-employer-and-user', { employer_id }),
  giveMedal: (employer_id: Id, employer_medal_ids: Ids) =>
    post('/professional-profile/give-medals-to-employer', { employer_id, employer_medal_ids }),
  getUserMedal: () => get('/professional-profile/get-user-medal'),
};
