/*
 * Runs `fetchBooksAction` against the real store with the gateway replaced. Each gateway call is
 * parked as a function in `finish`, so a test decides when it ends and whether the book was known.
 * `settle` must follow before looking at the results, as the loaders go on in promises.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { ApiResponse } from '#/core/http/apiResponse';
import { store } from '#/shell/start/store';
import { fetchBooksAction } from './bookLoaders';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/** Ends a call to the gateway, in the order in which they came. */
const finish: ((isKnown?: boolean) => void)[] = [];
/**
 * A timer fires after the pending promise callbacks have run, so the loader's follow-up steps are
 * done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  finish.length = 0;
  jest.mocked(atgApiRequest).mockImplementation(
    ({ params }) =>
      new Promise<ApiResponse<never>>((resolve) =>
        finish.push((isKnown = true) => {
          const productDetails = String(params?.eanList)
            .split(',')
            .map((eanChar) => ({ eanChar }));
          const data = { response: { success: true, productDetails } } as never;
          resolve({ ok: isKnown, status: 200, headers: {}, data });
        }),
      ),
  );
});

afterEach(async () => {
  // The length is read anew in each round, because ending one call may start a queued one that
  // adds itself. This empties the queue, whose running count lives on between tests. Resolving an
  // ended call again has no effect.
  for (let call = 0; call < finish.length; call++) {
    finish[call]?.();
    await settle();
  }
});

test('books are looked up in their order, twenty to a call, and eight calls at a time', async () => {
  const eans = Array.from({ length: 185 }, (_, index) => `ean${index}`);
  await store.dispatch(fetchBooksAction(eans));
  expect(finish).toHaveLength(8);
  finish[3]?.();
  await settle();
  expect(finish).toHaveLength(9);
  // The fourth call carries the fourth part of twenty: positions 60 to 79.
  expect(Object.keys(store.getState()._legacybooks.booksList)).toEqual(eans.slice(60, 80));
});

test('a book is looked up again only after nobody knew it', async () => {
  await store.dispatch(fetchBooksAction(['known']));
  await store.dispatch(fetchBooksAction(['known', 'unknown']));
  // The second dispatch skips 'known', still on its way, so there is one call for each book.
  expect(finish).toHaveLength(2);
  finish[0]?.();
  finish[1]?.(false);
  await settle();
  await store.dispatch(fetchBooksAction(['known', 'unknown']));
  expect(finish).toHaveLength(3);
});
