import { createAction } from '#/core/store/actions';
import type { RouteName } from './routes';

/** The screen that a guest asked for before signing in. */
export type PostLoginRedirect = { route: RouteName; params?: object };

export const SET_ROUTE_TO_REDIRECT_POST_LOGIN = 'SET_ROUTE_TO_REDIRECT_POST_LOGIN';
export const CLEAR_POST_LOGIN_REDIRECT_ROUTE = 'CLEAR_POST_LOGIN_REDIRECT_ROUTE';

export const setRouteToRedirectPostLoginAction = createAction<PostLoginRedirect>(SET_ROUTE_TO_REDIRECT_POST_LOGIN);
export const clearRouteToRedirectPostLoginAction = createAction(CLEAR_POST_LOGIN_REDIRECT_ROUTE);
