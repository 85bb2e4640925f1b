import { jwtDecode } from 'jwt-decode';
import { type LoginCredentials, session } from '#/core/ports';

let failedSignIns = 0;

/** The backend has said no to these. Trying them again with every call would lock the account. */
let refusedCredentials: LoginCredentials | undefined;

const areRefused = ({ username, password }: LoginCredentials) =>
  username === refusedCredentials?.username && password === refusedCredentials.password;

const isRefusal = (error: unknown) => error instanceof Error && 'isUnanswered' in error && !error.isUnanswered;

/** How many automatic sign-ins have failed so far. A call notes it when it is made, see `checkJwtExpiration`. */
export const countFailedSignIns = () => failedSignIns;

/** When a token ends, in milliseconds since 1970; null when it doesn't say. */
export function getJWTExpiration(token: string) {
  try {
    const { exp } = jwtDecode(token);
    return exp === undefined ? null : exp * 1000;
  } catch {
    return null;
  }
}

/** A token whose end can't be read counts as good: the gateway refuses it if it must. */
function isGood(token: string | null) {
  if (!token) return false;
  const expiration = getJWTExpiration(token);
  return expiration === null || expiration >= Date.now();
}

/**
 * Renews the gateway's token when it is missing or has expired. Raises "DID NOT LOGIN" when the customer can't be
 * signed in again; so do, without a try of their own, the calls that were made before that, and after a refusal all
 * calls until somebody has signed in.
 */
export async function checkJwtExpiration(failuresBefore = failedSignIns) {
  const { atgUserSession, doesDeviceHaveCredentials, atgFetchGuestSession } = session();
  if (isGood(await atgUserSession.get())) {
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
    if (isRefusal(error)) refusedCredentials = credentials;
    throw error;
  }
}
