/*
 * Runs the screen against the real store with only the network client replaced, and follows a
 * guest from the search field to a book in the onboarding list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { yarnixBookSearchInstance } from '#/community/client/yarnixRequest';
import { store } from '#/shell/start/store';
import { ReadBookSelection } from './ReadBookSelection';

require('@shopify/flash-list/jestSetup');
// Jest lifts this call above the imports, so the store and the screen already load with the
// replaced client.
jest.mock('#/community/client/yarnixRequest', () => ({
  yarnixBookSearchInstance: jest.fn(),
  yarnixRequest: jest.fn(),
}));
const ask = jest.mocked(yarnixBookSearchInstance);

test('a guest searches for a book and keeps it as a favorite', async () => {
  ask.mockResolvedValue({ ok: true, status: 200, data: [{ ean: '9780000120403', name: 'Emma' }], headers: {} });
  render(
    <Provider store={store}>
      <ReadBookSelection />
    </Provider>,
  );
  const field = screen.getByPlaceholderText('Search by Title, Author or ISBN');
  fireEvent.changeText(field, 'emma');
  expect(screen.queryByText('Done')).toBeNull();
  // Submitting the same words twice must cost one request only, which the call count below checks.
  for (const _ of ['search', 'the same again']) await act(async () => void fireEvent(field, 'submitEditing'));
  expect(ask).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Done')).toBeTruthy();

  fireEvent.press(await screen.findByLabelText('Add Book to this List'));
  // The list is keyed by EAN, so its keys are the picked books.
  expect(Object.keys(store.getState().user.onboarding.bookLists.read)).toEqual(['9780000120403']);
});
