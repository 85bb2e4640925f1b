import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from '#/platform/device';
import { phoneSystem } from '#/platform/os';

export const IOS_PORTRAIT_HEADER_HEIGHT = 44;
export const IOS_LANDSCAPE_HEADER_HEIGHT = 32;
export const ANDROID_HEADER_HEIGHT = 56;

const ISLAND_ROOM = 48;
const PLAIN_STATUS_BAR_HEIGHT = 20;
const LAST_MODEL_WITHOUT_ISLAND = 14;

/** Whether this is an iPhone with a dynamic island, which reaches further down than a notch. */
export function shouldUseSafeView() {
  const [, model = ''] = /^iPhone(\d+)/.exec(device.deviceId) ?? [];
  return device.modelName?.split(' ')[0] === 'iPhone' && Number(model) > LAST_MODEL_WITHOUT_ISLAND;
}

type WindowSize = { height: number; width: number };

/** How high a header is, the phone's status bar above it included. Without values, in the window as it stands now. */
export function getHeaderHeight(
  statusBarHeight = initialWindowMetrics?.insets.top ?? 0,
  { height, width }: WindowSize = Dimensions.get('window'),
) {
  if (phoneSystem !== 'ios') return ANDROID_HEADER_HEIGHT + statusBarHeight;
  if (height <= width) return IOS_LANDSCAPE_HEADER_HEIGHT + statusBarHeight;
  return shouldUseSafeView()
    ? IOS_PORTRAIT_HEADER_HEIGHT + ISLAND_ROOM + Math.min(statusBarHeight, PLAIN_STATUS_BAR_HEIGHT)
    : IOS_PORTRAIT_HEADER_HEIGHT + 12 + statusBarHeight;
}

/** How far below the window's top edge an iPhone's header begins. */
export const getIosTopPadding = (statusBarHeight: number) =>
  Math.min(statusBarHeight, shouldUseSafeView() ? ISLAND_ROOM : 40);
