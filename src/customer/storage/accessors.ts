import { logDanger } from '#/core/log/console';
import type { LoginCredentials, StoredText } from '#/core/ports';
import { secureStore } from '#/platform/secureStore';
import { logKeychainClear, logKeychainRead, logKeychainWrite } from './accessLog';
import { secrets } from './secrets';

/** Everything that the app keeps in the phone's secure store. Each is stored under its own name. */
export const KEYS = {
  YARNIX_USER_SESSION: 'YARNIX_USER_SESSION',
  NODEJS_USER_SESSION: 'NODEJS_USER_SESSION',
  ATG_USER_SESSION: 'ATG_USER_SESSION',
  ATG_PID_SESSION: 'ATG_PID_SESSION',
  RAVIDEDOD_USER_SESSION: 'RAVIDEDOD_USER_SESSION',
  LOGIN_CREDENTIALS: 'LOGIN_CREDENTIALS',
  ATG_COOKIES: 'ATG_COOKIES',
  NATIVE_DEVICE_ENV: 'NATIVE_DEVICE_ENV',
  ATG_USER_ID: 'ATG_USER_ID',
  FIRST_TIME_GUEST: 'FIRST_TIME_GUEST',
  BIOMETRIC_CREDENTIALS: 'BIOMETRIC_CREDENTIALS',
} as const;

/** Credentials that the phone hands out once it has recognised its owner. */
export type BiometricCredentials = LoginCredentials & { firstName?: string };

/** One text of the secure store. No operation fails. */
export function KeychainStringAccessor(key: string): StoredText {
  return {
    async set(text) {
      await secrets.set(key, text);
      logKeychainWrite(key);
    },
    get: () => read(key),
    clear: () => clear(key),
  };
}

/** A pair of user name and password. No operation fails; a pair that lacks either counts as none. */
function credentialAccessor<Credentials extends LoginCredentials>(key: string, store = secrets) {
  return {
    async set(credentials: Credentials) {
      await store.set(key, JSON.stringify(credentials)).catch(logFailure);
      logKeychainWrite(key);
    },
    async get(): Promise<Credentials | null> {
      const text = await read(key, store);
      try {
        const credentials: Credentials | null = JSON.parse(text ?? 'null');
        return credentials?.username && credentials.password ? credentials : null;
      } catch {
        return null;
      }
    },
    clear: () => clear(key, store),

    /** Whether the phone says what it has here, be it nothing. Where it doesn't, there seem to be none. */
    isTold: () =>
      store.get(key).then(
        () => true,
        () => false,
      ),
  };
}

async function read(key: string, store = secrets) {
  const text = await store.get(key).catch(() => null);
  logKeychainRead(key);
  return text;
}

async function clear(key: string, store = secrets) {
  await store.remove(key).catch(logFailure);
  logKeychainClear(key);
}

const logFailure = (error: Error) => logDanger(error.message);

/** The token of the configuration and profile backend. */
export const NodeJsSession = KeychainStringAccessor(KEYS.NODEJS_USER_SESSION);
/** The commerce gateway's token, a customer's or a guest's. */
export const AtgUserSession = KeychainStringAccessor(KEYS.ATG_USER_SESSION);
/** The commerce profile id, a customer's or a guest's. */
export const AtgPidSession = KeychainStringAccessor(KEYS.ATG_PID_SESSION);
/** The commerce user id, of a customer only. */
export const AtgUserIdSession = KeychainStringAccessor(KEYS.ATG_USER_ID);
export const RavidedodSession = KeychainStringAccessor(KEYS.RAVIDEDOD_USER_SESSION);
/** Reads "false" once somebody has chosen to go on as a guest. */
export const FirstTimeGuest = KeychainStringAccessor(KEYS.FIRST_TIME_GUEST);
/** @public */ export const NativeDeviceEnvironment = KeychainStringAccessor(KEYS.NATIVE_DEVICE_ENV);

/** What the app signs in with again when a session has expired. */
export const LoginCredentialStore = credentialAccessor<LoginCredentials>(KEYS.LOGIN_CREDENTIALS);
/** These never stay in memory: the phone hands them out each time. */
export const BiometricsCredentialStore = credentialAccessor<BiometricCredentials>(
  KEYS.BIOMETRIC_CREDENTIALS,
  secureStore,
);
