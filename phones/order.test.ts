import { setTimeout as pause } from 'node:timers/promises';
import { remoteConfiguration } from '../sandbox/configuration/remoteConfiguration';
import { control, endApp, newPhones, outbox, requestsTo, startApp } from './app';
import { enterAddress, goToCheckout, payByCard } from './checkout';
import { followLink, leaveApp, press, returnToApp, see, type } from './hands';
import { enterAsGuest, signIn } from './wayIn';

newPhones();

async function fillInAsGuest() {
  await goToCheckout(enterAsGuest);
  await press('Continue as a Guest');
  await enterAddress();
  await payByCard();
}

async function orderAsGuest() {
  await fillInAsGuest();
  await slowly(() => press({ id: 'checkoutScreen_placeOrderButton' }));
}

async function orderAsCustomer() {
  await goToCheckout(signIn);
  await press({ id: 'checkoutScreen_placeOrderButton' });
  await type({ id: 'checkoutScreen_cvvField' }, '123');
  await slowly(() => press('CONFIRM & CONTINUE'));
}

/** As on the way home, where each reply takes its time. */
async function slowly(confirm: () => Promise<unknown>) {
  await see({ id: 'checkoutScreen_placeOrderButton' });
  await control('faults', { path: '/', delayMs: 500 });
  await confirm();
}

const orders = () => requestsTo('/commitOrder');

/** Gives the first of them some time to arrive. */
async function nextOrders() {
  const end = Date.now() + 15_000;
  while ((await orders()).length === 0 && Date.now() < end) await pause(50);
  return orders();
}

describe.each([
  ['a guest', orderAsGuest],
  ['a customer', orderAsCustomer],
])('%s', (_, placeOrder) => {
  test('who leaves the app after the last press gets what they have ordered', async () => {
    await placeOrder();
    await leaveApp();
    expect(await nextOrders()).toHaveLength(1);
    await returnToApp();
    await see('Order Number:');
    expect(await orders()).toHaveLength(1);
  });

  test('who comes back hours later to an order that has not left is told so, and orders nothing', async () => {
    await placeOrder();
    await leaveApp();
    await returnToApp({ afterMs: 6 * 3600_000 });
    await see(/Your order was not placed/);
    expect(await orders()).toEqual([]);
  });
});

test('the time in which a guest looks for their one-time code isn’t taken off their order', async () => {
  const body = { ...remoteConfiguration, recaptchaScore: 1 };
  await control('faults', { path: '/node/config', status: 200, body });
  await fillInAsGuest();
  await press({ id: 'checkoutScreen_placeOrderButton' });
  await press('Send it to my email address');
  await press('Send Code');
  await see({ label: 'Digit 1 of 6' });
  await leaveApp();
  await returnToApp({ afterMs: 5 * 60_000 });
  const [message] = await outbox('email');
  await type({ label: 'Digit 1 of 6' }, String(message?.code));
  await press('Verify');
  await see('Order Number:');
});

test.each([
  ['during an order', async () => {}, 0],
  [
    'after an order whose end they have not seen',
    async () => {
      await leaveApp();
      await nextOrders();
      // All that follows takes its time, too.
      await pause(3000);
    },
    1,
  ],
])('who opens the app anew that the phone has ended %s hears what to look for', async (_, wait, count) => {
  await orderAsCustomer();
  await wait();
  endApp();
  startApp();
  await see(/What is still in your cart has not been ordered/);
  expect(await orders()).toHaveLength(count);
});

test('who comes back by a link hears that their order was refused, until they have read it', async () => {
  const message = 'Your bank has refused this order.';
  const refusal = { response: { success: false, code: 'QF801', message } };
  await orderAsCustomer();
  await control('faults', { path: '/commitOrder', times: 1, status: 200, body: refusal });
  await leaveApp();
  await nextOrders();
  await pause(3000);
  followLink('/w/pride?ean=9780000110107');
  await returnToApp({ afterMs: 60_000 });
  await see(/Pride and Prejudice/);
  await see(new RegExp(message));
  endApp();
  startApp();
  await see(/What is still in your cart has not been ordered/);
});
