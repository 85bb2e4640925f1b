/*
 * Checks the pickup sheet from the customer's side, from the rules for single fields up to a whole
 * reservation. Only the request to the server is replaced, so the form, the building of the
 * request and the reading of the answer run for real. Most sheet tests open it with openSheet,
 * fill it with fillIn, press a button and look at what the screen then says. Some also look at the
 * request itself or at news told after the sheet has closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useCartContext } from '#/cart/CartContext';
import type { BookModel } from '#/catalog/bookModel';
import { atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useLateNews } from '#/navigation/tellLate';
import { initialBopisStore, type StoreDetails } from '#/stores/storeDetails';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { contactOf, errorIn } from './contactDetails';
import { RopisModal, type RopisModalProps } from './RopisModal';
import '#/shell/start/store';

// Jest lifts this above the imports, so the modules under test already get the fake when they
// load.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgBopisApiRequest: jest.fn() }));

// Names may hold hyphens, dots and spaces but no digits. A phone number must be exactly ten digits
// with nothing between them, so "212 555 01" fails on its spaces as well as its length.
test.each([
  ['firstName', 'Mary-Ann St. Clair', undefined],
  ['firstName', '', 'First Name is required'],
  ['lastName', 'Re4der', 'Last Name includes invalid characters, please update field to continue.'],
  ['emailAddress', 'ada@example', 'Please insert a valid email address'],
  ['phoneNumber', '212 555 01', 'A valid phone number is required'],
  ['phoneNumber', '2125550142', undefined],
] as const)('a %s of %j: %s', (field, text, error) => {
  expect(errorIn(field, text)).toBe(error);
});

// The first number shrinks to 12125550142, eleven digits, and loses the leading 1. The second
// keeps its plus sign and comes to thirteen characters, which fits neither length, so the field
// begins empty.
test.each([
  ['1 (212) 555-0142', '2125550142'],
  ['+44 20 7946 0018', ''],
])('an account with the number %s begins the form with %j', (phoneNumber, expected) => {
  expect(contactOf({ phoneNumber } as AtgProfile).phoneNumber).toBe(expected);
});

/** The input itself: the text in its box has a label of its own. */
const field = (label: string) => screen.getByLabelText(new RegExp(`^${label}..(?! edit field)`));

/**
 * There is a sale price and no list price, so the request is expected to carry 14.99. The cast
 * lets the book leave out the rest of its model.
 */
const emma = { ean: '1', name: 'Emma', salePrice: 14.99, authors: { contributors: [] } } as unknown as BookModel;
const unionSquare: StoreDetails = {
  id: '2675',
  name: 'Union Square',
  address: '33 East 17th Street',
  city: 'New York',
  state: 'NY',
  hours: 'Mon-Sat 9AM-9PM',
};

beforeEach(() => useCartContext.setState({ cartLoad: { data: true, status: 'loaded' } }));

/**
 * What a test gives wins over the defaults, because it is spread last. Closing renders the same
 * tree again with the flag off, so the toast provider stays mounted and can still show what comes
 * afterwards.
 */
function openSheet(given: Partial<RopisModalProps> = {}) {
  const props = {
    pdpDetails: emma,
    store: unionSquare,
    isAvailable: true,
    canPayNow: true,
    lookUpStock: () => {},
    ...given,
  };
  const sheet = (isOpen: boolean) => (
    <ToastProvider>
      <RopisModal {...(props as RopisModalProps)} shouldOpenModal={isOpen} />
    </ToastProvider>
  );
  render(sheet(true));
  return { close: () => screen.rerender(sheet(false)) };
}

/**
 * Paying in the store is chosen first, and the contact fields are filled after that. Text alerts
 * stay off, so the empty phone number is no error.
 */
function fillIn() {
  fireEvent.press(screen.getByText('Pay Later in Store'));
  fireEvent.changeText(field('First Name'), 'Ada');
  fireEvent.changeText(field('Last Name'), 'Reader');
  fireEvent.changeText(field('Email Address'), 'ada@example.com');
}

/**
 * Also gives false when there is no such button at all, since the query returns null instead of
 * throwing.
 */
const isOff = (button: string) => screen.queryByRole('button', { name: button, disabled: true }) !== null;

/**
 * Must match the constant in the reservation code letter for letter: the server's message is
 * compared with it, and any other text ends in the general failure.
 */
const GONE = 'Sorry, this item is no longer available at this store.';

