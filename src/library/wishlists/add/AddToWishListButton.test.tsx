/*
 * Tests of the product page's wish list button together with the real context, sheets and toasts;
 * only the gateway request is replaced. The replacement answers by the last part of a call's path,
 * from replies, or with a standard failure if that part equals lost. Tests change these two
 * between steps, so the moment of an assignment matters: what is set before show shapes the first
 * load, and what is set after it only affects later calls. Checks look at what was sent and at
 * what the customer sees.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { BookModel } from '#/catalog/bookModel';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { linkHolders } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { BUTTON_DEBOUNCE_DELAY } from '#/ui/buttons/Button';
import { IsInFront } from '#/ui/screens/isInFront';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { useWishListContext } from '../WishListContext';
import { AddToWishListButton } from './AddToWishListButton';

// Jest lifts this above the imports, so the modules under test already get the replacement when
// they load.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const emma = { ean: '1', name: 'Emma' } as BookModel;

/** What the gateway answers by the end of a call's path. */
let replies: Record<string, object>;
/** The call that gets no answer. */
let lost: string;
/**
 * Collects the bodies of the calls whose path has this ending, in the order they were made. Other
 * calls add an empty array, which flatMap drops.
 */
const sent = (path: string) =>
  jest.mocked(atgApiRequest).mock.calls.flatMap(([{ endpoint, data }]) => (endpoint.endsWith(path) ? [data] : []));

/**
 * Builds on the initial user, so that nothing an earlier test changed there is carried over. The
 * empty act lets the calls that start on mounting settle before the test goes on.
 */
async function show({ isSignedIn = true } = {}) {
  const { user } = useCustomer.getInitialState();
  useCustomer.setState({
    user: { ...user, loggedIn: isSignedIn },
    atgProfile: isSignedIn ? ({ atgUserId: 'u1' } as AtgProfile) : undefined,
  });
  render(page());
  await act(async () => {});
}
/**
 * A function, so that a test can render the same tree again with another isInFront. The button
 * keeps its state, because the elements keep their types and places.
 */
const page = (isInFront = true) => (
  <Provider store={store}>
    <ToastProvider>
      <IsInFront value={isInFront}>
        <AddToWishListButton product={emma} />
      </IsInFront>
    </ToastProvider>
  </Provider>
);
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  linkHolders();
  lost = '';
  // The second argument replaces the whole state instead of merging, so no lists or flags survive
  // from the test before.
  useWishListContext.setState(useWishListContext.getInitialState(), true);
  replies = {
    getWishListDetails: {
      wishLists: [
        { listId: 'a', name: 'Later' },
        { listId: 'b', name: 'Winter', default: true },
      ],
    },
  };
  // Also removes the never-ending answer that one of the tests sets up.
  jest.mocked(atgApiRequest).mockReset();
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    const call = endpoint.split('/').at(-1) ?? '';
    if (call === lost) return getStandardFailureAPIResponse() as never;
    // The reply is spread last and may override success. With { success: false, code: 'QF609' }
    // the call has ok false although its status is 200, just as a refusal comes back in these
    // tests.
    const response = { success: true, ...replies[call] };
    return { ok: response.success, status: 200, headers: {}, data: { response } } as never;
  });
});

test('a guest is asked to sign in, and nothing is sent', async () => {
  // Without an atgProfile there is no customer id either.
  await show({ isSignedIn: false });
  await press('Add to Wishlist');
  expect(store.getState().widgets.activeGlobalModal).toBe('guestUser');
  expect(atgApiRequest).not.toHaveBeenCalled();
});

// Each row gives the case, the gateway's answer to the addition, the words in the toast, and the
// lists that hold the product afterwards. QF609 still counts as being in the list, so the button
// changes its label there too.
test.each([
  ['is new there', {}, 'Saved to', ['b']],
  ['is there already', { success: false, code: 'QF609' }, 'Already in', ['b']],
  ['can’t be had there', { success: false, code: 'QF601', message: 'This list is gone.' }, 'This list is gone.', []],
])('one press puts a product that %s into the default list, and tells so', async (_, answer, told, wishListIds) => {
  await show();
  // Both replies are set after show. Were getWLI to name list b from the start, the button would
  // already read "Change Wishlist" and a press would open the sheet instead of adding.
  replies.addItemToWishlist = answer;
  replies.getWLI = { wishListIds };
  await press('Add to Wishlist');
  expect(sent('addItemToWishlist')).toEqual([{ profileId: 'u1', wishListId: 'b', ean: '1' }]);
  expect(screen.getByText(told, { exact: false })).toBeOnTheScreen();
  expect(screen.getByText(wishListIds.length > 0 ? 'Change Wishlist' : 'Add to Wishlist')).toBeOnTheScreen();
});

