import { act, renderHook } from '@testing-library/react-native';
import type { BookModel } from '#/catalog/bookModel';
import { submitReviews } from '#/catalog/reviews/client';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { pop } from '#/navigation/service';
import { emptyReview } from './reviewForm';
import { usePosting } from './usePosting';

const mockToast = { show: jest.fn(), hideAll: jest.fn() };
let mockIsOpen = true;
jest.mock('#/ui/toasts/ToastHost', () => ({ useToast: () => mockToast }));
jest.mock('#/navigation/service', () => ({ pop: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsOpen }),
}));
jest.mock('#/catalog/reviews/client', () => ({
  ...jest.requireActual('#/catalog/reviews/client'),
  submitReviews: jest.fn(),
}));

/** Posts once for each reply and gives what the customer is told. */
async function post(...replies: (object | null | 'lost')[]) {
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

beforeEach(() => jest.clearAllMocks());

test('whoever posts a review in vain is told why, each time anew', async () => {
  expect(await post(null, refusal('isrecommended', 'Say yes or no'), null)).toEqual([
    FAILURE,
    'Say yes or no',
    FAILURE,
  ]);
  expect(pop).not.toHaveBeenCalled();
});

test('whoever gets no answer learns that the review may have been posted, and keeps it', async () => {
  expect(await post('lost')).toEqual([expect.stringContaining('may have been posted already')]);
  expect(pop).not.toHaveBeenCalled();
});

test.each([
  ['closes the form', true, 1],
  ['leaves the screen alone that the customer has gone on to', false, 0],
])('an accepted review %s', async (_, isOpen, closings) => {
  mockIsOpen = isOpen;
  expect(await post(accepted)).toEqual([expect.stringContaining('is being moderated')]);
  expect(pop).toHaveBeenCalledTimes(closings);
});
