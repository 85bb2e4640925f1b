import { config, deployment } from '#/core/config/config';
import { safeOpenURL } from '#/core/links/links';
import { phoneSystem } from '#/platform/os';

/** Opens the e-reading app. False on a phone without it. */
export const openReadingApp = () => safeOpenURL(`${deployment.readingAppUrl}/app/yn`);

/** Opens a product in the e-reading app. False on a phone without it. */
export const openInReadingApp = (ean: string) =>
  safeOpenURL(`${deployment.readingAppUrl}/app/library/product/${ean}/open`);

/** Opens the page where the phone gets that app. */
export const openReadingAppStorePage = () =>
  safeOpenURL(phoneSystem === 'android' ? config.pagelynAndroidAppStoreURL : config.pagelyniOSAppStoreURL);
