import { logDanger } from '#/core/log/console';
import { secureStore } from '#/platform/secureStore';

const CONSENT_KEY = 'optanon-cookie';

/** Remembers whether the customer has accepted the site's cookies. Never fails. */
export async function storeAutoAcceptCookies(hasAccepted: boolean) {
  try {
    await (hasAccepted ? secureStore.set(CONSENT_KEY, 'X') : secureStore.remove(CONSENT_KEY));
  } catch (error) {
    logDanger(String(error));
  }
}

export const hasAcceptedCookies = async () => Boolean(await secureStore.get(CONSENT_KEY).catch(() => null));
