/*
 * Reads and changes the signed-in account: its profile, documents, settings, employer views,
 * latest application and counters. Writing handlers assign straight to the `Account` object, and
 * later reads build their answers from it, so there is no separate save step. Stored paths become
 * addresses through `url` only when an answer is built. Job suggestion settings take a round trip:
 * `infoOf` sends the user's own positions with made-up ids, and the settings handler turns those
 * ids back into names.
 */
import type { EmployerViewRecord } from '#/features/upload-cv/model';
import type { LatestApply, UserInfo } from '#/features/user/model';
import { anyRecord, file, flag, id, list, number, oneOf, optional, record, text } from '../check';
import type { SavedDocument } from '../documents';
import { ok, operation, refuse } from '../operation';
import { positions } from '../seed/configuration';
import type { Account, State } from '../state';
import { timeText } from '../text';
import { countSuitableJobs } from './jobs';

/**
 * These names become the fields of the notification settings body, each checked as 0 or 1, so
 * adding one here also adds it to what that operation expects.
 */
const emailKinds = [
  'unsubscribe_email_important_system_update',
  'unsubscribe_email_employer_view_cv',
  'unsubscribe_email_new_feature_update',
  'unsubscribe_email_other_system_notification',
  'unsubscribe_email_job_suggestion',
  'unsubscribe_email_employer_invite_job',
  'unsubscribe_email_service_intro',
  'unsubscribe_email_program_event_intro',
  'unsubscribe_email_gift_coupon',
] as const;
const bit = oneOf(0, 1);

const contact = { name: text, email: text, phone: text };

/**
 * Page size of the employer view list. The slice, the day count and hasMorePages all rely on it,
 * so they have to change together.
 */
const VIEWERS = 10;
/** Employers look at those who have a CV and let them. */
const viewersOf = ({ companies }: State, user: Account) =>
  user.is_allow_epl_view_cv && (user.cvs.length || user.profile)
    ? companies.flatMap(company => (company.id % 3 === user.id % 3 ? company.employers.map(employer => ({ company, employer })) : []))
    : [];

const documentLinks = ({ id: documentId, updated_at }: SavedDocument, url: (path: string) => string) => ({
  // A new address after each change, or browsers would go on showing the old picture.
  thumbnail: url(`/documents/${documentId}.svg?v=${updated_at.getTime()}`),
  preview_url: url(`/documents/${documentId}.html`),
  download_url: url(`/documents/${documentId}.pdf`),
});

/**
 * The one id goes out under both cv_id and data_cv_id. A CV without an is_cv_builder mark is
 * reported as false.
 */
const onlineCV = (cv: SavedDocument, url: (path: string) => string) => ({
  cv_id: cv.id,
  data_cv_id: cv.id,
  title: cv.title,
  ...documentLinks(cv, url),
  template_name: cv.template,
  is_cv_builder: cv.is_cv_builder ?? false,
  updated_at: timeText(cv.updated_at),
  is_primary: cv.is_primary,
  is_top: cv.is_top,
  is_on_job: cv.is_on_job,
});

/** Positions in the user's own words get an id once they are kept. */
const ownPositions = ({ suggestion }: Account) => (suggestion.custom_positions ?? []).map((name, index) => ({ id: 9001 + index, name }));

/** The account's record as the app reads it. */
function infoOf(user: Account, url: (path: string) => string): UserInfo {
  // The suggestion is spread before `positions` is set, because the stored positions are bare ids
  // and the answer needs id and name records. In the other order the ids would overwrite the
  // records. The user's own positions follow those from the catalogue.
  const { suggestion } = user;
  return {
    profile: {
      user_id: user.id,
      fullname: user.fullname,
      email: user.email,
      phone: user.phone,
      avatar: user.avatar && url(user.avatar),
      is_email_verified: user.is_email_verified,
      is_job_waiting_on: user.is_job_waiting_on,
      is_allow_epl_view_cv: user.is_allow_epl_view_cv,
      mbti: user.mbti,
      privacy_settings: user.privacySettings,
      'email-settings': user.emailSettings,
      ...suggestion,
      positions: [...positions.filter(position => suggestion.positions?.includes(position.id)), ...ownPositions(user)],
    },
    firebase_topic: `velka_user_${user.id}`,
    show_register_plyx: !user.professional && !user.plyxRequest,
    'input-data': { cvs: user.cvs.map(({ id: cv_id, title }) => ({ cv_id, title })) },
  };
}

