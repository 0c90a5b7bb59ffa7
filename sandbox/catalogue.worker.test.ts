import type { dataServices } from '#/services/dataServices';
import { forkSandbox } from './forked';

type Catalogue = typeof dataServices;
type Logged = { operation?: string; problem?: string; status: number };

let mockToken = '';
jest.mock('#/services/store/current', () => ({
  getState: () => ({ authState: { accessToken: mockToken }, userSeniorState: {} }),
  dispatch: () => {},
}));

let sandbox: Awaited<ReturnType<typeof forkSandbox>>;
let services: Catalogue;

beforeAll(async () => {
  sandbox = await forkSandbox();
  globalThis.__SETTINGS__ = { SANDBOX_HOST: sandbox.host };
  services = require('#/services/dataServices').dataServices;
});
afterAll(() => sandbox.stop());

const pdf = { uri: 'data:application/pdf;base64,JVBERg==', name: 'CV của tôi.pdf', type: 'application/pdf' };
const picture = { path: 'data:image/png;base64,iVBORw==', filename: 'anh.png', mime: 'image/png' };
const look = { template_name: 'bien_xa', color: '0369A1', font: 'default', fontsize: 'normal', spacing: 'normal' };
const letter = { ...look, template_name: 'thu_tay', cvoData: { global: { cv_title: 'Thư' } } };
const answers = (count: number, answer: unknown) => Object.fromEntries(Array.from({ length: count }, (_, index) => [index + 1, answer]));
const salary = { luong: 30_000_000, dongBaoHiem: 'trenChinhThuc', vung: 1, nguoiPhuThuoc: 1, salary_option: 1 } as const;
const period = { start_month: 1, start_year: 2020, end_month: 'present', end_year: 'present' };
const suggestion = {
  categoryIds: [1],
  skillIds: [1],
  exp: '4',
  gender: 1,
  salary: '3',
  cityIds: [1],
  positionIds: [1],
  custom_positions: [],
};

