/*
 * Stands in for the tracking question in a browser that acts as an iPhone. The answer lives in
 * local storage: a request first looks there, and only when nothing valid is found does it show a
 * dialog, whose buttons store the choice and settle the request.
 */
import { showAlert } from './alerts';
import { phoneSystem } from './os';
import { AuthorizationStatus } from './trackingStatus';

const STORAGE_KEY = 'trackingAnswer';

/**
 * The two values the dialog can store. Anything else found under the key counts as not yet
 * answered.
 */
const answers: string[] = [AuthorizationStatus.Authorized, AuthorizationStatus.Denied];

async function authorizationStatus(): Promise<AuthorizationStatus> {
  if (phoneSystem !== 'ios') return AuthorizationStatus.Unavailable;
  const stored = window.localStorage.getItem(STORAGE_KEY);
  return stored && answers.includes(stored) ? (stored as AuthorizationStatus) : AuthorizationStatus.NotDetermined;
}

/** A browser that acts as an iPhone asks like one, and remembers the answer. */
export const AppTrackingTransparency = {
  authorizationStatus,

  async requestTrackingAuthorization(): Promise<AuthorizationStatus> {
    const status = await authorizationStatus();
    if (status !== AuthorizationStatus.NotDetermined) return status;
    // Stays pending until one of the two buttons is pressed.
    return new Promise((resolve) => {
      // Stores the answer before resolving, so whoever awaited it already reads the same status.
      const answer = (given: AuthorizationStatus) => () => {
        window.localStorage.setItem(STORAGE_KEY, given);
        resolve(given);
      };
      showAlert('Allow “Q&F” to track your activity across other companies’ apps and websites?', '', [
        { text: 'Ask App Not to Track', onPress: answer(AuthorizationStatus.Denied) },
        { text: 'Allow', onPress: answer(AuthorizationStatus.Authorized) },
      ]);
    });
  },
};