export const user = [
  operation({
    name: 'confirmNewPolicy',
    method: 'POST',
    path: '/policy/confirm',
    user: true,
    body: record({ agreement: flag }),
    // Agreement is judged from this one request and not recorded on the account.
    answer: ({ body }) => (body.agreement ? ok() : refuse('Bạn cần đồng ý với điều khoản mới để tiếp tục')),
  }),
  operation({
    name: 'requestDeleteAccount',
    method: 'POST',
    path: '/user/request-delete-account',
    user: true,
    body: record({ email: text, phone: text, reason: text, type_data_deletion: optional(number), type_request: bit }),
    // The request is acknowledged and the account stays as it is.
    answer: () => ok(),
  }),
  operation({
    name: 'getInfo',
    method: 'GET',
    path: '/user/profile',
    user: true,
    answer: ({ user, url }) => ok({ data: infoOf(user, url) }),
  }),
  operation({
    name: 'getListUserCVs',
    method: 'GET',
    path: '/user/cvs',
    user: true,
    query: { page: optional(text), limit: optional(text) },
    // The whole list goes out as page 1 of 1, whatever page and limit say.
    answer: ({ user, url }) => ok({ data: { cvs: user.cvs.map(cv => onlineCV(cv, url)), currentPage: 1, totalPage: 1 } }),
  }),
  operation({
    name: 'getListUploadCVs',
    method: 'GET',
    path: '/upload-cv/list',
    user: true,
    // The stored path is taken out of the spread and goes out as the full view_url instead. The
    // thumbnail address is built from the upload's id, not from its path.
    answer: ({ user, url }) =>
      ok({
        data: {
          cv_uploads: user.uploadedCVs.map(({ path: filePath, id: uploadId, ...cv }) => ({
            ...cv,
            id: uploadId,
            data_cv_id: uploadId,
            thumbnail: url(`/files/page/${uploadId}.svg`),
            view_url: url(filePath),
          })),
        },
      }),
  }),
  operation({
    name: 'getListUserCLs',
    method: 'GET',
    path: '/user/cover-letters',
    user: true,
    query: { page: optional(text), limit: optional(text) },
    answer: ({ user, url }) =>
      ok({
        data: {
          coverLetters: user.letters.map(letter => ({
            cover_letter_id: letter.id,
            title: letter.title,
            ...documentLinks(letter, url),
            template_name: letter.template,
            updated_at: letter.updated_at,
          })),
        },
      }),
  }),
  operation({
    name: 'updateAvatar',
    method: 'POST',
    path: '/user/upload-avatar',
    user: true,
    body: record({ avatar: optional(file) }),
    answer: ({ state, user, body }) => {
      // A body without a file clears the current picture, since `undefined` is then assigned. With
      // a file, the value returned by `state.keep` is stored, and `infoOf` passes it through
      // `url`.
      user.avatar = body.avatar && state.keep(body.avatar);
      return ok();
    },
  }),
  operation({
    name: 'settingEmailNotification',
    method: 'POST',
    path: '/user/setting-notification-email',
    user: true,
    body: record(Object.fromEntries(emailKinds.map(kind => [kind, bit]))),
    answer: ({ user, body }) => {
      // The body replaces the earlier settings as a whole, unlike the privacy settings, which are
      // merged.
      user.emailSettings = body;
      return ok();
    },
  }),
  operation({
    name: 'updateEmployerViewCVStatus',
    method: 'POST',
    path: '/user/update-epl-view-cv-status',
    user: true,
    body: record({ allow: flag }),
    answer: ({ user, body }) => {
      user.is_allow_epl_view_cv = body.allow;
      return ok();
    },
  }),
  operation({
    name: 'updateJobWaitingStatus',
    method: 'POST',
    path: '/user/update-job-waiting-status',
    root: 'second',
    user: true,
    body: record({ status: bit, cvIds: optional(list(number)), cvUploadIds: optional(list(number)) }),
    answer: ({ user, body }) => {
      user.is_job_waiting_on = body.status === 1;
      // A CV is shown only if the status is 1 and its id is listed. With status 1, cvIds [4] and
      // no cvUploadIds, CV 4 is switched on while the other CVs and all uploads are switched off.
      // Status 0 switches everything off, even listed ids.
      const shows = (ids: number[] | undefined, id: unknown) => body.status === 1 && (ids ?? []).includes(Number(id));
      for (const cv of user.cvs) cv.is_on_job = shows(body.cvIds, cv.id);
      for (const cv of user.uploadedCVs) cv.is_on_job = shows(body.cvUploadIds, cv.id);
      // The profile counts as a CV with its own cv_id, so it is looked up in cvIds. Without that
      // list the lookup gives `undefined`, which the fallback turns into false.
      if (user.profile) user.profile.is_on_job = body.status === 1 && (body.cvIds?.includes(user.profile.cv_id) ?? false);
      return ok();
    },
  }),
  operation({
    name: 'updateProfile',
    method: 'POST',
    path: '/user/update-profile',
    user: true,
    body: anyRecord,
    // The body is an open record, so each value is tested before use. Fields other than fullname
    // and phone are ignored, and a missing one leaves the stored value alone.
    answer: ({ user, body }) => {
      if (typeof body.fullname === 'string') user.fullname = body.fullname;
      if (typeof body.phone === 'string') user.phone = body.phone;
      return ok();
    },
  }),
  operation({
    name: 'updateJobSuggestionSetting',
    method: 'POST',
    path: '/user/setting-suggest-jobs',
    user: true,
    body: record({
      categoryIds: list(number),
      skillIds: list(number),
      exp: id,
      gender: number,
      salary: id,
      cityIds: list(number),
      positionIds: list(number),
      custom_positions: list(text),
    }),
    answer: ({ user, body }) => {
      const { categoryIds: categories, skillIds: skills, cityIds: cities, positionIds, ...same } = body;
      // This has to run before `user.suggestion` is replaced, because `ownPositions` numbers the
      // old names. With A, B and C stored as 9001 to 9003, positionIds [12, 9001, 9003] keeps A
      // and C.
      const kept = ownPositions(user).filter(({ id }) => positionIds.includes(id));
      // Adding a new name D to the kept A and C gives [A, C, D], numbered afresh from 9001 on the
      // next read. C moves from 9003 to 9002, so a client can't hold on to these ids across a
      // save.
      const custom_positions = [...kept.map(({ name }) => name), ...same.custom_positions];
      // Unlike the survey, this replaces the whole suggestion. The category, skill and city ids
      // are renamed to the keys that `infoOf` spreads into the profile.
      user.suggestion = { ...same, categories, skills, cities, positions: positionIds, custom_positions };
      return ok();
    },
  }),
  operation({
    name: 'getListEmployerViewCV',
    method: 'GET',
    path: '/user/view-cvs-employers',
    user: true,
    query: { page: number },
    answer: ({ state, user, url, query }) => {
      // Viewers are worked out on each request, not stored. Account 7 gets the employers of
      // companies 1, 4, 7 and so on, as these leave the same remainder when divided by 3. The list
      // is empty if viewing is switched off or there is neither a CV nor a profile.
      const viewers = viewersOf(state, user);
      // Pages count from 1. With 23 viewers, page 2 takes indexes 10 to 19 and has more to follow,
      // since 23 exceeds 20, while page 3 holds the last three. The index restarts in each slice,
      // so the offset is added back and page 2 reads 11 to 20 days ago.
      return ok({
        data: {
          total: viewers.length,
          viewers: viewers.slice((query.page - 1) * VIEWERS, query.page * VIEWERS).map(
            ({ company, employer }, index): EmployerViewRecord => ({
              company_logo_url: url(`/files/logo/${company.id}.svg`),
              employer_name: employer.fullname,
              company_name: company.name,
              date_diff: `${(query.page - 1) * VIEWERS + index + 1} ngày trước`,
            }),
          ),
          hasMorePages: viewers.length > query.page * VIEWERS,
        },
      });
    },
  }),
  operation({
    name: 'getLatestApply',
    method: 'GET',
    path: '/user/latest-apply',
    user: true,
    answer: ({ user, url }) => {
      // The first entry is taken as the latest without comparing dates, so the answer depends on
      // new applications being put at the front of the list.
      const [latest] = user.applications;
      if (!latest) return ok({ apply: null });
      const { id: applyId, cv_title, cv_path, at, fullname, email, phone, letter } = latest;
      const apply: LatestApply = {
        id: applyId,
        cv_title,
        cv_url: url(cv_path),
        created_at: at.toISOString(),
        fullname,
        email,
        phone,
        letter,
      };
      return ok({ apply });
    },
  }),
  operation({
    name: 'updatePrivacySettings',
    method: 'POST',
    path: '/user/update-privacy',
    user: true,
    body: anyRecord,
    answer: ({ user, body }) => {
      // Keys in the body overwrite the stored ones and the rest stay, so a client may send just
      // the setting that changed.
      user.privacySettings = { ...user.privacySettings, ...body };
      return ok();
    },
  }),
  operation({
    name: 'countManageJob',
    method: 'GET',
    path: '/count-manage-jobs/',
    user: true,
    query: { is_pro: flag },
    // The employer count comes from `viewersOf`, as the view list does, so it equals that list's
    // total. The is_pro value doesn't affect any of the counts.
    answer: ({ state, user }) =>
      ok({
        applied_jobs: user.applications.length,
        saved_jobs: user.savedJobs.length,
        suitable_jobs: countSuitableJobs(state, user),
        epl_viewed: viewersOf(state, user).length,
        followed_company: user.followedCompanies.length,
        total_job_notification_settings: user.jobAlerts.length,
      }),
  }),
  operation({
    name: 'requestInteractionData',
    method: 'POST',
    path: '/user-request-interaction-data',
    user: true,
    body: record({ ...contact, information_request: text, purpose_request: text }),
    answer: () => ok(),
  }),
  operation({ name: 'activeAccount', method: 'POST', path: '/active-account', user: true, answer: () => ok() }),
];
