/*
 * Checks what a customer is told after posting a review and whether the form closes. Sending,
 * toasts and closing the page are mocked, while the hook and the store it posts through are real.
 * The helper post() sends the same empty review once for each reply and returns the messages of
 * all toasts.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { BookModel } from '#/catalog/bookModel';
import { submitReviews } from '#/catalog/reviews/client';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { closePage } from '#/navigation/service';
import { emptyReview } from './reviewForm';
import { usePosting } from './usePosting';

/**
 * The name has to start with "mock": jest lifts jest.mock above the other code and refuses
 * factories that use outside variables named otherwise.
 */
const mockToast = { show: jest.fn(), hideAll: jest.fn() };
jest.mock('#/ui/toasts/ToastHost', () => ({ useToast: () => mockToast }));
jest.mock('#/navigation/service', () => ({ closePage: jest.fn() }));
jest.mock('#/catalog/reviews/client', () => ({
  ...jest.requireActual('#/catalog/reviews/client'),
  submitReviews: jest.fn(),
}));

/** Posts once for each reply and gives what the customer is told. */
async function post(...replies: (object | null | 'lost')[]) {
  // Rendered once for all replies, so a later one meets the same hook as the first.
  const { result } = renderHook(() => usePosting({ ean: '1', name: 'Emma' } as BookModel));
  for (const data of replies) {
    jest
      .mocked(submitReviews)
      .mockResolvedValue(
        data === 'lost' ? getStandardFailureAPIResponse() : { ok: data !== null, status: 200, headers: {}, data },
      );
    await act(() => result.current(emptyReview, []));
  }
  return mockToast.show.mock.calls.map(([message]) => message);
}

const refusal = (Field: string, Message: string) => ({
  HasErrors: true,
  FormErrors: { FieldErrors: { [Field]: { Field, Message } } },
});
const accepted = { HasErrors: false };
const FAILURE = 'Something went wrong, please try again later.';

// The mocks are shared, and post() reads every recorded call, so messages from an earlier test
// would turn up in the next.
beforeEach(() => jest.clearAllMocks());

// The first and the last reply are alike, and both must give a message: a repeated failure is not
// passed over.
test('whoever posts a review in vain is told why, each time anew', async () => {
  expect(await post(null, refusal('isrecommended', 'Say yes or no'), null)).toEqual([
    FAILURE,
    'Say yes or no',
    FAILURE,
  ]);
  expect(closePage).not.toHaveBeenCalled();
});

test('whoever gets no answer learns that the review may have been posted, and keeps it', async () => {
  expect(await post('lost')).toEqual([expect.stringContaining('may have been posted already')]);
  expect(closePage).not.toHaveBeenCalled();
});

test('an accepted review closes the form', async () => {
  expect(await post(accepted)).toEqual([expect.stringContaining('is being moderated')]);
  expect(closePage).toHaveBeenCalledTimes(1);
});
