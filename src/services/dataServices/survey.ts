import type { PositionRecord, SurveyAnswers } from '#/features/survey/model';
import { request } from '#/services/http/request';
import { get, type Ids, post, type Reply } from './wire';

export const survey = {
  checkSurvey: () => get<Reply<SurveyAnswers>>('/check-submit-survey'),
  submitSurvey: (record: object, { silent = false } = {}) =>
    silent
      ? request.sendRequestWithSilent<Reply<SurveyAnswers>>('/submit-survey', 'POST', record)
      : post<Reply<SurveyAnswers>>('/submit-survey', record),
  searchPosition: (keyword: string) => get<Reply<PositionRecord[]>>('/search-position', { keyword }),
  positionByIds: (ids: Ids) => get<Reply<unknown, { positions?: PositionRecord[] }>>('/job-position', { ids }),
};
