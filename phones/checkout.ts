import { startApp } from './app';
import { fillIn, goBack, linkTo, press, see, type } from './hands';

/** On a new phone: a link leads to a book, which goes into the cart, and only then its customer comes in. */
export async function goToCheckout(enter: () => Promise<void>) {
  startApp(linkTo('/w/hound?ean=9780000120403'));
  await press('Add to Cart');
  await see(/Added to cart/i);
  await goBack();
  await enter();
  await press('Cart');
  await press({ id: 'cartScreen_checkoutButton' });
}

const ADDRESS = {
  FirstName: 'Ada',
  LastName: 'Reader',
  AddressLine1: '1 Main St',
  City: 'Hoboken',
  ZipCode: '07030',
  PhoneNumber: '2125550142',
};

/** Where a guest has their order sent, typed as they do it. */
export async function enterAddress(typed: Partial<typeof ADDRESS> = {}) {
  for (const [field, text] of Object.entries({ ...ADDRESS, ...typed }))
    await type({ id: `addressForm_${field}` }, text);
  await press({ id: 'addressForm_State' });
  await press('NJ');
  await press({ id: 'checkoutScreen_guestAddShippingAddressForm_continueButton' });
  await press('Use As Entered');
}

/** How a guest pays: with a card that the phone fills in. */
export async function payByCard({ number = '4111111111111111', expiry = '1230', code = '123' } = {}) {
  await fillIn({
    searchTab_searchField_placeHolder_Cardholder_Name: 'Ada Reader',
    searchTab_searchField_placeHolder_Card_Number: number,
    'searchTab_searchField_placeHolder_EXP_(MM/YY)': expiry,
    searchTab_searchField_placeHolder_CVV: code,
  });
  await type({ id: 'checkoutScreen_paymentDetails_emailOptIn_emailField' }, 'ada@example.com');
  await press({ id: 'checkoutScreen_paymentDetails_continueButton' });
}
