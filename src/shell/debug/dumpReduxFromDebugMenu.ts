import { developerFlags, getDeveloperFlagSetting } from '#/core/config/developerFlags';
import { logDanger, logInfo } from '#/core/log/console';
import { storeBackDoor } from '#/core/store/backDoor';
import { addDeveloperMenuItem } from '#/platform/developerMenu';
import { sendReduxCapture } from './captureServer';

/** Adds the store's state to what the framework's developer menu offers, while the developer flag is on. */
export function dumpReduxFromDebugMenu() {
  if (!developerFlags.debugMenu.enabled || !getDeveloperFlagSetting('debugMenu', 'dumpReduxStore')) return;
  addDeveloperMenuItem('Dump Redux State', () => {
    const state = storeBackDoor.getState();
    console.group('REDUX STATE');
    logInfo(JSON.stringify(state, null, 2));
    console.groupEnd();
    sendReduxCapture(state).catch((error) => logDanger(String(error)));
  });
}
