/*
 * The tests drive one product page at a time against a fake gateway. A mocked atgApiRequest looks
 * up the reply for each call in `replies`, which is filled anew before each test. openPage builds
 * the page's store, loads it and waits for what follows; a test then runs the page's operations
 * and judges them by the requests sent, the toast, showError and the state. openPage itself writes
 * the replies for the record and the formats, so a test that wants other ones sets them
 * afterwards, while other replies needed during loading must be set before it.
 */
import { useCartContext } from '#/cart/CartContext';
import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import type { ProductRecord } from '#/catalog/productRecord';
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest, atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import { awaiterNow } from '#/core/gateway/callQueue';
import { createPageCalls } from '#/core/gateway/pageCalls';
import type { ApiRequestOptions } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { navigate } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { vibrateOnce } from '#/platform/vibration';
import { CheckType } from '#/product/constants';
import { useStoresContext } from '#/stores/StoresContext';
import { fetchPicturesAhead } from '#/ui/book/FastImage';
import { formatsOf, pickupAnswerOf, titleOf } from './derived';
import { createProductPage, type ProductPage } from './productPage';

// Jest lifts these calls above the imports, so the page's modules already receive the fakes when
// they load. The pickup request has no reply of its own until a test gives it one.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn(), atgBopisApiRequest: jest.fn() }));
jest.mock('#/navigation/showError', () => ({ showError: jest.fn() }));
jest.mock('#/ui/book/FastImage', () => ({ fetchPicturesAhead: jest.fn() }));
jest.mock('#/platform/vibration', () => ({ vibrateOnce: jest.fn() }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));
// A plain function, not a jest.fn, so reviews fail in every test and leave no calls to count.
jest.mock('#/catalog/reviews/client', () => ({ getReviews: async () => ({ ok: false }) }));

const { BOPIS, ONLINE } = DELIVERY_OPTIONS;

/**
 * The key is the last part of an endpoint. A reply may also be a promise, since the fake awaits
 * it; that is how tests hold an answer back or make it fail.
 */
type Replies = Record<string, (request: ApiRequestOptions) => unknown>;

/** What the gateway answers by the end of a call's path; `null` is a refusal. */
let replies: Replies;
/**
 * Every page here shares this one object, so a toast would count for the next test if its calls
 * weren't cleared before each.
 */
const toast = { show: jest.fn(() => ''), hide: jest.fn(), hideAll: jest.fn() };

/**
 * The record behind the product replies; each reply puts in the number that was asked for. With
 * this availabilityStatus the last tests expect delivery by post, with 1001 they don't.
 */
const paperback = {
  eanChar: 'paperback',
  displayName: 'Emma',
  skuType: 'book',
  availabilityStatus: 1000,
  listPrice: 9,
};
/**
 * Two terms, so that a test can tell which plan was sent or named in a message.
 */
const plans = [
  { ean: 'plan2', planTerm: 2, price: 20 },
  { ean: 'plan3', planTerm: 3, price: 30 },
];
/**
 * A record names its plans twice, by number and in detail. Both come from `plans`, so they can't
 * drift apart.
 */
const withPlans = {
  protectionPlansEAN: plans.map(({ ean }) => ({ repositoryId: ean })),
  warrantyDetails: { all: plans },
};
/**
 * formats('paperback', 'hardcover') lists both numbers in that order and gives each an entry whose
 * format name is the number itself.
 */
const formats = (...eans: string[]) => ({
  sortedFormatPriorityOrder: eans,
  availableFormats: Object.fromEntries(eans.map((ean) => [ean, { ean, format: ean }])),
});

