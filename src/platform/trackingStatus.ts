/** Whether the app may follow its customer across other companies' apps. */
export const AuthorizationStatus = {
  NotDetermined: 'AuthorizationStatusNotDetermined',
  Restricted: 'AuthorizationStatusRestricted',
  Denied: 'AuthorizationStatusDenied',
  Authorized: 'AuthorizationStatusAuthorized',
  /** The phone has no such question, or can't say. */
  Unavailable: 'AuthorizationStatusUnavailable',
} as const;
export type AuthorizationStatus = (typeof AuthorizationStatus)[keyof typeof AuthorizationStatus];
