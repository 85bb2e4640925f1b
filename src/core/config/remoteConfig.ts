import {
  axiosAtgGateway,
  axiosBopisAtgGateway,
  axiosNodeJs,
  noAuthAxiosAtgGateway,
  unversionedAxiosAtgGateway,
} from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { logDanger } from '#/core/log/console';
import { keyValue } from '#/platform/keyValue';
import { config } from './config';

/** What the shop's operators switch without a new build. Any key may be missing; a missing switch is off. */
export type NodeConfig = {
  enableRecaptcha?: boolean;
  /** A bot check with this score or less counts as failed. */
  recaptchaScore?: number;
  blockLowRecaptureScore?: boolean;
  enable2FA?: boolean;
  enableNewMembership?: boolean;
  disableGuestCheckout?: boolean;
  guestCheckoutFailureAttempts?: number;
  /** Seconds, as is the next. */
  guestCheckoutDelayMin?: number;
  guestCheckoutDelayMax?: number;
  forceUpgradeMinimumVersion?: string;
  enableSweepstakes?: boolean;
  atgSubscriptionKey?: string;
  maintenancePageEnabled?: boolean;
  comingSoonPageEnabled?: boolean;
};

const STORAGE_KEY = 'NODE_CONFIG';
const defaultConfig: NodeConfig = config.api.nodeJs.defaultConfig;

let current = defaultConfig;

/** The remote configuration now in force. */
export const nodeConfig = () => current;

/** @public */ export const restoreDefaultConfig = () => setConfig(defaultConfig);

let restored: Promise<void> | undefined;

/** Puts the configuration in force that was fetched last. Never fails. */
export function restoreConfig() {
  restored = getLocalNodeConfig().then(setConfig);
  return restored;
}

/** Puts the backend's configuration in force and gives it; until then, and when it can't be had, the one fetched last. */
export async function fetchConfig(): Promise<NodeConfig> {
  await (restored ?? restoreConfig());
  try {
    const { ok, data } = await makeApiRequest(axiosNodeJs, {
      method: 'GET',
      endpoint: '/config',
      needsNoSession: true,
    });
    if (!ok || !isRecord(data)) throw new Error('Response data is not a JSON object');
    setConfig(normalizeNodeConfig(data));
  } catch (error) {
    logDanger(`failed get configs with error: ${error}`);
  }
  return current;
}

function setConfig(applied: NodeConfig) {
  const { atgSubscriptionKey: key } = applied;
  // The gateway answers nobody without a good one.
  const atgSubscriptionKey = key && typeof key === 'string' ? key : defaultConfig.atgSubscriptionKey;
  current = { ...applied, atgSubscriptionKey };
  for (const client of [axiosAtgGateway, unversionedAxiosAtgGateway, noAuthAxiosAtgGateway, axiosBopisAtgGateway]) {
    client.defaults.headers.common['Ocp-Apim-Subscription-Key'] = atgSubscriptionKey ?? '';
  }
  keyValue
    .set(STORAGE_KEY, JSON.stringify(current))
    .catch((error) => logDanger(`failed to save local node config: ${error}`));
}

async function getLocalNodeConfig(): Promise<NodeConfig> {
  try {
    const stored = JSON.parse((await keyValue.get(STORAGE_KEY)) ?? 'null');
    return isRecord(stored) ? stored : defaultConfig;
  } catch (error) {
    logDanger(`failed to get node config: ${error}`);
    return defaultConfig;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const normalizeNodeConfig = (data: Record<string, unknown>): NodeConfig => ({
  ...data,
  guestCheckoutDelayMin: readNumber(data.guestCheckoutDelayMin, 0),
  guestCheckoutDelayMax: readNumber(data.guestCheckoutDelayMax, 1),
  maintenancePageEnabled: parseBooleanFlag(data.maintenancePageEnabled),
  comingSoonPageEnabled: parseBooleanFlag(data.comingSoonPageEnabled),
});

function readNumber(value: unknown, fallback: number) {
  const number = Number.parseFloat(String(value));
  return Number.isNaN(number) ? fallback : number;
}

/** Reads a switch however an operator has written it. */
export function parseBooleanFlag(value: unknown) {
  if (typeof value === 'boolean') return value;
  if (typeof value === 'number') return value === 1;
  if (typeof value !== 'string') return false;
  const text = value.trim().toLowerCase();
  return text === '1' || text.includes('true');
}
