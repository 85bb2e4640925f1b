import { readdirSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { linkedPages } from './config/linkedPages';
import { privacyManifest } from './config/privacyManifest';
import { refuseMissingSettings } from './config/requiredSettings';
import { version } from './package.json';

refuseMissingSettings();

/** Phone stores take each number once only, and rising. */
const buildNumber = process.env.BUILD_NUMBER || '1';

const siteHost = new URL(process.env.EXPO_PUBLIC_ATG_WEB_BASE_URL || 'https://www.quillfield.example').hostname;

/** For videos that a web page takes in. Two packages take the permission away unless they have the reason, too. */
const microphonePermission = 'A video that you take for one of our web pages comes with its sound.';

/** The App Store asks at each upload when the build doesn't say. */
const usesNonExemptEncryption = process.env.IOS_USES_NON_EXEMPT_ENCRYPTION;

const config: ExpoConfig = {
  name: 'Q&F',
  slug: 'zarer',
  version,
  scheme: 'zarer',
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.quillfield.zarer',
    buildNumber,
    appleTeamId: process.env.IOS_TEAM_ID,
    ...(usesNonExemptEncryption && { config: { usesNonExemptEncryption: usesNonExemptEncryption === 'true' } }),
    privacyManifests: privacyManifest,
    supportsTablet: true,
    // Links of the site open the app, and the customer's password for the site fills in its form.
    associatedDomains: [`applinks:${siteHost}`, `webcredentials:${siteHost}`],
    infoPlist: {
      LSApplicationQueriesSchemes: ['itms-apps', 'maps'],
      // The calendar's form asks for them, and a web page's menu on a picture.
      NSContactsUsageDescription: 'Your contacts help you to invite somebody to an event in your calendar.',
      NSPhotoLibraryAddUsageDescription: 'Pictures from our web pages go into your photos when you save them.',
      NSUserTrackingUsageDescription:
        'Your answer decides whether pages of our website that open in the app may use cookies.',
    },
  },
  android: {
    package: 'com.quillfield.zarer',
    versionCode: Number(buildNumber),
    // Expo's template and some packages ask for more than the app uses.
    blockedPermissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.RECORD_AUDIO',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    // A restored phone would have the stored state, but not the sign-in that belongs to it.
    allowBackup: false,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkedPages.map((pathPrefix) => ({ scheme: 'https', host: siteHost, pathPrefix })),
      },
    ],
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptiveIcon.png',
      monochromeImage: './assets/app/monochromeIcon.png',
      backgroundColor: '#346250',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  extra: { hasAndroidMap: Boolean(process.env.ANDROID_MAPS_KEY) },
  plugins: [
    './config/android/plugin',
    './config/ios/plugin',
    ['expo-font', { fonts: readdirSync(`${__dirname}/assets/fonts`).map((name) => `./assets/fonts/${name}`) }],
    ['expo-local-authentication', { faceIDPermission: 'Use Face ID to sign in to Q&F.' }],
    // Its texts are English on every phone.
    ['expo-localization', { supportsRTL: false }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Your location leads you to the nearest store that has what you are looking for.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
        isIosReducedAccuracyByDefault: true,
      },
    ],
    [
      'expo-calendar',
      {
        calendarPermission: 'Events in our stores go into your calendar when you add them.',
        // Nobody is asked, but the App Store sees that the package's code could.
        remindersPermission: 'Your reminders are yours alone: Q&F neither reads nor changes them.',
      },
    ],
    // biome-ignore lint/suspicious/noTemplateCurlyInString: the Android build puts its key there
    ['react-native-maps', { androidGoogleMapsApiKey: '${mapsKey}' }],
    [
      'expo-camera',
      {
        cameraPermission: 'The camera reads the barcode of a book, so that you need not type its number.',
        microphonePermission,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Other readers see the photo that you choose for your profile.',
        microphonePermission,
      },
    ],
    [
      'expo-splash-screen',
      {
        // Looks like the loading view that follows it.
        backgroundColor: '#353535',
        image: './assets/app/splash.png',
        imageWidth: 355,
        // Android shows a round icon of its own size.
        android: { image: './assets/app/splashIcon.png', imageWidth: 288 },
      },
    ],
  ],
  experiments: { reactCompiler: true },
};

export default config;
