export const isIos = process.env.EXPO_OS === 'ios';

/** How many pixels stand side by side in one of the app's points. */
export const density = isIos ? 3 : 2.625;

/** What the phone asks its customer before it lets the app near something. */
export type Subject = 'calendar' | 'camera' | 'location' | 'push' | 'tracking';

const newPhone = () => ({
  /** The link by which the app is opened. */
  link: null as string | null,
  /** Where the app is: in front, behind a question of an iPhone's, or out of sight. */
  place: 'active' as 'active' | 'inactive' | 'background',
  /** What it has opened besides itself: addresses, and forms of the phone's own by their names. */
  opened: [] as string[],
  /** By its number for developers; an iPhone has none. */
  androidVersion: 35,
  isOffline: false,
  hasFaceOrFinger: false,
  /** After several wrong faces or fingers. */
  isFaceOrFingerLocked: false,

  hasScreenReader: false,
  /** All that the screen reader has been told to say, or to go on at. */
  said: '',

  /** What the customer has answered to the phone's questions. */
  answers: {} as { [subject in Subject]?: 'granted' | 'denied' },
  /** What they will answer. */
  isAgreeable: true,
  /** All questions that they have seen, in their order. */
  asked: [] as (Subject | 'location settings')[],

  isLocationOn: true,
  /** How long it takes to find out where it is. */
  locatingMs: 0,
  /** When it last did, by its own clock. */
  locatedAt: null as number | null,

  /** Some phones' keystores refuse, for good or for a moment. */
  canReadSecrets: true,
  canWriteSecrets: true,
  /** Set it when a web page has left some: the app may clear them. */
  hasWebCookies: false,
});

/** What the phone is like, and what has become of it. */
export const phone = newPhone();
export const renewPhone = () => Object.assign(phone, newPhone());

export const network = () => {
  const isConnected = !phone.isOffline;
  // An iPhone doesn't know what lies behind its connection.
  const reach = isIos ? {} : { isInternetReachable: isConnected };
  return { type: isConnected ? 'wifi' : 'none', isConnected, ...reach, details: {} };
};

declare global {
  var __rctDeviceEventEmitter: { emit(event: string, facts: unknown): void } | undefined;
}

/** Tells the running app what has happened. */
export const tell = (event: string, facts?: unknown) => globalThis.__rctDeviceEventEmitter?.emit(event, facts);