// A 400 is a refusal, and its message decides between sold out and the general failure. A 500
// leaves open whether the store has the book aside, so the customer must not simply be told to try
// again.
test.each([
  ['puts it aside', 200, {}, /^Thank you for/],
  ['has sold the last one', 400, { errorMessage: GONE }, GONE],
  ['refuses', 400, {}, 'Sorry! Something went wrong. Please try reserving this item again'],
  ['may have put it aside', 500, {}, /^We got no answer, so we can't tell/],
])('a customer reserves a book to pay in the store, which %s', async (_, status, data, outcome) => {
  jest.mocked(atgBopisApiRequest).mockResolvedValue({ ok: status === 200, status, headers: {}, data });
  openSheet();
  fillIn();
  // The async act lets the answer arrive and the sheet render again before anything is expected of
  // it.
  await act(async () => fireEvent.press(screen.getByText('Reserve')));

  expect(screen.getByText(outcome)).toBeTruthy();
  if (outcome === GONE) expect(isOff('Reserve')).toBe(true);
  // The store id goes out as the number 2675 though the store holds it as text, while the price
  // goes out as text. With alerts off there is no phone entry.
  expect(atgBopisApiRequest).toHaveBeenCalledWith({
    method: 'POST',
    endpoint: '/ropis/reserve',
    data: {
      firstRealFieldName: 'Ada',
      lastName: 'Reader',
      email: 'ada@example.com',
      quantity: 1,
      storeId: 2675,
      ean: '1',
      title: 'Emma',
      price: '14.99',
      sms: false,
      clientId: null,
    },
  });
});

// Success is looked for on the screen, where the toast appears, and a refusal in the late news.
test.each([
  ['has put it aside', 200, () => screen.queryByText('Emma is reserved for you at Union Square.')],
  ['refuses', 400, () => useLateNews.getState().news.at(-1)?.body.includes('Something went wrong')],
])('who closes the sheet before the store answers learns that it %s', async (_, status, isTold) => {
  // The promise runs its function at once, so this is already the real resolver when the sheet
  // opens. The test thereby decides when the store answers.
  let answer = () => {};
  jest.mocked(atgBopisApiRequest).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ ok: status === 200, status, headers: {}, data: {} });
    }),
  );
  const { close } = openSheet();
  fillIn();
  await act(async () => fireEvent.press(screen.getByText('Reserve')));
  // Has to come before the answer; the other way round the sheet would still be open to show the
  // outcome itself.
  close();
  await act(async () => answer());
  expect(isTold()).toBeTruthy();
});

test('a store that had sold the last one is asked again after a look at others', async () => {
  jest.mocked(atgBopisApiRequest).mockResolvedValue({
    ok: false,
    status: 400,
    headers: {},
    data: { errorMessage: GONE },
  });
  const lookUpStock = jest.fn();
  openSheet({ lookUpStock });
  fillIn();
  await act(async () => fireEvent.press(screen.getByText('Reserve')));
  await act(async () => fireEvent.press(screen.getByText('Change store')));
  await act(async () => fireEvent.press(screen.getByLabelText('back to ROPIS button')));
  // Counts every lookup since the sheet opened, on a mock made for this test alone.
  expect(lookUpStock).toHaveBeenCalledTimes(2);
  expect(isOff('Reserve')).toBe(false);
});

// Without a store neither way of paying works. A store without hours is still a known place, so
// paying now stays possible and only the reservation is blocked.
test.each([
  ['no store is chosen', initialBopisStore, 'Please select a pick up location.', false],
  ['the store has no hours', { ...unionSquare, hours: '' }, /can't put items aside/, true],
])('nothing is reserved while %s', (_, store, reason, canPayNow) => {
  openSheet({ store });
  // Looked at before fillIn, which switches the sheet to paying in the store.
  expect(isOff('Add To Cart')).toBe(!canPayNow);
  fillIn();
  expect(screen.getByText(reason)).toBeTruthy();
  expect(isOff('Reserve')).toBe(true);
});

test('a shop that takes no payments for pickup leaves the payment to the store', () => {
  openSheet({ canPayNow: false });
  fireEvent.press(screen.getByText('Pay Now Not Available'));
  expect(field('First Name')).toBeTruthy();
});

test('nobody moves what lies in the cart for pickup to another store without being asked', async () => {
  // An item that isn't shipped is one for pickup, and having one in the cart is what calls for the
  // question.
  useCartContext.setState(({ cartData }) => ({ cartData: { ...cartData, items: [{ shipItem: false } as never] } }));
  openSheet();
  await act(async () => fireEvent.press(screen.getByText('Change store')));
  expect(screen.getByText('Change Your Pickup Store')).toBeTruthy();
  // The picker must not open along with the question. A query is needed here, as the getter would
  // throw on the absence the test wants.
  expect(screen.queryByLabelText('back to ROPIS button')).toBeNull();
});
