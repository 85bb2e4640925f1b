import type { FastifyInstance } from 'fastify';

/** Feature switches that the shop's operators change without a new build. */
const remoteConfiguration = {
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
  atgSubscriptionKey: 'sandbox-subscription-key',
  maintenancePageEnabled: false,
  comingSoonPageEnabled: false,
};

/** The app configuration and profile backend. */
export function addConfigurationBackend(app: FastifyInstance) {
  app.get('/node/config', () => remoteConfiguration);
}