// The customer, the stores and the cart live in modules and outlast a test, so they are put back
// here. clearAllMocks forgets calls but keeps implementations: a lasting reply set on a mock stays
// for later tests unless it is set again, as it is for atgApiRequest below.
beforeEach(() => {
  jest.clearAllMocks();
  forgetCustomer();
  useStoresContext.setState({ favoriteStore: undefined });
  useCartContext.setState({ cartLoad: { data: true, status: 'loaded' } });
  // A new object each time, so that replies added by a test are gone in the next.
  replies = {
    getProductDetails: ({ params }) => ({ productDetails: [{ ...paperback, eanChar: params?.eanList }] }),
    getProductTabInformation: () => ({ productTabDetails: {} }),
  };
  // Turns a short reply into a whole gateway response. Nothing in `replies` for a call means plain
  // success, null means status 500, and a rejected promise fails the request itself.
  jest.mocked(atgApiRequest).mockImplementation(async (request) => {
    const call = request.endpoint.split('/').at(-1) ?? '';
    const answer = (await replies[call]?.(request)) as object | null | undefined;
    if (answer === null) return { ok: false, status: 500, headers: {}, data: null };
    // An answer with an `order` stays at the top level; others are wrapped in `response` and
    // marked as a success.
    const data = answer && 'order' in answer ? answer : { response: { success: true, ...answer } };
    // A refusal with formExceptions comes bare and with status 200, so the page has to find it in
    // the body, not in the status.
    return { ok: true, status: 200, headers: {}, data: answer && 'formExceptions' in answer ? answer : data } as never;
  });
});

/**
 * A timer fires after all promise steps already queued, and the fake gateway uses no timers, so
 * replies that are due have been worked through by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

async function openPage(record: Partial<ProductRecord> = {}, formatAndEditions: object = formats('paperback')) {
  // The page may ask for several products at once: 'paperback,hardcover' gives two records, alike
  // in all but their number.
  replies.getProductDetails = ({ params }) => ({
    productDetails: String(params?.eanList)
      .split(',')
      .map((eanChar) => ({ ...paperback, ...record, eanChar })),
  });
  replies.getAllFormatsAndEditions = () => ({ formatAndEditions });
  const page = createProductPage({ ean: 'paperback' }, toast);
  await page.getState().loadProduct();
  // loadProduct doesn't wait for everything it sets off, so the rest gets its turn here before a
  // test looks.
  await settle();
  return page;
}

/**
 * The bodies of all calls whose endpoint ends in the path, in the order sent. Comparing the whole
 * list therefore also proves how often a call went out.
 */
const sent = (path: string) =>
  jest.mocked(atgApiRequest).mock.calls.flatMap(([{ endpoint, data }]) => (endpoint.endsWith(path) ? [data] : []));
/**
 * The toast is the sign of success: failures go to showError instead.
 */
const isInCart = () => toast.show.mock.calls.length > 0;
/**
 * Changes the store from outside the page, as happens when the customer picks another one
 * elsewhere. The id '0' stands for no choice.
 */
const choosePickupStore = (id: string) => useStoresContext.setState({ favoriteStore: { id, name: id } });

/**
 * The productId is the product's number with 'prd' before it.
 */
const item = { catalogRefIds: 'paperback', quantity: 1, productId: 'prdpaperback' };
/**
 * Holds a number for the seller's new copy and none for a used one, on which the test of the used
 * copy relies.
 */
const sellers = { outsourceNewEan: 'seller-new' };
const copies = { newUsedProducts: [{ new: { ean: 'n' }, used: { ean: 'u' } }] };
/**
 * The entry is keyed 'm' but carries the page's own number. The record remains that of a book, so
 * the format's name is all that makes it a magazine.
 */
const magazine = {
  sortedFormatPriorityOrder: ['m'],
  availableFormats: { m: { ean: 'paperback', format: 'Print Magazine Subscription' } },
};

// Each row gives the record, the formats, the way of delivery asked for, the call expected and its
// body. The last asks for pickup and still expects the seller's call. The pickup body has both
// prices at 0, although the record lists 9.
test.each([
  ['shipped', {}, {}, ONLINE, 'addItemToOrder', item],
  ['a magazine', {}, magazine, ONLINE, 'addMagazineSubscriptionItemToOrder', item],
  ['picked up', {}, {}, BOPIS, 'addBOPISItemToOrder', { ...item, listPrice: 0, webPrice: 0, skuType: 'book' }],
  [
    "another seller's, never picked up",
    { outsourceEanDetails: sellers },
    copies,
    BOPIS,
    'addMarketPlaceItemToOrder',
    { catalogRefIds: 'paperback', productId: 'prdpaperback', ean: 'seller-new' },
  ],
])('a product that is %s goes into the cart by its own call', async (_, record, details, option, path, body) => {
  const page = await openPage(record, details);
  await page.getState().addToCart(option);
  expect(sent(path)).toEqual([body]);
  expect(isInCart()).toBe(true);
  // One buzz for one product; a plan that goes along adds a second.
  expect(vibrateOnce).toHaveBeenCalledTimes(1);
});

