/*
 * Presses random cart buttons faster than a slow and lossy gateway answers, and checks after each
 * moment what the customer would see. The gateway keeps every state its order has had, and the
 * rows on show are matched against that history: they may lag behind, but may not return to an
 * older state. A total that claims to be current has to fit the rows beside it. One seeded dice
 * decides on presses, pauses and losses alike. At the end everything is loaded until it settles,
 * and the cart must equal the last order.
 */
import { sendToCart } from '#/cart/adding/sendToCart';
import { useCartContext } from '#/cart/CartContext';
import { addItemToCart } from '#/cart/calls/cartCalls';
import { addPromoCodeAction, removePromoCodeAction } from '#/cart/discounts/discountActions';
import { forgetCustomer } from '#/core/customer';
import { accessorOf, linkHolders } from '#/core/holders/createHolder';
import { axiosAtgGateway } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { pause } from '#/core/pause';
import { useCustomer } from '#/customer/customer';

// What is asked again, is so at once: there is enough confusion.
jest.mock('#/platform/appState', () => ({
  ...jest.requireActual('#/platform/appState'),
  pauseInFront: async () => {},
}));
jest.mock('#/navigation/showError', () => ({ showError: jest.fn(), showRefusal: jest.fn() }));

/**
 * The prices lie far apart, so that a change to one title moves the total by another amount than a
 * change to the next, and a former total is noticed.
 */
const PRICES = { emma: 3, ulysses: 50, dracula: 700 };
type Ean = keyof typeof PRICES;
const eans = Object.keys(PRICES) as Ean[];

type Order = Record<Ean, number> & { coupon: string };

/**
 * One emma and two ulysses cost 3 + 100 = 103, or 102 with a coupon.
 */
const totalOf = (order: Order) => eans.reduce((sum, ean) => sum + PRICES[ean] * order[ean], 0) - (order.coupon ? 1 : 0);

