/*
 * Runs the store search hook with the network and the location mocked, from a failed search to a
 * successful retry. The search on mount and the one for "Boise" both fail before the answer
 * changes, so the retry must repeat the latest search, not the first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { useStoreSearch } from './useStoreSearch';

jest.mock('#/core/http/makeApiRequest', () => ({ makeApiRequest: jest.fn() }));
jest.mock('#/platform/location', () => ({ currentPosition: async () => null }));

const answer = (ok: boolean, locations: object[] = []) =>
  jest.mocked(makeApiRequest).mockResolvedValue({ ok, status: ok ? 200 : 500, headers: {}, data: { locations } });

test('a search that fails is not one that finds nothing, and can be tried again', async () => {
  answer(false);
  const { result } = renderHook(useStoreSearch);
  // Lets the search begun on mount settle before its outcome is read.
  await act(async () => {});
  expect(result.current).toMatchObject({ hasFailed: true, stores: null });

  await act(async () => result.current.searchFor('Boise'));
  answer(true);
  await act(async () => result.current.searchAgain());
  expect(jest.mocked(makeApiRequest).mock.lastCall?.[1].data).toMatchObject({ params: { search_term: 'Boise' } });
  expect(result.current).toMatchObject({ hasFailed: false, stores: [] });
});
