import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useCartContext } from '#/cart/CartContext';
import { showErrorToast } from '#/ui/toasts/toasts';
import { type VerifyShippingAddressProps, VerifyShippingAddressScreen } from './VerifyShippingAddressScreen';

jest.mock('#/ui/toasts/toasts', () => ({ ...jest.requireActual('#/ui/toasts/toasts'), showErrorToast: jest.fn() }));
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
const spelled = (address1: string) => ({ ...entered, firstName: undefined, lastName: undefined, address1 });
const suggestions = [spelled('12 Garden Street'), spelled('12 Garden Avenue')];

const cart = {
  addAddressAction: jest.fn(async () => ({ success: true, errorMessage: '' })),
  editShippingAddressAction: jest.fn(async () => true),
  verifyUserAddress: jest.fn(async () => useCartContext.setState({ verifyAddressList: suggestions })),
  getStates: jest.fn(async () => {}),
  getAllCountriesData: jest.fn(async () => {}),
};
const handleModalClose = jest.fn();
const handleVerifyDoneBtn = jest.fn();

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

function open(props: Partial<VerifyShippingAddressProps> = {}, verifyAddressList = suggestions) {
  useCartContext.setState({ ...cart, enteredShippingAddress: entered, verifyAddressList });
  render(
    <VerifyShippingAddressScreen
      add
      handleModalClose={handleModalClose}
      handleVerifyDoneBtn={handleVerifyDoneBtn}
      isGuest
      open
      viewToDisplay="VerifyAddress"
      {...props}
    />,
  );
}

beforeEach(() => {
  jest.clearAllMocks();
  useCartContext.setState(useCartContext.getInitialState(), true);
});

test('a suggested spelling is one press away, and keeps who gets the parcel', async () => {
  open();
  await press('Select Address');
  expect(cart.addAddressAction).toHaveBeenCalledWith(
    expect.objectContaining({ address1: '12 Garden Street', firstName: 'Ada', phoneNumber: '2125550142' }),
    '',
  );
  expect(handleModalClose).toHaveBeenCalledWith(true);
});

test.each([
  ['another of the suggestions', ['See all', '12 Garden Avenue'], '12 Garden Avenue'],
  ['what was entered', ['Use as entered'], '12 garden st'],
  [
    'the first suggestion after all',
    ['See all', '12 Garden Avenue', 'Verify Your Address', 'Use suggested address'],
    '12 Garden Street',
  ],
])('the customer can choose %s', async (_, presses, address1) => {
  open({ isGuest: false, returnAddress: true });
  for (const text of presses) await press(text);
  await press('Select Address');
  expect(handleVerifyDoneBtn).toHaveBeenCalledWith(expect.objectContaining({ address1 }));
  expect(handleModalClose).not.toHaveBeenCalled();
  expect(cart.addAddressAction).not.toHaveBeenCalled();
});

test('without a suggestion, the address is used as entered', async () => {
  open({}, []);
  expect(screen.queryByText('Select Address')).toBeNull();
  await press('Use As Entered');
  expect(cart.addAddressAction).toHaveBeenCalledWith(expect.objectContaining({ address1: '12 garden st' }), '');
});

test('an address that the order refuses is told of after the sheet has gone', async () => {
  cart.addAddressAction.mockResolvedValueOnce({ success: false, errorMessage: 'We do not ship there' });
  open();
  await press('Select Address');
  expect(handleModalClose).toHaveBeenCalledWith(true);
  expect(showErrorToast).not.toHaveBeenCalled();
  await waitFor(() => expect(showErrorToast).toHaveBeenCalledWith('We do not ship there', null));
});

test.each<[string, Partial<VerifyShippingAddressProps>, string]>([
  ['one that was checked', {}, 'Select Address'],
  [
    'one that nobody can check',
    { viewToDisplay: 'AddAddress', addressToEdit: { ...entered, country: 'FR' } },
    'Save address',
  ],
])('a change that is refused stays on the screen, with the reason: %s', async (_, props, button) => {
  cart.editShippingAddressAction.mockImplementationOnce(async () => {
    useCartContext.setState({ updateAddressError: { message: 'No such street' } });
    return false;
  });
  open({ add: false, edit: true, isGuest: false, ...props });
  await press(button);
  expect(screen.getByText('No such street')).toBeOnTheScreen();
  expect(handleModalClose).not.toHaveBeenCalled();
});

test('what was entered can be changed and is checked again', async () => {
  open();
  await press('Edit');
  expect(screen.getByDisplayValue('12 garden st')).toBeOnTheScreen();
  await press('Continue');
  expect(cart.verifyUserAddress).toHaveBeenCalledWith(expect.objectContaining({ address1: '12 garden st' }));
  expect(screen.getByText('Use suggested address')).toBeOnTheScreen();
});