/** Each operation as a screen would call it, in an order that leaves every record in place for those that need it. */
const calls: { [Group in keyof Catalogue]: { [Name in keyof Catalogue[Group]]: (group: Catalogue[Group]) => unknown } } = {
  notification: {
    getListNotifications: group => group.getListNotifications([700], 20),
    markAsRead: group => group.markAsRead(700),
    markAllAsRead: group => group.markAllAsRead(),
    countNotification: group => group.countNotification(),
  },
  profileOnline: {
    getUserProfile: group => group.getUserProfile(),
    getProfileBySlug: group => group.getProfileBySlug('ungvien-2'),
    chechSlugExits: group => group.chechSlugExits('ungvien-2'),
    initProfileFromCV: group => group.initProfileFromCV(2001),
    initBlankProfile: group => group.initBlankProfile(),
    updatePersonalInfo: group => group.updatePersonalInfo({ name: 'Minh Anh', day: '05', month: '03', year: '1999', gender: 1 }),
    updateBasicInfo: group => group.updateBasicInfo({ name: 'Minh Anh', position: 'Tester', slug: 'minh-anh' }),
    searchSchool: group => group.searchSchool('song xanh'),
    updateEducation: group => group.updateEducation([{ school_name: 'Đại học Công nghệ Sông Xanh', ...period }]),
    searchCompany: group => group.searchCompany('lua xanh'),
    updateExp: group => group.updateExp([{ company_name: 'Lụa Xanh', position_name: 'Tester', ...period }]),
    crawlFromLink: group => group.crawlFromLink('https://velka.example/bai-viet?a=1&b=2'),
    crawlVideo: group => group.crawlVideo('https://velka.example/video'),
    uploadAttachmentImage: group => group.uploadAttachmentImage(picture),
    updateCertificate: group => group.updateCertificate([{ title: 'TOEIC', ...period }]),
    updateAward: group => group.updateAward([{ title: 'Nhân viên của năm' }]),
    searchSkill: group => group.searchSkill('react'),
    updateSkills: group => group.updateSkills([{ title: 'React', rate: 4 }]),
    updateCourse: group => group.updateCourse([]),
    updateActivity: group => group.updateActivity([{ organization: 'Hội sinh viên', ...period }]),
    updateProduct: group => group.updateProduct([]),
    updateProject: group => group.updateProject([]),
    updateCover: group => group.updateCover(picture.path),
    updateAvatar: group => group.updateAvatar(picture.path),
    searchOrganizationCertificate: group => group.searchOrganizationCertificate(),
  },
  userSenior: {
    getProfile: group => group.getProfile(),
    getCompleteProfile: group => group.getCompleteProfile(),
    getSkillsProfile: group => group.getSkillsProfile(),
    updateStatusProfile: group => group.updateStatusProfile(1, 0),
    updateBasicInformationProfile: group =>
      group.updateBasicInformationProfile({
        full_name: 'Quang Huy',
        professional_profile: { title: 'Kỹ sư', current_position: 2 },
        experience_with_positions: [{ type: 1, position_name: 'Kỹ sư', experience: 4 }],
      }),
    syncCVUpload: group => group.syncCVUpload(pdf),
    syncCVExisted: group => group.syncCVExisted(3001),
    confirmParsedDataCVUpload: group => group.confirmParsedDataCVUpload({ data_cv: {} }),
    updateIntroduceYourSelf: group => group.updateIntroduceYourSelf({ description: 'Xin chào' }),
    cuAchievementProfile: group => group.cuAchievementProfile({ name: 'Giải nhất', type: 2, received_at_year: 2024, received_at_month: 5 }),
    cuWebsiteProfile: group => group.cuWebsiteProfile({ type: 4, link: 'https://velka.example' }),
    deleteAchievementProfile: group => group.deleteAchievementProfile({ id: 3201 }),
    deleteWebsiteProfile: group => group.deleteWebsiteProfile({ id: 3301 }),
    cuLanguageProfile: group => group.cuLanguageProfile({ language_id: 1, level: 4 }),
    deleteLanguageProfile: group => group.deleteLanguageProfile({ id: 3401 }),
    updateSkillProfile: group => group.updateSkillProfile({ skills: [{ title: 'Java', type: 1 }] }),
    updatePersonalInformationProfile: group =>
      group.updatePersonalInformationProfile({
        gender: 2,
        dob: '01/02/1990',
        email: 'a@velka.example',
        phone: '0901234567',
        address: 'Huế',
      }),
    activePlyx: group => group.activePlyx(),
    getSuggestKeyword: group => group.getSuggestKeyword(),
    getSuggestEmployers: group => group.getSuggestEmployers([], 1),
    ignoreSuggestEmployer: group => group.ignoreSuggestEmployer(5001),
    getImpressionPerformance: group => group.getImpressionPerformance(),
    registerNotificationJobHeadhuntFeature: group => group.registerNotificationJobHeadhuntFeature(),
    updateDesiredJob: group =>
      group.updateDesiredJob({
        professional_profile_desired_job: { is_share_employer: 1, is_notification_similar_job: 0, is_ready_move_new_location: 0 },
        positions: [{ position_name: 'Giám đốc kỹ thuật' }],
        cities: [{ city_id: 2 }],
      }),
    getDesiredJob: group => group.getDesiredJob(),
    shareDesiredJob: group =>
      group.shareDesiredJob({ employer_id: 5001, professional_profile_desired_job: { salary: '7' }, positions: [] }),
    rejectDesiredJob: group => group.rejectDesiredJob({ employer_id: 5001 }),
  },
  auth: {
    register: group =>
      group.register({ email: 'ban@velka.example', fullname: 'Bạn', password: 'matkhau1', passwordConfirm: 'matkhau1', agreement: true }),
    login: group => group.login('ban@velka.example', 'matkhau1'),
    loginWithFacebook: group => group.loginWithFacebook('test:f@velka.example', 'Home'),
    loginWithAppleId: group => group.loginWithAppleId('test:a@velka.example', 'Táo'),
    loginWithGoogle: group => group.loginWithGoogle('test:g@velka.example'),
    loginWithLinkedIn: group => group.loginWithLinkedIn('test:l@velka.example'),
    changePassword: group => group.changePassword('matkhau123', 'matkhau123'),
    updateEmail: group => group.updateEmail('ungvien@velka.example'),
    requestConfirmEmail: group => group.requestConfirmEmail(),
    confirmEmail: group => group.confirmEmail('123456'),
    requestForgotPassword: group => group.requestForgotPassword('ban@velka.example'),
    confirmForgotPassword: group => group.confirmForgotPassword('123456', 'matkhau2', 'ban@velka.example'),
    updateDevice: group => group.updateDevice('push-token'),
    initializePassword: group => group.initializePassword('ungvien@velka.example', 'matkhau1', 'matkhau1'),
    requestDeleteAccount: group => group.requestDeleteAccount(),
    logout: () => undefined,
  },
  jobs: {
    getFitnessJobs: group => group.getFitnessJobs([20005]),
    getFeaturedLists: group => group.getFeaturedLists(),
    getListJobs: group => group.getListJobs('high-salary'),
    getJobDetail: group => group.getJobDetail(20005, 0),
    getSuggestJobs: group => group.getSuggestJobs([], 10, true),
    saveJob: group => group.saveJob(20005),
    unSaveJob: group => group.unSaveJob('20005'),
    unSaveAllJobs: group => group.unSaveAllJobs(),
    applyJob: group =>
      group.applyJob(20001, { cv_file: pdf, fullname: 'Minh Anh', email: 'a@velka.example', phone: '0901234567', letter: '' }),
    batchApplyJobs: group => group.batchApplyJobs([20002, 20003], { cv_id: 2001, letter: 'Chào anh chị' }),
    reportJob: group =>
      group.reportJob({ job_id: 20005, fullname: 'A', email: 'a@velka.example', content: 'Lừa đảo', phone: '09', address: 'Huế' }),
    searchJobs: group =>
      group.searchJobs({
        keyword: 'R&D #1',
        city_id: 1,
        latitude: 21,
        longitude: 105.8,
        radius: 5,
        autoFilter: 1,
        userLevel: 'senior',
        isPlyx: true,
      }),
    countNewJob: group => group.countNewJob({ keywords: ['kế toán', 'a & b'], exp: '4' }),
    searchAttractiveJobs: group => group.searchAttractiveJobs({ salary: '3' }),
    searchFeaturedJobs: group => group.searchFeaturedJobs({ district_id: 101 }),
    getListAppliedJobs: group => group.getListAppliedJobs([], 20, '2024-01-01', '2090-01-01'),
    getListSavedJobs: group => group.getListSavedJobs(),
    getJobDetailNoAuth: group => group.getJobDetailNoAuth(20005),
    ignoreJob: group => group.ignoreJob(20400),
    getJobDetailInfo: group => group.getJobDetailInfo(20005, { _tajr: '7', isPlyx: true, ta_source: 'Home' }),
    getJobDetailInfoNoAuth: group => group.getJobDetailInfoNoAuth(20005),
    getCompanyInfoOfJob: group => group.getCompanyInfoOfJob(1001),
    getCompanyJobsNoAuth: group => group.getCompanyJobsNoAuth(20005),
    getCompanyJobsAuth: group => group.getCompanyJobsAuth(20005, true),
    getSimilarJobs: group => group.getSimilarJobs(20005),
    getLevelCompetitionJob: group => group.getLevelCompetitionJob(20005, true, false),
    getQuantityAppliedUsers: group => group.getQuantityAppliedUsers(20005),
    registerLevelCompetition: group => group.registerLevelCompetition(20005, 1),
  },
  CV: {
    getListTemplates: group => group.getListTemplates('vi', 'most_popular'),
    getListTemplatesNoAuth: group => group.getListTemplatesNoAuth('jp', 'newest'),
    getCVStructure: group => group.getCVStructure('bien_xa', 'en'),
    createCV: group => group.createCV('vi', { ...look, cvoData: { global: { cv_title: 'CV mới' } }, template_id: 6 }),
    pushCvToTop: group => group.pushCvToTop(2001),
    getEditCV: group => group.getEditCV(2001, 'bien_xa'),
    editCV: group => group.editCV(2001, { ...look, cvoData: {} }),
    uploadCVAvatar: group => group.uploadCVAvatar(picture),
    setPrimaryCV: group => group.setPrimaryCV(2002),
    setPrimaryUploadCV: group => group.setPrimaryUploadCV(2004),
    getUploadCVDownloadURL: group => group.getUploadCVDownloadURL(2004),
    uploadCV: group => group.uploadCV(pdf),
    updateUploadCV: group => group.updateUploadCV(2004, 'CV của tôi'),
    getPreview: group => group.getPreview({ data: {}, cv_template_name: 'bien_xa', color_scheme: '0369A1', lang: 'vi' }),
    scanQRCode: group => group.scanQRCode('s1', 2001),
    deleteCV: group => group.deleteCV(2002),
    deleteUploadCV: group => group.deleteUploadCV(2004),
  },
  CL: {
    getListCLTemplates: group => group.getListCLTemplates('vi', 1, '4', 1),
    getListCLTemplatesNoAuth: group => group.getListCLTemplatesNoAuth('vi'),
    getCreateCL: group => group.getCreateCL('thu_tay', 'vi', 1),
    createCL: group => group.createCL('vi', letter),
    getEditCL: group => group.getEditCL(2003, 'thu_tay'),
    editCL: group => group.editCL(2003, letter),
    deleteCL: group => group.deleteCL(2003),
  },
  user: {
    confirmNewPolicy: group => group.confirmNewPolicy(1),
    requestDeleteAccount: group => group.requestDeleteAccount({ email: 'a@velka.example', phone: '09', reason: 'Khác', type_request: 0 }),
    getInfo: group => group.getInfo(),
    getListUserCVs: group => group.getListUserCVs(),
    getListUploadCVs: group => group.getListUploadCVs(),
    getListUserCLs: group => group.getListUserCLs(),
    updateAvatar: group => group.updateAvatar(),
    settingEmailNotification: group =>
      group.settingEmailNotification({
        unsubscribe_email_important_system_update: 0,
        unsubscribe_email_employer_view_cv: 1,
        unsubscribe_email_new_feature_update: 0,
        unsubscribe_email_other_system_notification: 0,
        unsubscribe_email_job_suggestion: 0,
        unsubscribe_email_employer_invite_job: 0,
        unsubscribe_email_service_intro: 0,
        unsubscribe_email_program_event_intro: 0,
        unsubscribe_email_gift_coupon: 0,
      }),
    updateEmployerViewCVStatus: group => group.updateEmployerViewCVStatus(1),
    updateJobWaitingStatus: group => group.updateJobWaitingStatus({ status: 1, cvIds: [2001] }),
    updateProfile: group => group.updateProfile({ fullname: 'Minh Anh' }),
    updateJobSuggestionSetting: group => group.updateJobSuggestionSetting(suggestion),
    getListEmployerViewCV: group => group.getListEmployerViewCV(),
    getLatestApply: group => group.getLatestApply(),
    updatePrivacySettings: group => group.updatePrivacySettings({ flg_job_offer: 1 }),
    countManageJob: group => group.countManageJob(),
    requestInteractionData: group =>
      group.requestInteractionData({ name: 'A', email: 'a@velka.example', phone: '09', information_request: 'CV', purpose_request: 'Lưu' }),
    activeAccount: group => group.activeAccount(),
  },
  others: {
    sendTopicEventPodcastSurvey: group => group.sendTopicEventPodcastSurvey({ 0: ['Lương'] }),
    sendJobDemandSurvey: group => group.sendJobDemandSurvey({ 0: ['Lương'] }),
    sendJobSuitableSurvey: group => group.sendJobSuitableSurvey({ job_id: 20005, level: 1, useful_comment: 'Tốt' }),
    sendRateLevelCompetitionSurvey: group => group.sendRateLevelCompetitionSurvey({ job_id: 20005, level: 2, useless_reason: 'Khó hiểu' }),
    checkJobDemandSurvey: group => group.checkJobDemandSurvey(),
    grossToNet: group => group.grossToNet(salary),
    netToGross: group => group.netToGross({ ...salary, dongBaoHiem: 'khac', luongDongBaoHiem: 5_000_000 }),
    mbtiTest: group => group.mbtiTest(answers(70, 'a')),
    mbtiDetail: group => group.mbtiDetail('intj'),
    getBannersHomeJob: group => group.getBannersHomeJob(),
    getBannersCenter: group => group.getBannersCenter('home'),
    getRelevantCourses: group => group.getRelevantCourses(20005),
    impression: group => group.impression([{ jb_id: 20005, ts: 1, p: 'Home', b: 'Suggest', type: 'JobInViewPort', jr_i: null }], 2),
    logTA: group => group.logTA('save_job', 2, { jobId: 20005 }),
  },
  system: {
    autoLoad: group => group.autoLoad(),
    getListPostFromBlog: group => group.getListPostFromBlog(),
  },
  miTest: {
    getListMIQuestion: group => group.getListMIQuestion(),
    submitAnswers: group => group.submitAnswers(answers(27, 4), 60, [{ index: 1, answer: 4, time: 1 }]),
    getLastResult: group => group.getLastResult(),
  },
  company: {
    getBrandCompanyInfo: group => group.getBrandCompanyInfo(1001),
    getNormalCompanyInfo: group => group.getNormalCompanyInfo(1002),
    getCompanies: group => group.getCompanies({ ignored_ids: [1001, 1002] }),
    getReviews: group => group.getReviews(1001),
    reviewCompany: group =>
      group.reviewCompany({
        ...{ id: 1001, name: 'Lụa Xanh', title: 'Tốt', pros: '', cons: '', wouldRecommend: true },
        ...{ careerProspect: 5, benefits: 4, learning: 5, facilities: 3, culture: 5 },
      }),
    getEmployerProfile: group => group.getEmployerProfile(5001),
  },
  blog: {
    getListCategoriesFromBlog: group => group.getListCategoriesFromBlog(),
    getListPostOfCategory: group => group.getListPostOfCategory(11),
  },
  topCompany: {
    getCategories: group => group.getCategories(),
    followCompany: group => group.followCompany(1001),
  },
  companyList: {
    getFeaturedCompanies: group => group.getFeaturedCompanies(),
    getHotCompanies: group => group.getHotCompanies(),
    getTopCompanies: group => group.getTopCompanies(),
    getFollowCompanies: group => group.getFollowCompanies(1000),
    followCompany: group => group.followCompany(1002),
    unFollowCompany: group => group.unFollowCompany(1002),
    topCompanyField: group => group.topCompanyField(1001, null, null),
  },
  eventList: {
    getEventList: group => group.getEventList(),
    careEvent: group => group.careEvent(1),
    uncareEvent: group => group.uncareEvent(1),
    registerEvent: group => group.registerEvent({ event_id: 2, email: 'a@velka.example', phone: '09', name: 'A', position: 'Tester' }),
  },
  lightningJob: {
    updateStatus: group => group.updateStatus(1, 'Đang tìm việc'),
    update: group => group.update({ cv_type: 2, fullname: 'A', cityIds: [1, 2] }, { uri: pdf.uri, fileName: pdf.name }),
    getSettings: group => group.getSettings(),
  },
  chat: {
    authenticate: group => group.authenticate(),
    getConversations: group => group.getConversations('', 0, 'active'),
    getConversation: group => group.getConversation('c1', 0),
    sendMessage: group => group.sendMessage({ message: 'Chào chị', user_id: 2, conversation_id: 'c1' }),
    getUnreadMessage: group => group.getUnreadMessage(2),
    maskAsSeenMessage: group => group.maskAsSeenMessage('c1'),
    checkCanCreateNewConversation: group => group.checkCanCreateNewConversation('5001'),
    createNewConversation: group => group.createNewConversation(5020, 'Chào anh'),
    agreeTerm: group => group.agreeTerm(),
    checkEmployerStatus: group => group.checkEmployerStatus(5001),
  },
  survey: {
    checkSurvey: group => group.checkSurvey(),
    submitSurvey: group =>
      group.submitSurvey({ exp: '4', positions: [1], custom_positions: ['Thợ gốm'], locations: [1], showSuggestJobModal: true }),
    searchPosition: group => group.searchPosition('tester'),
    positionByIds: group => group.positionByIds([1, 2]),
  },
  podcast: {
    getPodcasts: group => group.getPodcasts(10, 1),
    likePodcast: group => group.likePodcast(1),
    unLikePodcast: group => group.unLikePodcast(1),
  },
  cvLibraryByIndustry: { getList: group => group.getList() },
  jobNotification: {
    create: group => group.create({ keyword: 'kế toán', city_id: 1 }),
    getList: group => group.getList(),
    getJobs: group =>
      group.getJobs(1, { job_notification_publish_from: '1', job_notification_publish_to: '2', job_notification_setting: '{}' }),
    update: group =>
      group.update(1, {
        keyword: 'tester',
        city_id: null,
        district_id: null,
        exp: '4',
        salary: null,
        category_id: null,
        advanced_type: null,
      }),
    delete: group => group.delete(1),
  },
  verifyPhoneNumber: {
    sendOTP: group => group.sendOTP('0901234567', false),
    verifyOTP: group => group.verifyOTP('0901234567', '123456'),
  },
  achievement: {
    getEmployerAchievement: group => group.getEmployerAchievement(5001),
    getGaveMedal: group => group.getGaveMedal(5001),
    giveMedal: group => group.giveMedal(5001, [50010]),
    getUserMedal: group => group.getUserMedal(),
  },
  register_plyx: {
    getDataRegisterPlyx: group => group.getDataRegisterPlyx(),
    submitForm: group => group.submitForm({ data_cv_id: 2001, fullname: 'A', email: 'a@velka.example', phone: '09' }),
  },
};

