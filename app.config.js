const { existsSync } = require('node:fs');
const { fontFiles } = require('./native/fonts');
const { problemsOf } = require('./native/storeBuild');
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

// A build for a store says so, and stops here rather than reach users with a setting that is missing.
const problems = env.STORE_BUILD ? problemsOf(env.STORE_BUILD, env) : [];
if (problems.length) throw new Error(`This build is not ready for the store:\n- ${problems.join('\n- ')}`);

// Elsewhere placeholders do: the app starts with them, but pushes, maps and sign-ins by others do not work.
const googleServicesAndroid = env.GOOGLE_SERVICES_ANDROID ?? './native/placeholders/google-services.json';
const googleServicesIOS = env.GOOGLE_SERVICES_IOS ?? './native/placeholders/GoogleService-Info.plist';
const facebook = { appID: env.FACEBOOK_APP_ID ?? '0000000000000000', clientToken: env.FACEBOOK_CLIENT_TOKEN ?? 'placeholder' };
const buildNumber = env.BUILD_NUMBER ?? '1';
const symbols = env.SENTRY_AUTH_TOKEN && { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT };

// Links to these hosts open the app: of the web site only the pages that the app can show (`parseUrl`). Android would otherwise
// lead the app's own way out to the browser, such as the page of the store, back into the app.
const webDomain = env.WEB_DOMAIN ?? 'velka.example';
const webSite = `www.${webDomain}`;
const marketingHost = env.MARKETING_LINK_DOMAIN ?? `link.${webDomain}`;
const words = ['job-detail', 'create-cv', 'featured-company-list', 'employer-view-cv', 'employer-search-cv'];
const pages = [
  ...['/viec-lam/.*/.*\\\\.html', '/cong-ty/.*/.*\\\\.html'].map(pathPattern => ({ pathPattern })),
  ...['/brand/', '/app-download/', ...words.map(word => `/${word}`)].map(pathPrefix => ({ pathPrefix })),
];
const opensApp = data => ({ action: 'VIEW', autoVerify: true, data, category: ['BROWSABLE', 'DEFAULT'] });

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
    versionCode: Number(buildNumber),
    googleServicesFile: googleServicesAndroid,
    // The app's own record stays on the phone; a backup would hold only what foreign libraries keep.
    allowBackup: false,
    permissions: ['android.permission.CAMERA'],
    // Packages ask for these; the app uses nothing that needs them.
    blockedPermissions: [
      'android.permission.READ_PHONE_STATE',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    adaptiveIcon: {
      foregroundImage: pictures('adaptive-icon'),
      monochromeImage: pictures('monochrome-icon'),
      backgroundColor: '#00A84A',
    },
    intentFilters: [
      opensApp(pages.map(page => ({ scheme: 'https', host: webSite, ...page }))),
      opensApp([{ scheme: 'https', host: marketingHost }]),
    ],
  },
  ios: {
    bundleIdentifier: env.IOS_BUNDLE_ID ?? 'vn.velka.app',
    buildNumber,
    googleServicesFile: googleServicesIOS,
    usesAppleSignIn: true,
    userInterfaceStyle: 'light',
    // Without the last, iPhones neither suggest nor keep a password for the app, nor offer the one of the web site.
    associatedDomains: [...[webSite, marketingHost].map(host => `applinks:${host}`), `webcredentials:${webSite}`],
    infoPlist: {
      CFBundleDevelopmentRegion: 'vi',
      ITSAppUsesNonExemptEncryption: false,
      NSPhotoLibraryUsageDescription: 'Velka cần truy cập ảnh để bạn chọn ảnh đại diện và tệp đính kèm.',
      NSPhotoLibraryAddUsageDescription: 'Velka lưu ảnh bạn chọn vào thư viện ảnh.',
      NSCameraUsageDescription: 'Velka cần máy ảnh để bạn chụp ảnh đại diện và tệp đính kèm.',
      NSMicrophoneUsageDescription: 'Velka không ghi âm; hệ thống hỏi quyền này khi mở máy ảnh.',
      LSApplicationQueriesSchemes: ['itms-apps', 'mailto', 'tel', 'fbapi'],
      // Not for silent pushes: a launch behind, where the system tells no sizes of the window, would end in an empty screen.
      UIBackgroundModes: ['audio'],
    },
  },
  plugins: [
    './native/withAndroidParts',
    './native/withIosParts',
    ['expo-font', { ios: { fonts: [...new Set(Object.values(fontFiles))] } }],
    // React's headers are no module, which a framework would need. Expo sees to the other libraries, but not to those named here.
    [
      'expo-build-properties',
      { ios: { useFrameworks: 'static', forceStaticLinking: ['react-native-maps', 'RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'] } },
    ],
    ['expo-splash-screen', { image: pictures('splash-icon'), imageWidth: 160, backgroundColor: '#0F4A3A' }],
    // Before the push service, which takes its icon and colour from here.
    ['expo-notifications', { icon: pictures('notification-icon'), color: '#00B14F' }],
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
    '@react-native-google-signin/google-signin',
    ['react-native-fbsdk-next', { ...facebook, displayName: 'Velka', scheme: `fb${facebook.appID}`, isAutoInitEnabled: true }],
    'expo-apple-authentication',
    ['expo-tracking-transparency', { userTrackingPermission: 'Velka dùng dữ liệu này để gợi ý việc làm phù hợp hơn với bạn.' }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: whyLocation,
        locationAlwaysAndWhenInUsePermission: whyLocation,
        locationAlwaysPermission: whyLocation,
        motionUsagePermission: 'Velka không theo dõi vận động của bạn.',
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
    ['expo-secure-store', { faceIDPermission: false }],
    // Uploads the symbols of crashes with every release build, which would fail without its token.
    ...(symbols ? [['@sentry/react-native/expo', symbols]] : []),
  ],
  extra: Object.fromEntries(settings.map(name => [name, env[name]])),
};
