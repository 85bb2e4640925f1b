import { onCustomerLeaving } from '#/core/customer';
import { sha256Hex } from '#/core/digest';
import type { LoginCredentials } from '#/core/ports';
import { BiometricsCredentialStore, LoginCredentialStore } from '#/customer/storage/accessors';

export const INITIAL_CREDENTIALS: LoginCredentials = { username: '', password: '' };

export const saveCredentialsToDevice = (credentials: LoginCredentials) => LoginCredentialStore.set(credentials);
export const getCredentialsFromDevice = async () => (await LoginCredentialStore.get()) ?? INITIAL_CREDENTIALS;
export const doesDeviceHaveCredentials = async () => (await LoginCredentialStore.get()) !== null;
export const clearCredentialsFromDevice = () => LoginCredentialStore.clear();
export const clearBiometricCredentialsFromDevice = () => BiometricsCredentialStore.clear();

export const areSameCredentials = (a: LoginCredentials, b?: LoginCredentials) =>
  a.username === b?.username && a.password === b.password;

/** The latest change that the customer has made of their own credentials, or has tried to make. */
let latestChange: { from: LoginCredentials; to: LoginCredentials } | undefined;
onCustomerLeaving(() => {
  latestChange = undefined;
});

/**
 * Notes what the customer is about to sign in with: the service may take it over without the phone ever hearing of it.
 * Gives what to call when the service has refused it.
 */
export async function expectCredentials(changed: Partial<LoginCredentials>) {
  const from = await LoginCredentialStore.get();
  if (!from || Object.keys(changed).length === 0) return () => {};
  const formerChange = latestChange;
  latestChange = { from, to: { ...from, ...changed } };
  return () => {
    latestChange = formerChange;
  };
}

/** What the customer has changed these credentials to, for all that is known. */
export const successorOf = (credentials: LoginCredentials) =>
  areSameCredentials(credentials, latestChange?.from) ? latestChange?.to : undefined;

/** Keeps what the customer signs in with from now on. Without this, the next renewal of the session would be refused. */
export async function updateStoredCredentials(changed: Partial<LoginCredentials>) {
  const credentials = await LoginCredentialStore.get();
  if (!credentials || Object.keys(changed).length === 0) return;
  await LoginCredentialStore.set({ ...credentials, ...changed });

  // These may be another person's, who shares the phone.
  const biometric = await BiometricsCredentialStore.get();
  if (biometric?.username.toLowerCase() !== credentials.username.toLowerCase()) return;
  await BiometricsCredentialStore.set({ ...biometric, ...changed });
}

/** The same in every build: session records of one customer must compare. */
const SALT = 'Hv5NcJ2gWdKsb';

/** Tells whether two sign-ins used the same credentials. */
export const credentialHash = (username: string, password: string) => sha256Hex(username + password + SALT);
