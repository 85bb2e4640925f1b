import { logInfo } from '#/core/log/console';
import { PATIENCE_MS, pause } from '#/core/pause';
import { atgFetchGuestSession } from '#/customer/session/guestSession';
import { FirstTimeGuest } from '#/customer/storage/accessors';
import { storeAutoAcceptCookies } from '#/customer/storage/cookieConsent';
import { enterApp } from '#/navigation/service';
import { useRecentSearches } from '#/search/RecentSearchContext';
import { whileEntering } from '../entering';
import { openTrackingConsentIfDue } from '../trackingConsent';

/** Leaves nothing of an earlier customer on the device and opens the app, also when no guest session can be had yet. */
export const enterAsGuest = () =>
  whileEntering(async () => {
    logInfo('ENTER AS GUEST');
    await storeAutoAcceptCookies(false);
    logInfo('GETTING GUEST SESSION');
    await Promise.race([atgFetchGuestSession(), pause(PATIENCE_MS)]);

    logInfo('Navigating away from onboarding');
    await FirstTimeGuest.set('false');
    useRecentSearches.getState().clearTerms();
    enterApp();
    await openTrackingConsentIfDue();
  });
