/*
 * Checks how the store chosen for pickup and the favourite store follow each other. The first test
 * lets the gateway accept or refuse a choice and compares the stores, the profile and the refusal
 * shown. The second has a choice made while the account's favourite is still being fetched. Both
 * work on shared stores of state, so they set the profile themselves.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { axiosStore } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { useBopisContext } from './BopisContext';
import { fetchFavoriteStoreAction } from './favoriteStore';
import { useStoresContext } from './StoresContext';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const store = { id: '7', name: 'Union Square' };
const invalid = 'The store id provided is invalid or not eligible for BOPIS, kindly provide a valid store id.';
const signIn = (isSignedIn: boolean) =>
  useCustomer.setState({ atgProfile: isSignedIn ? ({ atgUserId: 'u1' } as AtgProfile) : undefined });

// The columns are the customer, whether they are signed in, the gateway's message, the result of
// the action and the title of the refusal. The same message is passed over for a guest but shown
// to a customer; the choice stands in all three rows.
test.each([
  ['a guest', false, invalid, true, undefined],
  ['a customer', true, undefined, true, undefined],
  ["a customer whom the store can't serve", true, invalid, false, 'Pick Up in Store is Currently Unavailable'],
])('the store that %s chooses is also the favourite', async (_, isSignedIn, message, isQuiet, title) => {
  signIn(isSignedIn);
  const data = { response: { success: !message, message } };
  // The calls are cleared for each row, as the check for exactly one call would otherwise count
  // those of earlier rows.
  jest.mocked(atgApiRequest).mockClear().mockResolvedValue({ ok: !message, status: 200, headers: {}, data });

  expect(await useBopisContext.getState().setBopisStoreAction(store)).toBe(isQuiet);
  expect(useBopisContext.getState().bopisStore).toBe(store);
  expect(useStoresContext.getState().favoriteStore).toBe(store);
  expect(useCustomer.getState().atgProfile?.favoriteStoreId).toBe(isSignedIn ? '7' : undefined);
  expect(useBopisContext.getState().storeRefusal?.title).toBe(title);
  // Telling the gateway where to pick up also saves the favourite.
  expect(atgApiRequest).toHaveBeenCalledTimes(1);
});

test('the store of the account never takes the place of one that the customer chooses meanwhile', async () => {
  plugInPhone();
  useCustomer.setState({ atgProfile: { atgUserId: 'u1', favoriteStoreId: '7' } as AtgProfile });
  // Removes the pickup store that the rows above left behind; otherwise the fetch would not start
  // from an empty place.
  useBopisContext.getState().clearBopisStore();
  const chosen = { id: '8', name: 'Cobble Hill' };
  // The customer's choice is made inside the answer, after the request has left and before its
  // store 7 comes back. That forces the order in which a late answer could overwrite store 8.
  const requests = answerRequests(axiosStore, async () => {
    await useBopisContext.getState().setBopisStoreAction(chosen);
    return { data: { data: { store7: store } } };
  });
  await fetchFavoriteStoreAction();
  // The second call must send nothing, so one request is expected in all.
  await fetchFavoriteStoreAction();
  expect(useBopisContext.getState().bopisStore).toBe(chosen);
  expect(requests).toHaveLength(1);
});
