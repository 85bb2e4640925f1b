/*
 * Checks how the remote configuration is put together from the stored copy, the built-in default
 * and the backend's answer. Each test fills the phone's storage, sets the answer of the node
 * client, starts as the app does, and then looks at the result, the stored copy or the header that
 * the gateway clients send. The module keeps its configuration between tests, so the start has to
 * restore it anew.
 */
import { axiosAtgGateway, axiosBopisAtgGateway, axiosNodeJs } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { keyValue } from '#/platform/keyValue';
import { fetchConfig, nodeConfig, parseBooleanFlag, restoreConfig } from './remoteConfig';

/**
 * Must equal `STORAGE_KEY` in remoteConfig.ts, which is not exported.
 */
const KEY = 'NODE_CONFIG';
const keysInForce = () =>
  [axiosAtgGateway, axiosBopisAtgGateway].map(({ defaults }) => defaults.headers.common['Ocp-Apim-Subscription-Key']);

/** As the app does. */
async function startWithConfig() {
  // `fetchConfig` alone would wait for the restore of an earlier test and never read what this one
  // has stored.
  await restoreConfig();
  return fetchConfig();
}

beforeEach(async () => {
  plugInPhone();
  await keyValue.clear();
});

// The empty key fails the truth check, the object the check for a string.
test.each(['', { value: 'k2' }])(
  'the backend rules over the default, which only lends a subscription key in place of %j',
  async (key) => {
    answerRequests(axiosNodeJs, () => ({
      data: { atgSubscriptionKey: key, guestCheckoutDelayMin: '2', maintenancePageEnabled: ' TRUE ', novelty: [1] },
    }));
    // Defaults are not merged in: `enable2FA` is missing here. The delay of 1 is the fallback for
    // a number that was not sent.
    const expected = {
      atgSubscriptionKey: 'sandbox-subscription-key',
      guestCheckoutDelayMin: 2,
      guestCheckoutDelayMax: 1,
      maintenancePageEnabled: true,
      comingSoonPageEnabled: false,
      novelty: [1],
    };
    expect(await startWithConfig()).toEqual(expected);
    expect(nodeConfig()).toEqual(expected);
    expect(JSON.parse((await keyValue.get(KEY)) ?? '')).toEqual(expected);
    expect(keysInForce()).toEqual(['sandbox-subscription-key', 'sandbox-subscription-key']);
  },
);

// The first answer is stopped by its status, the other two because they are no record.
test.each([
  ['fails with a JSON body', { status: 503, data: { message: 'Down' } }],
  ['sends a list', { data: [] }],
  ['sends a page', { data: '<html>' }],
])('the last good configuration stays when the backend %s', async (_, answer) => {
  const good = { enable2FA: true, atgSubscriptionKey: 'k2' };
  await keyValue.set(KEY, JSON.stringify(good));
  answerRequests(axiosNodeJs, () => answer);
  expect(await startWithConfig()).toEqual(good);
  expect(keysInForce()).toEqual(['k2', 'k2']);
  expect(JSON.parse((await keyValue.get(KEY)) ?? '')).toEqual(good);
});

test('without a readable copy the default holds, already before the backend answers', async () => {
  await keyValue.set(KEY, 'no JSON');
  // The request leaves after the restore has ended, so the default is already in force here.
  answerRequests(axiosNodeJs, () => {
    expect(nodeConfig()).toMatchObject({ forceUpgradeMinimumVersion: '2.11' });
    return { status: 500 };
  });
  expect(await startWithConfig()).toMatchObject({ enable2FA: true, forceUpgradeMinimumVersion: '2.11' });
});

// Of the numbers just 1 is on, while a text is on as soon as it contains "true", which is why
// "untrue" is.
test.each([
  [true, true],
  [1, true],
  [2, false],
  ['1', true],
  ['0', false],
  ['yes', false],
  ['untrue', true],
  [null, false],
  [{}, false],
])('the switch %j reads %s', (value, expected) => {
  expect(parseBooleanFlag(value)).toBe(expected);
});
