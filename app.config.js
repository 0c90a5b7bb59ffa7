const { existsSync } = require('node:fs');
const { version } = require('./package.json');

const env = process.env;

/** Every host and key of the app; each can be set in the environment of the build. Without one the app talks to the sandbox. */
const settings = [
  'SANDBOX_HOST',
  'HOST_NAME',
  'HOST_NAME_CHAT',
  'HOST_NAME_TA',
  'BLOG_HOST',
  'WEB_DOMAIN',
  'MARKETING_LINK_DOMAIN',
  'TRACKING_HOST',
  'GOOGLE_WEB_CLIENT_ID',
  'ERROR_REPORT_DSN',
  'SATISFACTION_FORM_URL',
  'JOB_SAFETY_URL',
  'PLYX_LANDING_URL',
  'RECRUITER_SITE_URL',
  'COMPETITION_CLIP_URL',
  'DOCUMENT_VIEWER_URL',
  'VIDEO_HOST',
  'MAPS_HOST',
  'SUPPORT_HOTLINE',
  'SUPPORT_EMAIL',
  'COMPANY_NAME',
  'IOS_STORE_ID',
  'ANDROID_PACKAGE_NAME',
  'STORE_PAGE_URL',
  'APP_VARIANT',
  // "true" for an update over the air that nobody may put off
  'UPDATE_MANDATORY',
];

// A store build names its own service files and keys; the placeholders are enough wherever nothing is sent.
const googleServicesAndroid = env.GOOGLE_SERVICES_ANDROID ?? './native/placeholders/google-services.json';
const googleServicesIOS = env.GOOGLE_SERVICES_IOS ?? './native/placeholders/GoogleService-Info.plist';
const facebook = { appID: env.FACEBOOK_APP_ID ?? '0000000000000000', clientToken: env.FACEBOOK_CLIENT_TOKEN ?? 'placeholder' };
const googleUrlScheme = env.GOOGLE_IOS_URL_SCHEME ?? 'com.googleusercontent.apps.placeholder';
const webDomain = env.WEB_DOMAIN ?? 'velka.example';
// Links to these hosts open the app.
const linkHosts = [webDomain, `www.${webDomain}`, env.MARKETING_LINK_DOMAIN ?? `link.${webDomain}`];

// Only packages signed with the key of this certificate are installed, so there are no updates without it.
const certificate = './certs/certificate.pem';
const signedUpdates = env.UPDATES_URL &&
  existsSync(certificate) && {
    url: env.UPDATES_URL,
    codeSigningCertificate: certificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };

const whyLocation = 'Velka dùng vị trí của bạn để tìm việc làm ở gần.';
const pictures = name => `./src/assets/app/${name}.png`;

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Velka',
  slug: 'velka',
  version,
  scheme: 'zadiduvu',
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  icon: pictures('icon'),
  runtimeVersion: { policy: 'appVersion' },
  updates: { enabled: Boolean(signedUpdates), checkAutomatically: 'NEVER', fallbackToCacheTimeout: 0, ...signedUpdates },
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: pictures('favicon') },
  android: {
    package: env.ANDROID_PACKAGE_NAME ?? 'vn.velka.app',
    googleServicesFile: googleServicesAndroid,
    // Packages ask for these; the app uses nothing that needs them.
    blockedPermissions: ['android.permission.READ_PHONE_STATE', 'android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      foregroundImage: pictures('adaptive-icon'),
      monochromeImage: pictures('monochrome-icon'),
      backgroundColor: '#00A84A',
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: linkHosts.map(host => ({ scheme: 'https', host })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  ios: {
    bundleIdentifier: env.IOS_BUNDLE_ID ?? 'vn.velka.app',
    googleServicesFile: googleServicesIOS,
    usesAppleSignIn: true,
    userInterfaceStyle: 'light',
    associatedDomains: linkHosts.map(host => `applinks:${host}`),
    infoPlist: {
      CFBundleDevelopmentRegion: 'vi',
      ITSAppUsesNonExemptEncryption: false,
      NSPhotoLibraryUsageDescription: 'Velka cần truy cập ảnh để bạn chọn ảnh đại diện và tệp đính kèm.',
      NSCameraUsageDescription: 'Velka cần máy ảnh để bạn chụp ảnh đại diện và tệp đính kèm.',
      NSMicrophoneUsageDescription: 'Velka không ghi âm; hệ thống hỏi quyền này khi mở máy ảnh.',
      LSApplicationQueriesSchemes: ['itms-apps', 'mailto', 'tel', 'fbapi'],
      UIBackgroundModes: ['remote-notification', 'audio'],
    },
  },
  plugins: [
    './native/withOpenableLinks',
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ['expo-splash-screen', { image: pictures('splash-icon'), imageWidth: 160, backgroundColor: '#0F4A3A' }],
    // Before the push service, which takes its icon and colour from here.
    ['expo-notifications', { icon: pictures('notification-icon'), color: '#00B14F' }],
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleUrlScheme }],
    ['react-native-fbsdk-next', { ...facebook, displayName: 'Velka', scheme: `fb${facebook.appID}`, isAutoInitEnabled: true }],
    'expo-apple-authentication',
    ['expo-tracking-transparency', { userTrackingPermission: 'Velka dùng dữ liệu này để gợi ý việc làm phù hợp hơn với bạn.' }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: whyLocation,
        locationAlwaysAndWhenInUsePermission: whyLocation,
        locationAlwaysPermission: whyLocation,
      },
    ],
    // Without a key for iOS the map would be left out there.
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: env.GOOGLE_MAPS_KEY_ANDROID ?? 'placeholder',
        iosGoogleMapsApiKey: env.GOOGLE_MAPS_KEY_IOS ?? 'placeholder',
      },
    ],
    ['expo-audio', { recordAudioAndroid: false }],
    'expo-secure-store',
    '@sentry/react-native/expo',
  ],
  extra: Object.fromEntries(settings.map(name => [name, env[name]])),
};
