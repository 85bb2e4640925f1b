import { setTimeout as pause } from 'node:timers/promises';
import { control, newPhones, startApp } from './app';
import { followLink, press, see, textsInSight, type, waitUntil } from './hands';
import { signIn } from './wayIn';

newPhones();

/** A busy evening in a twentieth of its time. */
const fallEvening = (trouble: number) => control('faults', { path: '/', evening: { seed: 1, scale: 0.05, trouble } });

const PLACE_ORDER = { id: 'checkoutScreen_placeOrderButton' };

/** Whether a press leads to the goal. What the app says in its place is read, and put away. */
async function leadsTo(goal: RegExp, target: Parameters<typeof press>[0]) {
  await press(target);
  const answer = await waitUntil(
    () => textsInSight().find((text) => goal.test(text) || /^(OK|Dismiss|Try again)$/i.test(text)),
    () => `There is neither ${goal} nor a refusal, but: ${textsInSight().join(' | ')}`,
  );
  if (goal.test(answer)) return true;
  await press(answer);
  // Presses that follow one another faster count as one.
  await pause(1100);
  return false;
}

async function openBook() {
  startApp();
  await signIn();
  followLink('/w/hound?ean=9780000120403');
  await see('Add to Cart');
}

const addToCart = () => leadsTo(/^Added to cart/i, 'Add to Cart');
const askForCode = () => leadsTo(/^CONFIRM/, PLACE_ORDER);

async function confirmCode() {
  await type({ id: 'checkoutScreen_cvvField' }, '123');
  return leadsTo(/^Order Number/, 'CONFIRM & CONTINUE');
}

async function goToCheckout() {
  await press('Cart');
  while (!(await leadsTo(/^Place order$/, { id: 'cartScreen_checkoutButton' })));
}

test('who tries again as often as the app says so has one order of one book in the end', async () => {
  await openBook();
  await fallEvening(0.15);
  while (!(await addToCart()));
  await goToCheckout();
  do while (!(await askForCode()));
  while (!(await confirmCode()));

  const { placed, carts } = await outside.sandbox.purchases();
  await see(placed[0]?.number ?? 'An order');
  const lines = [...placed.map(({ order }) => order), ...carts].flatMap((order) => order.lines);
  expect(lines).toEqual([expect.objectContaining({ ean: '9780000120403', quantity: 1 })]);
});

test('one press places an order, though the answers to questions get lost on the way', async () => {
  await openBook();
  await addToCart();
  await goToCheckout();
  await fallEvening(0);
  await control('faults', { path: '/isCvvRequired', times: 1, status: 0 });
  expect(await askForCode()).toBe(true);
  for (const path of ['/getOrderSummary', '/detailed']) await control('faults', { path, times: 1, status: 0 });
  expect(await confirmCode()).toBe(true);
});
