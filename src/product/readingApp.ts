import { config, deployment } from '#/core/config/config';
import { safeCanOpenURL, safeOpenURL } from '#/core/links/links';
import { phoneSystem } from '#/platform/os';

/** Opens a product in the e-reading app. False on a phone without it. */
export async function openInReadingApp(ean: string) {
  const address = `${deployment.readingAppUrl}/app/library/product/${ean}/open`;
  return (await safeCanOpenURL(address)) && safeOpenURL(address);
}

/** Opens the page where the phone gets that app. */
export const openReadingAppStorePage = () =>
  safeOpenURL(phoneSystem === 'android' ? config.pagelynAndroidAppStoreURL : config.pagelyniOSAppStoreURL);
