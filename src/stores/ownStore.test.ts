/*
 * Exercises the choice and the loading of the customer's own store, with the account call and the
 * profile refresh replaced. A choice shows in three places that must agree: what setFavoriteStore
 * gives back, the favourite in the state, and the id in the account on the phone. Guests,
 * refusals, lost replies and a choice made during a load have their cases.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { axiosStore } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { refreshProfile } from '#/customer/account/accountRefresh';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { useStoresContext } from './StoresContext';
import { answerStores } from './testing/storeServices';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/customer/account/accountRefresh', () => ({ refreshProfile: jest.fn() }));

const former = { id: '7', name: 'Union Square' };
const chosen = { id: '8', name: 'Cobble Hill' };
const signIn = (favoriteStoreId: string) =>
  useCustomer.setState({ atgProfile: { atgUserId: 'u1', favoriteStoreId } as AtgProfile });
const stores = () => useStoresContext.getState();
const calls = () => jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint }]) => endpoint.split('/').at(-1));

beforeEach(() => {
  plugInPhone();
  jest.mocked(atgApiRequest).mockReset();
  useCustomer.setState({ atgProfile: undefined });
  // Passing true replaces the state instead of merging into it, so nothing that a former test
  // loaded remains; the initial state brings the actions along.
  useStoresContext.setState({ ...useStoresContext.getInitialState(), favoriteStore: former }, true);
});

test('a guest chooses a store without a word to the gateway, which would move what they pick up', async () => {
  expect(await stores().setFavoriteStore(chosen)).toBeUndefined();
  expect(stores().favoriteStore).toBe(chosen);
  expect(calls()).toEqual([]);
});

const lost = { ok: false, status: 0, headers: {}, data: null };
const done = (data: object = { response: { success: true } }) => ({ ok: true, status: 200, headers: {}, data });

// The third column is what a refreshed profile names: after a lost reply, 8 proves that the change
// worked, 7 that it didn't, and null leaves it open. A reply with success false is a refusal even
// when ok is true.
test.each([
  ['remembers it', done(), null, chosen, undefined],
  ['refuses it', done({ response: { success: false } }), null, former, /could not be set as your favourite/],
  ['has it, though the reply was lost', lost, '8', chosen, undefined],
  ['has not heard of it', lost, '7', former, /nothing has changed/],
  ['can’t be asked', lost, null, former, /may not have worked/],
])('a customer chooses a store, and their account %s', async (_, reply, favoriteStoreId, own, problem) => {
  signIn('7');
  jest.mocked(atgApiRequest).mockResolvedValue(reply);
  jest.mocked(refreshProfile).mockResolvedValue(favoriteStoreId ? ({ favoriteStoreId } as AtgProfile) : null);
  const choosing = stores().setFavoriteStore(chosen);
  // The store changes before the account has answered; a failure puts the former one back later.
  expect(stores().favoriteStore).toBe(chosen);

  if (problem) expect(await choosing).toMatch(problem);
  else expect(await choosing).toBeUndefined();
  expect(stores().favoriteStore).toBe(own);
  expect(useCustomer.getState().atgProfile?.favoriteStoreId).toBe(own.id);
  expect(calls()[0]).toBe('addStoreToProfile');
});

test('who signs in has the store of their account, not the one that they had as a guest', async () => {
  const requests = answerStores();
  signIn('9');
  // Both calls want store 9 and share one request; the call after them finds it in place and sends
  // none.
  await Promise.all([stores().getFavoriteStore(), stores().getFavoriteStore()]);
  expect(stores().favoriteStore?.name).toBe('Store 9');
  await stores().getFavoriteStore();
  expect(requests).toHaveLength(1);
});

test('the store of the account never takes the place of one that the customer chooses meanwhile', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue(done());
  signIn('9');
  // The choice falls between the request for store 9 and its reply. The account on the phone then
  // names 8, so getFavoriteStore no longer wants 9 and leaves the choice alone.
  answerRequests(axiosStore, async () => {
    await stores().setFavoriteStore(chosen);
    return { data: { data: { store9: { id: 9 } } } };
  });
  await stores().getFavoriteStore();
  expect(stores().favoriteStore).toBe(chosen);
});
