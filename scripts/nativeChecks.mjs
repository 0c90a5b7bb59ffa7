import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { stop } from './machine.mjs';
import { missingInCore } from './prebuilt.mjs';

/** Holds generated native projects against what would fail only on a user's phone, or in a store. `node scripts/nativeChecks.mjs FOLDER BUILD_NUMBER` */
const [folder, buildNumber] = process.argv.slice(2);
const read = path => readFileSync(join(folder, path), 'utf8');
const manifest = read('android/app/src/main/AndroidManifest.xml');
const gradle = read('android/app/build.gradle');
const plist = read('ios/Velka/Info.plist');
const project = read('ios/Velka.xcodeproj/project.pbxproj');

const problems = [];
const check = (isRight, problem) => isRight || problems.push(problem);

const asks = name => new RegExp(`<uses-permission android:name="[\\w.]+\\.${name}"(?![^>]*"remove")`).test(manifest);
for (const name of ['CAMERA', 'ACCESS_FINE_LOCATION'])
  check(asks(name), `Android refuses what needs the permission ${name}: it is not declared.`);
for (const name of ['AD_ID', 'READ_PHONE_STATE', 'SYSTEM_ALERT_WINDOW', 'RECORD_AUDIO', 'ACCESS_BACKGROUND_LOCATION'])
  check(!asks(name), `Android asks for ${name}, which nothing needs.`);
check(manifest.includes('android:allowBackup="false"'), "Android's backup copies what foreign libraries keep.");

const claims = [...manifest.matchAll(/android:host="www\.[^"]+"(?: android:(pathPrefix|pathPattern)="([^"]+)")?/g)];
const opensApp = path =>
  claims.some(([, kind, value = '']) =>
    kind === 'pathPattern' ? new RegExp(`^${value.replaceAll('\\\\', '\\')}$`).test(path) : path.startsWith(value),
  );
for (const path of ['/viec-lam/ke-toan/123.html', '/app-download/job-detail-7'])
  check(opensApp(path), `Links to ${path} do not open the app.`);
for (const path of ['/app-download', '/dieu-khoan-dich-vu'])
  check(!opensApp(path), `${path} leads back into the app instead of the browser.`);

check(
  /forceDarkAllowed"[^>]*>false</.test(read('android/app/src/main/res/values/styles.xml')),
  'Some Android phones turn the colours over at night.',
);

// React Native asks packages of that kind first, and the app's own web pages would no longer take the place of the library's.
const webPages = read('node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebViewPackage.java');
check(!webPages.includes('OnDemand'), 'Any web page gets the camera on Android once the app has it.');

check(gradle.includes(`versionCode ${buildNumber}\n`), 'Android does not take BUILD_NUMBER.');
check(new RegExp(`<key>CFBundleVersion</key>\\s*<string>${buildNumber}<`).test(plist), 'iOS does not take BUILD_NUMBER.');
check(!/sentry/i.test(gradle + project), 'Release builds upload symbols without the token for it, and fail.');

for (const name of ['Inter-Regular', 'Inter-SemiBold', 'Inter-Bold'])
  check(existsSync(join(folder, `android/app/src/main/assets/fonts/${name}.ttf`)), `Android lacks the font ${name}.`);
for (const file of ['Inter_400Regular.ttf', 'Inter_600SemiBold.ttf', 'Inter_700Bold.ttf'])
  check(plist.includes(file) && project.includes(`${file} in Resources`), `iOS lacks the font ${file}.`);

const texts = new Map([...plist.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>([^<]*)</g)].map(([, key, text]) => [key, text]));
for (const [key, text] of texts) check(/[ăâđêôơưà-ỹ]/i.test(text), `${key} is not in Vietnamese: "${text}"`);
for (const what of ['Camera', 'PhotoLibrary', 'PhotoLibraryAdd', 'LocationWhenInUse', 'UserTracking'])
  check(texts.has(`NS${what}UsageDescription`), `iOS ends the app when it asks: NS${what}UsageDescription is missing.`);

// Firebase and Google end an app whose file lacks these, the placeholder's too.
const service = read('ios/Velka/GoogleService-Info.plist');
check(/<key>API_KEY<\/key>\s*<string>A[\w-]{38}</.test(service), 'iOS ends the app at start: the API key for Firebase has no valid form.');
check(service.includes('<key>CLIENT_ID<'), 'Google sign-in ends the app on iOS: its file names no client.');
check(
  /"current_key": "A[\w-]{38}"/.test(read('android/app/google-services.json')),
  'The API key for Firebase on Android has no valid form.',
);

const packageAt = path => JSON.parse(read(`node_modules/${path}`));
check(
  packageAt('react-native/package.json').version === packageAt('expo/bundledNativeModules.json')['react-native'],
  'iOS ends the app at start: Expo has built its libraries for another version of React Native.',
);
const [missing] = missingInCore(join(folder, 'node_modules'));
check(!missing, `iOS ends the app at start: a built library does not fit the expo-modules-core that is installed (${missing}).`);

// Apple asks both of every SDWebImage that comes as a framework of its own, as in the built one.
check(
  JSON.parse(read('package.json')).expo?.autolinking?.ios?.buildFromSource?.includes('expo-image'),
  'The App Store refuses expo-image as Expo has built it: its SDWebImage has no privacy manifest and no signature.',
);

if (problems.length) stop(`The native projects are not fit for phones:\n- ${problems.join('\n- ')}`);
