import { config, deployment } from '#/core/config/config';
import { logDanger } from '#/core/log/console';
import { links } from '#/platform/links';

/** Tells the web store which visits come from the app. */
export const APP_TRACK = { ST: 'APPRD', SID: 'redirect' } as const;

const SITES = [config.api.atgGateway.webBaseUrl, deployment.testSiteUrl];

export const safeCanOpenURL = (address: string) => orFalse(() => links.canOpen(address));
export const safeOpenURL = (address: string) => orFalse(() => links.open(address));
/** False on a phone without the app to which the address belongs. */
export const safeOpenInApp = (address: string) => orFalse(() => links.openInApp(address));
/** For pages of the web store that the app would show itself. False on a phone without a browser. */
export const safeOpenInBrowser = (address: string) => orFalse(() => links.openInBrowser(address));

async function orFalse(ask: () => Promise<boolean>) {
  try {
    return await ask();
  } catch (error) {
    logDanger(error instanceof Error ? error.message : String(error));
    return false;
  }
}

/** Opens an address outside the app; a web address carries the tracking values along. False when nothing can open it. */
export async function openURLDeepLink(address: string) {
  const canOpen = await safeCanOpenURL(address);
  return canOpen && safeOpenURL(address.startsWith('http') ? withTracking(address) : address);
}

const withTracking = (address: string) =>
  `${address}${getSeprator(address)}st=${APP_TRACK.ST}&sid=${APP_TRACK.SID}&2sid=${getRelativePath(address)}`;

export const getSeprator = (address: string) => (address.includes('?') ? '&' : '?');

/** What follows the web store's own address, query included; nothing for another site. */
export function getRelativePath(address: string) {
  const site = SITES.find((base) => address.startsWith(base));
  return site ? (address.split(site)[1] ?? '') : '';
}

/** The product number in an address of the web store, when it names one. */
export const eanFromUrl = (address: string) => /ean=([^&#]*)/.exec(address)?.[1];
