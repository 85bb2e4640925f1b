import { config } from '#/core/config/config';
import { logDanger, logInfo } from '#/core/log/console';
import { useHomeContext } from '#/home/HomeContext';
import { showAlert } from '#/platform/alerts';
import { keyValue } from '#/platform/keyValue';
import { startNetworkLoggingIf, stopNetworkLogging } from './networkLogging';

/** The hidden mode for testers. The device remembers it until somebody switches it off. */

const QF_DEBUG_MODE_ENABLE = '0b6f2d87-94ac-4e31-b7d5-c2a8e61f9d30';
const QF_DEBUG_MODE_ENABLED = '7e1a4c92-b35d-4f08-a6c1-3d9b52e7f014';

/** Never fails: what can't be read counts as off. */
export async function isDebugModeEnabled() {
  try {
    return (await keyValue.get(QF_DEBUG_MODE_ENABLE)) === QF_DEBUG_MODE_ENABLED;
  } catch (error) {
    logDanger(String(error));
    return false;
  }
}

/** The app waits for this before it shows anything, so that no request goes unrecorded. */
export async function startNetworkLoggingIfDebugEnabled() {
  if (!(await isDebugModeEnabled())) return;
  logInfo('Debug Mode Enabled');
  useHomeContext.getState().setDebugMode(true);
  startNetworkLoggingIf(true);
}

async function enableDebugMode() {
  startNetworkLoggingIf(true);
  await keyValue.set(QF_DEBUG_MODE_ENABLE, QF_DEBUG_MODE_ENABLED);
  showAlert('Debug Mode Enabled', enabledText);
}

async function disableDebugMode() {
  stopNetworkLogging();
  await keyValue.remove(QF_DEBUG_MODE_ENABLE);
  showAlert('Debug Mode Disabled', disabledText);
}

async function toggleDebugMode() {
  try {
    const wasEnabled = await isDebugModeEnabled();
    // The debug tab comes or goes.
    useHomeContext.getState().setDebugMode(!wasEnabled);
    await (wasEnabled ? disableDebugMode() : enableDebugMode());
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
