import CookieManager from '@preeternal/react-native-cookie-manager';
import { phoneSystem } from './os';

/** Forgets the cookies of every web view and of the phone's network stack. Raises when the phone refuses. */
export async function clearWebCookies() {
  await CookieManager.clearAllStores();
}

/**
 * Forgets those of the network stack alone. Raises when the phone refuses. On Android they are the web views' too, where
 * the customer may be buying something, and the app's requests carry none of them: so there they stay.
 */
export async function clearNetworkCookies() {
  if (phoneSystem === 'ios') await CookieManager.clearAll();
}