test('a product counts as viewed as soon as its record is there', async () => {
  // This reply never comes. The report of the visit must go out all the same, so it can't be made
  // to wait for the texts.
  replies.getProductTabInformation = () => new Promise(() => {});
  await openPage();
  expect(sent('getRecentlyViewedProducts')).toEqual([{ productId: 'prdpaperback' }]);
});

test("a used copy without a number of its own is never replaced by the seller's new one", async () => {
  const page = await openPage({ outsourceEanDetails: sellers }, copies);
  // Without this choice the seller's new number would go along, as in the last row above.
  page.getState().selectOffer({ ean: 'u', format: 'BUY USED', available: true });
  await page.getState().addToCart(ONLINE);
  // toEqual treats a field that is undefined like one that is absent, so this holds for a body
  // with an undefined `ean` too.
  expect(sent('addMarketPlaceItemToOrder')).toEqual([{ catalogRefIds: 'paperback', productId: 'prdpaperback' }]);
});

// One failure comes as an answer, whose markup must be gone from the message; the other is a
// request that throws, for which the page has words of its own.
test.each([
  ['refuses', () => ({ formExceptions: [{ localizedMessage: '<p>Sold out</p>' }] }), 'Sold out'],
  [
    'opens no session',
    () => Promise.reject(new Error('DID NOT LOGIN')),
    expect.stringContaining('nothing has changed'),
  ],
])('when the gateway %s, the customer is told and nothing counts as added', async (_, answer, message) => {
  const page = await openPage(withPlans);
  // Set after opening, when the page is loaded and the next thing sent is the product for the
  // cart.
  replies.addItemToOrder = answer;
  page.getState().setSelectedProtectionPlan(plans[0]);
  // Not awaited yet, so that the next line can see the progress flag while the call is under way.
  // It must be set before the first wait, or a second press could slip in.
  const adding = page.getState().addToCart(ONLINE, true);
  expect(page.getState().addToCartProgress).toBe(true);
  await adding;
  expect(showError).toHaveBeenCalledWith('product', { body: message });
  expect(page.getState().addToCartProgress).toBe(false);
  expect(isInCart()).toBe(false);
  // The plan was chosen and asked for, but it needs the product's line in the cart, so it isn't
  // sent once the product has failed.
  expect(sent('addProtectionPlanItemToOrder')).toEqual([]);
});

