import { newPhones, startApp } from './app';
import { fillIn, goBack, hear, linkTo, press, see, type } from './hands';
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
    // A number pad writes the digits of the language that somebody has typed in last.
    ZipCode: '٠٧٠٣٠',
    // From the contact card.
    PhoneNumber: '+1 (212) 555-0142',
  };
  for (const [field, text] of Object.entries(address)) await type({ id: `addressForm_${field}` }, text);
  await press({ id: 'addressForm_State' });
  await press('NJ');
  await press({ id: 'checkoutScreen_guestAddShippingAddressForm_continueButton' });
  await press('Use As Entered');

  await fillIn({
    searchTab_searchField_placeHolder_Cardholder_Name: 'Ada Reader',
    searchTab_searchField_placeHolder_Card_Number: '378282246310005',
    'searchTab_searchField_placeHolder_EXP_(MM/YY)': '12/2030',
    searchTab_searchField_placeHolder_CVV: '1234',
  });
  await type({ id: 'checkoutScreen_paymentDetails_emailOptIn_emailField' }, 'ada@example.com');
  await press({ id: 'checkoutScreen_paymentDetails_continueButton' });
  await press({ id: 'checkoutScreen_placeOrderButton' });
  await see('Order Number:');
  await hear('Thank you for your order.');
});
