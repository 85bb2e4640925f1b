/*
 * Runs the search list and the book finder against the app's real store, with the in-memory client
 * standing in for the request function. Most searches are dispatched straight to the store, and
 * the last test types them into the field instead. The store isn't reset between these tests, so a
 * test has to allow for what an earlier one has left in it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '#/shell/start/store';
import { calls, failNext } from '../client/inMemory/client';
import { BookFinder } from './BookFinder';
import { fetchSearchResultsAction } from './communitySearch';
import { SearchResultList } from './SearchResultList';
import { type SearchType, SearchTypesKeys } from './searchTypes';

// The factory hands out the actual in-memory module, so `calls` and `failNext` imported above act
// on the same client that the store's requests reach.
jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));

/**
 * Waiting inside `act` lets the request end and the components redraw before the test looks at the
 * screen.
 */
const search = (searchType: SearchType, query: string) =>
  act(async () => void (await store.dispatch(fetchSearchResultsAction({ searchType, query }))));

const show = (searchType: SearchType, onRefresh = jest.fn()) =>
  render(
    <Provider store={store}>
      <SearchResultList onEndReached={jest.fn()} onRefresh={onRefresh} searchType={searchType} />
    </Provider>,
  );

test.each([
  [SearchTypesKeys.READERS, 'cara', 'Cara Lindqvist'],
  [SearchTypesKeys.QUESTIONS, 'midnight', 'Which mystery kept you up past midnight?'],
  [SearchTypesKeys.ANSWERS, 'moonstone', 'The Moonstone'],
  [SearchTypesKeys.CATEGORIES, 'class', 'Classics'],
])('a search for a %s shows what it has found, and nothing of an earlier one', async (searchType, query, found) => {
  await search(searchType, query);
  show(searchType);
  // The first search filled the store before the list was mounted, so its result must be gone
  // here; only the second search, made with the list on screen, may show it.
  expect(screen.queryByText(found)).toBeNull();
  await search(searchType, query);
  expect(screen.getByText(found)).toBeOnTheScreen();
});

test('a search that didn’t work is tried again', async () => {
  const onRefresh = jest.fn();
  show(SearchTypesKeys.READERS, onRefresh);
  failNext('refused');
  await search(SearchTypesKeys.READERS, 'cara');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onRefresh).toHaveBeenCalled();
  // The refusal held for one call only. This search goes through and finds nothing, which shows a
  // message of its own.
  await search(SearchTypesKeys.READERS, 'xylophone');
  expect(screen.getByText('No results can be found')).toBeOnTheScreen();
});

test('after "Clear text" the results stay until the same words are searched for again', async () => {
  render(
    <Provider store={store}>
      <BookFinder ActionComponent={() => null} doneEans={[]} onAction={jest.fn()} />
    </Provider>,
  );
  calls.length = 0;
  const field = screen.getByPlaceholderText('Search by Title, Author or ISBN');
  const submit = (text: string) => {
    fireEvent.changeText(field, text);
    return act(async () => void fireEvent(field, 'submitEditing'));
  };
  await submit('moonstone');
  fireEvent.press(screen.getByRole('button', { name: 'Clear text' }));
  await submit('');
  expect(screen.queryByText('No results can be found')).toBeNull();
  await submit('moonstone');
  // Three submissions leave two calls: the empty one asks nothing, and the repeated words are
  // asked anew.
  expect(calls).toHaveLength(2);
});
