import { configs } from '#/services/configs';
import { dataServices } from './index';

jest.mock('#/platform/device', () => {
  const values = { isAndroid: true, osName: 'android', osVersion: '14', appVersion: '2.9.0' };
  return { device: { ...values, uniqueId: () => 'D1', name: () => 'Pixel', carrier: async () => 'Mobi' } };
});

type Services = typeof dataServices;
/** Of every operation: what is on the wire, and the arguments that put it there. */
type Table = { [Group in keyof Services]: { [Name in keyof Services[Group]]: Record<string, Arguments<Services[Group][Name]>> } };
type Arguments<Operation> = Operation extends (...given: infer Given) => unknown ? Given : never;

const file = { uri: 'data:,x', name: 'CV Đẹp.pdf', type: 'application/pdf' };
const image = { path: 'data:,x', filename: 'a.jpg', mime: 'image/jpeg' };
const record = { a: 1 };
const list = [record];
const person = { letter: 'l', fullname: 'n', email: 'e', phone: 'p' };
const letter = { template_name: 't', color: 'c', font: 'f', fontsize: 's', spacing: 'p', cvoData: record };
const search = { keyword: 'R&D #1', ignored_ids: [1, 2], limit: 5, city_id: 1, type: 2, salary: 3, exp: 4, category_id: 5, district_id: 6 };
const place = { latitude: 10.5, longitude: 106.5, radius: 3 };
const salary = { luong: 1, dongBaoHiem: 'khac', luongDongBaoHiem: 2, vung: 3, nguoiPhuThuoc: 4, salary_option: 5 } as const;
const seen = { jb_id: 1, ts: 1, p: 'Home', b: 'SuitableJobs', type: 'JobInViewPort', jr_i: null };
const unwanted = {
  unsubscribe_email_important_system_update: 0,
  unsubscribe_email_employer_view_cv: 1,
  unsubscribe_email_new_feature_update: 0,
  unsubscribe_email_other_system_notification: 1,
  unsubscribe_email_job_suggestion: 0,
  unsubscribe_email_employer_invite_job: 1,
  unsubscribe_email_service_intro: 0,
  unsubscribe_email_program_event_intro: 1,
  unsubscribe_email_gift_coupon: 0,
};

