import { createAction } from '#/core/store/actions';
import type { Destination } from './routes';

export const SET_ROUTE_TO_REDIRECT_POST_LOGIN = 'SET_ROUTE_TO_REDIRECT_POST_LOGIN';
export const CLEAR_POST_LOGIN_REDIRECT_ROUTE = 'CLEAR_POST_LOGIN_REDIRECT_ROUTE';

/** Keeps the screen that a guest asked for before signing in. */
export const setRouteToRedirectPostLoginAction = createAction<Destination>(SET_ROUTE_TO_REDIRECT_POST_LOGIN);
export const clearRouteToRedirectPostLoginAction = createAction(CLEAR_POST_LOGIN_REDIRECT_ROUTE);