test('a second press while there is no answer yet adds nothing', async () => {
  await show();
  // From here on no call ever settles, so the first press stays busy.
  jest.mocked(atgApiRequest).mockReturnValue(new Promise(() => {}));
  await press('Add to Wishlist');
  // Puts the clock past the button's debounce, so that the debounce isn't what stops the second
  // press and the busy state has to. The time is taken before performance.now is replaced.
  const later = performance.now() + BUTTON_DEBOUNCE_DELAY;
  jest.spyOn(performance, 'now').mockReturnValueOnce(later);
  await press('Add to Wishlist');
  expect(sent('addItemToWishlist')).toHaveLength(1);
});

test('a product that is in a list stays so while nobody can tell, and is in none of the next customer’s', async () => {
  replies.getWLI = { wishListIds: ['a'] };
  await show();
  // Asking again fails from now on. The tick has to come from the ids found earlier, and a failure
  // must not be read as "in no list".
  lost = 'getWLI';
  await press('Change Wishlist');
  expect(screen.getByRole('checkbox', { name: 'Later' })).toBeChecked();
  // getWLI still fails for the second customer, so only the tie between the known ids and their
  // owner can clear them.
  await act(async () => useCustomer.setState({ atgProfile: { atgUserId: 'u2' } as AtgProfile }));
  expect(screen.getByText('Add to Wishlist')).toBeOnTheScreen();
});

test('a customer without a default list is asked to make one, and not while they look at another page', async () => {
  replies.getWishListDetails = { wishLists: [] };
  await show();
  // The press finds no default list and asks for the sheet, which stays hidden while the page
  // isn't in front and appears as soon as it is again.
  screen.rerender(page(false));
  await press('Add to Wishlist');
  expect(screen.queryByText('Create list')).toBeNull();
  screen.rerender(page());
  expect(screen.getByText('Create list')).toBeOnTheScreen();
});

test('when the answer is lost, the list itself tells whether the product is there', async () => {
  await show();
  lost = 'addItemToWishlist';
  // Set after show, so only a read that follows the lost addition finds product 1 in list b. That
  // turns the missing answer into a success.
  replies.getWishListDetails = { wishLists: [{ listId: 'b', items: [{ itemId: 'i7', catalogRefId: '1' }] }] };
  await press('Add to Wishlist');
  expect(screen.getByText('Saved to', { exact: false })).toBeOnTheScreen();
  expect(screen.getByText('Change Wishlist')).toBeOnTheScreen();
});

test('lists that are ticked at once all stay so', async () => {
  replies.getWishListDetails = { wishLists: ['Later', 'Winter', 'Spring'].map((name) => ({ listId: name, name })) };
  replies.getWLI = { wishListIds: ['Later'] };
  await show();
  await press('Change Wishlist');
  // Both presses happen within one act, before either answer is in. Each addition must build on
  // the latest ids: starting from "Later" alone, both would otherwise keep just their own list,
  // and one tick would be lost.
  await act(async () => {
    for (const name of ['Winter', 'Spring']) fireEvent.press(screen.getByText(name));
  });
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3);
});

test('a product leaves a list by its entry there', async () => {
  replies.getWLI = { wishListIds: ['a'] };
  await show();
  await press('Change Wishlist');
  // The removal needs the entry's own id, i7, and not the product's ean. It comes from a read of
  // the list at the time of the press.
  replies.getWishListDetails = { wishLists: [{ listId: 'a', items: [{ itemId: 'i7', catalogRefId: '1' }] }] };
  await press('Later');
  expect(sent('removeItemFromWishlist')).toEqual([{ profileId: 'u1', wishListId: 'a', giftItemId: 'i7' }]);
});

// In the first row the read of the lists fails; in the second it succeeds but no longer contains
// list a. The entry to remove can't be found in either, so no removal may be sent, and the
// messages differ.
test.each([
  ['can’t be read', 'getWishListDetails', /nothing has changed/],
  ['is gone by now', '', 'This list no longer exists.'],
])('nothing is taken out of a list that %s, and the customer is told', async (_, lostCall, told) => {
  replies.getWLI = { wishListIds: ['a'] };
  await show();
  await press('Change Wishlist');
  lost = lostCall;
  replies.getWishListDetails = { wishLists: [] };
  await press('Later');
  expect(sent('removeItemFromWishlist')).toEqual([]);
  expect(screen.getByText(told)).toBeOnTheScreen();
});
