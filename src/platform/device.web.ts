import { version } from '../../package.json';
import type { DeviceFacts } from './device';
import { phoneSystem } from './os';

export type { DeviceFacts };

/** A browser answers as a current phone of the chosen system. */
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
  isTablet: false,
  locale: navigator.language,
};
