import { currentScreen } from '.';
import { handleNotification, type NotificationPayload } from './handleNotification';

const mockCalls: unknown[][] = [];
let mockState = { authState: { accessToken: 'token' }, systemState: { systemConfigs: { is_chat_on: false } } };
function mockLog(name: string) {
  return (...given: unknown[]) => {
    mockCalls.push([name, ...given]);
  };
}

jest.mock('.', () => ({
  Actions: new Proxy({}, { get: (_, name: string) => mockLog(name) }),
  currentScreen: jest.fn(() => 'Home'),
  openAbove: (name: string, ...given: unknown[]) => mockLog(name)(...given),
  pop: mockLog('pop'),
}));
jest.mock('#/services/store/current', () => ({
  getState: () => mockState,
  dispatch: ({ type, payload }: { type: string; payload?: object }) => mockLog(type)(...(payload ? [payload] : [])),
}));
jest.mock('#/services/utilities/feedback', () => ({ showMessage: mockLog('toast'), signInAndComeBack: mockLog('sign in') }));
jest.mock('#/services/utilities/links', () => ({ openLink: mockLog('openLink') }));

const happens = (payload: NotificationPayload) => {
  mockCalls.length = 0;
  handleNotification(payload);
  return [...mockCalls];
};
const screen = (screen_name: string, fields: NotificationPayload = {}) => happens({ type: 'screen', screen_name, ...fields });
const signIn = (accessToken: string, is_chat_on: boolean) => {
  mockState = { authState: { accessToken }, systemState: { systemConfigs: { is_chat_on } } };
};
const company = { id: 1, name: 'A' };
const badges = { employer_id: '5', employer_name: 'Lan', company_name: 'A' };

it.each<[string, NotificationPayload, ...unknown[][]]>([
  ['JobDetail', { job_id: '12' }, ['JobDetail', { jobId: '12', taSource: 'Notification' }]],
  ['JobDetail', {}],
  ['NotificationJobPromoted', {}],
  ['Company', {}],
  ['Conversation', {}],
  ['SearchResult', {}, ['SearchScreen', { keyword: '' }]],
  ['JobDetail', { job_id: 12, ta_source: 'mail' }, ['JobDetail', { jobId: 12, taSource: 'mail' }]],
  ['Company', { company_id: '3', tab: '1', is_premium: 'true' }, ['companyState/getCompanyDetail', { companyId: '3', tab: '1' }]],
  ['Company', { company_id: '3', is_premium: 'false' }, ['companyState/getNormalCompanyDetail', { companyId: '3', tab: undefined }]],
  ['Jobs', { job_category: 'HIGH_SALARY' }, ['JobsOfCategory', { jobType: 'high-salary', title: 'Việc lương cao' }]],
  ['Jobs', { job_category: 'featured' }],
  ['Jobs', { job_category: 'constructor' }],
  ['ReviewCompany', { companies: '[]' }],
  ['ReviewCompany', { companies: '{' }],
  [
    'ReviewCompany',
    { companies: JSON.stringify([company]) },
    ['companyState/setReviewableCompanies', { companies: [company] }],
    ['ReviewCompany', company],
  ],
  [
    'ReviewCompany',
    { companies: [company, company] },
    ['companyState/setReviewableCompanies', { companies: [company, company] }],
    ['ReviewableCompanies'],
  ],
  ['EmployerGiveBadges', { ...badges, types: '["integrity","x",1]' }, ['EmployerGiveBadges', { ...badges, types: ['integrity'] }]],
  ['EmployerGiveBadges', { ...badges, types: ['integrity'] }, ['EmployerGiveBadges', { ...badges, types: ['integrity'] }]],
  ['EmployerGiveBadges', { ...badges, types: '["x","toString"]' }],
  ['EmployerGiveBadges', { ...badges, types: '[]' }],
  ['EmployerGiveBadges', { ...badges, types: 'a' }],
  ['EmployerGiveBadges', { ...badges, types: ['integrity'], employer_name: '' }],
  [
    'JobNotificationList',
    { job_notification_publish_from: 'a', job_notification_setting: '{"id":1}' },
    [
      'NotifiedJobList',
      { job_notification_publish_from: 'a', job_notification_publish_to: undefined, job_notification_setting: { id: 1 } },
    ],
  ],
  ['JobNotificationList', { job_notification_setting: 'x' }],
  ['TopCompanyCategories', {}],
  ['toString', {}],
])('%s %j', (name, fields, ...expected) => {
  expect(screen(name, fields)).toEqual(expected);
});

it('asks a guest to sign in before the own job lists, and opens the chat only while it is on', () => {
  signIn('', false);
  expect(screen('Jobs', { job_category: 'SAVED' })).toEqual([['toast', 'Vui lòng đăng nhập để xem các việc làm đang quan tâm']]);
  expect(screen('Jobs', { job_category: 'APPLIED' })).toEqual([['toast', 'Vui lòng đăng nhập để xem các việc làm đã ứng tuyển']]);
  expect(screen('Linkra')).toEqual([]);
  for (const own of ['Conversation', 'EmployerViewCV', 'Profile', 'IntroRegisterPlyx', 'JobNotificationList'])
    expect(screen(own, { employer_id: 5 })).toEqual([['sign in', expect.any(Function)]]);
  signIn('token', true);
  expect(screen('Jobs', { job_category: 'SAVED' })).toEqual([['SavedJobs']]);
  expect(screen('Linkra')).toEqual([['ListConversation']]);
  expect(screen('Conversation', { employer_id: 5 })).toEqual([['Conversation', { employer_id: 5 }]]);
});

it('heeds the screen in front', () => {
  jest.useFakeTimers();
  jest.mocked(currentScreen).mockReturnValue('JobDetail');
  expect(screen('JobDetail', { job_id: 1 })).toEqual([]);
  jest.mocked(currentScreen).mockReturnValue('Notification');
  expect(screen('Profile')).toEqual([['pop'], ['ProfileOnline']]);
  jest.mocked(currentScreen).mockReturnValue('NewsDetail');
  expect(happens({ type: 'link', url: 'https://a.b' })).toEqual([['pop']]);
  jest.advanceTimersByTime(200);
  expect(mockCalls).toEqual([['pop'], ['NewsDetail', { url: 'https://a.b' }]]);
  jest.useRealTimers();
});

it('ignores what it cannot follow', () => {
  expect([happens({}), happens({ type: 'link' }), happens({ type: 'external_link' }), happens({ type: 'screen' })]).toEqual([
    [],
    [],
    [],
    [],
  ]);
  expect(happens({ type: 'external_link', link: 'https://a.b' })).toEqual([['openLink', 'https://a.b']]);
});
