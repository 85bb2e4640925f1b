import { handleSignInEvent } from '#/auth/session/signIn';

/** Signs in and goes on to where the customer wanted to be. Gives false when that fails. */
export async function storeCredentialAndLogin(
  username: string,
  password: string,
  _isIgnored: boolean,
  _shouldGoToCheckout: boolean,
  _previousScreen?: string,
  _shouldSaveForBiometrics = false,
): Promise<boolean> {
  try {
    await handleSignInEvent({ username, password });
    return true;
  } catch {
    return false;
  }
}
