import { newPhones, startApp } from './app';
import { goBack, hear, linkTo, press, see, type } from './hands';
import { phone } from './native/phone';
import { enterAsGuest } from './wayIn';

newPhones();

test('a guest comes by a link, buys, and hears and sees that the order is placed', async () => {
  phone.hasScreenReader = true;
  startApp(linkTo('/w/hound?ean=9780000120403'));
  await see(/Hound of the Baskervilles$/);
  await press('Add to Cart');
  await see(/Added to cart/i);
  await goBack();
  await enterAsGuest();

  await press('Cart');
  await press({ id: 'cartScreen_checkoutButton' });
  await press('Continue as a Guest');
  const address = {
    FirstName: 'Ada',
    LastName: 'Reader',
    AddressLine1: '1 Main St',
    City: 'Hoboken',
    ZipCode: '07030',
    PhoneNumber: '2125550142',
  };
  for (const [field, text] of Object.entries(address)) await type({ id: `addressForm_${field}` }, text);
  await press({ id: 'addressForm_State' });
  await press('NJ');
  await press({ id: 'checkoutScreen_guestAddShippingAddressForm_continueButton' });
  await press('Use As Entered');

  const card = { Cardholder_Name: 'Ada Reader', Card_Number: '4111111111111111', 'EXP_(MM/YY)': '1230', CVV: '123' };
  for (const [field, text] of Object.entries(card))
    await type({ id: `searchTab_searchField_placeHolder_${field}` }, text);
  await type({ id: 'checkoutScreen_paymentDetails_emailOptIn_emailField' }, 'ada@example.com');
  await press({ id: 'checkoutScreen_paymentDetails_continueButton' });
  await press({ id: 'checkoutScreen_placeOrderButton' });
  await see('Order Number:');
  await hear('Thank you for your order.');
});