describe('a protection plan', () => {
  // Lines are numbered by position: order('paperback', 'other') gives 'line0' and 'line1'.
  const order = (...lines: string[]) => ({
    order: { commerceItems: lines.map((catalogRefId, index) => ({ id: `line${index}`, catalogRefId })) },
  });

  test('is offered until the customer has confirmed one, then goes with the newest line', async () => {
    const page = await openPage(withPlans);
    // The product is in the cart twice, as line0 and line2. The plan must go with line2, the later
    // one, and not with line3, which is another product.
    replies.addItemToOrder = () => order('paperback', 'other', 'paperback', 'other');
    const { setSelectedProtectionPlan, showWarrantyModal, closeWarrantyModal } = page.getState();

    showWarrantyModal();
    expect(page.getState().isPlanSheetOpen).toBe(true);
    // The second argument false marks the plan without confirming it, so asking again opens the
    // sheet once more and orders nothing.
    setSelectedProtectionPlan(plans[1], false);
    closeWarrantyModal();
    showWarrantyModal();
    expect(page.getState().isPlanSheetOpen).toBe(true);
    expect(sent('addItemToOrder')).toEqual([]);

    // Confirmed by default. From here showWarrantyModal puts the product and the plan into the
    // cart instead of opening the sheet.
    setSelectedProtectionPlan(plans[1]);
    showWarrantyModal();
    // showWarrantyModal isn't awaited, and two calls follow each other: the plan's needs the line
    // from the reply to the product's.
    await settle();
    expect(sent('addProtectionPlanItemToOrder')).toEqual([
      { quantity: '1', protectionPlanLinkToCommerceItemID: 'line2', selectedPlan: 'plan3' },
    ]);
    expect(vibrateOnce).toHaveBeenCalledTimes(2);
  });

  // In the second row the reply lists another product alone, so there is no line to link to. The
  // message is then made from the plan's term, here 2.
  test.each([
    ['is refused', order('paperback'), { formExceptions: [{ localizedMessage: 'No plan' }] }, 'No plan'],
    ['finds no line', order('other'), {}, 'The 2-Year Protection Plan could not be added to your cart.'],
  ])('that %s is told of, although the product is in the cart', async (_, added, planReply, message) => {
    const page = await openPage(withPlans);
    replies.addItemToOrder = () => added;
    replies.addProtectionPlanItemToOrder = () => planReply;
    page.getState().setSelectedProtectionPlan(plans[0]);
    await page.getState().addToCart(ONLINE, true);
    expect(showError).toHaveBeenCalledWith('product', { body: message });
    // A plan that fails takes nothing back: the product's toast has still been shown.
    expect(isInCart()).toBe(true);
  });

  test("of another format isn't added to this one", async () => {
    const page = await openPage(withPlans, formats('paperback', 'hardcover'));
    // Confirmed, but its number is not among this product's plans, so the choice doesn't count and
    // the sheet opens as if nothing were chosen.
    page.getState().setSelectedProtectionPlan({ ean: 'plan of the hardcover', planTerm: 2, price: 1 });
    page.getState().showWarrantyModal();
    expect(page.getState().isPlanSheetOpen).toBe(true);
  });
});

test('a gift card is ordered once its form is in order', async () => {
  const page = await openPage({ skuType: 'giftCard' });
  const { writeOnGiftCard, addToCart, handleOnSubmit } = page.getState();
  // The dot left over from typing is dropped on the way: the order below carries '25'.
  writeOnGiftCard('giftCardValue', '25.');

  // For a gift card this merely asks the form to check itself. The outcome comes back through
  // handleOnSubmit, which sends the order or ends the attempt.
  await addToCart(ONLINE);
  expect(page.getState().isChecking).toBe(CheckType.Checking);
  await handleOnSubmit(false);
  expect(page.getState()).toMatchObject({ isChecking: CheckType.Failed, addToCartProgress: false });
  expect(sent('addeGiftCardToOrder')).toEqual([]);

  // A failed check leaves the page ready for another try, which starts the check anew.
  await addToCart(ONLINE);
  // The form may answer twice. The single body expected below shows that the second answer orders
  // nothing.
  await Promise.all([handleOnSubmit(true), handleOnSubmit(true)]);
  expect(sent('addeGiftCardToOrder')).toEqual([
    { ...item, giftCardValue: '25', giftCardType: 'giftCard', toNameMessage: '', fromNameMessage: '', gcMessage: '' },
  ]);
  expect(page.getState()).toMatchObject({ isChecking: CheckType.None, addToCartProgress: false });
});

