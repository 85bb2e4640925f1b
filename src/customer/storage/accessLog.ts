import { developerFlags } from '#/core/config/developerFlags';
import { logDanger, logSuccess, logWarning } from '#/core/log/console';

/** Developers can watch which secrets are read and written, though never what they are. */
export function logKeychainWrite(key: string) {
  if (developerFlags.logSecureStorageWritesInPlainText.enabled)
    logWarning(`Keychain Write [${key}]: <value suppressed>`);
}

export function logKeychainRead(key: string) {
  if (developerFlags.logSecureStorageReadsInPlainText.enabled) logSuccess(`Keychain Read [${key}]: <value suppressed>`);
}

export function logKeychainClear(key: string) {
  if (!developerFlags.logSecureStorageWritesInPlainText.enabled) return;
  logDanger(`Keychain Clear [${key}]: <previous value suppressed>`);
}
