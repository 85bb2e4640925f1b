export const isIos = process.env.EXPO_OS === 'ios';

const asNew = {
  /** The link by which the app is opened. */
  link: null as string | null,
  /** Where the app is: in front, behind a question of the system's (an iPhone's word alone), or out of sight. */
  place: 'active' as 'active' | 'inactive' | 'background',
  /** How far its clock is ahead of ours. */
  aheadMs: 0,
  isOffline: false,
  hasFaceOrFinger: false,
  isTrackingAllowed: false,
  /** Whether the Back button has led out of the app. */
  isLeft: false,
};

/** What has become of the phone. */
export const phone = { ...asNew };
export const renewPhone = () => Object.assign(phone, asNew);

export const network = () => {
  const isConnected = !phone.isOffline;
  return { type: isConnected ? 'wifi' : 'none', isConnected, isInternetReachable: isConnected, details: {} };
};

declare global {
  var __rctDeviceEventEmitter: { emit(event: string, facts: unknown): void } | undefined;
}

/** Tells the running app what has happened. */
export const tell = (event: string, facts?: unknown) => globalThis.__rctDeviceEventEmitter?.emit(event, facts);
