/*
 * Runs the long confirmation with its gateway request, product facts and route parameters mocked,
 * while the code between them that turns a reply into groups stays real. Each test sets the reply
 * before rendering and then waits for text to appear, as loading is asynchronous. The cases cover
 * parcels, a pickup, and a failed load that is tried again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useParams } from '#/navigation/useParams';
import { fetchProductFacts } from '#/orders/details/productFacts';
import { OldOrderSubmittedScreen } from './OldOrderSubmittedScreen';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/orders/details/productFacts', () => ({ fetchProductFacts: jest.fn() }));
jest.mock('#/navigation/useParams', () => ({ useParams: jest.fn() }));

/**
 * Sets the reply for all requests that follow, until it is called again or another value is
 * mocked. Only the shipping groups vary; the subtotal stays 20.
 */
const answer = (QFOrderShippingGroup: object[]) =>
  jest.mocked(atgApiRequest).mockResolvedValue({
    ok: true,
    status: 200,
    data: { response: { success: true, maOrderDetails: { orderSubtotal: 20, QFOrderShippingGroup } } },
    headers: {},
  });

const line = (eanItemId: string) => ({ eanItemId, quantity: 1, promisedDeliveryDate: '1/5/2027 EST' });
/**
 * Has no shipVia, which counts as shipping, because only 'NXD' switches that off.
 */
const shipped = { shippingGroupHeading: 'Items from Quillfield', QFOrderLineItem: [line('1'), line('2')] };

// Sets the defaults afresh, so that what one test mocks does not reach the next. With null for the
// product facts, no item counts as preordered.
beforeEach(() => {
  jest.mocked(useParams).mockReturnValue({ orderId: '9001' });
  jest.mocked(fetchProductFacts).mockResolvedValue(null);
});

test('a parcel tells by its first item when it comes', async () => {
  const soon = { 1: { product: { availabilityStatus: 'preorder' } } };
  jest.mocked(fetchProductFacts).mockResolvedValue(soon as never);
  // Only item 1 is a preorder. The first parcel starts with it and reads "Expected to ship"; the
  // second starts with item 2 and reads "Expected arrival is". The third also starts with item 1
  // but goes by 'NXD' and shows no date, or the search for a single match would find two. Three
  // parcels of two items make the 6 in the subtotal.
  answer([shipped, { ...shipped, QFOrderLineItem: [line('2'), line('1')] }, { ...shipped, shipVia: 'NXD' }]);
  render(<OldOrderSubmittedScreen />);
  expect(await screen.findByText('Expected to ship 1/5/2027 EST')).toBeOnTheScreen();
  expect(screen.getByText('Expected arrival is 1/5/2027 EST')).toBeOnTheScreen();
  expect(screen.getAllByText('Items Shipped from Quillfield')).toHaveLength(3);
  expect(screen.getByText('Subtotal (6 items)')).toBeOnTheScreen();
});

test('a pickup names the store and who comes', async () => {
  const QFOrderAddress = { address1: '1 Main St', city: 'Hoboken', state: 'NJ', postalCode: '07030' };
  answer([{ ...shipped, shipVia: 'NXD', bopis: true, QFOrderAddress, proxyCustFullName: 'Ben Reader' }]);
  render(<OldOrderSubmittedScreen />);
  // The address has no phone number, so three lines are expected and no trailing break.
  expect(await screen.findByText('1 Main St\nHoboken, NJ\n07030')).toBeOnTheScreen();
  // Matched by a pattern, since the name shares its text element with the words before it.
  expect(screen.getByText(/Ben Reader/)).toBeOnTheScreen();
});

test('an order that could not be loaded can be asked for again', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue({ ok: false, status: 500, data: null, headers: {} });
  render(<OldOrderSubmittedScreen />);
  const again = await screen.findByText('Try again');
  // The good reply must be in place before the press, because pressing starts the new request.
  answer([shipped]);
  fireEvent.press(again);
  expect(await screen.findByText('Items Shipped from Quillfield')).toBeOnTheScreen();
});
