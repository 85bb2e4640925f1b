import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '#/shell/start/store';
import { failNext } from '../client/inMemory/client';
import { fetchSearchResultsAction } from './communitySearch';
import { SearchResultList } from './SearchResultList';
import { type SearchType, SearchTypesKeys } from './searchTypes';

jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));
jest.mock('#/navigation/service', () => ({ push: jest.fn() }));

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
  await search(SearchTypesKeys.READERS, 'xylophone');
  expect(screen.getByText('No results can be found')).toBeOnTheScreen();
});
