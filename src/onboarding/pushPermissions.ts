import type { ActionFunction } from '#/core/store/actions';
import { onboardingPushPermissionsRequested } from './onboardingState';

/** Notes that somebody who has just posted would be asked for push messages. The phone itself is not asked. */
export const askForPushPermissionsIfWeHaveNotYet =
  (_?: boolean): ActionFunction =>
  (dispatch, getState) => {
    if (!getState().user.onboarding.push.askedForPermission) dispatch(onboardingPushPermissionsRequested());
  };
