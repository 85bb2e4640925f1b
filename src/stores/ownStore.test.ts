import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { axiosStore } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { useStoresContext } from './StoresContext';
import { answerStores } from './testing/storeServices';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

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
  useStoresContext.setState({ ...useStoresContext.getInitialState(), favoriteStore: former }, true);
});

test('a guest chooses a store without a word to the gateway, which would move what they pick up', async () => {
  expect(await stores().setFavoriteStore(chosen)).toBeUndefined();
  expect(stores().favoriteStore).toBe(chosen);
  expect(calls()).toEqual([]);
});

const lost = { ok: false, status: 0, headers: {}, data: null };
const done = (data: object = { response: { success: true } }) => ({ ok: true, status: 200, headers: {}, data });
const accountWith = (storeId: string) => done({ response: { userDetails: { userInfo: { account: { storeId } } } } });

test.each([
  ['remembers it', [done()], chosen, undefined],
  ['refuses it', [done({ response: { success: false } })], former, /could not be set as your favourite/],
  ['has it, though the reply was lost', [lost, accountWith('8')], chosen, undefined],
  ['has not heard of it', [lost, accountWith('7')], former, /nothing has changed/],
  ['can’t be asked', [lost, lost], former, /may not have worked/],
])('a customer chooses a store, and their account %s', async (_, replies, own, problem) => {
  signIn('7');
  for (const reply of replies) jest.mocked(atgApiRequest).mockResolvedValueOnce(reply);
  const choosing = stores().setFavoriteStore(chosen);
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
  await Promise.all([stores().getFavoriteStore(), stores().getFavoriteStore()]);
  expect(stores().favoriteStore?.name).toBe('Store 9');
  await stores().getFavoriteStore();
  expect(requests).toHaveLength(1);
});

test('the store of the account never takes the place of one that the customer chooses meanwhile', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue(done());
  signIn('9');
  answerRequests(axiosStore, async () => {
    await stores().setFavoriteStore(chosen);
    return { data: { data: { store9: { id: 9 } } } };
  });
  await stores().getFavoriteStore();
  expect(stores().favoriteStore).toBe(chosen);
});
