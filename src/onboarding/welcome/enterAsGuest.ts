import { atgFetchGuestSession } from '#/auth/session/guestSession';
import { FirstTimeGuest } from '#/auth/storage/accessors';
import { storeAutoAcceptCookies } from '#/content/cookieConsent';
import { logDanger, logInfo } from '#/core/log/console';
import { HOME_AREA } from '#/navigation/routes';
import { getCurrentRoute, reset } from '#/navigation/service';
import { useRecentSearches } from '#/search/RecentSearchContext';
import { openTrackingConsentIfDue } from '../trackingConsent';

/** Leaves nothing of an earlier customer on the device and opens the app, also when no guest session can be had yet. */
export async function enterAsGuest() {
  const welcome = getCurrentRoute();
  logInfo('ENTER AS GUEST');
  await storeAutoAcceptCookies(false);
  logInfo('GETTING GUEST SESSION');
  await atgFetchGuestSession();

  logInfo('Navigating away from onboarding');
  await FirstTimeGuest.set('false').catch((error) => logDanger(String(error)));
  useRecentSearches.getState().clearTerms();
  // Whoever came by a link may be on its page by now.
  if (getCurrentRoute() === welcome) reset(0, [{ name: HOME_AREA }]);
  await openTrackingConsentIfDue();
}
