/**
 * What a floor needs of those above it: sign-in, navigation and debug mode. The shell plugs them in when the app
 * starts; this file imports nothing, so nobody waits for anybody while the code loads.
 */

export type LoginCredentials = { username: string; password: string };

/** One text of the phone's secure store. Reading never fails: what can't be read is null. */
export type StoredText = { get(): Promise<string | null>; set(text: string): Promise<void>; clear(): Promise<void> };

/** Set when a session could not be opened because nobody answered. Only a refusal may cost the customer stored data. */
type Unanswered = { isUnanswered?: boolean };

export type SessionPort = {
  waitIfAppLaunchInProgress(): Promise<void>;
  waitIfLoginInProgress(): Promise<void>;
  /**
   * The same for a request that belongs to the session: the next one waits until the function that this gives is called, most
   * of all where the request changes something.
   */
  holdSession(isChange: boolean): Promise<() => void>;

  doesDeviceHaveCredentials(): Promise<boolean>;
  getCredentialsFromDevice(): Promise<LoginCredentials>;
  /** Signs in again; when a sign-in is under way already, its outcome counts. */
  loginAnewOrRestoreLogin(credentials: LoginCredentials): Promise<{ success: boolean } & Unanswered>;
  /** Raises "DID NOT LOGIN" when the sign-in fails; returns at once when another one is under way. */
  sendSignInRequest(credentials: LoginCredentials): Promise<unknown>;
  atgFetchGuestSession(clearCart?: boolean): Promise<{ succes: boolean } & Unanswered>;
  /** Forgets the customer, on the device and in memory, and starts anew at the sign-in screen. */
  startAnew(): Promise<void>;

  atgUserSession: StoredText;
  /** When the session came that is open now, in milliseconds since 1970 by the phone's clock. */
  sessionCameAt(): number | null;
  atgPidSession: StoredText;
  atgUserIdSession: StoredText;
  /** The user name of the stored credentials, or null. */
  storedUserName(): Promise<string | null>;
  /** The commerce cookies: read as one header text, written as single cookie texts that join those already there. */
  atgCookies: { get(): Promise<string | null>; set(cookies: string[]): Promise<void> };
  decodeCookieStringIntoCookieStrings(text: string): string[];
};

export type NavigationPort = {
  navigate(routeName: string): void;
  /** Opens a link of the web store on the screen that shows the same, and any other as a web page. */
  openLink(address: string): void;
  /** Takes the customer home from checkout; false when they are elsewhere. */
  leaveCheckout(): boolean;
  /** The device's public internet address, once it is known. */
  getPublicIpAddress(): string | undefined;
};

type DebugPort = {
  /** Whether a typed text begins with the testers' access code. It then switches debug mode and is good for nothing else. */
  checkForDebugModeCodes(text: string): boolean;
  /** Prepares a mail to the app's support, with the end of the log. */
  sendMailLogs(): Promise<void>;
};

type Ports = { session: SessionPort; navigation: NavigationPort; debug: DebugPort };

const plugged: Partial<Ports> = {};

export function plugIn(ports: Partial<Ports>) {
  Object.assign(plugged, ports);
}

function required<Name extends keyof Ports>(name: Name): Ports[Name] {
  const port = plugged[name];
  if (!port) throw new Error(`Nothing is plugged into the ${name} port yet`);
  return port;
}

export const session = () => required('session');
export const navigation = () => required('navigation');
export const debug = () => required('debug');
