/*
 * Describes each kind of customer by a wish that a patient person fulfils on the page. The steps
 * are lists of deeds: `pursue` picks the first that is possible until its goal shows, so the order
 * in a list decides when several things can be pressed. The usual path is to enter or sign in,
 * take the book and order it. A promise that rejects means that the customer left without it, and
 * the first line of the error is reported as the reason.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { fillSignInForm, followLink, openLink, outbox, turnTo } from '../../e2e/app';
import { CARD_NUMBER, confirmCvv, enterEmail, HOUND, JANE_EYRE } from '../../e2e/checkoutSteps';
import { fillAddress, fillCard, input } from '../../e2e/forms';
import { products } from '../../sandbox/catalogue/products';
import type { Deed, Person } from './person';

const PRIDE_AND_PREJUDICE = '9780000110107';
const GREAT_EXPECTATIONS = '9780000110503';

/** What customers come for. All of them want one copy of the same book. */
const WANTED = HOUND;

/**
 * The customer's script uses this name to look up the screen at that press and compare it with the
 * order, so the deed has to bear it.
 */
export const PLACE_ORDER = 'Place order';

const FOUND_IN_MAIL = 'has to look for the order in the e-mail';

type Wish = { who: string; wants: string; fulfil: (person: Person) => Promise<unknown> };

export const wishes: Record<string, Wish> = {
  browse: {
    who: 'guest',
    wants: 'looks at four books, takes the last',
    async fulfil(person) {
      await enterAsGuest(person);
      for (const ean of [PRIDE_AND_PREJUDICE, JANE_EYRE, GREAT_EXPECTATIONS]) {
        await lookAt(person, ean);
        await pause(3000);
      }
      await takeBook(person);
    },
  },
  buy: {
    who: 'customer',
    wants: 'buys with a saved card',
    async fulfil(person) {
      await signIn(person, 'reader@example.com');
      await takeBook(person);
      await order(person);
    },
  },
  guest: {
    who: 'guest',
    wants: 'buys with a new address and card',
    async fulfil(person) {
      await enterAsGuest(person);
      await takeBook(person);
      await order(person);
    },
  },
  pickup: {
    who: 'member',
    wants: 'buys for pickup in a store',
    async fulfil(person) {
      await signIn(person, 'member@example.com');
      await takeBookForPickup(person);
      await order(person);
    },
  },
  return: {
    who: 'customer',
    wants: 'leaves while the order is placed, and returns',
    async fulfil(person) {
      await signIn(person, 'reader@example.com');
      await takeBook(person);
      // Follows once the security code is confirmed: they turn away for 40 seconds while the order
      // is under way, then come back.
      await order(person, async () => {
        await turnTo(person.page, 'another');
        await pause(40_000);
        await turnTo(person.page, 'ours');
      });
    },
  },
};

/**
 * `exact` heeds upper and lower case too, which keeps "Add to Cart" apart from the "Add To Cart"
 * of a pickup.
 */
const button = ({ page }: Person, name: string): Deed => ({
  name,
  thing: page.getByRole('button', { name, exact: true }),
});
const tab = ({ page }: Person, name: string | RegExp) => page.getByRole('tab', { name });

async function enterAsGuest(person: Person) {
  await followLink(person.page, '/');
  const enter = { name: 'Enter as guest', thing: person.page.getByTestId('welcome_EnterAsGuest') };
  await person.pursue(tab(person, 'Home'), [enter]);
}

async function signIn(person: Person, email: string) {
  const { page, pursue } = person;
  await followLink(page, '/');
  const field = page.getByLabel('Your email address');
  await pursue(field, [{ name: 'Sign in', thing: page.getByTestId('welcome_Signin') }]);
  const thing = page.getByTestId('loginForm_continueButton');
  // Filling in the form takes the place of a press. If it times out, the deed counts as not done
  // and is tried again.
  await pursue(tab(person, 'Home'), [{ name: 'Continue', thing, act: () => fillSignInForm(page, email) }]);
}

async function lookAt({ page, pursue }: Person, ean: string) {
  await openLink(page, `/w/t/1?ean=${ean}`);
  // Without deeds of its own, this still reads alerts and presses "Try again".
  await pursue(page.getByRole('heading', { name: products[ean]?.work.title }));
  await pursue(page.getByTestId('priceHeader_salePriceText'));
}

/** Presses until the app says that it is there, or shows it. */
const add = (person: Person, label: string, otherwise: Deed[] = []) =>
  person.pursue(
    tab(person, /^Cart.*[1-9]/).or(lineIn(person)),
    [lookIntoCart(person), button(person, label), ...otherwise],
    'Added to cart',
  );

const lineIn = ({ page }: Person) => page.getByTestId(`cartScreen_line_${WANTED}`);

