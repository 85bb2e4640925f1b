import type { PhoneSystem } from './os';

export type { PhoneSystem };

const STORAGE_KEY = 'phoneSystem';

/** In the browser the app acts as the system named by `?os=ios` or `?os=android`; the tab remembers it. */
function chosenSystem(): PhoneSystem {
  const asked = new URLSearchParams(window.location.search).get('os');
  if (asked === 'ios' || asked === 'android') window.sessionStorage.setItem(STORAGE_KEY, asked);
  return window.sessionStorage.getItem(STORAGE_KEY) === 'ios' ? 'ios' : 'android';
}

export const phoneSystem: PhoneSystem = chosenSystem();

export const cutsPlaceholders = true;

export const declinesWindows = false;
