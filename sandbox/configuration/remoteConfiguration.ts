import { keys } from '../keys';

/** Feature switches that the shop's operators change without a new build. */
export const remoteConfiguration = {
  enableRecaptcha: true,
  recaptchaScore: 0.3,
  blockLowRecaptureScore: false,
  enable2FA: true,
  enableNewMembership: true,
  disableGuestCheckout: false,
  guestCheckoutFailureAttempts: 3,
  guestCheckoutDelayMin: 0,
  guestCheckoutDelayMax: 1,
  forceUpgradeMinimumVersion: '2.11',
  enableSweepstakes: true,
  atgSubscriptionKey: keys.gatewaySubscription,
  maintenancePageEnabled: false,
  comingSoonPageEnabled: false,
};
