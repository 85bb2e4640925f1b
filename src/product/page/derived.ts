import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import { FORMAT_TYPES, isDigital } from '#/catalog/vocabulary';
import { currentOffer, effectiveStatus, isOrderable } from '#/product/rules/offers';
import type { ProductPageState } from './productPage';

// What follows from the state of a product page. Each is cheap and gives the same object for the same state.

/** What the page is called after: the picked product, and until its record is there the one before it. */
export const titleOf = ({ product, former }: ProductPageState) => product ?? former.product;

/** In which forms the title comes. That holds for all of its products, unlike the texts. */
export const formatsOf = ({ productDetails, former }: ProductPageState) =>
  productDetails?.availableFormats ? productDetails : former.productDetails;

/** The new or used copy that the page is about, if the product comes in such. */
export const offerOf = (state: ProductPageState) =>
  currentOffer(formatsOf(state)?.newUsedProducts ?? [], state.ean, state.selectedOfferEan);

/** What others sell has no price and no stock of its own before their offers are there. */
export const isOfferAwaited = ({ product, settled }: ProductPageState) =>
  Boolean(product?.isOutSourceEan) && !settled.includes('texts');

export const statusOf = (state: ProductPageState) => effectiveStatus(state.product, offerOf(state));

export const formatOf = (state: ProductPageState) =>
  formatsOf(state)?.availableFormats?.find(({ ean }) => ean === state.ean);

/** The product's own record among the editions: it says what a magazine costs per issue. */
export const editionOf = (state: ProductPageState) =>
  formatsOf(state)
    ?.formatDetails.flat()
    .find(({ ean }) => ean === state.ean);

/** Read or heard on a device, or sent by e-mail. */
export const isElectronic = (state: ProductPageState) =>
  isDigital(state.product?.skuType) || isDigital(formatOf(state)?.format);

/** Goes by the first format; until the formats are there, by the product's own. */
export function isPrintMagazineSubscription(state: ProductPageState) {
  const format = formatsOf(state)?.availableFormats?.[0]?.format ?? state.product?.parentFormat;
  return format === FORMAT_TYPES.PRINT_MAGAZINE_SUBSCRIPTION;
}

/** The chosen protection plan, as far as it is one of this product's. */
export const chosenPlanOf = ({ protectionPlans, selectedProtectionPlan }: ProductPageState) =>
  protectionPlans.find(({ ean }) => ean === selectedProtectionPlan?.ean);

/** Whether it is known if the product can be picked up: while the shop does that at all, the store decides. */
export const pickupAnswerOf = ({ configuration: { answer, isBopisActive }, stockAnswer }: ProductPageState) =>
  answer === 'given' && isBopisActive ? stockAnswer : answer;

/** Whether the sheet may open in which the customer picks up and reserves. */
export const ropisEnabled = (state: ProductPageState) =>
  state.configuration.canReserve &&
  state.configuration.isBopisActive &&
  state.isBopisEligible &&
  !isDigital(formatOf(state)?.format) &&
  formatOf(state)?.format !== 'E-mail Gift Card' &&
  offerOf(state)?.format !== 'BUY USED';

/** What the default way of delivery depends on. */
export const deliveryFacts = (state: ProductPageState) => [
  state.isBopisAvailable,
  state.isBopisEligible,
  state.product?.availabilityStatus,
  state.product?.skuType,
  state.product?.isOutSourceEan,
  offerOf(state),
];

export function defaultDeliveryOption(state: ProductPageState): DELIVERY_OPTIONS | undefined | 'as before' {
  const { product, isBopisAvailable, isBopisEligible } = state;
  if (isDigital(product?.skuType)) return undefined;
  const canBeSent = isOrderable(statusOf(state)) || isOrderable(product?.availabilityStatus);
  if (canBeSent) return DELIVERY_OPTIONS.ONLINE;
  return isBopisEligible && isBopisAvailable ? DELIVERY_OPTIONS.BOPIS : 'as before';
}