describe('another format', () => {
  test('shows at once, and a late reply about the former one never shows with it', async () => {
    const page = await openPage({}, formats('paperback', 'hardcover'));
    let answerLate = (_: object) => {};
    // Keeps the resolver, so that the test decides when the answer arrives. The fake picks a reply
    // when the call is made, so replacing it below doesn't touch the pending one.
    replies.getProductDetails = () => new Promise((resolve) => (answerLate = resolve));
    const refreshing = page.getState().loadProduct();
    replies.getProductDetails = () => ({ productDetails: [{ ...paperback, eanChar: 'hardcover' }] });

    // The page was opened with both formats listed, so the hardcover's record is at hand and shows
    // without a wait.
    page.getState().selectFormat('hardcover');
    expect(page.getState().product?.ean).toBe('hardcover');
    // The answer about the paperback arrives after the switch and must be dropped, or the page
    // would show one product under the number of another.
    answerLate({ productDetails: [paperback] });
    await refreshing;
    expect(page.getState().product?.ean).toBe('hardcover');
  });

  test('has its cover fetched ahead', async () => {
    // Of the two pictures the first is the cover. It is asked for in the larger size, 192x300
    // becoming 1200x630, and the back is left alone.
    await openPage({ imageUrlList: ['cover_s192x300.jpg', 'back_s192x300.jpg'] }, formats('paperback', 'hardcover'));
    expect(fetchPicturesAhead).toHaveBeenCalledWith(['cover_s1200x630.jpg']);
  });

  describe('has none of the facts of the former one', () => {
    const overviewOf = (page: ProductPage) => page.getState().productDetails?.description.overview;
    // Runs after the outer beforeEach and replaces its reply. The text names the number asked for,
    // so a test sees whose facts are shown.
    beforeEach(() => {
      replies.getProductTabInformation = ({ params }) => ({ productTabDetails: { Overview: `The ${params?.ean}` } });
    });

    test('and gets its own, even when its record is not to be had again', async () => {
      const page = await openPage({}, formats('paperback', 'hardcover'));
      expect(overviewOf(page)).toBe('The paperback');
      // The new record can't be loaded again, but the one from opening is enough to go on and
      // fetch the texts.
      replies.getProductDetails = () => null;
      page.getState().selectFormat('hardcover');
      // Checked before any wait: the former text has to go in the same step as the number changes.
      expect(overviewOf(page)).toBeUndefined();
      expect(formatsOf(page.getState())?.availableFormats).toHaveLength(2);
      await settle();
      expect(overviewOf(page)).toBe('The hardcover');
    });

    test('but its title while its record is on its way', async () => {
      // Opened with the paperback alone, so nothing is known of the hardcover yet, unlike in the
      // test above. The title is carried over, as it is shared by the formats.
      const page = await openPage();
      page.getState().selectFormat('hardcover');
      expect(page.getState().product).toBeUndefined();
      expect(titleOf(page.getState())?.name).toBe('Emma');
      await settle();
      expect(page.getState().product?.ean).toBe('hardcover');
    });
  });

  test("that can't be had is given back", async () => {
    const page = await openPage();
    // A successful reply with a message and no product. The page goes back to the format it came
    // from and passes the message on.
    replies.getProductDetails = () => ({ message: 'No longer available' });
    page.getState().selectFormat('hardcover');
    await settle();
    expect(page.getState()).toMatchObject({ ean: 'paperback', product: { ean: 'paperback' } });
    expect(showError).toHaveBeenCalledWith('product', { body: 'No longer available' });
  });
});

test('a page that opens again a little later asks only for what may have changed', async () => {
  replies.getPDPTemplate = () => ({ pdpTemplate: { seriesLinkURL: '/b/dogs' } });
  await openPage({ workId: '7' });
  // A function, so that it reads the calls afresh after they are cleared below.
  const calls = () => jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint }]) => endpoint.split('/').at(-1));
  expect(calls()).toContain('getProductTabInformation');
  jest.mocked(atgApiRequest).mockClear();
  // A second store of its own: what it doesn't ask for again must have been kept outside the first
  // page.
  await openPage({ workId: '7' });
  // The list is compared whole and in order, so one more call, or another order, fails the test.
  expect(calls()).toEqual(['getProductDetails', 'getAllFormatsAndEditions', 'getRecentlyViewedProducts']);
});

test('what the customer reads stays when it is refreshed in vain', async () => {
  replies.getProductTabInformation = () => ({ productTabDetails: { Overview: 'A dog' } });
  const page = await openPage();
  replies.getProductTabInformation = () => null;
  await page.getState().loadProduct();
  // Lets the failed reply arrive first. Without it the old text could still be there merely
  // because nothing had come back yet.
  await settle();
  expect(page.getState().productDetails?.description.overview).toBe('A dog');
});

