import { act, renderHook } from '@testing-library/react-native';
import { getReviewsByOffset } from '#/catalog/reviews/client';
import { useReviews } from './useReviews';

jest.mock('#/catalog/reviews/client', () => ({
  ...jest.requireActual('#/catalog/reviews/client'),
  getReviewsByOffset: jest.fn(),
}));

/** Answers like a service that has so many reviews, every second one with five stars, and has got some new ones since. */
function answerWith(total: number, newReviews = 0) {
  jest.mocked(getReviewsByOffset).mockImplementation(async (ean, offset) => {
    // With 45 in all, offset 40 yields 5 reviews and offset 60 none. One new review shifts the ids
    // by one: offset 20 then starts at "19", which the first page already had.
    const Results = Array.from({ length: Math.min(20, Math.max(0, total - offset)) }, (_, index) => ({
      Id: String(offset + index - newReviews),
      Rating: index % 2 ? 5 : 1,
      SubmissionTime: new Date(offset + index).toISOString(),
    }));
    // Empty `Includes` are what the hook takes for the end.
    const Includes = Results.length > 0 ? { Products: { [ean]: {} as never } } : {};
    return { ok: true, status: 200, headers: {}, data: { TotalResults: total, Results, Includes } };
  });
}

const offsets = () => jest.mocked(getReviewsByOffset).mock.calls.map(([, offset]) => offset);
async function open() {
  const { result } = renderHook(() => useReviews('1'));
  // Lets the first page, requested by the hook's effect, arrive.
  await act(async () => {});
  return result;
}

// Clears the recorded calls, which `offsets` would otherwise count across tests.
beforeEach(() => jest.clearAllMocks());

test('pages load one at a time until one comes without reviews', async () => {
  answerWith(45);
  const list = await open();
  // The second call of each round finds the first still running and sends nothing. The third round
  // gets the empty page at 60, so the fourth asks for nothing.
  for (let end = 0; end < 4; end++) {
    await act(async () => {
      list.current.loadMore();
      list.current.loadMore();
    });
  }
  expect(offsets()).toEqual([0, 20, 40, 60]);
  expect(list.current).toMatchObject({ total: 45, isLoading: false });
  expect(list.current.reviews).toHaveLength(45);
});

test('a review that a new one has moved to the next page shows once', async () => {
  answerWith(45);
  const list = await open();
  answerWith(46, 1);
  await act(async () => list.current.loadMore());
  const ids = list.current.reviews.map(({ Id }) => Id);
  expect(ids).toEqual([...new Set(ids)]);
  // 20 from the first page and 19 from the second, where "19" came again.
  expect(ids).toHaveLength(39);
});

test('a failed page is the last one until the customer tries again, and what was there stays', async () => {
  answerWith(45);
  const list = await open();
  jest.mocked(getReviewsByOffset).mockResolvedValue({ ok: false, status: 500, headers: {}, data: null });
  await act(async () => list.current.loadMore());
  await act(async () => list.current.loadMore());
  // The second `loadMore` sent no request, as the failure holds it back.
  expect(offsets()).toEqual([0, 20]);
  expect(list.current.reviews).toHaveLength(20);

  // The failed page was not counted, so trying again asks for offset 20 once more.
  answerWith(45);
  await act(async () => list.current.tryAgain());
  expect(list.current).toMatchObject({ hasFailed: false });
  expect(list.current.reviews).toHaveLength(40);
});

test('a choice and an order hold for later pages, too', async () => {
  answerWith(45);
  const list = await open();
  const shown = () => list.current.reviews.slice(0, 2).map(({ Id }) => Id);
  act(() => list.current.sort('Most Recent'));
  act(() => list.current.filter({ ratings: ['5 stars'], readerTypes: [], spoilers: [] }));
  // Odd ids have five stars and higher ids are newer, so 19 leads the first page and 39 the
  // second.
  expect(shown()).toEqual(['19', '17']);
  await act(async () => list.current.loadMore());
  expect(shown()).toEqual(['39', '37']);
  expect(list.current.reviews).toHaveLength(20);
});
