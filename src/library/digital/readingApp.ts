import { config, deployment } from '#/core/config/config';
import { safeOpenInApp, safeOpenURL } from '#/core/links/links';
import { phoneSystem } from '#/platform/os';

/** Opens the e-reading app. False on a phone without it. */
export const openReadingApp = () => safeOpenInApp(`${deployment.readingAppUrl}/app/yn`);

/** Opens a product in the e-reading app. False on a phone without it. */
export const openInReadingApp = (ean: string) =>
  safeOpenInApp(`${deployment.readingAppUrl}/app/library/product/${ean}/open`);

/** Opens the page where the phone gets that app. */
export const openReadingAppStorePage = () =>
  safeOpenURL(phoneSystem === 'android' ? config.pagelynAndroidAppStoreURL : config.pagelyniOSAppStoreURL);