test('a product that nobody knows leaves a reason instead of a page', async () => {
  replies.getProductDetails = () => ({ message: 'No longer available' });
  // Built by hand, because openPage would put its own product reply in place of the refusal.
  const page = createProductPage({ ean: 'gone' }, toast);
  await page.getState().loadProduct();
  expect(page.getState().loadError).toBe('No longer available');
});

describe('a page that is closed', () => {
  test('before its record has come asks for nothing more, and tells of no failure', async () => {
    // The two belong together: `stand` sets how the page stands, and the page's calls go by it
    // through `whileOpen`.
    const { whileOpen, stand } = createPageCalls();
    const page = createProductPage({ ean: 'paperback' }, toast, whileOpen);
    // Not awaited, so the page closes while its record is under way. The one request expected
    // below is that for the record.
    const loading = page.getState().loadProduct();
    stand('closed');
    await loading;
    await settle();
    expect(atgApiRequest).toHaveBeenCalledTimes(1);
    expect(showError).not.toHaveBeenCalled();
  });

  test('later ends its calls, but not what the shop keeps of the visit', async () => {
    const { whileOpen, stand } = createPageCalls();
    const page = createProductPage({ ean: 'paperback' }, toast, whileOpen);
    await page.getState().loadProduct();
    stand('closed');
    // Who waits is worked out after closing, not when the call was made. A call that names nobody
    // counts as awaited by the customer.
    const waiters = jest
      .mocked(atgApiRequest)
      .mock.calls.map(([{ endpoint, awaitedBy = 'customer' }]) => [endpoint.split('/').at(-1), awaiterNow(awaitedBy)]);
    // The page's own reading has lost its reader, while the note of the visit goes on with nobody
    // waiting for it.
    expect(Object.fromEntries(waiters)).toMatchObject({
      getProductTabInformation: 'gone',
      getAllFormatsAndEditions: 'gone',
      getSearchDetails: 'gone',
      getRecentlyViewedProducts: 'nobody',
    });
  });
});

test('a configuration that was lost at the start is asked for again', async () => {
  const fromShop = { qfConfiguration: { enableBopis: true } };
  // Takes away what the customer's store may hold, so that the page has to ask.
  useCustomer.setState({ atgConfig: undefined });
  replies.getConfigurationDetails = () => null;
  const page = await openPage();
  expect(pickupAnswerOf(page.getState())).toBe('missing');
  replies.getConfigurationDetails = () => fromShop;
  // A new page asks again: the failed answer must not have been kept as if it were the shop's
  // word.
  expect((await openPage()).getState().configuration).toMatchObject({ answer: 'given', isBopisActive: true });
});