/** Throws the same numbers each time, so that a failure can be seen again. */
function makeDice(seed: number) {
  let state = seed * 7919 + 1;
  return (sides: number) => {
    // The product stays below 2^53, so it is exact. Seed 1 starts at 7920, and its first throw
    // makes the state 382306320, which gives 0 for twelve sides.
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
}

/** Answers the cart slowly, and loses some replies, before or after it has acted. Gives every state that its order has had. */
function openGateway(throwDice: (sides: number) => number) {
  let order: Order = { emma: 1, ulysses: 0, dracula: 0, coupon: '' };
  const states = [order];
  const change = (changed: Partial<Order>) => {
    // Copied rather than altered, since the former order stays in the list of states.
    order = { ...order, ...changed };
    states.push(order);
    return {};
  };
  const record = () => ({
    order: {
      id: 'o1',
      commerceItems: eans
        .filter((ean) => order[ean] > 0)
        .map((ean) => ({ id: ean, productId: `prd${ean}`, catalogRefId: ean, quantity: order[ean] })),
      couponCodes: [order.coupon].filter(Boolean),
      priceInfo: { total: totalOf(order) },
    },
  });
  const calls: Record<string, (body: Record<string, string>) => object> = {
    detailed: record,
    checkout: record,
    getOrderSummary: () => ({ response: { success: true, orderSummaryDetails: { orderTotal: totalOf(order) } } }),
    updateQuantity: ({ updatedCommerceItemId: id = '', ...quantities }) => change({ [id]: Number(quantities[id]) }),
    removeItemFromOrder: ({ removalCommerceIds: id = '' }) => change({ [id]: 0 }),
    claimCoupon: ({ couponCode: coupon }) => change({ coupon }),
    removeCoupon: () => change({ coupon: '' }),
    addItemToOrder({ catalogRefIds }) {
      const ean = catalogRefIds as Ean;
      change({ [ean]: order[ean] + 1 });
      return record();
    },
  };
  answerRequests(axiosAtgGateway, async ({ url = '', body }) => {
    const isLost = throwDice(12) === 0;
    await pause(throwDice(3));
    // One request in twelve is lost, and about half of those have changed the order all the same,
    // which the app can't tell from the reply.
    const hasActed = !isLost || throwDice(2) === 0;
    const data = hasActed && calls[url.split('/').at(-1) ?? '']?.(body as Record<string, string>);
    await pause(throwDice(3));
    return isLost ? { status: 500 } : { data: { response: { success: true }, ...data } };
  });
  return states;
}

const cart = () => useCartContext.getState();

async function add(ean: Ean) {
  await sendToCart(ean, () => addItemToCart({ catalogRefIds: ean, productId: `prd${ean}`, quantity: 1 }));
  await cart().refreshCart();
}

const presses = [
  () => cart().modifyCart({ id: 'emma', modifier: 1 }),
  () => cart().modifyCart({ id: 'ulysses', modifier: -1 }),
  () => cart().modifyCart({ id: 'dracula', modifier: 1 }),
  () => cart().hardRemoveItemAction('ulysses'),
  () => add('ulysses'),
  () => add('dracula'),
  () => addPromoCodeAction('TEN'),
  () => removePromoCodeAction('TEN'),
  () => cart().refreshCart({ awaitedBy: 'page' }),
  () => cart().getCheckout(),
];

function orderInSight(): Order {
  const { items, discounts } = cart().cartData;
  // A title without a row counts as 0, as it does in the gateway's order.
  const quantityOf = (ean: Ean) => items.find(({ id }) => id === ean)?.quantity ?? 0;
  return {
    emma: quantityOf('emma'),
    ulysses: quantityOf('ulysses'),
    dracula: quantityOf('dracula'),
    coupon: discounts.promoCode.code,
  };
}

const openPrice = accessorOf('openPrice');
/**
 * All three must hold: no work on the price is open, the price is not outdated, and the summary
 * has loaded.
 */
const isTotalCurrent = () =>
  openPrice()?.work.length === 0 && !openPrice()?.isOutdated && cart().summaryLoad.status === 'loaded';

/** Tries again until nothing gets lost. */
async function loadAll() {
  // Loads at least once, and gives up after 20 tries, so that a total that never settles fails the
  // test instead of hanging it.
  for (let tries = 0; tries < 20 && (tries === 0 || !isTotalCurrent()); tries++) await cart().refreshCart();
}

beforeAll(() => {
  plugInPhone();
  linkHolders();
  useCustomer.setState({ isAuthenticated: true });
});

test.each([1, 14, 22, 48, 50])(
  'however fast the cart is changed, no row goes back, and no former total looks current (%i)',
  async (seed) => {
    forgetCustomer();
    const throwDice = makeDice(seed);
    const states = openGateway(throwDice);
    await loadAll();

    const places = { emma: 0, ulysses: 0, dracula: 0 };
    function look() {
      const seen = orderInSight();
      for (const ean of eans) {
        // Searches forward from where this row was last seen. If emma went 1, 2, 1, seeing 2 and
        // then 1 leads to places 1 and 2, and another 2 after that is found nowhere. Each title
        // has its own place, as rows may catch up at different times.
        places[ean] = states.findIndex((state, place) => place >= places[ean] && state[ean] === seen[ean]);
        expect(places[ean]).not.toBe(-1);
      }
      if (isTotalCurrent()) expect(cart().cartOrderSummary?.total).toBe(totalOf(seen));
    }

    const pressed: unknown[] = [];
    for (let count = 0; count < 15; count++) {
      // Not awaited, so that presses overlap.
      pressed.push(presses[throwDice(presses.length)]?.());
      for (let moments = throwDice(25); moments > 0; moments--) {
        await pause(0);
        look();
      }
    }
    await Promise.all(pressed);
    await loadAll();
    look();
    // Compares the coupon as well, which the looks in between leave out.
    expect(orderInSight()).toEqual(states.at(-1));
  },
);
