import { get, type Ids, post } from './wire';

export const survey = {
  checkSurvey: () => get('/check-submit-survey'),
  submitSurvey: (record: object) => post('/submit-survey', record),
  searchPosition: (keyword: string) => get('/search-position', { keyword }),
  positionByIds: (ids: Ids) => get('/job-position', { ids }),
};
