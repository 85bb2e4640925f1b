import { getConfigurationGlobals } from '#/core/config/gatewayConfiguration';
import { nodeConfig } from '#/core/config/remoteConfig';
import type { Awaiter } from '#/core/gateway/awaiter';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { logDanger } from '#/core/log/console';
import { remember } from '#/core/remember';
import { useCustomer } from '../customer';

const configurations = remember(askForAtgConfig);

/** Gives the commerce gateway's feature flags, and fetches them where they are missing. Nothing when that fails. */
export const fetchAtgConfig = async (awaitedBy: Awaiter = 'customer') =>
  useCustomer.getState().atgConfig ?? configurations.get(awaitedBy);

/** Has them up to date before anybody needs them. Until then, and when that fails, the former ones hold. */
export const prepareAtgConfig = () => configurations.prepare();

async function askForAtgConfig(awaitedBy: AwaitedBy) {
  try {
    const reply = await getConfigurationGlobals(awaitedBy);
    if (!reply.ok) return;
    useCustomer.setState({ atgConfig: reply });
    return reply;
  } catch (error) {
    logDanger(`Error getting configuration globals: ${error}`);
  }
}

/** Whether a guarded action needs a one-time code; with the flag, only when its bot check is switched on too. */
export async function checkTfaFlag(isAfterBotCheck: boolean) {
  const { enable2FA, enableRecaptcha } = nodeConfig();
  if (!enable2FA || (isAfterBotCheck && !enableRecaptcha)) return false;
  const atgConfig = await fetchAtgConfig();
  return atgConfig?.data?.response?.qfConfiguration?.mfaEnabled === true;
}

const CODE_LIFETIME_MS = 30 * 60 * 1000;

/** Whether it is half an hour or more since the customer entered a one-time code. */
export function shouldAskForTfa() {
  const { askForTfaDate } = useCustomer.getState();
  return !askForTfaDate || Date.now() >= askForTfaDate + CODE_LIFETIME_MS;
}
