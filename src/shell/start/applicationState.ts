import lt from 'semver/functions/lt';
import { fetchConfig, type NodeConfig, nodeConfig, restoreConfig } from '#/core/config/remoteConfig';
import { fetchVersionInfo } from '#/core/config/versionInfo';
import { logDanger } from '#/core/log/console';
import { persistor } from '#/core/store/persistor';
import { beginFirstSession } from '#/customer/session/firstSession';
import { readDeviceId } from '#/customer/session/handshake';
import { forgetUnkeptCustomer, readStoredSession } from '#/customer/session/storedSession';
import { startBotSensor } from '#/platform/botSensor';
import { isDeviceTrusted } from '#/platform/deviceIntegrity';
import { lastVisitor } from './handleAppLaunchEvent';
import { outOfPatience } from './patience';

/** Whether the app may run, or else which page stands in its place. */
export type ApplicationState = 'good' | 'untrustedDevice' | 'comingSoon' | 'maintenance' | 'forceUpdate';

/** By what the phone has kept, and by what the services say. */
export type Decision = { restored: Promise<ApplicationState>; resolved: Promise<ApplicationState> };

/** Tells what to show, as far as that is known. */
export async function followDecision({ restored, resolved }: Decision, show: (state: ApplicationState) => void) {
  const inTime = Promise.race([resolved, outOfPatience().then(() => restored)]);
  await persistor.restored;
  // Whoever has been here before doesn't wait for the services, unless the app was shut when they last answered.
  if ((await restored) === 'good' && (await lastVisitor()) !== 'nobody') show('good');
  show(await inTime);
  // An answer that comes late may still shut the app, or open it.
  show(await resolved);
}

/** What the configuration says that the phone has kept. Never fails. */
export async function restoreApplicationState(): Promise<ApplicationState> {
  if (!(await isDeviceTrusted())) return 'untrustedDevice';
  // With all of it at hand, the services are asked before the screens keep the phone busy.
  await Promise.allSettled([restoreConfig(), readStoredSession(), readDeviceId()]);
  await forgetUnkeptCustomer().catch((error) => logDanger(`Something of the last customer stays: ${error}`));
  return stateUnder(nodeConfig());
}

/** What the services say, for an app that begins or opens again. Never fails: whatever goes wrong, the app runs. */
export async function resolveApplicationState(restored: ApplicationState): Promise<ApplicationState> {
  if (restored === 'untrustedDevice') return restored;
  await startBotSensor();
  beginFirstSession();
  return askForState();
}

/** What the services say now. Never fails. */
export const askForState = async () => stateUnder(await fetchConfig());

async function stateUnder(config: NodeConfig): Promise<ApplicationState> {
  try {
    if (config.comingSoonPageEnabled) return 'comingSoon';
    if (config.maintenancePageEnabled) return 'maintenance';
    return (await shouldShowForceUpdate(config)) ? 'forceUpdate' : 'good';
  } catch (error) {
    logDanger(`failed to resolve app state with error: ${error}`);
    return 'good';
  }
}

/** Fails when a version is no semantic version. */
export async function shouldShowForceUpdate({ forceUpgradeMinimumVersion: minimum }: NodeConfig) {
  const { nativeVersion: installed } = await fetchVersionInfo();
  if (!minimum || !installed || minimum === installed) return false;
  return lt(withPatch(installed), withPatch(minimum));
}

const withPatch = (version: string) => (version.split('.').length === 2 ? `${version}.0` : version);