const table: Table = {
  notification: {
    getListNotifications: {
      'GET /notifications?ignored_ids=1%2C2&limit=20': [[1, 2], 20],
      'GET /notifications?ignored_ids=&limit=20': [[], 20],
    },
    markAsRead: { 'POST /notifications/7/mark-viewed null': [7] },
    markAllAsRead: { 'POST /notifications/mark-viewed-all null': [] },
    countNotification: { 'GET /notifications/count-new-notification': [] },
  },
  profileOnline: {
    getUserProfile: { 'GET /profile': [] },
    getProfileBySlug: { 'GET /p/a%2Fb%3Fc': ['a/b?c'] },
    chechSlugExits: { 'GET /profile/check-slug-exists?slug=a%20b': ['a b'] },
    initProfileFromCV: { 'POST /profile/init-from-cv {"cv_id":7}': [7] },
    initBlankProfile: { 'POST /profile/init null': [] },
    updatePersonalInfo: { 'POST /profile/update-personal-info {"a":1}': [record] },
    updateBasicInfo: {
      'PUT v2/profile/update-basic-information {"a":1,"ta_source":"src"}': [record, 'src'],
      'PUT v2/profile/update-basic-information {"a":1}': [record],
    },
    searchSchool: { 'GET /profile/schools?keyword=k': ['k'] },
    updateEducation: { 'POST /profile/update-education {"educations":[{"a":1}]}': [list] },
    searchCompany: { 'GET /profile/companies?keyword=k': ['k'] },
    updateExp: { 'POST /profile/update-experience {"experiences":[{"a":1}]}': [list] },
    crawlFromLink: { 'GET /profile/crawl-from-link?url=https%3A%2F%2Fa.b%2F%3Fc%3D1%26d%3D2': ['https://a.b/?c=1&d=2'] },
    crawlVideo: { 'GET /profile/crawl-from-video-link?url=https%3A%2F%2Fa.b%2F%3Fc%3D1%26d%3D2': ['https://a.b/?c=1&d=2'] },
    uploadAttachmentImage: {
      'POST /profile/upload-image form image=<a.jpg image/jpeg>': [image],
      'POST /profile/upload-image form image=<attachment.jpg image/png>': [{ path: 'data:,x' }],
    },
    updateCertificate: { 'POST /profile/update-certificate {"certificates":[{"a":1}]}': [list] },
    updateAward: { 'POST /profile/update-award {"awards":[{"a":1}]}': [list] },
    searchSkill: { 'GET /profile/skills?keyword=k': ['k'] },
    updateSkills: { 'POST /profile/update-skill {"skills":[{"a":1}]}': [list] },
    updateCourse: { 'POST /profile/update-course {"courses":[{"a":1}]}': [list] },
    updateActivity: { 'POST /profile/update-social-activity {"activities":[{"a":1}]}': [list] },
    updateProduct: { 'POST /profile/update-product {"products":[{"a":1}]}': [list] },
    updateProject: { 'POST /profile/update-project {"projects":[{"a":1}]}': [list] },
    updateCover: { 'POST /profile/update-cover {"cover":"c"}': ['c'] },
    updateAvatar: { 'POST /profile/update-avatar {"avatar":"a"}': ['a'] },
    searchOrganizationCertificate: { 'GET /profile/organization': [] },
  },
  userSenior: {
    getProfile: { 'GET /professional-user': [] },
    getCompleteProfile: { 'GET v2/professional-profile/get-complete-profile': [] },
    getSkillsProfile: { 'GET /professional-profile/get-skills': [] },
    updateStatusProfile: {
      'PUT /professional-user {"employer_contact_channel":1,"open_to_work_status":2,"employer_contact_type":3}': [1, 2, 3],
    },
    updateBasicInformationProfile: { 'POST /professional-profile/update-basic-information {"a":1}': [record] },
    syncCVUpload: { 'POST /upload-cv/upload-get-profile form file_upload_cv=<cvdep.pdf application/pdf>': [file] },
    syncCVExisted: { 'GET /cv/get-data-cv-by-id?cv_id=7': [7], 'GET /cv/get-data-cv-by-id?cv_id=0': [] },
    confirmParsedDataCVUpload: { 'POST /profile/confirm-update {"a":1}': [record] },
    updateIntroduceYourSelf: { 'PUT /professional-profile/update-description {"a":1}': [record] },
    cuAchievementProfile: { 'POST /professional-profile/create-or-update-section/achievements {"a":1}': [record] },
    cuWebsiteProfile: { 'POST /professional-profile/create-or-update-section/websites {"a":1}': [record] },
    deleteAchievementProfile: { 'DELETE /professional-profile/delete-section-item/achievements {"a":1}': [record] },
    deleteWebsiteProfile: { 'DELETE /professional-profile/delete-section-item/websites {"a":1}': [record] },
    cuLanguageProfile: { 'POST /professional-profile/create-or-update-section/languages {"a":1}': [record] },
    deleteLanguageProfile: { 'DELETE /professional-profile/delete-section-item/languages {"a":1}': [record] },
    updateSkillProfile: { 'PUT /professional-profile/update-skills {"a":1}': [record] },
    updatePersonalInformationProfile: { 'PUT /professional-profile/update-personal-profile {"a":1}': [record] },
    activePlyx: { 'PUT /professional-user/update-active null': [] },
    getSuggestKeyword: { 'GET /professional-user/suggest-keywords': [] },
    getSuggestEmployers: {
      'GET /suggest-employer?ignore_ids=1%2C2&page=1&request_page=3': [[1, 2], 1, 3],
      'GET /suggest-employer?ignore_ids=&page=1': [undefined, 1],
    },
    ignoreSuggestEmployer: { 'POST /ignore-employer?employer_id=7 null': [7] },
    getImpressionPerformance: { 'GET /professional-profile/profile-impression-statistic': [] },
    registerNotificationJobHeadhuntFeature: { 'POST /professional-user/register-headhunter-job-notification null': [] },
    updateDesiredJob: { 'POST /professional-profile/update-desired-job {"a":1}': [record] },
    getDesiredJob: { 'GET /professional-profile/get-desired-job': [] },
    shareDesiredJob: { 'POST /professional-profile/share-desired-job-for-employer {"a":1}': [record] },
    rejectDesiredJob: { 'POST /professional-profile/cancel-share-desired-job-for-employer {"a":1}': [record] },
  },
  auth: {
    register: {
      'POST /auth/register {"email":"e","fullname":"n","password":"p","passwordConfirm":"p","agreement":true,"ta_source":"Home","referer":"Home"}':
        [{ email: 'e', fullname: 'n', password: 'p', passwordConfirm: 'p', agreement: true, referer: 'Home' }],
      'POST /auth/register {"email":"e","fullname":"n","password":"p","passwordConfirm":"p","agreement":true}': [
        { email: 'e', fullname: 'n', password: 'p', passwordConfirm: 'p', agreement: true },
      ],
    },
    login: { 'POST /auth/login {"email":"e","password":"p"}': ['e', 'p'] },
    loginWithFacebook: {
      'POST /auth/login-facebook {"token":"t","referer":"Home","ta_source":"Home"}': ['t', 'Home'],
      'POST /auth/login-facebook {"token":"t"}': ['t'],
    },
    loginWithAppleId: { 'POST /auth/login-apple {"auth_code":"t","fullname":"n","referer":"Home","ta_source":"Home"}': ['t', 'n', 'Home'] },
    loginWithGoogle: { 'POST /auth/login-google {"token":"t","referer":"Home","ta_source":"Home"}': ['t', 'Home'] },
    loginWithLinkedIn: { 'POST /auth/login-linkedin {"token":"t","referer":"Home","ta_source":"Home"}': ['t', 'Home'] },
    logout: { 'POST /auth/logout null': [] },
    changePassword: { 'POST /user/change-password {"old_password":"old","new_password":"new"}': ['old', 'new'] },
    updateEmail: { 'POST /user/update-email {"email":"e"}': ['e'] },
    requestConfirmEmail: { 'POST /user/request-confirmation-code null': [] },
    confirmEmail: { 'POST /user/confirm-account {"code":"123456"}': ['123456'] },
    requestForgotPassword: { 'POST /user/request-forgot-password-code {"email":"e"}': ['e'] },
    confirmForgotPassword: { 'POST /user/confirm-forgot-password {"code":"123456","password":"p","email":"e"}': ['123456', 'p', 'e'] },
    updateDevice: {
      'POST /auth/update-device {"device_name":"Pixel","os_version":"14","network":"Mobi","firebase_push_token":"t"}': ['t'],
    },
    initializePassword: { 'POST /auth/add-password {"email":"e","password":"p","password_confirm":"p"}': ['e', 'p', 'p'] },
    requestDeleteAccount: { 'POST /support-ticket/add null': [] },
  },
  jobs: {
    getFitnessJobs: { 'POST /analyze-job-fitness {"job_ids":[1,2]}': [[1, 2]] },
    getFeaturedLists: { 'GET /jobs/featured-lists': [] },
    getListJobs: { 'GET /jobs/list?ignored_ids=1%2C2&limit=5&type=it': ['it', [1, 2], 5], 'GET /jobs/list?ignored_ids=&limit=20': [] },
    getJobDetail: { 'GET /job/detail?id=7&update_view_count=0': [7, 0], 'GET /job/detail?id=7': [7] },
    getSuggestJobs: {
      'GET /jobs/suggest?ignored_ids=1%2C2&limit=5&is_plyx=1': [[1, 2], 5, true],
      'GET /jobs/suggest?ignored_ids=': [[], 0, false],
      'GET /jobs/suggest': [],
    },
    saveJob: { 'POST /job/save {"id":7}': [7] },
    unSaveJob: { 'POST /job/unsave {"id":7}': [7] },
    unSaveAllJobs: { 'POST /jobs/unsave-all null': [] },
    applyJob: {
      'POST /job/apply form id=7&fullname=n&letter=l&email=e&phone=p&is_plyx=1&cv_file=<cvdep.pdf application/pdf>&ta_source=src': [
        7,
        { ...person, cv_file: file, last_apply_id: 8, isPlyx: true, ta_source: 'src' },
      ],
      'POST /job/apply {"id":7,"last_apply_id":8,"is_plyx":0,"ta_source":"src"}': [
        7,
        { ...person, last_apply_id: 8, cv_upload_id: 9, cv_id: 10, ta_source: 'src' },
      ],
      'POST /job/apply {"id":7,"cv_upload_id":9,"letter":"l","fullname":"n","email":"e","phone":"p","is_plyx":0}': [
        7,
        { ...person, cv_upload_id: 9, cv_id: 10, ta_source: '' },
      ],
      'POST /job/apply {"id":7,"cv_id":10,"letter":"l","is_plyx":1}': [7, { ...person, cv_id: 10, isPlyx: true }],
    },
    batchApplyJobs: {
      'POST /jobs/submitBatchApply form is_using_online_cv=0&job_ids=1,2&fullname=n&letter=l&email=e&phone=p&is_plyx=0&cv_file=<cv_file doc/pdf>':
        [[1, 2], { ...person, cv_file: { uri: 'data:,x', name: '  ' } }],
      'POST /jobs/submitBatchApply {"job_ids":"1,2","last_apply_id":8,"is_plyx":0,"is_using_online_cv":1,"ta_source":"src"}': [
        [1, 2],
        { ...person, last_apply_id: 8, ta_source: 'src' },
      ],
      'POST /jobs/submitBatchApply {"job_ids":"1,2","cv_upload_id":9,"letter":"l","fullname":"n","email":"e","phone":"p","is_plyx":0,"is_using_online_cv":1}':
        [[1, 2], { ...person, cv_upload_id: 9 }],
      'POST /jobs/submitBatchApply {"job_ids":"1,2","cv_id":10,"letter":"l","is_plyx":1,"is_using_online_cv":1}': [
        [1, 2],
        { ...person, cv_id: 10, isPlyx: true },
      ],
    },
    reportJob: {
      'POST /job/report form job_id=7&fullname=n&email=e&content=c&phone=p&address=a': [
        { job_id: 7, content: 'c', fullname: 'n', phone: 'p', email: 'e', address: 'a' },
      ],
    },
    searchJobs: {
      'GET /jobs/search-v2?ignored_ids=1%2C2&limit=5&keyword=R%26D%20%231&city_id=1&type=2&salary=3&exp=4&category_id=5&company_id=7&latitude=10.5&longitude=106.5&radius=3&auto_filter=1&user_level=senior&district_id=6&is_plyx=1&is_potential=1':
        [{ ...search, ...place, company_id: 7, autoFilter: true, userLevel: 'senior', isPlyx: true }],
      'GET /jobs/search-v2?ignored_ids=&limit=20': [{}],
      'GET /jobs/search-v2?ignored_ids=&limit=5': [
        { limit: 5, latitude: 10.5, longitude: 106.5, userLevel: 'senior', city_id: 0, keyword: '' },
      ],
    },
    countNewJob: {
      'GET /jobs/count-by-filter?keywords=%5B%22a%22%2C%22b%22%5D&city_id=1&type=2&salary=3&exp=4&category_id=5&company_id=7&latitude=10.5&longitude=106.5&radius=3&auto_filter=1&user_level=senior&district_id=6&is_plyx=1':
        [{ ...search, ...place, company_id: 7, autoFilter: true, userLevel: 'senior', isPlyx: true, keywords: ['a', 'b'] }],
      'GET /jobs/count-by-filter?keywords=%5B%5D': [{}],
    },
    searchAttractiveJobs: {
      'GET /jobs/attractive-job?ignored_ids=1%2C2&limit=5&keyword=R%26D%20%231&city_id=1&type=2&salary=3&exp=4&category_id=5&district_id=6':
        [search],
      'GET /jobs/attractive-job?ignored_ids=&limit=20': [{}],
    },
    searchFeaturedJobs: {
      'GET /jobs/feature-job?ignored_ids=1%2C2&limit=5&keyword=R%26D%20%231&city_id=1&type=2&salary=3&exp=4&category_id=5&district_id=6': [
        search,
      ],
    },
    getListAppliedJobs: {
      'GET /jobs/applied?ignored_ids=1%2C2&limit=5&start_date=2024-01-01&end_date=2024-01-31': [[1, 2], 5, '2024-01-01', '2024-01-31'],
      'GET /jobs/applied?ignored_ids=&limit=20': [],
    },
    getListSavedJobs: {
      'GET /jobs/saved?ignored_ids=1%2C2&limit=20&is_plyx=1': [[1, 2], 0, true],
      'GET /jobs/saved?ignored_ids=&limit=20&is_plyx=0': [],
    },
    getJobDetailNoAuth: { 'GET /job/detail-no-auth?id=7': [7] },
    ignoreJob: { 'POST /job/ignore {"id":7}': [7] },
    getJobDetailInfo: {
      'GET /job/detail-v3?id=7&update_view_count=0&_tajr=x&is_plyx=1&ta_source=src': [
        7,
        { update_view_count: 0, _tajr: 'x', isPlyx: true, ta_source: 'src' },
      ],
      'GET /job/detail-v3?id=7&update_view_count=1': [7],
    },
    getJobDetailInfoNoAuth: {
      'GET /job/detail-no-auth-v3?id=7&update_view_count=1&_tajr=x&ta_source=src': [7, { _tajr: 'x', ta_source: 'src' }],
      'GET /job/detail-no-auth-v3?id=7&update_view_count=1': [7],
    },
    getCompanyInfoOfJob: { 'GET /job/company?id=7': [7] },
    getCompanyJobsNoAuth: { 'GET /job/company-jobs?id=7': [7] },
    getCompanyJobsAuth: { 'GET v2/job/company-jobs?id=7&is_plyx=1': [7, true], 'GET v2/job/company-jobs?id=7': [7, false] },
    getSimilarJobs: { 'GET v2/jobs/similar?id=7&is_plyx=1': [7, true], 'GET v2/jobs/similar?id=7': [7] },
    getLevelCompetitionJob: {
      'POST /cv-competition {"job_id":7,"free":true,"suitable_only":false}': [7, true, false],
      'POST /cv-competition {"job_id":7,"free":false}': [7],
    },
    getQuantityAppliedUsers: { 'GET /get-quantity-applied-users?job_id=7': [7] },
    registerLevelCompetition: { 'POST /cv-competition/notification {"job_id":7,"status":1}': [7, 1] },
  },
  CV: {
    getListTemplates: { 'GET /cv/templates?lang=vi&order_by=new': ['vi', 'new'], 'GET /cv/templates?lang=&order_by=': [] },
    getListTemplatesNoAuth: { 'GET /cv/templates-no-auth?lang=vi&order_by=new': ['vi', 'new'] },
    getCVStructure: { 'GET /cv/create?template_name=t&lang=vi&category_id=5': ['t', 'vi', 5] },
    createCV: {
      'POST /cv/create {"lang":"vi","template_name":"t","color":"c","font":"f","fontsize":"s","spacing":"p","cvoData":{"a":1},"template_id":3,"is_plyx":1,"ta_source":"src"}':
        ['vi', { ...letter, template_id: 3, isPlyx: true, ta_source: 'src' }],
    },
    pushCvToTop: { 'POST /cv/uptop?cv_id=7 null': [7] },
    deleteCV: { 'POST /cv/delete?cv_id=7 null': [7] },
    deleteUploadCV: { 'POST /upload-cv/delete {"cv_upload_id":7}': [7] },
    getEditCV: { 'GET /cv/edit?cv_id=7&template_name=t': [7, 't'] },
    editCV: {
      'POST /cv/edit {"cv_id":7,"template_name":"t","color":"c","font":"f","fontsize":"s","spacing":"p","cvoData":{"a":1},"template_id":3,"is_plyx":0}':
        [7, { ...letter, template_id: 3 }],
    },
    uploadCVAvatar: { 'POST /cv/upload-avatar form avatar=<a.jpg image/jpeg>': [image], 'POST /cv/upload-avatar form ': [] },
    setPrimaryCV: { 'POST /cv/set-primary {"cv_id":7}': [7] },
    setPrimaryUploadCV: { 'POST /upload-cv/set-primary {"user_cv_upload_id":7}': [7] },
    getUploadCVDownloadURL: { 'GET /upload-cv/download?cv_upload_id=7': [7] },
    uploadCV: { 'POST /upload-cv/upload form file_upload_cv=<cvdep.pdf application/pdf>&ta_source=UploadCVInCVProfileScreen': [file] },
    updateUploadCV: { 'POST /upload-cv/update form cv_upload_id=7&title_file_cv_upload=t': [7, 't'] },
    getPreview: { 'POST /cv/preview {"a":1}': [record] },
    scanQRCode: { 'POST /cv/scan-qr {"socket_id":"s","cv_id":7}': ['s', 7] },
  },
  CL: {
    getListCLTemplates: {
      'GET /cover-letter/templates?lang=vi&category_id=5&exp=1&status=2': ['vi', 5, 1, 2],
      'GET /cover-letter/templates?lang=&category_id=&exp=&status=': [],
    },
    getListCLTemplatesNoAuth: { 'GET /cover-letter/templates-no-auth?lang=vi&category_id=5&exp=1&status=2': ['vi', 5, 1, 2] },
    getCreateCL: { 'GET /cover-letter/create?template_name=t&lang=vi&category_id=5': ['t', 'vi', 5] },
    createCL: {
      'POST /cover-letter/create {"lang":"vi","template_name":"t","color":"c","font":"f","fontsize":"s","spacing":"p","cvoData":{"a":1}}': [
        'vi',
        letter,
      ],
    },
    getEditCL: { 'GET /cover-letter/edit?cover_letter_id=7&template_name=t': [7, 't'] },
    editCL: {
      'POST /cover-letter/edit {"cover_letter_id":7,"template_name":"t","color":"c","font":"f","fontsize":"s","spacing":"p","cvoData":{"a":1}}':
        [7, letter],
    },
    deleteCL: { 'POST /cover-letter/delete {"id":7}': [7] },
  },
  user: {
    confirmNewPolicy: { 'POST /policy/confirm {"agreement":1}': [1] },
    requestDeleteAccount: {
      'POST /user/request-delete-account {"email":"e","phone":"p","reason":"r","type_data_deletion":1,"type_request":2}': [
        { email: 'e', phone: 'p', reason: 'r', type_data_deletion: 1, type_request: 2 },
      ],
    },
    getInfo: { 'GET /user/profile': [] },
    getListUserCVs: { 'GET /user/cvs?page=1&limit=20': [1, 20] },
    getListUploadCVs: { 'GET /upload-cv/list': [] },
    getListUserCLs: { 'GET /user/cover-letters?page=1&limit=20': [1, 20] },
    updateAvatar: { 'POST /user/upload-avatar form avatar=<a.jpg image/jpeg>': [image], 'POST /user/upload-avatar form ': [] },
    settingEmailNotification: { [`POST /user/setting-notification-email ${JSON.stringify(unwanted)}`]: [unwanted] },
    updateEmployerViewCVStatus: { 'POST /user/update-epl-view-cv-status {"allow":1}': [1] },
    updateJobWaitingStatus: { 'POST v2/user/update-job-waiting-status {"a":1}': [record] },
    updateProfile: { 'POST /user/update-profile {"a":1}': [record] },
    updateJobSuggestionSetting: { 'POST /user/setting-suggest-jobs {"a":1}': [record] },
    getListEmployerViewCV: { 'GET /user/view-cvs-employers?page=2': [2], 'GET /user/view-cvs-employers?page=1': [] },
    getLatestApply: { 'GET /user/latest-apply': [] },
    updatePrivacySettings: { 'POST /user/update-privacy {"a":1}': [record] },
    countManageJob: { 'GET /count-manage-jobs/?is_pro=1': [true], 'GET /count-manage-jobs/?is_pro=0': [] },
    requestInteractionData: { 'POST /user-request-interaction-data {"a":1}': [record] },
    activeAccount: { 'POST /active-account null': [] },
  },
  others: {
    sendTopicEventPodcastSurvey: { 'POST /submit-topic-survey {"data":{"answers":[{"a":1}]}}': [list] },
    sendJobDemandSurvey: { 'POST /submit-job-demand-survey {"data":{"answers":[{"a":1}]}}': [list] },
    sendJobSuitableSurvey: {
      'POST /web-app-survey {"job_id":7,"type":"job_fitness","level":1,"useful_comment":"a","useful_improvement":"b","useless_reason":"c","useless_score":["a"],"useless_improvement":"d","platform":2}':
        [
          {
            job_id: 7,
            level: 1,
            useful_comment: 'a',
            useful_improvement: 'b',
            useless_reason: 'c',
            useless_score: ['a'],
            useless_improvement: 'd',
          },
        ],
    },
    sendRateLevelCompetitionSurvey: {
      'POST /web-app-survey {"job_id":7,"type":"survey_job_competition","level":2,"useful_improvement":"b","useless_reason":"c","useless_score":["a"],"platform":2}':
        [{ job_id: 7, level: 2, useful_improvement: 'b', useless_reason: 'c', useless_score: ['a'] }],
    },
    checkJobDemandSurvey: { 'GET /check-job-demand-survey': [] },
    grossToNet: {
      'POST /gross-to-net {"luong":1,"dongBaoHiem":"khac","vung":3,"nguoiPhuThuoc":4,"salary_option":5,"luongDongBaoHiem":2}': [salary],
      'POST /gross-to-net {"luong":1,"dongBaoHiem":"trenChinhThuc","vung":3,"nguoiPhuThuoc":4,"salary_option":5}': [
        { ...salary, dongBaoHiem: 'trenChinhThuc' },
      ],
    },
    netToGross: {
      'POST /net-to-gross {"luong":1,"dongBaoHiem":"khac","vung":3,"nguoiPhuThuoc":4,"salary_option":5,"luongDongBaoHiem":2}': [salary],
    },
    mbtiTest: { 'POST /mbti/score {"answers":[{"a":1}]}': [list] },
    mbtiDetail: { 'GET /mbti/INTJ': ['INTJ'] },
    getBannersHomeJob: { 'GET /home-banners': [] },
    getBannersCenter: { 'GET /banners?position=1': [1] },
    getRelevantCourses: { 'GET /dovuv/suggestion-courses/?job_id=7': [7] },
    impression: {
      'POST tracking/collect {"imprs":[{"jb_id":1,"ts":1,"p":"Home","b":"SuitableJobs","type":"JobInViewPort","jr_i":null}],"type":"Impressions","u_id":"5","c_id":"D1","a_v":"2.9.0","p_f":"android","host":"velka.example","d_i":"D1","id":"velka_vn_mobile"}':
        [[seen], 5],
    },
    logTA: {
      'POST tracking/collect {"type":"save_job","u_id":"5","c_id":"D1","a_v":"2.9.0","p_f":"android","host":"velka.example","d_i":"D1","id":"velka_vn_mobile","ts":1000,"p":1}':
        ['save_job', 5, { p: 1 }],
    },
  },
  system: {
    autoLoad: { 'GET /autoload': [] },
    getListPostFromBlog: { 'GET blog/posts?page=1&limit=10': [], 'GET blog/posts?page=2&limit=5&category=9': [2, 5, 9] },
  },
  miTest: {
    getListMIQuestion: { 'GET /mi-test/questions': [] },
    submitAnswers: {
      'POST /mi-test/submit-answer {"answers":[{"a":1}],"complete_in_seconds":60,"answer_tracks":[{"a":1}]}': [list, 60, list],
    },
    getLastResult: { 'GET /mi-test/last-result': [] },
  },
  company: {
    getBrandCompanyInfo: {
      'GET /company/brand?slug=abc&id=7': [7, 'abc'],
      'GET /company/brand?id=7': [7],
      'GET /company/brand?slug=abc': [undefined, 'abc'],
    },
    getNormalCompanyInfo: { 'GET /company/detail?id=7': [7] },
    getCompanies: {
      'GET /companies/search?limit=5&keyword=k&type=2&top_list_id=3&ignored_ids=1%2C2': [
        { top_list_id: 3, limit: 5, type: 2, ignored_ids: [1, 2], keyword: 'k' },
      ],
      'GET /companies/search?limit=30&keyword=': [],
    },
    getReviews: { 'GET /company/reviews?id=7': [7] },
    reviewCompany: {
      'POST /company/review/ {"company_id":"7","company_name":"n","title":"t","pros":"p","cons":"c","wouldRecommend":true,"rate_career_oppotunity":1,"rate_salary":2,"rate_training_learning":3,"rate_office_workspace":4,"rate_culture":5}':
        [
          {
            id: 7,
            name: 'n',
            title: 't',
            pros: 'p',
            cons: 'c',
            careerProspect: 1,
            benefits: 2,
            learning: 3,
            facilities: 4,
            culture: 5,
            wouldRecommend: true,
          },
        ],
    },
    getEmployerProfile: { 'GET /employer/get-info-by-id?employer_id=7': [7] },
  },
  blog: {
    getListCategoriesFromBlog: { 'GET /blog/categories': [] },
    getListPostOfCategory: { 'GET blog/posts?page=1&limit=10&category=9': [9], 'GET blog/posts?page=2&limit=5&category=9': [9, 2, 5] },
  },
  topCompany: {
    getCategories: { 'GET /top-list/search?limit=5&keyword=k': [5, 'k'], 'GET /top-list/search?limit=50&keyword=': [] },
    followCompany: {},
  },
  companyList: {
    getFeaturedCompanies: { 'GET /companies/featured?limit=10': [], 'GET /companies/featured?limit=5': [5] },
    getHotCompanies: { 'GET /companies/hot?limit=9': [] },
    getTopCompanies: { 'GET /top-companies?limit=10&page=1&shuffle=0': [], 'GET /top-companies?limit=5&page=2&shuffle=1': [5, 2, true] },
    getFollowCompanies: { 'GET /followed-company?limit=20&page=2': [undefined, 2] },
    followCompany: { 'POST /follow-company {"company_id":7}': [7] },
    unFollowCompany: { 'POST /unfollow-company {"company_id":7}': [7] },
    topCompanyField: {
      'GET /top-company-field/7?limit=20&page=1&shuffle=1': [7, null, null],
      'GET /top-company-field/7?limit=5&page=2&shuffle=0': [7, 5, 2, false],
    },
  },
  eventList: {
    getEventList: { 'GET /event-app/list': [] },
    careEvent: { 'POST /event-app/take-care {"event_id":7}': [7] },
    uncareEvent: { 'POST /event-app/un-take-care {"event_id":7}': [7] },
    registerEvent: {
      'POST /event-app/register {"event_id":7,"email":"e","phone":"p","name":"n","position":"o","company":"c","question":"q"}': [
        { event_id: 7, email: 'e', phone: 'p', name: 'n', position: 'o', company: 'c', question: 'q' },
      ],
    },
  },
  lightningJob: {
    updateStatus: { 'POST /lightning-job/user-update-status {"status":1,"note":"n"}': [1, 'n'] },
    update: {
      'POST /lightning-job/update form job_title=j&fullname=n&cityIds=1,2&cv_type=2&cv_file_name_full=<a.pdf doc/pdf>': [
        { job_title: 'j', fullname: 'n', cityIds: [1, 2], cv_type: '2' },
        { uri: 'data:,x', fileName: 'a.pdf' },
      ],
      'POST /lightning-job/update {"cv_type":1,"cv_ids":3}': [{ cv_type: 1, cv_ids: 3 }],
    },
    getSettings: { 'GET /lightning-job/get-settings': [] },
  },
  chat: {
    authenticate: { 'POST chat/authenticate {}': [] },
    getConversations: {
      'GET chat/conversations?cursor_index=3&keyword=k&type=new': ['k', 3, 'new'],
      'GET chat/conversations?cursor_index=0&keyword=': [],
    },
    getConversation: { 'GET chat/conversations/7?cursor_index=3&fetch_user=true': [7, 3] },
    sendMessage: {
      'POST chat/conversations/7/send-message {"message":"m","user_id":"5","token":"","message_type":2,"reply_message_id":4}': [
        { message: 'm', user_id: 5, conversation_id: 7, message_type: 2, reply_message_id: 4 },
      ],
      'POST chat/conversations/7/send-message {"message":"m","user_id":"5","token":""}': [{ message: 'm', user_id: 5, conversation_id: 7 }],
    },
    getUnreadMessage: { 'POST chat/conversations/unread-conversation {"user_id":5}': [5] },
    maskAsSeenMessage: { 'POST chat/conversations/7/mark-as-seen {}': [7] },
    checkCanCreateNewConversation: { 'GET chat/conversations/find-conversation?employer_id=7': [7] },
    createNewConversation: { 'POST chat/conversations/start-new-conversation {"employer_id":"7","message":"m"}': [7, 'm'] },
    agreeTerm: { 'POST chat/agree-term {}': [] },
    checkEmployerStatus: { 'GET chat/get-status/employer/7': [7] },
  },
  survey: {
    checkSurvey: { 'GET /check-submit-survey': [] },
    submitSurvey: { 'POST /submit-survey {"a":1}': [record] },
    searchPosition: { 'GET /search-position?keyword=k': ['k'] },
    positionByIds: { 'GET /job-position?ids=1%2C2': [[1, 2]] },
  },
  podcast: {
    getPodcasts: { 'GET /podcasts?limit=20&page=1&exclude_coming_soon=0': [20, 1] },
    likePodcast: { 'POST /podcast/like {"id":7}': [7] },
    unLikePodcast: { 'POST /podcast/unlike {"id":7}': [7] },
  },
  cvLibraryByIndustry: {
    getList: { 'GET /cv-library?lang=vi&level=2': ['vi', 2], 'GET /cv-library?lang=&level=': [] },
  },
  jobNotification: {
    create: { 'POST /job-notification-setting {"a":1}': [record] },
    getList: { 'GET /job-notification-setting': [] },
    delete: { 'DELETE /job-notification-setting/7 null': [7] },
    getJobs: { 'POST /job-notification-setting/7/jobs {"a":1}': [7, record] },
    update: { 'PUT /job-notification-setting/7 {"a":1}': [7, record] },
  },
  verifyPhoneNumber: {
    sendOTP: { 'POST /user-phone-verification/send-otp {"phone":"p","is_resend":1}': ['p', 1] },
    verifyOTP: { 'POST /user-phone-verification/verify-otp {"phone":"p","otp":"123456"}': ['p', '123456'] },
  },
  achievement: {
    getEmployerAchievement: { 'GET /professional-profile/get-employer-medals?employer_id=7': [7] },
    getGaveMedal: { 'GET /professional-profile/get-medals-by-employer-and-user?employer_id=7': [7] },
    giveMedal: { 'POST /professional-profile/give-medals-to-employer {"employer_id":7,"employer_medal_ids":[1,2]}': [7, [1, 2]] },
    getUserMedal: { 'GET /professional-profile/get-user-medal': [] },
  },
  register_plyx: {
    getDataRegisterPlyx: { 'GET /user/get-data-register-plyx': [] },
    submitForm: {
      'POST /register-user-potential-plyx form name=n&ids=1,2&agree=1&cv_file=<a.pdf doc/pdf>': [
        { name: 'n', ids: [1, 2], agree: true, cv_file: { uri: 'data:,x', name: 'a.pdf', type: 'doc/pdf' } },
      ],
    },
  },
};

