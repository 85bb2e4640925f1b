import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Outcome } from '#/core/change';
import type { CommerceReply } from '#/core/gateway/commercePost';
import { linkHolders } from '#/core/holders/createHolder';
import { useCustomer } from '#/customer/customer';
import '#/shell/start/store';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { useWishListContext } from '../WishListContext';
import { normalizeWishListsData } from '../wishListCalls';
import { AddMutipleToWishListButton } from './AddMutipleToWishListButton';

/**
 * Matches the accessibility label from its start, however many spaces come before "edit box".
 */
const NAME = /^My List, +edit box/;

/** Doesn't wait for what the press begins. */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });

/** Opens the choice of lists for two products of "Winter". */
async function show(addToWishList: () => Promise<Outcome<CommerceReply>>) {
  // The customer has to be signed in before the button is pressed, or the press would end in the
  // question to sign in.
  linkHolders();
  useCustomer.setState(({ user }) => ({ user: { ...user, loggedIn: true } }));
  const lists = normalizeWishListsData([
    { listId: 'a', name: 'Winter', default: true, public: false, numOfItems: 2 },
    { listId: 'b', name: 'Later', default: false, public: false, numOfItems: 0 },
  ]);
  useWishListContext.setState({
    wishList: { data: lists, status: 'loaded' },
    // Does nothing, so the reload that follows an addition can't replace the two lists set up
    // here.
    getWishLists: async () => {},
    addToWishList,
  });
  render(
    <ToastProvider>
      <AddMutipleToWishListButton eans={['1', '2']} idFromEditList="a" />
    </ToastProvider>,
  );
  await press('Add to list');
}

test('products that arrive in their list late take no name away that the customer types for another one', async () => {
  // Replaced once addToWishList is called, so "Later" has to be pressed before arrive can settle
  // anything.
  let arrive = () => {};
  const addToWishList = jest.fn(
    () =>
      new Promise<{ kind: 'done'; data: null }>((resolve) => (arrive = () => resolve({ kind: 'done', data: null }))),
  );
  await show(addToWishList);
  // "Winter" is the list the products come from, and it isn't offered as a target.
  expect(screen.queryByText('Winter')).toBeNull();
  await press('Later');
  expect(addToWishList).toHaveBeenCalledWith({ id: 'b', ean: ['1', '2'] });

  await press('Create list');
  // The name is left half typed while the addition is still under way. When it ends, the success
  // is told, but the sheet for the new list must stay open with its text.
  fireEvent.changeText(await screen.findByLabelText(NAME), 'Spr');
  await act(async () => arrive());
  expect(screen.getByLabelText(NAME)).toHaveProp('value', 'Spr');
  expect(screen.getByText('2 item(s) added successfully')).toBeOnTheScreen();
});

test('products of which nobody knows whether they have arrived aren’t told as added', async () => {
  // An outcome that is neither done nor refused: it has to lead to the message about the missing
  // answer.
  await show(async () => ({ kind: 'unknown' }));
  await press('Later');
  expect(screen.getByText(/^We got no answer/)).toBeOnTheScreen();
});
