import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { AppTrackingTransparency } from '#/platform/tracking';
import { AuthorizationStatus } from '#/platform/trackingStatus';

/** Opens the question about cookies when the phone wants it asked and nobody has yet. Gives whether it did. */
export async function openTrackingConsentIfDue(params?: { enterAsLogin: boolean }) {
  const isDue = (await AppTrackingTransparency.authorizationStatus()) === AuthorizationStatus.NotDetermined;
  if (isDue) navigate(Routes.ONBOARDING__APP_TRACKING_TRANSPARENCY, params);
  return isDue;
}
