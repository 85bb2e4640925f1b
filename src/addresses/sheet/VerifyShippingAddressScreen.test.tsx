/*
 * Drives the address sheet through its visible buttons and looks at what reaches `onSave` and
 * `onClose`. The gateway is mocked: `open` enters an address into the store, has the store verify
 * it against a prepared reply, and renders the sheet with the result. From there each test presses
 * its way to a decision and compares the saved record, the doubtful flag or the text that stays on
 * the screen. The two callbacks are shared, so they are reset before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { useLateNews } from '#/navigation/tellLate';
import '#/shell/start/store';
import { useEnteredAddress } from '../enteredAddress';
import { type VerifyShippingAddressProps, VerifyShippingAddressScreen } from './VerifyShippingAddressScreen';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/core/randomDelay', () => ({ guestDelay: async () => {} }));

const entered = {
  country: 'US',
  firstName: 'Ada',
  lastName: 'Reader',
  address1: '12 garden st',
  city: 'Hoboken',
  state: 'NJ',
  postalCode: '07030',
  phoneNumber: '2125550142',
};
/**
 * The names are undefined here, so an 'Ada' in a saved record can only have come from what was
 * entered.
 */
const spelled = (address1: string) => ({ ...entered, firstName: undefined, lastName: undefined, address1 });
const suggestions = [spelled('12 Garden Street'), spelled('12 Garden Avenue')];

const onSave = jest.fn<ReturnType<VerifyShippingAddressProps['onSave']>, unknown[]>();
const onClose = jest.fn();
/**
 * The async `act` lets the promises that a press sets off settle, so that the next press finds the
 * view they lead to.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

/**
 * `props` are spread last, so `checked: undefined` overrides the verified address and the sheet
 * starts with its form. An own `verifyAddress` replaces the default as a whole: `{
 * verificationType: 'No matches' }` leaves no suggestions.
 */
async function open(props: Partial<VerifyShippingAddressProps> = {}, verifyAddress: object = { suggestions }) {
  const data = { states: { NJ: {} }, verifyAddress: { verificationType: 'Multiple', ...verifyAddress } };
  jest.mocked(atgApiRequest).mockResolvedValue({ ok: false, status: 200, data, headers: {} });
  useEnteredAddress.getState().enter(entered);
  const checked = await useEnteredAddress.getState().verify();
  render(
    <VerifyShippingAddressScreen checked={checked} onClose={onClose} onSave={onSave} purpose="order" {...props} />,
  );
  await act(async () => {});
}

beforeEach(() => {
  onClose.mockClear();
  // `mockReset` also drops the refusal or the pending promise that an earlier test put in.
  // Resolving to undefined means saved, upon which the sheet closes.
  onSave.mockReset().mockResolvedValue(undefined);
  // Any profile will do: the sheet takes the customer for a guest only when there is none.
  useCustomer.setState({ atgProfile: { atgUserId: '1001' } as never });
});

// The second column holds the presses before 'Select Address'. In the last row the index goes from
// 0 to 1 with '12 Garden Avenue', and 'Use suggested address' sets it back to 0, hence '12 Garden
// Street'.
test.each([
  ['a suggested spelling, with one press', [], '12 Garden Street'],
  ['another of the suggestions', ['See all', '12 Garden Avenue'], '12 Garden Avenue'],
  ['what was entered', ['Use as entered'], '12 garden st'],
  [
    'the first suggestion after all',
    ['See all', '12 Garden Avenue', 'Verify Your Address', 'Use suggested address'],
    '12 Garden Street',
  ],
])('the customer can choose %s, and it keeps who gets the parcel', async (_, presses, address1) => {
  await open();
  for (const text of presses) await press(text);
  await press('Select Address');
  expect(onSave).toHaveBeenCalledWith(
    expect.objectContaining({ address1, firstName: 'Ada', phoneNumber: '2125550142' }),
    false,
  );
  expect(onClose).toHaveBeenCalled();
});

test('an address that nobody knows is used as entered, and called doubtful', async () => {
  // Without suggestions the sheet has no footer, so the address is saved straight from the check
  // view.
  await open({}, { verificationType: 'No matches' });
  expect(screen.queryByText('Select Address')).toBeNull();
  await press('Use As Entered');
  expect(onSave).toHaveBeenCalledWith(expect.objectContaining({ address1: '12 garden st' }), true);
});

test('an address that is entered on the page above leaves the sheet alone', async () => {
  await open();
  // The sheet took `checked` into its own state when it was mounted, so 'Charles' in the store
  // must not get into the record.
  act(() => useEnteredAddress.getState().enter({ ...entered, firstName: 'Charles', address1: '1 Main St' }));
  await press('Select Address');
  expect(onSave).toHaveBeenCalledWith(
    expect.objectContaining({ address1: '12 Garden Street', firstName: 'Ada' }),
    false,
  );
});

// The second row has no `checked`, so its address goes from the form to `onSave` without the check
// view between.
test.each<[string, Partial<VerifyShippingAddressProps>, string]>([
  ['one that was checked', {}, 'Select Address'],
  [
    'one that nobody can check',
    { checked: undefined, addressToEdit: { ...entered, country: 'FR' }, purpose: 'orderCard' },
    'Save address',
  ],
])('an address that is refused stays on the screen, with the reason: %s', async (_, props, button) => {
  onSave.mockResolvedValue('No such street');
  await open(props);
  await press(button);
  expect(screen.getByText('No such street')).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
});

test('what was entered can be changed, and is checked again', async () => {
  // With `checked` set, 'Edit' would close the sheet; without it, the form comes back.
  await open({ checked: undefined, addressToEdit: entered });
  await press('Save address');
  await press('Edit');
  fireEvent.changeText(screen.getByDisplayValue('12 garden st'), '14 garden st');
  await press('Save address');
  // The second check has put the choice back to the first suggestion, so the entered spelling has
  // to be preferred anew.
  await press('Use as entered');
  await press('Select Address');
  expect(onSave).toHaveBeenCalledWith(expect.objectContaining({ address1: '14 garden st' }), false);
});

// The row without a refusal comes first: it expects no news, and `beforeEach` doesn't empty that
// list.
test.each([
  ['has nothing to tell', undefined],
  ['is told over the screen when it is a refusal', 'No such street'],
])('a reply that comes after the sheet was closed closes no other, and %s', async (_, refusal) => {
  let reply = (_refusal?: string) => {};
  onSave.mockReturnValue(
    new Promise((resolve) => {
      // The promise runs this at once, so `reply` is the real resolver before the sheet opens.
      reply = resolve;
    }),
  );
  await open();
  await press('Select Address');
  screen.unmount();
  await act(async () => reply(refusal));
  expect(onClose).not.toHaveBeenCalled();
  expect(useLateNews.getState().news.at(-1)?.body).toBe(refusal);
});
