import { sha256Hex } from '#/core/digest';
import type { LoginCredentials } from '#/core/ports';
import { BiometricsCredentialStore, LoginCredentialStore } from '#/customer/storage/accessors';

export const INITIAL_CREDENTIALS: LoginCredentials = { username: '', password: '' };

export const saveCredentialsToDevice = (credentials: LoginCredentials) => LoginCredentialStore.set(credentials);
export const getCredentialsFromDevice = async () => (await LoginCredentialStore.get()) ?? INITIAL_CREDENTIALS;
export const doesDeviceHaveCredentials = async () => (await LoginCredentialStore.get()) !== null;
export const clearCredentialsFromDevice = () => LoginCredentialStore.clear();
export const clearBiometricCredentialsFromDevice = () => BiometricsCredentialStore.clear();

/** The same in every build: session records of one customer must compare. */
const SALT = 'Hv5NcJ2gWdKsb';

/** Tells whether two sign-ins used the same credentials. */
export const credentialHash = (username: string, password: string) => sha256Hex(username + password + SALT);
