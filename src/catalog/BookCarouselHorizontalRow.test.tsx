/*
 * Renders the row of covers against the real cart store, with navigation replaced by mocks. The
 * tests fill the cart, press covers, buttons and links, and look at which covers remain and what
 * the mocks were called with.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useCartContext } from '#/cart/CartContext';
import { type CartItemData, initialCartState } from '#/cart/order/cartData';
import { coordinateFromUrl } from '#/catalog/coordinateFromUrl';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { navigate } from '#/navigation/service';
import { BookCarouselHorizontalRow } from './BookCarouselHorizontalRow';

jest.mock('#/catalog/coordinateFromUrl', () => ({ coordinateFromUrl: jest.fn() }));
jest.mock('#/navigation/navigateToUrl', () => ({ navigateToUrl: jest.fn() }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));

/**
 * Fills in only the two fields that the row reads from a cart line. Without arguments it empties
 * the cart. A mounted row renders again because of the change, hence act.
 */
const putIntoCart = (...lines: { ean: string; skuType: string }[]) =>
  act(() =>
    useCartContext.setState({
      cartData: { ...initialCartState(), items: lines as CartItemData[] },
    }),
  );
/**
 * The product number is the last part of the test id:
 * "bookHorizontalRow_bookImageTouchableContainer_2" gives "2". Without covers the list is empty
 * and nothing is thrown.
 */
const covers = () => screen.queryAllByTestId(/TouchableContainer_/).map(({ props }) => props.testID.split('_').at(-1));

// The store and the mocks outlive a test, so both the cart and the recorded calls start afresh.
beforeEach(() => {
  jest.clearAllMocks();
  putIntoCart();
});

// The 3 is the carousel type that the row uses when it is given none. Page title and browse
// address are undefined here, and toHaveBeenCalledWith passes over such fields.
test('a cover leads to its product and tells where it was pressed', () => {
  render(<BookCarouselHorizontalRow eans={['1', '2', '1']} header="Bestsellers" sourcePage="Home" />);
  expect(covers()).toEqual(['1', '2']);
  fireEvent.press(screen.getByTestId('bookHorizontalRow_bookImageTouchableContainer_2'));
  expect(navigate).toHaveBeenCalledWith('Pdp_Main', {
    ean: '2',
    source_page: 'Home',
    module_title: 'Bestsellers',
    source_book_carousel: 3,
  });
});

// Product 1 is among the digital goods, 2 is out of stock and 3 gets into the cart after the first
// render, which leaves 4. getByLabelText throws on more than one match, so it also proves that
// there is a single button.
test('only what can be bought and is not in the cart yet has a button', () => {
  const handleAddToCart = jest.fn();
  render(
    <BookCarouselHorizontalRow
      eans={['1', '2', '3', '4'].map((ean) => ({ ean }))}
      giftCardsAndDigitalGoods={['1']}
      handleAddToCart={handleAddToCart}
      listRecentBookModel={[{ ean: '4', name: 'Emma' }]}
      outOfStockItems={['2']}
      showAddToCartBtn
    />,
  );
  putIntoCart({ ean: '3', skuType: 'book' });
  fireEvent.press(screen.getByLabelText(/^Add To Cart/));
  expect(handleAddToCart).toHaveBeenCalledWith('4');
});

// The same cart line hides cover 1 in an ordinary row and shows it at the checkout, where pressing
// it must not navigate.
test('a protection plan of the cart shows at the checkout only, and leads nowhere', () => {
  putIntoCart({ ean: '1', skuType: 'Warranty' });
  const { rerender } = render(<BookCarouselHorizontalRow eans={['1', '2']} />);
  expect(covers()).toEqual(['2']);
  rerender(<BookCarouselHorizontalRow eans={['1', '2']} isCheckoutPage />);
  fireEvent.press(screen.getByTestId('bookHorizontalRow_bookImageTouchableContainer_1'));
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  ['2.0', 'Book 2'],
  ['12', 'Book 12'],
])('number %s of a series is shown as "%s"', (seriesNumber, text) => {
  render(<BookCarouselHorizontalRow eans={['1']} eansAndTitle={[{ ean: '1', title: 'Ozma', seriesNumber }]} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// An address under /w/ goes to coordinateFromUrl alone; the other one goes to navigateToUrl
// together with the page title.
test.each([
  ['/w/emma', coordinateFromUrl, ['/w/emma']],
  ['/b/fiction', navigateToUrl, ['/b/fiction', 'Home']],
])('"See all" opens %s', (seeAllLinkUrl, open, values) => {
  render(<BookCarouselHorizontalRow eans={['1']} header="New" pageTitle="Home" seeAllLinkUrl={seeAllLinkUrl} />);
  fireEvent.press(screen.getByLabelText('See All (New)'));
  expect(open).toHaveBeenCalledWith(...values);
});

// Description, heading and clear button all go when the list is empty, even though each was asked
// for.
test('without products there is no heading either', () => {
  render(<BookCarouselHorizontalRow description="Old friends" eans={[]} header="Recently Viewed" showClearAllButton />);
  expect(screen.queryByText(/Recently|Clear|Old/)).toBeNull();
});
