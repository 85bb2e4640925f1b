import { jwtDecode } from 'jwt-decode';
import { resetApp } from '#/core/http/gatewaySession';
import { type LoginCredentials, session } from '#/core/ports';

let failedSignIns = 0;

/** The backend has said no to these. Trying them again with every call would lock the account. */
let refusedCredentials: LoginCredentials | undefined;

const areRefused = ({ username, password }: LoginCredentials) =>
  username === refusedCredentials?.username && password === refusedCredentials.password;

const isRefusal = (error: unknown) => error instanceof Error && 'isUnanswered' in error && !error.isUnanswered;

/** How many automatic sign-ins have failed so far. A call notes it when it is made, see `checkJwtExpiration`. */
export const countFailedSignIns = () => failedSignIns;

/** When a token was issued and when it ends, in seconds since 1970 by the gateway's clock. */
function timesIn(token: string): { iat?: number; exp?: number } {
  try {
    return jwtDecode(token);
  } catch {
    return {};
  }
}

/**
 * Whether a token may still be used. The phone's clock may be hours off, so its life counts from when it came. One that
 * doesn't tell how long it lives counts as good: the gateway refuses it if it must.
 */
function isGood(token: string | null) {
  if (!token) return false;
  const { iat, exp } = timesIn(token);
  if (exp === undefined) return true;
  const cameAt = session().sessionCameAt() ?? Date.now();
  const lifeMs = exp * 1000 - (iat === undefined ? cameAt : iat * 1000);
  return lifeMs <= 0 || Date.now() < cameAt + lifeMs;
}

/**
 * Renews the gateway's token when it is missing or has expired. Raises "DID NOT LOGIN" when the customer can't be
 * signed in again; so do, without a try of their own, the calls that were made before that, and after a refusal all
 * calls until somebody has signed in. A refusal also leads the customer to the sign-in screen.
 */
export async function checkJwtExpiration(failuresBefore = failedSignIns) {
  const { atgUserSession, doesDeviceHaveCredentials, atgFetchGuestSession, waitIfAppLaunchInProgress } = session();
  const isUsable = async () => isGood(await atgUserSession.get());
  // The launch is about to bring one.
  if (!(await isUsable())) await waitIfAppLaunchInProgress();
  if (await isUsable()) {
    refusedCredentials = undefined;
    return;
  }
  if (!(await doesDeviceHaveCredentials())) {
    await atgFetchGuestSession(false);
    return;
  }
  const credentials = await session().getCredentialsFromDevice();
  if (failedSignIns > failuresBefore || areRefused(credentials)) throw new Error('DID NOT LOGIN');
  try {
    await session().sendSignInRequest(credentials);
  } catch (error) {
    failedSignIns += 1;
    if (isRefusal(error)) {
      refusedCredentials = credentials;
      resetApp();
    }
    throw error;
  }
}
