import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { phoneSystem } from './os';

/** Facts about the phone and the installed app. */
export type DeviceFacts = {
  platform: 'ios' | 'android';
  /** The system version on iOS, the API level on Android. */
  platformVersion: string;
  systemVersion: string;
  apiLevel: number | null;
  nativeVersion: string;
  nativeBuildNumber: string;
  applicationName: string;
  bundleId: string;
  /** The model's own id, such as "iPhone15,2". */
  deviceId: string;
  modelName: string | null;
  /** The name that its owner gave the phone: never write it anywhere in clear. */
  deviceName: string;
  isEmulator: boolean;
  isTablet: boolean;
  /** Whether a notch or a camera cuts into the top of the screen. */
  hasNotch: boolean;
  locale: string;
};

const PLAIN_STATUS_BAR_HEIGHT = 24;

export const device: DeviceFacts = {
  platform: phoneSystem,
  platformVersion: String(Platform.Version),
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel,
  nativeVersion: Application.nativeApplicationVersion ?? '',
  nativeBuildNumber: Application.nativeBuildVersion ?? '',
  applicationName: Application.applicationName ?? '',
  bundleId: Application.applicationId ?? '',
  deviceId: Device.modelId ?? Device.modelName ?? '',
  modelName: Device.modelName,
  deviceName: Device.deviceName ?? '',
  isEmulator: !Device.isDevice,
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  hasNotch: (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR_HEIGHT,
  get locale() {
    return getLocales()[0]?.languageTag ?? '';
  },
};
