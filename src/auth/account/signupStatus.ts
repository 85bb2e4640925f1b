import { createAction } from '#/core/store/actions';

export const USER_SIGNED_UP_FETCHING = 'USER__SIGNED_UP_FETCHING';
/** @public */ export const signedUpFetchingAction = createAction(USER_SIGNED_UP_FETCHING);

/** Also what a sign-up gives when it went well. */
export const USER_SIGNED_UP_SUCCESS = 'USER__SIGNED_UP_SUCCESS';
/** @public */ export const signedUpSuccessAction = createAction(USER_SIGNED_UP_SUCCESS);

export const USER_SIGNED_UP_FAILED = 'USER__SIGNED_UP_FAILED';
/** @public */ export const signedUpFailedAction = createAction(USER_SIGNED_UP_FAILED);
