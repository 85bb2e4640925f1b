import { config } from '#/core/config/config';
import { logDanger, logInfo } from '#/core/log/console';
import { showAlert } from '#/platform/alerts';
import { keyValue } from '#/platform/keyValue';
import { startNetworkLoggingIf, stopNetworkLogging } from './networkLogging';

/** The hidden mode for testers. The device remembers it until somebody switches it off. */

const QF_DEBUG_MODE_ENABLE = '0b6f2d87-94ac-4e31-b7d5-c2a8e61f9d30';
const QF_DEBUG_MODE_ENABLED = '7e1a4c92-b35d-4f08-a6c1-3d9b52e7f014';

/** The last known state, for readers that can't wait for the device's storage. */
const synchronousCache = { enabled: false };

export const isDebugModeEnabledSync = () => synchronousCache.enabled;

/** Never fails: what can't be read counts as off. */
export async function isDebugModeEnabled() {
  try {
    synchronousCache.enabled = (await keyValue.get(QF_DEBUG_MODE_ENABLE)) === QF_DEBUG_MODE_ENABLED;
  } catch (error) {
    logDanger(String(error));
    synchronousCache.enabled = false;
  }
  return synchronousCache.enabled;
}

/** The app waits for this before it shows anything, so that no request goes unrecorded. */
export async function startNetworkLoggingIfDebugEnabled() {
  if (!(await isDebugModeEnabled())) return;
  logInfo('Debug Mode Enabled');
  startNetworkLoggingIf(true);
}

export async function enableDebugMode(shouldTell = true) {
  synchronousCache.enabled = true;
  startNetworkLoggingIf(true);
  await keyValue.set(QF_DEBUG_MODE_ENABLE, QF_DEBUG_MODE_ENABLED);
  if (shouldTell) showDebugModeAlert(true);
}

export async function disableDebugMode(shouldTell = true) {
  synchronousCache.enabled = false;
  stopNetworkLogging();
  await keyValue.remove(QF_DEBUG_MODE_ENABLE);
  if (shouldTell) showDebugModeAlert(false);
}

async function toggleDebugMode() {
  try {
    await ((await isDebugModeEnabled()) ? disableDebugMode() : enableDebugMode());
  } catch (error) {
    logDanger(String(error));
  }
}

/**
 * Whether a typed text begins with the access code; then debug mode is being switched, and the text is good for nothing
 * else. A build without a code has no debug mode.
 */
export function checkForDebugModeCodes(text: string) {
  const code = config.debugModeKey.toLocaleLowerCase();
  if (!code || !text.toLocaleLowerCase().startsWith(code)) return false;
  toggleDebugMode();
  return true;
}

/** Asks, then leaves debug mode. Gives whether it did. */
export const confirmDisableDebugMode = () =>
  new Promise<boolean>((resolve, reject) => {
    showAlert('Exiting Debug Mode...', 'Are you sure you want to exit debug mode?', [
      { text: 'Yes', onPress: () => disableDebugMode().then(() => resolve(true), reject) },
      { text: 'No', onPress: () => resolve(false) },
    ]);
  });

const enabledText = `
      Debug mode has been enabled on this device.
      Please close the app completely and relaunch to use debug mode.
      Debug mode will remain enabled until disabled.
      To disable debug mode later, repeat the same process.
    `;

const disabledText = `
      Debug mode has been disabled on this device.
      Please close the app completely and relaunch to use normally.
      Debug mode will remain disabled until enabled.
      To enable debug mode later, repeat the same process.
    `;

function showDebugModeAlert(isEnabled: boolean) {
  if (isEnabled) showAlert('Debug Mode Enabled', enabledText);
  else showAlert('Debug Mode Disabled', disabledText);
}
