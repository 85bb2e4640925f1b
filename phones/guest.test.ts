import { newPhones, startApp } from './app';
import { enterAddress, payByCard } from './checkout';
import { goBack, hear, linkTo, press, see } from './hands';
import { lookAt } from './look/look';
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
  await enterAddress({
    // A number pad writes the digits of the language that somebody has typed in last.
    ZipCode: '٠٧٠٣٠',
    // From the contact card.
    PhoneNumber: '+1 (212) 555-0142',
  });
  await payByCard({ number: '378282246310005', expiry: '12/2030', code: '1234' });
  await press({ id: 'checkoutScreen_placeOrderButton' });
  await see('Order Number:');
  await hear('Thank you for your order.');
  await lookAt('Placed order');
});