/** Who is told to look before they try again does so. */
const lookIntoCart = (person: Person): Deed => ({
  name: 'Cart',
  thing: tab(person, /^Cart/),
  // Only the latest words count, so the advice lapses as soon as something else is heard.
  when: () => /look before you try again/.test(person.heard.at(-1) ?? ''),
  async act() {
    await tab(person, /^Cart/).click();
    await person.pursue(lineIn(person).or(person.page.getByText('Your Cart is Empty!')));
    // If the line is there, the goal of `add` is reached. If not, the book has to be added again,
    // which takes its own page.
    if (!(await lineIn(person).isVisible())) await lookAt(person, WANTED);
  },
});

async function takeBook(person: Person) {
  await lookAt(person, WANTED);
  await add(person, 'Add to Cart');
}

async function takeBookForPickup(person: Person) {
  const { page, pursue } = person;
  await lookAt(person, WANTED);
  const choose = {
    name: 'Select store',
    thing: page.getByRole('button', { name: /^Select Store (Union Square|Port Morris)/ }),
  };
  const pickUp = { name: 'Pick up in store', thing: page.getByTestId('pdpScreen_bopis_addToCartButton') };
  await pursue(page.getByText('How do you want to pay?'), [choose, pickUp]);
  // The sheet has closed: should it have been in vain, they begin again.
  await add(person, 'Add To Cart', [choose, pickUp]);
}

/** Goes from the cart to the thanks. `afterwards` follows the first time that everything has been said. */
async function order(person: Person, afterwards?: () => Promise<void>) {
  const { page, pursue } = person;
  await tab(person, 'Cart').click();
  const checkout = { name: 'Checkout', thing: page.getByTestId('cartScreen_checkoutButton') };
  const asGuest = { name: 'Continue as a Guest', thing: page.getByText('Continue as a Guest') };
  // The guest's choice stands before "Checkout", so it is taken even if both can be pressed.
  await pursue(page.getByTestId('checkoutScreen_checkoutHeader'), [asGuest, checkout]);

  let rest = afterwards;
  const code: Deed = {
    name: 'Security code',
    thing: input(page, 'checkoutScreen_cvvField'),
    async act() {
      await confirmCvv(page);
      const leave = rest;
      // Cleared before the call, so that they don't leave a second time when the code is asked for
      // again.
      rest = undefined;
      await leave?.();
    },
  };
  const place = { name: PLACE_ORDER, thing: page.getByTestId('checkoutScreen_placeOrderButton') };
  // Shares its button with `place` and has to stand before it in the list: who is told to check
  // their e-mail does so before they order again.
  const mail: Deed = {
    name: 'E-mail',
    thing: place.thing,
    when: () => /Check your e-mail/.test(person.heard.at(-1) ?? ''),
    async act() {
      if ((await outbox('mail')).length > 0) throw new Error(FOUND_IN_MAIL);
      // These are now the latest words heard, so `when` turns false and the next round can press
      // "Place order" again.
      person.heard.push('(no e-mail)');
    },
  };
  const thanks = page.getByText('Order Number:');
  const emptyCart = page.getByText('Your Cart is Empty!');
  await pursue(thanks.or(emptyCart), [code, button(person, 'Use As Entered'), mail, place, ...forms(person)]);
  // An empty cart ends the wait as well, but without thanks the wish counts as failed.
  if (!(await thanks.isVisible())) throw new Error(FOUND_IN_MAIL);
}

/** What a guest fills in, and goes on from. */
function forms({ page }: Person): Deed[] {
  const state = page.getByTestId('addressForm_State').last();
  const email = input(page, 'checkoutScreen_paymentDetails_emailOptIn_emailField');
  const spinner = page.getByLabel('loading').last();
  // Both steps bear the name "Continue" and so share one count of presses. The card's deed comes
  // between them, so the second doesn't pass for a repeat of the first.
  const goOn = (step: string): Deed => ({
    name: 'Continue',
    thing: page.getByTestId(`checkoutScreen_${step}_continueButton`),
  });
  return [
    {
      name: 'Address',
      thing: state,
      // A form is empty again once its content has been taken, and may still stand there for a while.
      when: async () => !(await state.innerText()).includes('NJ') && !(await spinner.isVisible()),
      act: () => fillAddress(page, '1 Main St'),
    },
    goOn('guestAddShippingAddressForm'),
    {
      name: 'Card',
      thing: email,
      // The e-mail is entered last, so an empty field means that this step isn't finished, even if
      // filling in the card broke off halfway.
      when: async () => !(await email.inputValue()) && !(await spinner.isVisible()),
      async act() {
        await fillCard(page, CARD_NUMBER);
        await enterEmail(page);
      },
    },
    goOn('paymentDetails'),
  ];
}
