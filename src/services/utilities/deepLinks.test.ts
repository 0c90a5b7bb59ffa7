import { Actions, navigate } from '#/services/navigation';
import { dispatch } from '#/services/store/current';
import { getParameterByName, parseUrl } from './deepLinks';

jest.mock('#/platform/linking', () => ({ linking: {} }));
jest.mock('#/services/store/current', () => ({ dispatch: jest.fn(), getState: () => ({ authState: { accessToken: 'token' } }) }));
jest.mock('#/services/configs', () => ({
  configs: {
    constant: {
      BLOG_HOST: 'https://blog.velka.example/wp-json/velka_api/v1',
      WEB_DOMAIN: 'velka.example',
      MARKETING_LINK_DOMAIN: 'link.velka.example',
    },
  },
}));
jest.mock('#/services/navigation', () => {
  const open = (name: string) => jest.fn().mockName(name);
  const names = ['JobDetail', 'ViewBlogPost', 'Home', 'FeaturedCompanyList', 'EmployerViewCV'];
  const Actions = Object.fromEntries(names.map(name => [name, open(name)]));
  return { navigate: open('navigate'), openAbove: (name: string, ...given: unknown[]) => Actions[name](...given), Actions };
});

/** Everything that happened, as [who, what]. */
const happened = () =>
  [navigate, dispatch, ...Object.values(Actions)].flatMap(call => {
    const mock = jest.mocked(call).mock;
    return 'mock' in call ? mock.calls.map(given => [jest.mocked(call).getMockName(), ...given]) : [];
  });
const web = 'https://www.velka.example';
const job = (jobId: string) => [['JobDetail', { jobId, taSource: 'deeplink' }]];
const cvTab = [['navigate', 'bottomTabs', { screen: 'CreateCV' }]];
const action = (type: string, payload: object) => [['jest.fn()', { type: `companyState/${type}`, payload }]];

beforeEach(() => jest.clearAllMocks());

it.each<[string, unknown[]]>([
  ['zadiduvu://job-detail-123', job('123')],
  [`${web}/viec-lam/ke-toan/123.html?utm_source=x`, job('123')],
  [`${web}/viec-lam/ke-toan/123.html#mo-ta`, job('123')],
  [`${web}/brand/acme/tuyen-dung/ke-toan-j456.html`, job('456')],
  [`${web}/app-download/job-detail-7`, job('7')],
  [`https://link.velka.example/google?deep_link_id=${encodeURIComponent(`${web}/viec-lam/a/9.html`)}`, job('9')],
  [`${web}/brand/acme`, action('getCompanyDetail', { tab: 0, slug: 'acme' })],
  [`${web}/cong-ty/ten-cong-ty/789.html`, action('getNormalCompanyDetail', { companyId: '789' })],
  [`${web}/create-cv`, cvTab],
  [`${web}/app-download/create-cv`, cvTab],
  [`${web}/employer-search-cv`, [['Home', { dashboardTab: 2 }]]],
  ['https://blog.velka.example/viec-lam/a%20b/123.html', [['ViewBlogPost', { link: 'https://blog.velka.example/viec-lam/a b/123.html' }]]],
  [`${web}/?to=blog.velka.example`, [['ViewBlogPost', { link: `${web}/?to=blog.velka.example` }]]],
])('%s leads to its place', (url, expected) => {
  parseUrl(url);
  expect(happened()).toEqual(expected);
});

it.each([
  'https://evil.example/?blog.velka.example',
  'https://evil.example/blog.velka.example/viec-lam/a/1.html',
  'https://blog.velka.example@evil.example/',
  'https://blog.velka.example.evil.example/',
  'https://evil.example\\@blog.velka.example/',
  'https://evil.example%5C.blog.velka.example/',
  'javascript:alert("blog.velka.example")',
  'data:text/html,<script>blog.velka.example</script>',
  'file:///blog.velka.example/create-cv',
  'https://velka.example/create-cv',
  'zadiduvu://job-detail-%E0%A4%A',
  'zadiduvu://job-detail-..%2F1',
  "zadiduvu://job-detail-1'--",
  'zadiduvu://job-detail-',
  'zadiduvu://constructor',
  'zadiduvu://google?deep_link_id=%25E0%25A4%25A',
  'zadiduvu://google?deep_link_id=google',
  `${web}/viec-lam/ke-toan`,
  `${web}/viec-lam/ke-toan/"><img>.html`,
  `${web}/brand/acme/tuyen-dung/gioi-thieu`,
  `${web}/brand/a%20b%22c`,
  `${web}/cong-ty/acme/../1`,
  `${web}/app-download`,
  '',
])('%s opens nothing and breaks nothing', url => {
  parseUrl(url);
  expect(happened()).toEqual([]);
});

it('reads a parameter of an address', () => {
  const url = 'https://a.b/?x[1]=a+b%26c&empty=&flag&last=1#end';
  const read = ['x[1]', 'empty', 'flag', 'last', 'end', 'missing'].map(name => getParameterByName(url, name));
  expect(read).toEqual(['a b&c', '', '', '1', undefined, undefined]);
});
