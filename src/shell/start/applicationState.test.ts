/*
 * Checks which state a configuration leads to, and in what order a start shows the states.
 * Configuration, last visitor and device are mocked, so each row of the tables sets them itself.
 */
import { fetchConfig, nodeConfig } from '#/core/config/remoteConfig';
import { device } from '#/platform/device';
import {
  type ApplicationState,
  followDecision,
  resolveApplicationState,
  restoreApplicationState,
} from './applicationState';
import { lastVisitor } from './handleAppLaunchEvent';

jest.mock('#/customer/session/firstSession');
jest.mock('#/core/store/persistor', () => ({ persistor: { restored: Promise.resolve() } }));
// This pause never ends, so patience never runs out and the order of states depends on the answer
// alone.
jest.mock('#/core/pause', () => ({ pause: () => new Promise(() => {}) }));
jest.mock('./handleAppLaunchEvent', () => ({ lastVisitor: jest.fn() }));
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
  jest.mocked(nodeConfig).mockReturnValue(config);
  expect(await restoreApplicationState()).toBe(state);
  jest.mocked(fetchConfig).mockResolvedValue(config);
  expect(await resolveApplicationState('good')).toBe(state);
});

test.each([
  ['somebody new waits for the services', 'nobody', 'good', 'good', [], ['good']],
  ['a customer begins at once', 'customer', 'good', 'good', ['good'], ['good']],
  ['an app that has been shut since then closes', 'guest', 'good', 'maintenance', ['good'], ['good', 'maintenance']],
  ['an app that was shut opens without a word of it', 'customer', 'maintenance', 'good', [], ['good']],
] as const)('at a start %s', async (_, visitor, kept, fresh, atOnce, inTheEnd) => {
  jest.mocked(lastVisitor).mockResolvedValue(visitor);
  const shown: ApplicationState[] = [];
  let answer = (_state: ApplicationState) => {};
  const resolved = new Promise<ApplicationState>((resolve) => {
    answer = resolve;
  });
  // The same state may be reported up to three times in a row, so only changes are kept.
  const following = followDecision({ restored: Promise.resolve(kept), resolved }, (state) => {
    if (state !== shown.at(-1)) shown.push(state);
  });
  // Lets the promises that are already settled run to their end, while the services still haven't
  // answered.
  await new Promise(setImmediate);
  expect(shown).toEqual(atOnce);
  answer(fresh);
  await following;
  expect(shown).toEqual(inTheEnd);
});
