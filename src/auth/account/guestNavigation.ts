import { storeBackDoor } from '#/core/store/backDoor';
import type { PreviousScreen } from '#/customer/GuestInfoContext';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { type Destination, Params, type PlainRoute, Routes } from '#/navigation/routes';
import { closeSignIn, enterApp, navigate, openDestination, popToTop } from '#/navigation/service';
import { navigateToCheckout, navigateToNextOnboardingStepOrToHomeAction } from '#/onboarding/nextStep';
import { setFavoriteStoreAction, setGuestFavoriteStoreIdAction } from '#/stores/favoriteStore';
import { useStoresContext } from '#/stores/StoresContext';
import { favoriteStoreIdAsGuestSelector } from '#/stores/selectors';

/** The cart opens its membership drawer only when it has settled on the screen. */
const MEMBERSHIP_DELAY_MS = 1000;

/**
 * Takes the customer back to the feature where they were asked to sign in as a guest. Gives false when there is none,
 * or when nothing is left to do there.
 */
export function determineGuestNavigation(previousScreen?: PreviousScreen): boolean {
  if (!previousScreen) return false;
  const { account } = storeBackDoor.getState().user;
  useGuestInfoContext.getState().setPreviousScreen(undefined);

  const isMember = account?.membership?.cohort !== 'Non-Members';
  if (previousScreen === Routes.JOIN_QF_REWARDS && isMember) return false;

  if (previousScreen === 'Add_To_Wishlist_Drawer') closeSignIn();
  else (waysBack[previousScreen] ?? openOnTop)(previousScreen);
  return true;
}

/** Goes on to checkout, or to the next step of the first run, or home. */
export async function determineCartNavigation(shouldGoToCheckout: boolean) {
  const action = shouldGoToCheckout ? navigateToCheckout() : navigateToNextOnboardingStepOrToHomeAction();
  await storeBackDoor.dispatch(action);
}

/** Ways back that differ from opening the feature's screen above the first one of its stack. */
const waysBack: Partial<Record<PlainRoute, (route: PlainRoute) => void>> = {
  [Routes.CAFE_TAB]: () => backAndOpen({ route: Routes.CAFE__MAIN }),
  [Routes.MY_QF__SEARCH_STORE](route) {
    backAndOpen({ route });
    keepFavoriteStore();
  },
  [Routes.PROFILE__MAIN]: enterApp,
  [Routes.CART__MAIN]: () =>
    backAndOpen({ route: Routes.CART__MAIN, params: { [Params.SHOULD_GO_TO_CHECKOUT]: true } }),
  [Routes.CART__MEMBERSHIP]() {
    closeSignIn();
    setTimeout(() => navigate(Routes.CART__MAIN, { [Params.MEMBER_SHIP_OPEN]: true }), MEMBERSHIP_DELAY_MS);
  },
  [Routes.ACCOUNT__NOTIFICATIONS]: (route) => backAndOpen({ route }),
  [Routes.PROFILE__MEMBERSHIP]: () => backAndOpen({ route: Routes.ACCOUNT__MEMBERSHIP }),
  // Guests are asked to sign in for their lists on the home page alone.
  [Routes.WISHLIST__MY_LISTS]: () =>
    backAndOpen({ route: Routes.WISHLIST__MY_LISTS, params: { fromHomeScreen: true } }),
};

function openOnTop(route: PlainRoute) {
  closeSignIn();
  popToTop();
  openDestination({ route });
}

function backAndOpen(destination: Destination) {
  closeSignIn();
  openDestination(destination);
}

/** The store that somebody marked before signing in becomes the customer's. */
function keepFavoriteStore() {
  const storeId = favoriteStoreIdAsGuestSelector(useStoresContext.getState());
  if (!storeId) return;
  setFavoriteStoreAction(storeId).catch(() => {});
  setGuestFavoriteStoreIdAction();
}
