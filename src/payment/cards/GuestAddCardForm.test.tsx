/*
 * Drives the guest's card form through its ref, as the payment step does, with `addCardToOrder`
 * replaced so that nothing is sent. The form's state and fields are the real ones, so the tests
 * cover how typed text becomes a request and when a billing address is missing. The cases differ
 * in the order they pass to `open`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { useCustomer } from '#/customer/customer';
import { addCardToOrder } from './addCardToOrder';
import { GuestAddCardForm, type GuestCardHandle } from './GuestAddCardForm';

// Jest lifts this call above the imports, so the form gets the replacement too.
jest.mock('./addCardToOrder', () => ({ addCardToOrder: jest.fn() }));

const home = { firstName: 'Ada', lastName: 'Reader', address1: '12 Garden Street', city: 'Hoboken', state: 'NJ' };
const setWorking = jest.fn();
const setValid = jest.fn();

/**
 * Gives back a function that submits the form. `order` is spread last, so its `hasBopisItem`
 * overrides the `false` above it.
 */
function open(order: { selectedShippingAddress?: typeof home; hasBopisItem?: boolean }) {
  const form = createRef<GuestCardHandle>();
  render(
    <GuestAddCardForm
      hasBopisItem={false}
      ref={form}
      setCreditCardDetailsValid={setValid}
      setWorking={setWorking}
      updateCardDefault={() => {}}
      {...order}
    />,
  );
  return () => act(async () => form.current?.addNewCard());
}

function typeCard() {
  const card = {
    'Cardholder Name': 'Ada',
    'Card Number': '4111 1111 1111 1111',
    'EXP \\(MM/YY\\)': '7/30',
    CVV: '123',
  };
  // The labels go into a regular expression, which is why the brackets of the expiry label are
  // escaped above.
  for (const [label, text] of Object.entries(card)) {
    fireEvent.changeText(screen.getByLabelText(new RegExp(`^${label}, +edit box`)), text);
  }
}

beforeEach(() => {
  // Clearing forgets earlier calls but leaves implementations in place; the answer is set again on
  // the next line.
  jest.clearAllMocks();
  jest.mocked(addCardToOrder).mockResolvedValue({ isAdded: true, isRegistered: true });
  useCustomer.setState(useCustomer.getInitialState());
});

test('a complete card is paid under the address of the order', async () => {
  const add = open({ selectedShippingAddress: home });
  expect(setValid).toHaveBeenLastCalledWith(false);
  typeCard();
  expect(setValid).toHaveBeenLastCalledWith(true);
  await add();
  // The request holds the digits without spaces, and "7/30" has become "0730". The shipping
  // address is used without a press, so the box starts out ticked.
  expect(addCardToOrder).toHaveBeenCalledWith(
    expect.objectContaining({ number: '4111111111111111', expiry: '0730', makeAsDefault: true, billingAddress: home }),
    expect.anything(),
  );
  // Work is announced once and ended once, and the card number is gone from the fields afterwards.
  expect(setWorking.mock.calls).toEqual([[true], [false]]);
  expect(screen.queryByDisplayValue(/4111/)).toBeNull();
});

// The second order does have a shipping address, but the pickup item keeps it from serving as the
// billing address.
test.each([
  ['that is sent by e-mail', {}],
  ['that is picked up in a store', { selectedShippingAddress: home, hasBopisItem: true }],
])('an order %s says nothing about who pays', async (_, order) => {
  const add = open(order);
  typeCard();
  expect(setValid).toHaveBeenLastCalledWith(false);
  await add();
  expect(screen.getByText('Please select billing address before checkout.')).toBeOnTheScreen();
  expect(screen.getByText('ADD BILLING ADDRESS')).toBeOnTheScreen();
  expect(addCardToOrder).not.toHaveBeenCalled();
});

test('whoever pays under another address has to say which', async () => {
  const add = open({ selectedShippingAddress: home });
  typeCard();
  // This press unticks the box, which leaves no billing address until one is chosen.
  fireEvent.press(screen.getByText('Use shipping address as billing address'));
  await add();
  expect(addCardToOrder).not.toHaveBeenCalled();
});
