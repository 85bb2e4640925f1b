/*
 * Tests how the wish list holder judges changes when the gateway's answers are missing or the
 * lists have changed elsewhere. The gateway call is mocked, while the holder and its request
 * functions are real. Each test sets a customer first, since without an id the operations give up
 * before asking the gateway.
 */
import { NOT_ARRIVED } from '#/core/change';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { useWishListContext } from './WishListContext';
import { normalizeWishListsData } from './wishListCalls';

jest.mock('#/core/gateway/atgApiRequest', () => ({
  atgApiRequest: jest.fn(),
  // Runs the work straight away, without any queue.
  inOneTurn: (work: () => unknown) => work(),
}));

/**
 * Taken out once for all tests; that works because the operations read the current state whenever
 * they run.
 */
const { deleteList, updateList } = useWishListContext.getState();
const remove = () => deleteList({ id: 'a' });
const hide = () => updateList({ id: 'a', isPublic: false });
const shared = { listId: 'a', name: 'Winter', public: true };

test.each([
  ['deleted', remove, [], 'done'],
  ['deleted', remove, [shared], 'refused'],
  ['made private', hide, [{ ...shared, public: false }], 'done'],
  ['made private', hide, [shared], 'refused'],
])('a list that was to be %s, without an answer, is judged by what is there', async (_, change, wishLists, kind) => {
  const found = { ok: true, status: 200, headers: {}, data: { response: { wishLists } } };
  // Only reading the lists succeeds; the change itself fails. The outcome must then come from what
  // is read: a deleted list that is still found is 'refused', one that is gone is 'done'.
  jest
    .mocked(atgApiRequest)
    .mockImplementation(async ({ endpoint }) =>
      endpoint.endsWith('getWishListDetails') ? found : getStandardFailureAPIResponse(),
    );
  useCustomer.setState({ atgProfile: { atgUserId: 'u1' } as never });
  expect(await change()).toMatchObject({ kind });
});

test('a new name leaves a list private that was made so meanwhile, here or on another phone', async () => {
  const wishLists = [{ ...shared, public: false }];
  const send = jest
    .mocked(atgApiRequest)
    .mockResolvedValue({ ok: true, status: 200, headers: {}, data: { response: { wishLists } } });
  useCustomer.setState({ atgProfile: { atgUserId: 'u1' } as never });
  // The holder still believes the list public while the gateway says private, so sending the held
  // value would publish it again.
  useWishListContext.setState({ wishList: { data: normalizeWishListsData([shared as never]), status: 'loaded' } });

  await updateList({ id: 'a', name: 'Snow' });
  // The last call is the update itself, since a change that is done is shown from the held lists
  // without loading them anew.
  expect(send.mock.lastCall?.[0].data).toMatchObject({ eventName: 'Snow', isPublic: false });
});

test('a list that can’t be read is surely not changed', async () => {
  // Reading fails here as well as writing, so the update can't learn the list's present state.
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  useCustomer.setState({ atgProfile: { atgUserId: 'u1' } as never });
  expect(await updateList({ id: 'a', name: 'Snow' })).toMatchObject({ kind: 'refused', code: NOT_ARRIVED });
});
