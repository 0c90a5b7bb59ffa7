import type { Banner, Course, MBTIDetail } from '#/features/survey/model';
import type { SalaryCalculationResult } from '#/features/tools/model';
import { device } from '#/platform/device';
import { configs } from '#/services/configs';
import { request } from '#/services/http/request';
import type { JobImpression } from '#/services/impressionModel';
import { getState } from '#/services/store/current';
import { isPlyxMode } from '#/services/store/hooks';
import { get, type Id, path, post, type Reply } from './wire';

type FitFeedback = {
  job_id: Id;
  level: number;
  useful_comment?: string;
  useful_improvement?: string;
  useless_reason?: string;
  useless_score?: readonly string[];
  useless_improvement?: string;
};
type CompetitionFeedback = Pick<FitFeedback, 'job_id' | 'level' | 'useful_improvement' | 'useless_reason' | 'useless_score'>;

type SalaryQuestion = {
  luong: Id;
  /** Insurance is paid on the official salary, or on another amount. */
  dongBaoHiem: 'trenChinhThuc' | 'khac';
  luongDongBaoHiem?: Id;
  vung: Id;
  /** As the user has typed it */
  nguoiPhuThuoc: Id;
  salary_option?: Id;
};
type SalaryReply = Reply<unknown, { result?: SalaryCalculationResult }>;
const salaryQuestion = ({ luong, dongBaoHiem, luongDongBaoHiem, vung, nguoiPhuThuoc, salary_option }: SalaryQuestion) => ({
  ...{ luong, dongBaoHiem, vung, nguoiPhuThuoc, salary_option },
  luongDongBaoHiem: dongBaoHiem === 'trenChinhThuc' ? undefined : luongDongBaoHiem,
});

export type EventParameters = Record<string, string | number | boolean | null | undefined>;

/** Who sends a tracking record, and from which edition of the app. */
function sender(userId: Id) {
  const state = getState();
  return {
    u_id: String(userId),
    c_id: device.uniqueId(),
    a_v: device.appVersion,
    p_f: device.osName,
    host: configs.constant.TRACKING_HOST,
    d_i: device.uniqueId(),
    id: state && isPlyxMode(state) ? 'velka_vn_mobile_plyx' : 'velka_vn_mobile',
  };
}

export const others = {
  sendTopicEventPodcastSurvey: (answers: unknown) => post('/submit-topic-survey', { data: { answers } }),
  sendJobDemandSurvey: (answers: unknown) => post('/submit-job-demand-survey', { data: { answers } }),
  sendJobSuitableSurvey: (feedback: FitFeedback) => {
    const { job_id, level, useful_comment, useful_improvement, useless_reason, useless_score, useless_improvement } = feedback;
    const opinion = { useful_comment, useful_improvement, useless_reason, useless_score, useless_improvement };
    return post('/web-app-survey', { job_id, type: 'job_fitness', level, ...opinion, platform: 2 });
  },
  sendRateLevelCompetitionSurvey: ({ job_id, level, useful_improvement, useless_reason, useless_score }: CompetitionFeedback) => {
    const opinion = { useful_improvement, useless_reason, useless_score };
    return post('/web-app-survey', { job_id, type: 'survey_job_competition', level, ...opinion, platform: 2 });
  },
  checkJobDemandSurvey: () => get<Reply<{ complete_survey?: boolean | null }>>('/check-job-demand-survey'),
  grossToNet: (question: SalaryQuestion) => post<SalaryReply>('/gross-to-net', salaryQuestion(question)),
  netToGross: (question: SalaryQuestion) => post<SalaryReply>('/net-to-gross', salaryQuestion(question)),
  mbtiTest: (answers: unknown) => post<Reply<{ mbti: string; mbti_name: string }>>('/mbti/score', { answers }),
  mbtiDetail: (type: string) => get<Reply<MBTIDetail>>(path`/mbti/${type}`),
  getBannersHomeJob: () => get<Reply<unknown, { banners?: Banner[] }>>('/home-banners'),
  getBannersCenter: (position: Id) => get<Reply<unknown, { banners?: Banner[] }>>('/banners', { position }),
  getRelevantCourses: (job_id: Id) => get<Reply<unknown, { courses?: Course[] }>>('/dovuv/suggestion-courses/', { job_id }),
  impression: (imprs: readonly JobImpression[], userId: Id) =>
    request.sendRequestTA('/collect', { imprs, type: 'Impressions', ...sender(userId) }, 'POST'),
  /** A parameter may replace a key of the record. */
  logTA: (event: string, userId: Id, parameters?: EventParameters) =>
    request.sendRequestTA('/collect', { type: event, ...sender(userId), ts: Date.now(), ...parameters }, 'POST'),
};