describe('the pickup store', () => {
  // Each answer serves a single lookup, so a test queues one for every lookup that should succeed.
  const answerStock = (stock: object) =>
    jest
      .mocked(atgBopisApiRequest)
      .mockResolvedValueOnce({ ok: true, status: 200, headers: {}, data: { item: stock } });

  test('counts only with its own answer, and only for the product on the page', async () => {
    const page = await openPage({}, formats('paperback', 'hardcover'));
    choosePickupStore('first');
    answerStock({ eligible: 1, available: 1 });
    // The lookup for the first store is still out when the second is chosen, so its answer must
    // not count for the second.
    const lookUp = page.getState().lookUpStoreInventory();
    choosePickupStore('second');
    await lookUp;
    expect(page.getState().isBopisAvailable).toBe(false);

    answerStock({ eligible: 1, available: 1 });
    await page.getState().lookUpStoreInventory();
    expect(page.getState()).toMatchObject({ isBopisAvailable: true, isBopisEligible: true });

    // From here on every lookup fails, in later tests too unless they queue an answer. A failed
    // lookup keeps what was known of the same store and product.
    jest.mocked(atgBopisApiRequest).mockRejectedValue(new Error('offline'));
    await page.getState().lookUpStoreInventory();
    expect(page.getState().isBopisAvailable).toBe(true);
    page.getState().selectFormat('hardcover');
    // With another product the old answer no longer applies: it is cleared at once, and 'awaited'
    // becomes 'missing' when the lookup fails.
    expect(page.getState()).toMatchObject({ isBopisAvailable: false, stockAnswer: 'awaited' });
    await page.getState().lookUpStoreInventory();
    expect(page.getState()).toMatchObject({ isBopisAvailable: false, stockAnswer: 'missing' });
  });

  test('has its word about another format before the pickup button does anything', async () => {
    const page = await openPage({}, formats('paperback', 'hardcover'));
    choosePickupStore('1');
    // Written straight into the state, since no configuration reply is set up here. The store's
    // word about the hardcover is then the one thing lacking.
    page.setState(({ configuration }) => ({
      configuration: { ...configuration, answer: 'given', isBopisActive: true, canReserve: true },
    }));
    page.getState().selectFormat('hardcover');
    answerStock({ eligible: 1, available: 0 });
    // The press waits for the store's answer. Until it comes the button shows progress and no
    // sheet opens; then eligible 1 opens it, even with available 0.
    page.getState().handlePickupButtonPress();
    expect(page.getState()).toMatchObject({ addToCartPickupProgress: true, shouldOpenModal: false });
    await settle();
    expect(page.getState()).toMatchObject({ addToCartPickupProgress: false, shouldOpenModal: true });
    expect(navigate).not.toHaveBeenCalled();
  });

  // The outcomes of a press, all false. A row switches one on, so the comparison also proves that
  // the others didn't happen.
  const nowhere = { stores: false, sheet: false, cart: false };

  /** Presses the button on a page that knows all about the store, and tells where that leads. */
  async function pressPickup(storeId: string, configuration: object, stock: object, isInFront = true) {
    const page = await openPage();
    choosePickupStore(storeId);
    // 'given' on both parts spares the button a lookup, so the outcome depends on the values
    // passed in alone.
    page.setState((state) => ({
      ...stock,
      stockAnswer: 'given',
      configuration: { ...state.configuration, answer: 'given', isBopisActive: true, ...configuration },
    }));
    page.getState().handlePickupButtonPress();
    // The customer leaves after the press and before its outcome, so the page has to look at
    // isInFront at the end, not at the start.
    page.getState().setInFront(isInFront);
    await settle();
    return {
      stores: jest.mocked(navigate).mock.calls.length === 1,
      sheet: page.getState().shouldOpenModal,
      cart: sent('addBOPISItemToOrder').length === 1,
    };
  }

  // The rows run from no store at all to a store that can neither reserve nor supply, which leads
  // to the stores again.
  test.each([
    ['leads to the stores while none is chosen', '0', {}, {}, 'stores'],
    ['opens the pickup sheet', '1', { canReserve: true }, { isBopisEligible: true }, 'sheet'],
    ['adds at once where nothing can be reserved', '1', {}, { isBopisEligible: true, isBopisAvailable: true }, 'cart'],
    ['leads to other stores when this one is of no use', '1', { canReserve: true }, {}, 'stores'],
  ])('the pickup button %s', async (_, storeId, configuration, stock, outcome) => {
    expect(await pressPickup(storeId, configuration, stock)).toEqual({ ...nowhere, [outcome]: true });
  });

  // The second and fourth rows from above, which open the sheet and the stores when the page is in
  // front.
  test('the pickup button opens nothing over the page to which the customer has gone on meanwhile', async () => {
    expect(await pressPickup('1', { canReserve: true }, { isBopisEligible: true }, false)).toEqual(nowhere);
    expect(await pressPickup('1', { canReserve: true }, {}, false)).toEqual(nowhere);
  });
});

// Sending comes before pickup when both are possible, and an e-book gets neither, even with the
// store able to supply it.
test.each([
  ['an e-book', { skuType: 'eBook' }, true, undefined],
  ['what can be sent', {}, true, ONLINE],
  ['what only the store has', { availabilityStatus: 1001 }, true, BOPIS],
  ['what nobody has', { availabilityStatus: 1001 }, false, undefined],
])('the way of delivery of %s', async (_, record, isInStore, option) => {
  const page = await openPage(record);
  // The change itself sets off the new choice: the page listens to its own state and picks again
  // when the possible ways differ from before.
  page.setState({ isBopisEligible: isInStore, isBopisAvailable: isInStore });
  expect(page.getState().selectedDeliveryOption).toBe(option);
});
