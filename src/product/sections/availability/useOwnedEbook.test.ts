/*
 * Checks that an answer about one EAN never counts for another, even when it arrives late.
 * Requests stay open in `pending`, in the order sent, until the test settles them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { useOwnedEbook } from './useOwnedEbook';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const pending: ((exists: boolean) => void)[] = [];
jest.mocked(atgApiRequest).mockImplementation(
  () =>
    new Promise((resolve) => {
      const answer = (exists: boolean) => ({ ok: true, data: { response: { lockerStatus: [{ exists }] } } });
      pending.push((exists) => resolve(answer(exists) as never));
    }),
);

test('an e-book counts as owned only on the word about that very book', async () => {
  // Without an `atgUserId` the hook returns before it asks anything.
  useCustomer.setState({ atgProfile: { atgUserId: 'u', corvaneUserId: 'c' } as never });
  const { result, rerender } = renderHook(({ ean }: { ean: string }) => useOwnedEbook(ean), {
    initialProps: { ean: 'owned' },
  });
  rerender({ ean: 'other' });
  // The answer for `owned` comes after the switch to `other`, when the effect's cleanup has
  // already cleared `isWanted`.
  await act(async () => pending[0]?.(true));
  expect(result.current).toBe(false);

  await act(async () => pending[1]?.(true));
  expect(result.current).toBe(true);
  // The stored EAN is still `other`, so the comparison fails at once, with no new answer needed.
  rerender({ ean: 'owned' });
  expect(result.current).toBe(false);
});
