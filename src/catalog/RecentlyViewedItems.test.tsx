/*
 * Runs the list of recently viewed products with its real store and row, and replaces only the
 * request to the gateway. Replies are looked up by endpoint, and single tests queue a failure in
 * front of them. The store is loaded before each render, so the covers are there from the start.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { RecentlyViewedItems, type RecentlyViewedItemsProps } from './RecentlyViewedItems';
import { useRecentlyViewed } from './recentlyViewed';

// The rest of the module stays real; just the request itself is replaced.
jest.mock('#/core/gateway/atgApiRequest', () => ({
  ...jest.requireActual('#/core/gateway/atgApiRequest'),
  atgApiRequest: jest.fn(),
}));

/**
 * Only the first can be bought. Each of the others has one obstacle: 2 is out of stock, 3 is
 * digital, 4 is a gift card and 5 has no price.
 */
const books = [
  { eanChar: '1', skuType: 'book', salePrice: 9, availabilityStatus: 1000, displayName: 'Emma' },
  { eanChar: '2', skuType: 'book', salePrice: 9, availabilityStatus: 1001 },
  { eanChar: '3', skuType: 'eBook', salePrice: 9, availabilityStatus: 1000 },
  { eanChar: '4', skuType: 'giftCard', salePrice: 25, availabilityStatus: 1000 },
  { eanChar: '5', skuType: 'book', salePrice: 0, availabilityStatus: 1000 },
];
/**
 * An endpoint that isn't listed still gets an ok reply, with an undefined response.
 */
const replies: Record<string, object> = {
  '/product-details/getRecentlyViewedProducts': {
    browsedProducts: books.map(({ eanChar }) => ({ eanId: eanChar, imageUrl: '' })),
  },
  '/product-details/getProductDetails': { productDetails: books },
};

// Sets the replies again each time, which also undoes the lasting reply that the last test puts in
// their place. Loading with "1" reports that product as viewed.
beforeEach(async () => {
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => ({
    ok: true,
    status: 200,
    data: { response: replies[endpoint] } as never,
    headers: {},
  }));
  await useRecentlyViewed.getState().getRecentlyViewed('1');
});

const show = (props: RecentlyViewedItemsProps) =>
  render(
    <ToastProvider>
      <RecentlyViewedItems {...props} />
    </ToastProvider>,
  );

// The buttons are counted once the records have arrived, since they decide what can be bought. The
// request for "prd1" comes from the load before the test.
test('a product joins the list, and only what can be bought gets a button', async () => {
  show({ shouldGetBookInfo: true, showAddToCartBtn: true });
  await waitFor(() => expect(screen.getAllByLabelText(/^Add To Cart/)).toHaveLength(1));
  expect(screen.getByLabelText('Add To Cart (Emma)')).toBeOnTheScreen();
  expect(atgApiRequest).toHaveBeenCalledWith(expect.objectContaining({ data: { productId: 'prd1' } }));
});

// No book info is asked for here, so the row has to find the names itself, which it does for a
// screen reader.
test('a screen reader says what the covers show', async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  show({});
  expect(await screen.findByLabelText('Emma')).toBeOnTheScreen();
});

const refusal = { ok: false, status: 400, data: null, headers: {} };

// A refusal by the gateway leaves all five covers and shows one message. A lost reply counts as
// done: the list is emptied and nothing is said.
test.each([
  ['keeps the list and says so when the gateway refuses', [refusal], books.length],
  ['empties the list', [], 0],
  ['empties the list when the reply gets lost', [getStandardFailureAPIResponse()], 0],
])('"Clear All" %s', async (_, failures, count) => {
  show({});
  // A queued reply is used up by the next request, which is the one that clears the list.
  for (const failure of failures) jest.mocked(atgApiRequest).mockResolvedValueOnce(failure);
  fireEvent.press(await screen.findByText('Clear All'));
  // Lets the pending promises settle before the covers are counted.
  await act(async () => {});
  expect(screen.queryAllByLabelText('Book')).toHaveLength(count);
  expect(screen.queryAllByText(/try again later/)).toHaveLength(count > 0 ? 1 : 0);
});

// Of the numbers 0 to 24 the store keeps 0 to 19, in the order of the reply.
test('twenty products are enough', async () => {
  const browsedProducts = Array.from({ length: 25 }, (_, index) => ({ eanId: String(index), imageUrl: '' }));
  jest
    .mocked(atgApiRequest)
    .mockResolvedValue({ ok: true, status: 200, data: { response: { browsedProducts } }, headers: {} });
  await useRecentlyViewed.getState().getRecentlyViewed();
  const shown = useRecentlyViewed.getState().recentlyViewed.map(({ ean }) => ean);
  expect(shown).toEqual(browsedProducts.slice(0, 20).map(({ eanId }) => eanId));
});
