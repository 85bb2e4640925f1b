import { config } from './config';

/** What the shop's operators switch without a new build. Any key may be missing: an absent switch is off. */
export type NodeConfig = {
  enableRecaptcha?: boolean;
  recaptchaScore?: number;
  blockLowRecaptureScore?: boolean;
  enable2FA?: boolean;
  enableNewMembership?: boolean;
  disableGuestCheckout?: boolean;
  guestCheckoutFailureAttempts?: number;
  /** Seconds. */
  guestCheckoutDelayMin?: number;
  guestCheckoutDelayMax?: number;
  forceUpgradeMinimumVersion?: string;
  enableSweepstakes?: boolean;
  atgSubscriptionKey?: string;
  maintenancePageEnabled?: boolean;
  comingSoonPageEnabled?: boolean;
};

/** The remote configuration now in force. */
export const nodeConfig = (): NodeConfig => config.api.nodeJs.defaultConfig;

/** Fetches the remote configuration and gives the one then in force. Never fails. */
export const fetchConfig = async (): Promise<NodeConfig> => nodeConfig();

export function restoreDefaultConfig() {}

export const parseBooleanFlag = (value: unknown) => value === true;
