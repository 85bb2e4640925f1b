/*
 * Checks which prices `PriceHeader` shows, and in which words. The first table covers the normal
 * price beside the old one, the second gift cards and magazines. Each row names only the props
 * that differ from a shared reduced price.
 */
import { render, screen } from '@testing-library/react-native';
import { PriceHeader, type PriceHeaderProps } from './PriceHeader';

const prices: PriceHeaderProps = {
  salePrice: 12.99,
  listPrice: 17.99,
  savedPercentage: 28,
  isUsingInputPrice: false,
  isPagelynMagzineOrNewsPaper: false,
  membershipPromoMessage: '',
};

// The columns are the name, the changed props, the current price and the old one. Null in the last
// column means that no old price may be rendered.
test.each<[string, Partial<PriceHeaderProps>, string, string | null]>([
  ['reduced', {}, '$12.99', '$17.99 | Save 28%'],
  ['reduced by an unknown share', { savedPercentage: '' }, '$12.99', '$17.99'],
  ['the list price', { salePrice: 0 }, '$17.99', null],
  ['what it always was', { salePrice: 17.99 }, '$17.99', null],
  ['without a list price', { listPrice: 0 }, '$12.99', null],
  ['raised', { salePrice: 20, savedPercentage: 0 }, '$20.00', '$17.99'],
])('a price that is %s', (_, change, price, oldPrice) => {
  // The row's change is spread last so that it wins over the shared props.
  render(<PriceHeader {...prices} {...change} />);
  expect(screen.getByTestId('priceHeader_salePriceText')).toHaveTextContent(price);
  if (oldPrice) expect(screen.getByTestId('priceHeader_originalPriceText')).toHaveTextContent(oldPrice);
  else expect(screen.queryByTestId('priceHeader_originalPriceText')).toBeNull();
});

/**
 * Has no `subscriptionType`, which makes it the yearly case; the monthly row adds one.
 */
const edition = { ean: '1', format: 'PAGELYN Magazine', pricePerIssue: 2.99 };

test.each<[string, Partial<PriceHeaderProps>, string]>([
  ['a gift card without a value', { isUsingInputPrice: true, inputPrice: Number.NaN }, '$0.00'],
  ['a gift card', { isUsingInputPrice: true, inputPrice: 25 }, '$25.00'],
  ['a magazine', { isPagelynMagzineOrNewsPaper: true }, '$12.99'],
  [
    'a monthly magazine',
    { isPagelynMagzineOrNewsPaper: true, selectedFormat: { ...edition, subscriptionType: 'Monthly' } },
    '$12.99 Per Month | $2.99 per issue',
  ],
  [
    'a yearly magazine',
    { isPagelynMagzineOrNewsPaper: true, selectedFormat: edition },
    '$12.99 Per Year | $2.99 per issue',
  ],
])('the price of %s', (_, change, text) => {
  render(<PriceHeader {...prices} {...change} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
