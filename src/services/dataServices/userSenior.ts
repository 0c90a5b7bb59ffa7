import type {
  CompleteProfile,
  DesiredJobSetting,
  ImpressionPerformance,
  ProfessionalUserProfile,
  SkillLists,
  SuggestedEmployers,
} from '#/features/profile/professionalModel';
import { documentPart, type PickedDocument } from '#/services/http/form';
import { get, type Id, type Ids, post, postForm, put, query, type Reply, remove, v2 } from './wire';

export const userSenior = {
  getProfile: () => get<Reply<ProfessionalUserProfile>>('/professional-user'),
  getCompleteProfile: () => v2.get<Reply<{ complete_profile?: CompleteProfile }>>('/professional-profile/get-complete-profile'),
  getSkillsProfile: () => get<Reply<SkillLists>>('/professional-profile/get-skills'),
  updateStatusProfile: (employer_contact_channel?: unknown, open_to_work_status?: unknown, employer_contact_type?: unknown) =>
    put('/professional-user', { employer_contact_channel, open_to_work_status, employer_contact_type }),
  updateBasicInformationProfile: (record: object) => post('/professional-profile/update-basic-information', record),
  /** A CV file that the server reads into the profile. */
  syncCVUpload: (document: PickedDocument) =>
    postForm<Reply<object>>('/upload-cv/upload-get-profile', { file_upload_cv: documentPart(document, 'file_upload_cv') }),
  syncCVExisted: (cv_id: Id = 0) => get<Reply<object>>('/cv/get-data-cv-by-id', { cv_id }),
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
  getSuggestKeyword: () => get<Reply<{ keywords?: string[] }>>('/professional-user/suggest-keywords'),
  getSuggestEmployers: (ignore_ids: Ids | undefined, page: number, request_page?: number) =>
    get<{ success: boolean; message?: string } & SuggestedEmployers>('/suggest-employer', { ignore_ids, page }, { request_page }),
  ignoreSuggestEmployer: (employer_id: Id) => post(query('/ignore-employer', { employer_id })),
  getImpressionPerformance: () => get<Reply<ImpressionPerformance>>('/professional-profile/profile-impression-statistic'),
  registerNotificationJobHeadhuntFeature: () => post('/professional-user/register-headhunter-job-notification'),
  updateDesiredJob: (record: object) => post('/professional-profile/update-desired-job', record),
  getDesiredJob: () => get<Reply<DesiredJobSetting>>('/professional-profile/get-desired-job'),
  shareDesiredJob: (record: object) => post('/professional-profile/share-desired-job-for-employer', record),
  rejectDesiredJob: (record: object) => post('/professional-profile/cancel-share-desired-job-for-employer', record),
};
