/*
 * Takes a gift card from the page's form to the cart. The form's texts and the stage of the check
 * live in the page's state: a press starts the check, the form answers through `handleOnSubmit`,
 * and only a valid answer leads to the cart call. `addToCartProgress` is set with the press and
 * cleared when the form refuses or the cart has replied.
 */
import { sendToCart } from '#/cart/adding/sendToCart';
import { addGiftCardToCart } from '#/cart/calls/cartCalls';
import { isEGiftCardType } from '#/catalog/vocabulary';
import { CheckType } from '#/product/constants';
import type { GiftCardValues } from '#/product/rules/giftCardChecks';
import { celebrateAdd } from './addRoad';
import type { PagePart } from './productPage';

export type GiftCardRoad = {
  giftCard: GiftCardValues;
  /** While it is `Checking` the form checks its fields, then calls `handleOnSubmit`. */
  isChecking: CheckType;
  writeOnGiftCard(name: keyof GiftCardValues, text: string): void;
  addGiftCardToOrder(): void;
  handleOnSubmit(isValid: boolean): Promise<void>;
};

export const giftCardRoad: PagePart<GiftCardRoad> = (set, get) => ({
  giftCard: {
    giftCardValue: '',
    toNameMessage: '',
    fromNameMessage: '',
    gcMessage: '',
    reciepientEmailAddress: '',
    confirmEmailAddress: '',
  },
  isChecking: CheckType.None,

  writeOnGiftCard(name, text) {
    // A card has whole dollars.
    const written = name === 'giftCardValue' ? text.replace(/[.,]/, '') : text;
    set(({ giftCard }) => ({ giftCard: { ...giftCard, [name]: written } }));
  },

  addGiftCardToOrder() {
    const { isChecking } = get();
    // Two quick presses start one round; from `None` or `Failed` a press begins anew.
    const isUnderWay = isChecking === CheckType.Checking || isChecking === CheckType.Checked;
    if (!isUnderWay) set({ addToCartProgress: true, isChecking: CheckType.Checking });
  },

  async handleOnSubmit(isValid) {
    // Only the first answer to a press counts: the stage leaves `Checking` before anything is
    // awaited, so a repeated call ends here.
    if (get().isChecking !== CheckType.Checking) return;
    if (!isValid) return set({ addToCartProgress: false, isChecking: CheckType.Failed });

    set({ isChecking: CheckType.Checked });
    const { ean, product, giftCard, toast } = get();
    // Both addresses are taken out, so that `texts` can be spread for every card while they are
    // sent for e-gift cards alone.
    const { giftCardValue, reciepientEmailAddress, confirmEmailAddress, ...texts } = giftCard;
    const card = {
      catalogRefIds: ean,
      quantity: 1,
      productId: `prd${ean}`,
      giftCardValue,
      giftCardType: product?.skuType ?? '',
      ...texts,
      ...(isEGiftCardType(product?.skuType) && { reciepientEmailAddress, confirmEmailAddress }),
    };
    const { isAdded } = await sendToCart(ean, () => addGiftCardToCart(card));
    set({ addToCartProgress: false, isChecking: CheckType.None });
    if (isAdded) await celebrateAdd(toast);
  },
});