const { HOST_NAME, HOST_NAME_CHAT, HOST_NAME_TA, BLOG_HOST } = configs.constant;
const roots = {
  [`${HOST_NAME}/v1`]: '',
  [`${HOST_NAME}/v2`]: 'v2',
  [BLOG_HOST]: 'blog',
  [`${HOST_NAME_CHAT}/api/user`]: 'chat',
  [HOST_NAME_TA]: 'tracking',
};

function onTheWire(url: string, { method, body }: RequestInit) {
  const [root, name] = Object.entries(roots).find(([address]) => url.startsWith(`${address}/`)) ?? ['', '?'];
  const content = body instanceof FormData ? `form ${[...body].map(field).join('&')}` : body;
  return [method, name + url.slice(root.length), content].filter(part => part !== undefined).join(' ');
}
const field = ([name, value]: [string, FormDataEntryValue]) =>
  `${name}=${typeof value === 'string' ? value : `<${value.name} ${value.type}>`}`;

let sent: string[] = [];
beforeAll(() => {
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  const local = fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options = {}) => {
    if (String(url).startsWith('data:')) return local(url);
    sent.push(onTheWire(String(url), options));
    return Response.json({});
  });
});

test.each(Object.entries(dataServices))('%s sends what its server expects', async (group, operations) => {
  for (const [name, operation] of Object.entries(operations)) {
    const cases: Record<string, unknown[]> = Reflect.get(Reflect.get(table, group), name);
    for (const [wire, given] of Object.entries(cases)) {
      sent = [];
      await Reflect.apply(operation, undefined, given);
      expect(sent).toEqual([wire]);
    }
  }
});
