import CookieManager from '@preeternal/react-native-cookie-manager';

/** Forgets the cookies of every web view and of the phone's network stack. Raises when the phone refuses. */
export async function clearWebCookies() {
  await CookieManager.clearAllStores();
}

/** Forgets those of the network stack alone, which on Android are the web views' too. Raises when the phone refuses. */
export async function clearNetworkCookies() {
  await CookieManager.clearAll();
}
