import { problemsOf } from './storeBuild';

const right = {
  HOST_NAME: 'https://api.velka.example/api',
  HOST_NAME_CHAT: 'https://chat.velka.example',
  HOST_NAME_TA: 'https://ta.velka.example',
  BLOG_HOST: 'https://blog.velka.example/wp-json/velka_api/v1',
  WEB_DOMAIN: 'velka.example',
  SUPPORT_HOTLINE: '1900 1234',
  BUILD_NUMBER: '12',
  GOOGLE_WEB_CLIENT_ID: '1-a.apps.googleusercontent.com',
  FACEBOOK_APP_ID: '123',
  FACEBOOK_CLIENT_TOKEN: '0123456789abcdef0123456789abcdef',
  GOOGLE_MAPS_KEY_ANDROID: 'AIza1',
  GOOGLE_MAPS_KEY_IOS: 'AIza2',
  GOOGLE_SERVICES_ANDROID: 'native/placeholders/google-services.json',
  GOOGLE_SERVICES_IOS: 'native/placeholders/GoogleService-Info.plist',
};

test.each<[string, Record<string, string | undefined>, string[]]>([
  ['android', {}, []],
  ['ios', {}, []],
  ['ios', { GOOGLE_MAPS_KEY_ANDROID: undefined, GOOGLE_SERVICES_ANDROID: undefined }, []],
  ['web', {}, ['STORE_BUILD']],
  ['android', { HOST_NAME: 'http://api.velka.example', BUILD_NUMBER: '0' }, ['HOST_NAME', 'BUILD_NUMBER']],
  ['android', { WEB_DOMAIN: 'www.velka.example', GOOGLE_MAPS_KEY_ANDROID: undefined }, ['WEB_DOMAIN', 'GOOGLE_MAPS_KEY_ANDROID']],
  ['android', { ANDROID_PACKAGE_NAME: 'vn.other.app' }, ['GOOGLE_SERVICES_ANDROID']],
  ['ios', { GOOGLE_SERVICES_IOS: 'missing.plist' }, ['GOOGLE_SERVICES_IOS']],
  ['ios', { SANDBOX_HOST: 'http://localhost:8090', APP_VARIANT: 'test' }, ['SANDBOX_HOST', 'APP_VARIANT']],
  ['ios', { SENTRY_AUTH_TOKEN: 'secret', UPDATES_URL: 'https://updates.velka.example' }, ['SENTRY_AUTH_TOKEN', 'UPDATES_URL']],
])('a build for %s with %j names what is missing or wrong', (store, changes, named) => {
  const problems = problemsOf(store, { ...right, ...changes });
  expect(problems.map(problem => problem.split(' ')[0])).toEqual(named);
  expect(problems.join()).not.toContain('secret');
});
