/*
 * Presses through the menu of a list with a store whose changes are mocked, once for a new name
 * and once for a refused deletion.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Outcome } from '#/core/change';
import { closePage } from '#/navigation/service';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { useWishListContext } from '../WishListContext';
import { ListMenu } from './ListMenu';
import { createListVisit } from './listVisit';

jest.mock('#/navigation/service', () => ({ closePage: jest.fn(), navigate: jest.fn() }));

/**
 * The list is not a default one, because the menu offers no deletion for those.
 */
const surprises = { id: 'a', name: 'Surprises', default: false, isPublic: false, numOfItems: 0, items: [] };

/** Opens the menu of a private list, of which the gateway says the same to every change. */
function show(outcome: Outcome) {
  const change = jest.fn(async () => outcome);
  useWishListContext.setState({ updateList: change, deleteList: change });
  render(
    <ToastProvider>
      <ListMenu list={surprises} visit={createListVisit('a', () => {})} />
    </ToastProvider>,
  );
  return change;
}
/**
 * The menu and the alert above it can have buttons of the same name; the last one found is the
 * alert's once that is open.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never));

test('a list gets another name, and nothing else of it is changed', async () => {
  const change = show({ kind: 'done', data: null });
  await press('Rename List');
  fireEvent.changeText(screen.getByLabelText(/^List name, +edit box/), 'For Grace');
  await press('Rename list');
  // The exact match matters: a visibility sent along with the name would make this fail.
  expect(change).toHaveBeenCalledWith({ id: 'a', name: 'For Grace' });
});

test('a list that can’t be deleted stays open, and the customer learns why', async () => {
  show({ kind: 'refused', reason: 'Not today.', data: null });
  await press('Delete List');
  // The first press opened the question, and this one confirms it.
  await press('Delete List');
  expect(screen.getByText('Not today.')).toBeOnTheScreen();
  expect(closePage).not.toHaveBeenCalled();
});
