import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { version } from '../package.json';

// Packages write most of the phone projects, and each of their versions may do it in another way. This must be true in the
// end, whoever wrote it. It takes the settings for which the projects were made.

const read = (file: string) => readFileSync(file, 'utf8');
const info = read('ios/QF/Info.plist');
const appDelegate = read('ios/QF/AppDelegate.swift');
const manifest = read('android/app/src/main/AndroidManifest.xml');

/** The build adds what the packages' own manifests say, but for the permissions that ours takes away. */
const packageManifests = Object.keys(JSON.parse(read('package-lock.json')).packages)
  .map((folder) => `${folder}/android/src/main/AndroidManifest.xml`)
  .filter(existsSync);
const blocked = [...manifest.matchAll(/name="(\S+)" tools:node="remove"/g)].map(([, name = '']) => name);
const merged = blocked.reduce((text, name) => text.replaceAll(name, ''), manifest + packageManifests.map(read).join());

const siteHost = new URL(process.env.EXPO_PUBLIC_ATG_WEB_BASE_URL ?? '').hostname;

/** What the pattern finds in the text has to be just this. */
function hold(what: string, text: string, pattern: RegExp, ...expected: string[]) {
  const found = [...text.matchAll(pattern)].map(([, part = '']) => part);
  const faults = [
    ...found.filter((one) => !expected.includes(one)).map((one) => `unexpected ${one}`),
    ...expected.filter((one) => !found.includes(one)).map((one) => `missing ${one}`),
  ];
  for (const fault of new Set(faults)) console.error(`✗ ${what}: ${fault}`);
  if (faults.length > 0) process.exitCode = 1;
}

hold('iOS, version', info, /<key>CFBundleShortVersionString<\/key>\s*<string>(.*)</g, version);
hold('Android, version', read('android/app/build.gradle'), /versionName "(.*)"/g, version);

// Without these the app ends at its start.
hold('iOS, scene', info, /<key>UISceneDelegateClassName<\/key>\s*<string>.*\W(\w+)</g, 'SceneDelegate');
hold('iOS, scene delegate', read('ios/QF/SceneDelegate.swift'), /class SceneDelegate: (\w+)/g, 'ExpoAppSceneDelegate');
hold('iOS, app delegate', appDelegate, /class AppDelegate.*\W(\w+) {/g, 'ExpoReactNativeFactoryProvider');

// Expo's plugin stops every Android build when one of our modules has none.
const moduleBuilds = readdirSync('modules').map((name) => `modules/${name}/android/build.gradle`);
for (const file of moduleBuilds.filter(existsSync)) hold(file, read(file), /^(version) = /gm, 'version');

// An iPhone ends an app that asks without a reason, and the reasons that packages bring along say nothing. For some
// questions, the App Store wants a reason as soon as the code of a package could ask.
const questions =
  'Calendars CalendarsFullAccess Camera Contacts FaceID LocationWhenInUse Microphone PhotoLibrary PhotoLibraryAdd ' +
  'Reminders RemindersFullAccess UserTracking';
hold('iOS, permissions', info, /<key>NS(\w+)UsageDescription</g, ...questions.split(' '));
hold('iOS, reason for a permission', info, /<string>(.*\$\(PRODUCT_NAME\) .*)</g);
// Motion is one of them, so the code that reads it stays out. It can, where its package is built from source.
hold('iOS, motion', read('ios/Podfile.properties.json'), /motionActivityEnabled": "(.*?)"/g, 'false');
hold('iOS, built from source', read('package.json'), /"buildFromSource": \[\s*"(.*?)"/g, 'expo-location');

const permissions =
  'ACCESS_COARSE_LOCATION ACCESS_NETWORK_STATE ACCESS_WIFI_STATE CAMERA INTERNET READ_CALENDAR USE_BIOMETRIC ' +
  'USE_FINGERPRINT VIBRATE WRITE_CALENDAR';
hold(
  'Android, permissions',
  merged,
  /<uses-permission[^>]*?name="(?:android\.permission\.)?([\w.]+)"/g,
  ...permissions.split(' '),
);
// A library of Google's asks for it, and Google Play refuses that to an app which is said there to read no such number.
hold('Android, advertising number', manifest, /(AD_ID)" tools:node="remove"/g, 'AD_ID');

hold('Android, backups', manifest, /allowBackup="(.*?)"/g, 'false');
hold('Android, move to another phone', manifest, /dataExtractionRules="(.*?)"/g, '@xml/data_extraction_rules');
hold('iOS, unencrypted traffic', info, /<key>NSAllowsArbitraryLoads<\/key>\s*<(\w+)/g, 'false');
hold('Android, unencrypted traffic', merged, /(usesCleartextTraffic="true"|networkSecurityConfig)/g);

const entitlements = read('ios/QF/QF.entitlements');
hold('iOS, links', entitlements, /<string>applinks:(.*)</g, siteHost);
hold('iOS, passwords', entitlements, /<string>webcredentials:(.*)</g, siteHost);
hold('Android, links', manifest, /scheme="https" android:host="(.*?)"/g, siteHost);
const mainActivity = read('android/app/src/main/java/com/quillfield/zarer/MainActivity.kt');
hold('Android, a link once', mainActivity, /(data = null|setIntent)\b/g, 'data = null', 'setIntent');

hold('iOS, from left to right', info, /<key>ExpoLocalization_supportsRTL<\/key>\s*<(\w+)/g, 'false');
hold('Android, from left to right', manifest, /supportsRtl="(.*?)"/g, 'false');

hold('iOS, source map', read('ios/.xcode.env'), /^export (SOURCEMAP_FILE)=/gm, 'SOURCEMAP_FILE');
