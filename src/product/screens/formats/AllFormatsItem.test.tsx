/*
 * Checks how one row of the editions list behaves when its edition is bought. The gateway, the
 * browser, the error screen and the platform are mocked, while the code between the button and the
 * gateway runs for real. The tests can therefore look at the request that goes out, the message
 * that comes back and whether the button can still be pressed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { BookModel } from '#/catalog/bookModel';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { safeOpenInBrowser } from '#/core/links/links';
import { showError } from '#/navigation/showError';
import { AllFormatsItem } from './AllFormatsItem';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/core/links/links', () => ({ safeOpenInBrowser: jest.fn(async () => true) }));
// The digital option is rendered on Android alone, so the last test depends on this value.
jest.mock('#/platform/os', () => ({ phoneSystem: 'android' }));
jest.mock('#/navigation/showError', () => ({ showError: jest.fn() }));

const edition = { ean: '1', format: 'Print Magazine Subscription', displayName: 'Slow Kitchen' };
const answerWith = (data: object) =>
  jest.mocked(atgApiRequest).mockResolvedValue({ ok: true, status: 200, headers: {}, data } as never);
const button = () => screen.getByLabelText('Button, add to cart, Slow Kitchen');
/**
 * The async act waits for the promises that the press sets off, so the expectations see the button
 * after the reply.
 */
const press = () => act(async () => fireEvent.press(button()));

test('a subscription goes into the cart as one', async () => {
  answerWith({ order: { commerceItems: [] } });
  render(<AllFormatsItem edition={edition} isLast position={1} />);
  await press();
  // The format of the edition decides the endpoint, and the product id is the number with "prd" in
  // front: "1" becomes "prd1".
  expect(atgApiRequest).toHaveBeenCalledWith(
    expect.objectContaining({
      endpoint: '/cart-checkout/addMagazineSubscriptionItemToOrder',
      data: { catalogRefIds: '1', quantity: 1, productId: 'prd1' },
    }),
  );
  expect(button()).toBeEnabled();
});

test('a refused edition says why and cannot be tried again', async () => {
  // The message arrives as HTML and has to be shown without its tags.
  answerWith({ formExceptions: [{ errorCode: 'QF302', localizedMessage: '<p>Sold out.</p>' }] });
  render(<AllFormatsItem edition={edition} isLast position={1} />);
  await press();
  expect(showError).toHaveBeenCalledWith('product', { body: 'Sold out.' });
  expect(button()).toBeDisabled();
});

test('an edition whose reply was lost can be tried again', async () => {
  // Both a refusal and a lost reply show an error, but here the button has to stay enabled, since
  // nothing says that the edition can't be had.
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  render(<AllFormatsItem edition={edition} isLast position={1} />);
  await press();
  expect(showError).toHaveBeenCalledWith('product', { body: expect.stringContaining('We got no answer') });
  expect(button()).toBeEnabled();
});

test('an edition that is out of stock has no way into the cart', () => {
  render(<AllFormatsItem edition={{ ...edition, stockStatus: 'outOfStock' }} isLast position={1} />);
  expect(screen.getByText('Out of stock')).toBeOnTheScreen();
  // The button is still there, but its label has changed and it is disabled.
  expect(button()).toBeDisabled();
});

test('a digital edition is bought on its own page of the web store, not on that of the product before it', async () => {
  // The address holds the number of the paperback, 978, and the row is for 979. The expected
  // address ends in 979, which shows that the number was swapped.
  const paperback = { ean: '978', bookDetails: { pdpUrl: 'w/emma/11?ean=978' } } as BookModel;
  render(<AllFormatsItem edition={{ ean: '979', format: 'eBook' }} isLast position={1} product={paperback} />);
  await act(async () => fireEvent.press(screen.getByText('Get Book')));
  expect(safeOpenInBrowser).toHaveBeenCalledWith(expect.stringMatching(/emma\/11\?ean=979$/));
});
