import { documentPart, type PickedDocument } from '#/services/http/form';
import { get, type Id, type Ids, post, postForm, put, query, remove, v2 } from './wire';

export const userSenior = {
  getProfile: () => get('/professional-user'),
  getCompleteProfile: () => v2.get('/professional-profile/get-complete-profile'),
  getSkillsProfile: () => get('/professional-profile/get-skills'),
  updateStatusProfile: (employer_contact_channel?: unknown, open_to_work_status?: unknown, employer_contact_type?: unknown) =>
    put('/professional-user', { employer_contact_channel, open_to_work_status, employer_contact_type }),
  updateBasicInformationProfile: (record: object) => post('/professional-profile/update-basic-information', record),
  /** A CV file that the server reads into the profile. */
  syncCVUpload: (document: PickedDocument) =>
    postForm('/upload-cv/upload-get-profile', { file_upload_cv: documentPart(document, 'file_upload_cv') }),
  syncCVExisted: (cv_id: Id = 0) => get('/cv/get-data-cv-by-id', { cv_id }),
  confirmParsedDataCVUpload: (record: object) => post('/profile/confirm-update', record),
  updateIntroduceYourSelf: (record: object) => put('/professional-profile/update-description', record),
  cuAchievementProfile: (record: object) => post('/professional-profile/create-or-update-section/achievements', record),
  cuWebsiteProfile: (record: object) => post('/professional-profile/create-or-update-section/websites', record),
  deleteAchievementProfile: (record: object) => remove('/professional-profile/delete-section-item/achievements', record),
  deleteWebsiteProfile: (record: object) => remove('/professional-profile/delete-section-item/websites', record),
  cuLanguageProfile: (record: object) => post('/professional-profile/create-or-update-section/languages', record),
  deleteLanguageProfile: (record: object) => remove('/professional-profile/delete-section-item/languages', record),
  updateSkillProfile: (record: object) => put('/professional-profile/update-skills', record),
  updatePersonalInformationProfile: (record: object) => put('/professional-profile/update-personal-profile', record),
  activePlyx: () => put('/professional-user/update-active'),
  getSuggestKeyword: () => get('/professional-user/suggest-keywords'),
  getSuggestEmployers: (ignore_ids: Ids | undefined, page: number, request_page?: number) =>
    get('/suggest-employer', { ignore_ids, page }, { request_page }),
  ignoreSuggestEmployer: (employer_id: Id) => post(query('/ignore-employer', { employer_id })),
  getImpressionPerformance: () => get('/professional-profile/profile-impression-statistic'),
  registerNotificationJobHeadhuntFeature: () => post('/professional-user/register-headhunter-job-notification'),
  updateDesiredJob: (record: object) => post('/professional-profile/update-desired-job', record),
  getDesiredJob: () => get('/professional-profile/get-desired-job'),
  shareDesiredJob: (record: object) => post('/professional-profile/share-desired-job-for-employer', record),
  rejectDesiredJob: (record: object) => post('/professional-profile/cancel-share-desired-job-for-employer', record),
};
