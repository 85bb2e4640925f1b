import { createAction } from '#/core/store/actions';
import type { UserMembership } from '#/customer/account/atgProfile';

/** The customer's account has another membership now. */
export const SET_USER_MEMBERSHIP = 'SET_USER_MEMBERSHIP';
export const setUserMembership = createAction<{ membership: UserMembership }>(SET_USER_MEMBERSHIP);
