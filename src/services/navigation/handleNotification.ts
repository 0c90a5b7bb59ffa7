import type { ReviewableCompany } from '#/features/company/model';
import type { companyActions } from '#/features/company/state/companyState';
import type { ProfessionalProfileBadgeTypeEnum } from '#/features/plyx/components/badges/badgeKinds';
import type { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { configs } from '#/services/configs';
import { actionOf } from '#/services/store/actionOf';
import { dispatch, getState } from '#/services/store/current';
import { showMessage } from '#/services/utilities/feedback';
import { openLink } from '#/services/utilities/links';
import { Actions, currentScreen, openAbove, pop } from '.';
import { forUser } from './forUser';
import { mappingTitle } from './mappingTitle';
import { openCompany } from './openCompany';

/** Where a notification leads. Pushes carry every field as text, the notification list also as what it is. */
export type NotificationPayload = {
  type?: string;
  url?: string;
  link?: string;
  screen_name?: string;
  job_id?: number | string;
  ta_source?: unknown;
  company_id?: number | string;
  tab?: number | string;
  is_premium?: string | boolean;
  job_category?: string;
  companies?: unknown;
  event_id?: number | string;
  employer_id?: number | string;
  employer_name?: string;
  company_name?: string;
  types?: unknown;
  dashboard_tab?: number | string;
  job_notification_publish_from?: string;
  job_notification_publish_to?: string;
  job_notification_setting?: unknown;
};

const checkRegisterDataPlyx = actionOf<typeof userSeniorActions.checkRegisterDataPlyx>('userSeniorState/checkRegisterDataPlyx');
const setReviewableCompanies = actionOf<typeof companyActions.setReviewableCompanies>('companyState/setReviewableCompanies');

/** Goes where a notification leads. One that cannot be read leads nowhere, without a word. */
export function handleNotification(payload: NotificationPayload) {
  try {
    if (payload.type === 'screen') screens.get(payload.screen_name ?? '')?.(payload);
    if (payload.type === 'link') openArticle(payload.url);
    if (payload.type === 'external_link' && payload.link) void openLink(payload.link);
  } catch {
    // Unreadable fields
  }
}

/** A new article takes the place of the one on show. */
function openArticle(url?: string) {
  if (!url) return;
  if (currentScreen() !== 'NewsDetail') return openAbove('NewsDetail', { url });
  pop();
  setTimeout(() => openAbove('NewsDetail', { url }), 200);
}

const screens = new Map<string, (payload: NotificationPayload) => void>([
  ['IntroRegisterPlyx', () => forUser(() => dispatch(checkRegisterDataPlyx()))],
  // Without a keyword an older search further down would come back with its own.
  ['SearchResult', () => openAbove('SearchScreen', { keyword: '' })],
  ['EmployerGiveBadges', openBadges],
  ['TopCompaniesByCategoryId', () => openAbove('SearchCompany')],
  ['HotCompanies', () => openAbove('SearchCompany')],
  ['Events', () => openAbove('VelkaBlogPosts', { category: { id: 340, name: 'Sự kiện / Cuộc thi' } })],
  ['EventList', ({ event_id }) => openAbove('EventList', { focusedEventId: event_id })],
  ['Scholarships', () => openAbove('VelkaBlogPosts', { category: { id: 2271, name: 'Học bổng' } })],
  [
    'NotificationJobPromoted',
    ({ job_id }) => job_id && openAbove('JobDetail', { jobId: job_id, taSource: 'NotificationJobPromotedInNotification' }),
  ],
  ['JobDetail', openJob],
  ['EmployerViewCV', () => forUser(() => openAbove('EmployerViewCV'))],
  ['SuitableJobScreen', () => openAbove('SuitableJobs')],
  ['Profile', () => forUser(openProfile)],
  ['Company', ({ company_id, is_premium, tab }) => openCompany({ id: company_id, is_premium: String(is_premium) === 'true' }, tab)],
  ['Jobs', openJobs],
  ['MBTI', () => openAbove('MBTIIntro')],
  ['MI', () => openAbove('MIInstruction')],
  ['GROSSNET', () => openAbove('CalculateTaxIntro')],
  ['ReviewCompany', openReview],
  ['Linkra', () => getState()?.systemState.systemConfigs?.is_chat_on && Actions.ListConversation()],
  ['JobNotificationList', openNotifiedJobs],
  ['Conversation', openConversation],
  ['Home', ({ dashboard_tab }) => Actions.Home({ dashboardTab: dashboard_tab })],
]);

/** Lists and records come as text in pushes. */
const read = (field: unknown): unknown => (typeof field === 'string' ? JSON.parse(field) : field);

const badgeKinds: Record<`${ProfessionalProfileBadgeTypeEnum}`, true> = {
  professional: true,
  integrity: true,
  efficiently_communicate: true,
  good_capacity: true,
  quick_response: true,
};

/** Kinds that this version does not know are left out. */
function openBadges({ employer_id, employer_name, company_name, types: given }: NotificationPayload) {
  const named = read(given);
  const types = Array.isArray(named) ? named.filter(type => typeof type === 'string' && Object.hasOwn(badgeKinds, type)) : [];
  if (employer_name && employer_id && company_name && types.length > 0)
    openAbove('EmployerGiveBadges', { types, employer_name, company_name, employer_id });
}

function openJob({ job_id, ta_source }: NotificationPayload) {
  if (!job_id || currentScreen() === 'JobDetail') return;
  openAbove('JobDetail', { jobId: job_id, taSource: typeof ta_source === 'string' ? ta_source : 'Notification' });
}

function openConversation({ employer_id }: NotificationPayload) {
  if (employer_id) forUser(() => openAbove('Conversation', { employer_id }));
}

function openProfile() {
  if (currentScreen() === 'Notification') pop();
  openAbove('ProfileOnline');
}

const listedCategories = ['FEATURED', 'REMOTE', 'HIGH_SALARY', 'INTERN', 'IT', 'MANAGER', 'NEWEST', 'PART_TIME_JOB'] as const;

function openJobs({ job_category }: NotificationPayload) {
  const isSignedIn = Boolean(getState()?.authState.accessToken);
  const listed = listedCategories.find(category => category === job_category);
  if (listed) {
    const jobType = configs.jobTypes[listed];
    openAbove('JobsOfCategory', { jobType, title: mappingTitle[jobType] });
  } else if (job_category === 'SAVED') {
    if (isSignedIn) openAbove('SavedJobs');
    else showMessage('Vui lòng đăng nhập để xem các việc làm đang quan tâm');
  } else if (job_category === 'APPLIED') {
    if (isSignedIn) openAbove('AppliedJobs');
    else showMessage('Vui lòng đăng nhập để xem các việc làm đã ứng tuyển');
  }
}

const areCompanies = (named: unknown): named is ReviewableCompany[] => Array.isArray(named) && named.every(company => company?.id);

function openReview(payload: NotificationPayload) {
  const companies = read(payload.companies);
  if (!areCompanies(companies) || companies.length === 0) return;
  dispatch(setReviewableCompanies({ companies }));
  if (companies.length === 1) openAbove('ReviewCompany', companies[0]);
  else openAbove('ReviewableCompanies');
}

function openNotifiedJobs(payload: NotificationPayload) {
  const { job_notification_publish_from, job_notification_publish_to } = payload;
  const job_notification_setting = read(payload.job_notification_setting) ?? null;
  const period = { job_notification_publish_from, job_notification_publish_to };
  forUser(() => openAbove('NotifiedJobList', { ...period, job_notification_setting }));
}