/** Refused on purpose: the account has a password already. */
const refused = 'auth.initializePassword';
/** Both ask the blog in the same words. */
const sameAs: Record<string, string> = { 'blog.getListPostOfCategory': 'system.getListPostFromBlog' };

type Answer = { status: number; body: { access_token?: string; status?: unknown; success?: boolean } };
const isAccepted = ({ body }: Answer) =>
  body instanceof Response || body.success === true || body.status === 'success' || body.status === true;

async function callAll<Group extends keyof Catalogue>(group: Group) {
  const member = group === 'userSenior' || group === 'achievement';
  mockToken = '';
  const signedIn = (await services.auth.login(member ? 'plyx@velka.example' : 'ungvien@velka.example', 'matkhau123')) as Answer;
  mockToken = signedIn.body.access_token ?? '';

  const problems: unknown[] = [];
  for (const name of Object.keys(calls[group]) as (keyof Catalogue[Group])[]) {
    await sandbox.control('requests', 'DELETE');
    const answer = (await calls[group][name](services[group])) as Answer | undefined;
    if (!answer) continue;
    const operation = `${group}.${String(name)}`;
    const [logged]: Logged[] = await sandbox.control('requests');
    const isExpected = logged.operation === (sameAs[operation] ?? operation) && isAccepted(answer) === (operation !== refused);
    if (!isExpected) problems.push([operation, logged.operation, logged.problem ?? answer.body]);
  }
  return problems;
}

test('every operation of the app is understood and answered by the operation of its name', async () => {
  const served = (await sandbox.control('operations')).map(({ group, name }: { group: string; name: string }) => `${group}.${name}`);
  const known = Object.entries(calls).flatMap(([group, members]) => Object.keys(members).map(name => `${group}.${name}`));
  // This one sends nothing.
  expect([...served, 'topCompany.followCompany'].sort()).toEqual(known.sort());

  const problems: unknown[] = [];
  for (const group of Object.keys(calls) as (keyof Catalogue)[]) problems.push(...(await callAll(group)));
  expect(problems).toEqual([]);
});
