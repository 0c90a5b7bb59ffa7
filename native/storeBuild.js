const { existsSync, readFileSync } = require('node:fs');

const https = /^https:\/\/[^\s/]+\.[^\s/]+/;
const read = path => (path && existsSync(path) ? readFileSync(path, 'utf8') : '');

/** What a build for a store cannot do without: whether the setting is right, and what it should hold. */
const needed = {
  HOST_NAME: [https, 'the https address of the main API'],
  HOST_NAME_CHAT: [https, 'the https address of the chat'],
  HOST_NAME_TA: [https, 'the https address of the tracking host'],
  BLOG_HOST: [https, "the https address of the blog's API"],
  WEB_DOMAIN: [/^(?!www\.)[\w-]+(\.[\w-]+)+$/, 'the domain of the web site, without https:// and www'],
  SUPPORT_HOTLINE: [/\d{4}/, 'the telephone number that users may call'],
  BUILD_NUMBER: [/^[1-9]\d*$/, 'a whole number greater than that of every upload before'],
  GOOGLE_WEB_CLIENT_ID: [/\.apps\.googleusercontent\.com$/, 'the client of the type "Web" from the Google project, for its sign-in'],
  FACEBOOK_APP_ID: [/^\d+$/, "the app's number at Facebook, for its sign-in"],
  FACEBOOK_CLIENT_TOKEN: [/^[\da-f]{32}$/i, "the client token from Facebook's extended settings"],
};
const neededBy = {
  android: {
    GOOGLE_MAPS_KEY_ANDROID: [/^AIza/, 'the key of Maps SDK for Android'],
    GOOGLE_SERVICES_ANDROID: [
      (path, { ANDROID_PACKAGE_NAME: name = 'vn.velka.app' }) => read(path).includes(`"${name}"`),
      'the path of the google-services.json that Firebase gives for this package name',
    ],
  },
  ios: {
    GOOGLE_MAPS_KEY_IOS: [/^AIza/, 'the key of Maps SDK for iOS'],
    GOOGLE_SERVICES_IOS: [
      (path, { IOS_BUNDLE_ID: id = 'vn.velka.app' }) => read(path).includes(`>${id}<`) && read(path).includes('<key>CLIENT_ID<'),
      'the path of the GoogleService-Info.plist that Firebase gives for this bundle id once Google sign-in is switched on there',
    ],
  },
};

/** What is wrong with the settings of a build for that store, each in a sentence that says what to do. */
exports.problemsOf = (store, env) => {
  if (!Object.hasOwn(neededBy, store)) return ['STORE_BUILD must be "android" or "ios".'];
  const rules = Object.entries({ ...needed, ...neededBy[store] });
  const isRight = (rule, value) => (rule instanceof RegExp ? rule.test(value) : rule(value, env));
  const wrong = rules.filter(([name, [rule]]) => !isRight(rule, env[name] ?? ''));
  return [
    ...wrong.map(([name, [, meaning]]) => `${name} is ${env[name] ? 'wrong' : 'missing'}: set it to ${meaning}.`),
    ...(env.SANDBOX_HOST ? ['SANDBOX_HOST is set: remove it, users must not reach the servers for tests.'] : []),
    ...(env.APP_VARIANT ? ['APP_VARIANT is set: remove it, the test edition is not for the stores.'] : []),
    ...(env.SENTRY_AUTH_TOKEN && !(env.SENTRY_ORG && env.SENTRY_PROJECT)
      ? ['SENTRY_AUTH_TOKEN is set alone: name SENTRY_ORG and SENTRY_PROJECT as well, or the upload of the symbols ends the build.']
      : []),
    ...(env.UPDATES_URL && !existsSync('certs/certificate.pem')
      ? ['UPDATES_URL is set without certs/certificate.pem: put the certificate there, or remove the setting.']
      : []),
  ];
};
