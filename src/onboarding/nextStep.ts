import { myInterestCommunityIds } from '#/community/me/selectors';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import { clearRouteToRedirectPostLoginAction } from '#/navigation/postLoginRedirect';
import { type Destination, type RouteName, Routes } from '#/navigation/routes';
import { closeSignIn, enterApp, navigate, openDestination, popToTop } from '#/navigation/service';
import { onboardingMovedPastRegisterLoginAction } from './onboardingState';
import { openTrackingConsentIfDue } from './trackingConsent';

export const ONBOARDING_MIN_INTERESTS_SELECTED = 3;
export const ONBOARDING_MIN_READ_BOOKS_SELECTED = 1;

/** Ends a sign-in and each step of the first run. The first argument counts for nothing. */
export const navigateToNextOnboardingStepOrToHomeAction =
  (_?: unknown, goHome = false): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    // The question lies over the app, and each of its answers leads there.
    const isAsked = await openTrackingConsentIfDue();
    const next = isAsked || goHome ? null : dispatch(getRouteNameOfNextOnboardingStep());
    if (next === null || typeof next === 'string') return enterApp();
    closeSignIn();
    popToTop();
    openDestination(next);
  };

/**
 * The step that the customer has still to take or, after the last one, the screen that they wanted before they signed
 * in. A step only keeps that screen waiting: none is opened by itself.
 */
const getRouteNameOfNextOnboardingStep = (): ActionFunction<RouteName | Destination | null> => (dispatch, getState) => {
  const state = getState();
  const { readBookSelection, loginRegister, routeState } = onboardingStepStateSelector(state);

  if (myInterestCommunityIds(state).length < ONBOARDING_MIN_INTERESTS_SELECTED) return Routes.HOME__MAIN;
  if (!readBookSelection) {
    // The app keeps no list of what its customers have read.
    Logger.getInstance().info('userCountBooks for onboarding is 0');
    return Routes.ONBOARDING__READ_BOOKS;
  }
  if (!loginRegister) {
    if (!useCustomer.getState().user.loggedIn) return Routes.MODAL__SIGNUP;
    dispatch(onboardingMovedPastRegisterLoginAction());
  }
  if (routeState) dispatch(clearRouteToRedirectPostLoginAction());
  return routeState;
};

export const onboardingStepStateSelector = ({ user }: RootState) => user.onboarding.steps;

/** Goes on to checkout with the cart beneath it. */
export const navigateToCheckout = (): ActionFunction => () => {
  popToTop();
  navigate(Routes.CART__CHECKOUT);
};
