import { fetchConfig } from '#/core/config/remoteConfig';
import { device } from '#/platform/device';
import { resolveApplicationState } from './applicationState';

jest.mock('#/customer/session/firstSession');
jest.mock('#/core/config/remoteConfig');
jest.mock('#/platform/device', () => ({ device: {} }));

test.each([
  ['4.15.2', { forceUpgradeMinimumVersion: '2.11' }, 'good'],
  ['2.11.0', { forceUpgradeMinimumVersion: '2.11' }, 'good'],
  ['2.11', { forceUpgradeMinimumVersion: '2.11' }, 'good'],
  ['2.10.5', { forceUpgradeMinimumVersion: '2.11' }, 'forceUpdate'],
  ['2.10.5', { forceUpgradeMinimumVersion: '' }, 'good'],
  ['2.10.5', { forceUpgradeMinimumVersion: '2.11.0.1' }, 'good'],
  ['2.10.5', { forceUpgradeMinimumVersion: '2.11', maintenancePageEnabled: true }, 'maintenance'],
  ['4.15.2', { maintenancePageEnabled: true, comingSoonPageEnabled: true }, 'comingSoon'],
])('version %s under %j: %s', async (installed, config, state) => {
  device.nativeVersion = installed;
  jest.mocked(fetchConfig).mockResolvedValue(config);
  expect(await resolveApplicationState()).toBe(state);
});
