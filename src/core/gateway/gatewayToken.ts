import { jwtDecode } from 'jwt-decode';
import { session } from '#/core/ports';

let failedSignIns = 0;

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
 * signed in again; so do, without a try of their own, the calls that were made before that: several wrong passwords
 * in a row would lock the account.
 */
export async function checkJwtExpiration(failuresBefore = failedSignIns) {
  const { atgUserSession, doesDeviceHaveCredentials, atgFetchGuestSession } = session();
  if (isGood(await atgUserSession.get())) return;

  if (!(await doesDeviceHaveCredentials())) {
    await atgFetchGuestSession(false);
    return;
  }
  if (failedSignIns > failuresBefore) throw new Error('DID NOT LOGIN');
  try {
    await session().sendSignInRequest(await session().getCredentialsFromDevice());
  } catch (error) {
    failedSignIns += 1;
    throw error;
  }
}
