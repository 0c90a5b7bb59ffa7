import type { CoverLetterItem, EmployerViewRecord, OnlineCVItem, UploadedCVItem } from '#/features/upload-cv/model';
import type { EmailSettings, FindingJobCount, LatestApply, UserInfo } from '#/features/user/model';
import { imagePart, type PickedImage } from '#/services/http/form';
import { get, type Id, post, postForm, type Reply, v2 } from './wire';

type DeletionRequest = { email?: string; phone?: string; reason?: string; type_data_deletion?: Id; type_request?: Id };

type Flag = boolean | number;

export const user = {
  confirmNewPolicy: (agreement: Flag) => post('/policy/confirm', { agreement }),
  requestDeleteAccount: ({ email, phone, reason, type_data_deletion, type_request }: DeletionRequest) =>
    post('/user/request-delete-account', { email, phone, reason, type_data_deletion, type_request }),
  getInfo: () => get<Reply<UserInfo>>('/user/profile'),
  getListUserCVs: (page?: number, limit?: number) =>
    get<Reply<{ cvs?: OnlineCVItem[]; currentPage: number; totalPage: number }>>('/user/cvs', { page, limit }),
  getListUploadCVs: () => get<Reply<{ cv_uploads?: UploadedCVItem[] }>>('/upload-cv/list'),
  getListUserCLs: (page?: number, limit?: number) =>
    get<Reply<{ coverLetters?: CoverLetterItem[] }>>('/user/cover-letters', { page, limit }),
  updateAvatar: (image?: PickedImage) => postForm('/user/upload-avatar', { avatar: image && imagePart(image, 'cvo.jpg') }),
  settingEmailNotification: (settings: Record<keyof EmailSettings, Flag>) => post('/user/setting-notification-email', settings),
  updateEmployerViewCVStatus: (allow: Flag) => post('/user/update-epl-view-cv-status', { allow }),
  updateJobWaitingStatus: (record: object) => v2.post('/user/update-job-waiting-status', record),
  updateProfile: (record: object) => post('/user/update-profile', record),
  updateJobSuggestionSetting: (record: object) => post('/user/setting-suggest-jobs', record),
  getListEmployerViewCV: (page = 1) =>
    get<Reply<{ total?: number; viewers?: EmployerViewRecord[]; hasMorePages?: boolean }>>('/user/view-cvs-employers', { page }),
  getLatestApply: () => get<Reply<unknown, { apply?: LatestApply | null }>>('/user/latest-apply'),
  updatePrivacySettings: (record: object) => post('/user/update-privacy', record),
  countManageJob: (is_pro: Flag = 0) => get<Reply<unknown, Partial<FindingJobCount>>>('/count-manage-jobs/', { is_pro }),
  requestInteractionData: (record: object) => post('/user-request-interaction-data', record),
  activeAccount: () => post('/active-account'),
};
