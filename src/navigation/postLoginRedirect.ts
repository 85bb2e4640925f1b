import { type ActionFunction, createAction } from '#/core/store/actions';
import { checkIsUserLoggedOutToBreakAction } from './globalModals';
import type { Destination } from './routes';

export const SET_ROUTE_TO_REDIRECT_POST_LOGIN = 'SET_ROUTE_TO_REDIRECT_POST_LOGIN';
export const CLEAR_POST_LOGIN_REDIRECT_ROUTE = 'CLEAR_POST_LOGIN_REDIRECT_ROUTE';

/** Keeps the screen that a guest asked for before signing in. */
export const setRouteToRedirectPostLoginAction = createAction<Destination>(SET_ROUTE_TO_REDIRECT_POST_LOGIN);
export const clearRouteToRedirectPostLoginAction = createAction(CLEAR_POST_LOGIN_REDIRECT_ROUTE);

/**
 * Asks a guest to sign in. Those who have told their tastes find the given screen then, all others the home page. True means
 * that this happened and the caller must break off.
 */
export const askGuestToSignInAction =
  (destination: Destination): ActionFunction<boolean> =>
  (dispatch) => {
    const isGuest = dispatch(checkIsUserLoggedOutToBreakAction());
    if (isGuest) dispatch(setRouteToRedirectPostLoginAction(destination));
    return isGuest;
  };
