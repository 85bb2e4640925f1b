import { addGiftCardToCart } from '#/cart/cartCalls';
import { isEGiftCardType } from '#/catalog/vocabulary';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateClaimGiftCard } from '#/core/validation/validators';
import { showError } from '#/navigation/showError';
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
    const written = name === 'giftCardValue' ? text.replace('.', '') : text;
    set(({ giftCard }) => ({ giftCard: { ...giftCard, [name]: written } }));
  },

  addGiftCardToOrder() {
    const { isChecking } = get();
    const isUnderWay = isChecking === CheckType.Checking || isChecking === CheckType.Checked;
    if (!isUnderWay) set({ addToCartProgress: true, isChecking: CheckType.Checking });
  },

  async handleOnSubmit(isValid) {
    if (get().isChecking !== CheckType.Checking) return;
    if (!isValid) return set({ addToCartProgress: false, isChecking: CheckType.Failed });

    set({ isChecking: CheckType.Checked });
    const { ean, product, giftCard, toast } = get();
    const { giftCardValue, reciepientEmailAddress, confirmEmailAddress, ...texts } = giftCard;
    const reply = await addGiftCardToCart({
      catalogRefIds: ean,
      quantity: 1,
      productId: `prd${ean}`,
      giftCardValue,
      giftCardType: product?.skuType ?? '',
      ...texts,
      ...(isEGiftCardType(product?.skuType) && { reciepientEmailAddress, confirmEmailAddress }),
    }).catch(getStandardFailureAPIResponse);
    set({ addToCartProgress: false, isChecking: CheckType.None });
    const { success, errorMessage } = validateClaimGiftCard(reply);
    if (success) await celebrateAdd(toast);
    else showError('product', { body: errorMessage });
  },
});
