import { type ActionFunction, createAction } from '#/core/store/actions';

export const ONBOARDING_PUSH_PERMISSIONS_REQUESTED = 'ONBOARDING__PUSH_PERMISSIONS_REQUESTED';
export const onboardingPushPermissionsRequested = createAction(ONBOARDING_PUSH_PERMISSIONS_REQUESTED);

/** Notes that somebody who has just posted would be asked for push messages. The phone itself is not asked. */
export const askForPushPermissionsIfWeHaveNotYet =
  (_?: boolean): ActionFunction =>
  (dispatch, getState) => {
    if (!getState().user.onboarding.push.askedForPermission) dispatch(onboardingPushPermissionsRequested());
  };
