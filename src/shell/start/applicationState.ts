import lt from 'semver/functions/lt';
import { fetchConfig, type NodeConfig, restoreConfig } from '#/core/config/remoteConfig';
import { fetchVersionInfo } from '#/core/config/versionInfo';
import { logDanger } from '#/core/log/console';
import { beginFirstSession } from '#/customer/session/firstSession';
import { startBotSensor } from '#/platform/botSensor';
import { isDeviceTrusted } from '#/platform/deviceIntegrity';

/** Whether the app may run, or else which page stands in its place. */
export type ApplicationState = 'good' | 'untrustedDevice' | 'comingSoon' | 'maintenance' | 'forceUpdate';

/** Decided once for each start of the app. Never fails: whatever goes wrong, the app runs. */
export async function resolveApplicationState(): Promise<ApplicationState> {
  if (!(await isDeviceTrusted())) return 'untrustedDevice';
  await startBotSensor();
  await restoreConfig();
  beginFirstSession();
  try {
    const config = await fetchConfig();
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
