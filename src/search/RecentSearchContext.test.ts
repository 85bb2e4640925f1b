/*
 * Checks that a leaving customer's searches vanish both from memory and from the device's storage.
 */
import { forgetCustomer } from '#/core/customer';
import { keyValue } from '#/platform/keyValue';
import { useRecentSearches } from './RecentSearchContext';

test('a customer takes their searches along, from the phone too', async () => {
  // Reads every stored entry, so the check holds under whichever key the terms are kept.
  const kept = async () => JSON.stringify(await Promise.all((await keyValue.keys()).map(keyValue.get)));
  useRecentSearches.getState().addTerm({ term: 'a ring for Ada', time: 1 });
  expect(await kept()).toContain('a ring for Ada');

  forgetCustomer();
  expect(useRecentSearches.getState().terms).toEqual([]);
  expect(await kept()).not.toContain('a ring for Ada');
});
