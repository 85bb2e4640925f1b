import { version } from '../../package.json';
import type { DeviceFacts } from './device';
import { phoneSystem } from './os';

export type { DeviceFacts };

const SMALLEST_TABLET_WIDTH = 600;

/** A browser answers as a current device of the chosen system: a tablet in a large window, else a phone without a notch. */
export const device: DeviceFacts = {
  platform: phoneSystem,
  platformVersion: phoneSystem === 'ios' ? '18.5' : '35',
  systemVersion: phoneSystem === 'ios' ? '18.5' : '15',
  apiLevel: phoneSystem === 'ios' ? null : 35,
  nativeVersion: version,
  nativeBuildNumber: '1',
  applicationName: 'Q&F',
  bundleId: 'com.quillfield.zarer',
  deviceId: 'browser',
  modelName: null,
  deviceName: 'browser',
  isEmulator: true,
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= SMALLEST_TABLET_WIDTH,
  hasNotch: false,
  locale: navigator.language,
};
