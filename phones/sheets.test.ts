import { newPhones, startApp } from './app';
import { followLink, goBack, press, see, type } from './hands';
import { lookAt } from './look/look';
import { signIn } from './wayIn';

newPhones();

const openBook = (ean: string) => followLink(`/w/book?ean=${ean}`);
const close = () => press({ label: 'close' });

test('what customers choose a product by stands on phones as in a browser', async () => {
  startApp();
  await signIn();
  openBook('9780000110107');
  await press('PICK UP IN STORE');
  await press('Pay Later in Store');
  await lookAt('Pickup');
  await press(/^change store$/i);
  await lookAt('Pickup stores');
  await close();
  await press({ id: 'pdpScreen_viewAllFormatsButton' });
  await lookAt('Formats');
  await goBack();
  await press({ id: 'pdpScreen_customerReviewsSection_seeAllButton' });
  await lookAt('Reviews');
  await press({ label: 'sort by' });
  await lookAt('Reviews sorted');
  await close();
  await press(/^Write a review$/i);
  await lookAt('Review');

  openBook('9780000150400');
  await press(/^Buy used$/i);
  await lookAt('Used book');
  await press('Search');
  await type({ id: 'searchTab_searchField' }, 'holmes', { enter: true });
  await press({ label: /^filter by/i });
  await lookAt('Filters');
});

test('so do the steps of checkout, and their forms', async () => {
  startApp();
  await signIn();
  openBook('9780000120403');
  await press('Add to Cart');
  await see(/Added to cart/i);
  await press('Cart');
  await press('Add coupon code');
  await lookAt('Coupon');
  await press({ id: 'cartScreen_includesGiftCheckbox' });
  await press({ id: 'cartScreen_checkoutButton' });
  await press({ id: 'giftOption_giftMessageCheckbox' });
  await lookAt('Gift options');
  await press({ id: 'giftOption_giftMessageCheckbox' });
  await press('Save Gift Options');

  await press('Add other discount');
  await lookAt('Checkout discounts');
  await press({ id: 'checkoutScreen_shippingAddressSection_editButton' });
  await lookAt('Checkout address');
  await press('Add new shipping address');
  await lookAt('Checkout new address');
  await close();
  await press({ id: 'checkoutScreen_deliveryOptions_editButton' });
  await lookAt('Checkout delivery');
  await press({ id: 'checkoutScreen_paymentDetails_editButton' });
  await lookAt('Checkout payment');
  await press({ label: /^Edit Visa/ });
  await lookAt('Checkout edit card');
  await close();
  await press('Add NEW');
  await lookAt('Checkout new card');
  await press('Use shipping address as billing address');
  await lookAt('Checkout billing address');
});

test('so do the membership and the way into it', async () => {
  startApp();
  await signIn();
  await press({ id: 'homepage_membershipDrawerClosed' });
  await lookAt('Membership');
  await press('Join Rewards');
  await lookAt('Join rewards');
});
