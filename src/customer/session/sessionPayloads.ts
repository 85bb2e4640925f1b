import type { AtgProfile } from '#/customer/account/atgProfile';

/** What a sign-in brought. The backend's spelling of `obtailed` is everybody's. */
export type LoggedInPayload = {
  /** Digest of user name and password. It stays in memory. */
  hash: string;
  /** Milliseconds since 1970. */
  obtailed: number;
  nodeJs: { authorization: string; nodeProfile: NodeJsProfile; justRegistered: boolean };
  atg: { atgAccount: AtgProfile };
  notifications: { notifications: unknown };
  /** What the sign-in has to say about the cart, in which a guest's and the customer's have met. */
  cartWarningMessage?: string;
};

/** The customer's profile at the configuration and profile backend. */
export type NodeJsProfile = { cafeEnabled: boolean };

/** What a guest session brought. */
export type GuestPayload = {
  /** Milliseconds since 1970. */
  obtained: number;
  atg: { pId: string };
};

/** Set when a session could not be opened although nobody refused it: the backend was away or out of order. */
type Unanswered = { isUnanswered?: boolean };

export type SignInResult =
  { success: true; loggedInPayload: LoggedInPayload } | ({ success: false; loggedInPayload?: undefined } & Unanswered);

export type GuestSessionResult =
  | { succes: true /** Null when a customer is signed in instead. */; result: GuestPayload | null }
  | ({ succes: false; result: null } & Unanswered);
