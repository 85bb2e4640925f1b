import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

/** The settings that `.env.example` lists without a `#` in front: a production build can't do without them. */
const requiredSettings = readFileSync(`${__dirname}/.env.example`, 'utf8').match(/^EXPO_PUBLIC_\w+(?==)/gm) ?? [];

if (process.env.EXPO_PUBLIC_ENVIRONMENT === 'production') {
  const missing = requiredSettings.filter((name) => !process.env[name]);
  if (missing.length > 0) {
    throw new Error(`A production build needs these settings (see .env.example): ${missing.join(', ')}`);
  }
}

/** Links to these pages of the web store open the app. */
const linkedPages = ['/b/', '/w/', '/s/'];
const siteHost = new URL(process.env.EXPO_PUBLIC_ATG_WEB_BASE_URL || 'https://www.quillfield.example').hostname;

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
    supportsTablet: true,
    associatedDomains: [`applinks:${siteHost}`],
    infoPlist: {
      LSApplicationQueriesSchemes: ['itms-apps'],
      NSUserTrackingUsageDescription:
        'Your answer decides whether pages of our website that open in the app may use cookies.',
    },
  },
  android: {
    package: 'com.quillfield.zarer',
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
  plugins: [
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Your location leads you to the nearest store that has what you are looking for.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'The camera reads the barcode of a book, so that you need not type its number.',
        microphonePermission: false,
        recordAudioAndroid: false,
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
