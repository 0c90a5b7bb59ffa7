/*
 * Gathers small answers that hardly touch each other: surveys, salary sums, the MBTI test,
 * banners, courses and event collection. Two of them write to the account: sendJobDemandSurvey
 * sets the flag that checkJobDemandSurvey reads, and mbtiTest stores the type it worked out. The
 * rest compute from the request and seeded data, or just check the body and say ok.
 */
import { anyRecord, blank, id, list, number, oneOf, optional, record, text } from '../check';
import { ok, operation, refuse } from '../operation';
import { calculate, grossOf } from '../salary';
import { describeType, mbtiTypes, typeOf } from '../seed/mbti';

const answered = record({ data: record({ answers: anyRecord }) });

/**
 * Both directions take this form: luong is the gross income for grossToNet and the net income for
 * netToGross.
 */
const salaryForm = record({
  luong: number,
  dongBaoHiem: oneOf('trenChinhThuc', 'khac'),
  vung: oneOf(1, 2, 3, 4),
  nguoiPhuThuoc: blank(number),
  salary_option: oneOf(1, 2),
  luongDongBaoHiem: optional(blank(number)),
});

const feedback = { job_id: id, level: oneOf(1, 2), platform: oneOf(2) };

/**
 * A plain table of checks, not yet a record, because it is used in two ways: impression spreads it
 * into a record of its own, logTA walks through it entry by entry.
 */
const tracked = { type: text, u_id: text, c_id: text, a_v: text, p_f: oneOf('android', 'ios'), host: text, d_i: text, id: text };

const banners = (name: string, path: string, query = {}) =>
  operation({
    name,
    method: 'GET',
    path,
    query,
    // The place in the list gives both the id and the picture, so the second banner is id 2 with
    // /files/banner/2.svg. The query plays no part: each position gets the same three.
    answer: ({ url }) =>
      ok({
        banners: ['Việc làm đầu năm', 'Viết CV trong 5 phút', 'Trắc nghiệm MBTI miễn phí'].map((title, index) => ({
          id: index + 1,
          title,
          image: url(`/files/banner/${index + 1}.svg?title=${encodeURIComponent(title)}`),
          url: url('/pages/viec-lam-dau-nam'),
        })),
      }),
  });

export const others = [
  operation({ name: 'sendTopicEventPodcastSurvey', method: 'POST', path: '/submit-topic-survey', body: answered, answer: () => ok() }),
  operation({
    name: 'sendJobDemandSurvey',
    method: 'POST',
    path: '/submit-job-demand-survey',
    user: true,
    body: answered,
    answer: ({ user }) => {
      user.hasDoneJobDemandSurvey = true;
      return ok();
    },
  }),
  operation({
    name: 'sendJobSuitableSurvey',
    method: 'POST',
    path: '/web-app-survey',
    user: true,
    body: record({
      ...feedback,
      type: oneOf('job_fitness'),
      useful_comment: optional(text),
      useful_improvement: optional(text),
      useless_reason: optional(text),
      useless_score: optional(list(text)),
      useless_improvement: optional(text),
    }),
    answer: () => ok(),
  }),
  operation({
    name: 'sendRateLevelCompetitionSurvey',
    method: 'POST',
    path: '/web-app-survey',
    user: true,
    body: record({
      ...feedback,
      type: oneOf('survey_job_competition'),
      useful_improvement: optional(text),
      useless_reason: optional(text),
      useless_score: optional(list(text)),
    }),
    // Path and method are those of sendJobSuitableSurvey; the bodies differ by type, which must be
    // survey_job_competition here and job_fitness there.
    answer: () => ok(),
  }),
  operation({
    name: 'checkJobDemandSurvey',
    method: 'GET',
    path: '/check-job-demand-survey',
    user: true,
    answer: ({ user }) => ok({ data: { complete_survey: user.hasDoneJobDemandSurvey } }),
  }),
  operation({
    name: 'grossToNet',
    method: 'POST',
    path: '/gross-to-net',
    body: salaryForm,
    // Zero and negative incomes are refused before any sum. The body doubles as the options of
    // calculate.
    answer: ({ body }) => (body.luong > 0 ? ok({ result: calculate(body.luong, body) }) : refuse('Vui lòng nhập thu nhập của bạn')),
  }),
  operation({
    name: 'netToGross',
    method: 'POST',
    path: '/net-to-gross',
    body: salaryForm,
    // The net income is first turned into a gross one, then goes through the same calculate as in
    // grossToNet, so both results have one shape.
    answer: ({ body }) =>
      body.luong > 0 ? ok({ result: calculate(grossOf(body.luong, body), body) }) : refuse('Vui lòng nhập thu nhập của bạn'),
  }),
  operation({
    name: 'mbtiTest',
    method: 'POST',
    path: '/mbti/score',
    user: true,
    body: record({ answers: anyRecord }),
    answer: ({ user, body }) => {
      // Just the number of answers counts: 69 are refused, 70 pass. The refusal comes before the
      // write, so an earlier type survives an unfinished test.
      if (Object.keys(body.answers).length < 70) return refuse('Vui lòng trả lời tất cả câu hỏi');
      user.mbti = typeOf(body.answers);
      return ok({ data: { mbti: user.mbti, mbti_name: mbtiTypes[user.mbti] } });
    },
  }),
  operation({
    name: 'mbtiDetail',
    method: 'GET',
    path: '/mbti/{type}',
    answer: ({ params, url }) => {
      // The type comes straight from the path. A plain lookup would also find inherited names such
      // as toString; hasOwn accepts the listed types alone.
      if (!Object.hasOwn(mbtiTypes, params.type)) return refuse('Không tìm thấy nhóm tính cách này');
      return ok({ data: { ...describeType(params.type), share_url: url(`/mbti/${params.type}`) } });
    },
  }),
  banners('getBannersHomeJob', '/home-banners'),
  banners('getBannersCenter', '/banners', { position: text }),
  operation({
    name: 'getRelevantCourses',
    method: 'GET',
    path: '/dovuv/suggestion-courses/',
    query: { job_id: id },
    // Job 8 gets an empty list, job 9 all three courses. Pictures are numbered from 21, so the
    // last course has 23.
    answer: ({ query, url }) =>
      ok({
        // Every fourth job has none.
        courses:
          Number(query.job_id) % 4 === 0
            ? []
            : ['Excel cho người đi làm', 'Kỹ năng thuyết trình', 'Quản lý thời gian'].map((name, index) => ({
                name,
                thumbnail: url(`/files/course/${index + 21}.svg?title=${encodeURIComponent(name)}`),
                link: url('/pages/khoa-hoc'),
              })),
      }),
  }),
  operation({
    name: 'impression',
    method: 'POST',
    path: '/collect',
    root: 'tracking',
    body: record({
      imprs: list(record({ jb_id: id, ts: number, p: text, b: optional(text), type: oneOf('JobInViewPort'), jr_i: optional(id) })),
      ...tracked,
      type: oneOf('Impressions'),
    }),
    // Nothing is stored. In the body above, type stands after the spread of tracked, so its
    // narrower check replaces the plain text one; put before it, it would be lost.
    answer: () => ok(),
  }),
  operation({
    name: 'logTA',
    method: 'POST',
    path: '/collect',
    root: 'tracking',
    // Every event brings parameters of its own beside the common ones.
    body: anyRecord,
    answer: ({ body }) => {
      // Values are read for the check alone and then dropped. ts is added here because in
      // impression it sits in each item of imprs, not among the common fields.
      for (const [key, check] of Object.entries({ ...tracked, ts: number })) check.read(body[key], `body.${key}`);
      return ok();
    },
  }),
];
