/*
 * Lets the customer pay with gift cards, picked from the account's list or typed with number and
 * PIN. A typed card is first applied to the order and then saved to the account, if there is an
 * account that lacks it. Both ways end in the same finishing step. Refusals arrive through the
 * shared discounts form, where the actions put them, and not as return values.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { ABOVE_CHECKOUT } from '#/cart/screen/toastOffset';
import { useCustomer } from '#/customer/customer';
import {
  clearGiftCard,
  GiftCardField,
  noGiftCard,
  PIN_HINT,
  type TypedGiftCard,
} from '#/membership/giftCards/GiftCardField';
import { keepGiftCard } from '#/membership/giftCards/savedGiftCards';
import { FormError } from '#/ui/fields/FormError';
import { useFieldError } from '#/ui/fields/fieldErrors';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showAddedGiftCartToast, showSimpleToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import { DiscountSection } from './DiscountSection';
import { addGiftCardAction } from './discountActions';
import { EntryRow } from './EntryRow';
import { GiftCardList } from './GiftCardList';
import { isPaidByGiftCards } from './giftCards';

/**
 * Redeem is disabled from this count on: with 2 cards on the order a third can be typed, with 3 no
 * more.
 */
const MAX_CARDS = 3;
const NOT_KEPT = "Your gift card pays for this order, but it couldn't be saved to your account.";

/** Pays with gift cards: those of the account at one press, others by their number. */
export function GiftCardSection() {
  const cardCount = useCartContext(({ cartData }) => cartData.discounts.giftCards.length);
  // While this is true the fields stay hidden whatever isOpen says. isOpen itself is kept, so the
  // fields can come back once a card is removed.
  const isPaid = useCartContext(({ cartOrderSummary }) => isPaidByGiftCards(cartOrderSummary));
  const profile = useCustomer(({ atgProfile }) => atgProfile);
  const isCustomer = Boolean(profile?.atgUserId);
  const error = useFieldError(DISCOUNTS_FORM, 'GiftCardCode');
  const [isOpen, setIsOpen] = useState(false);
  const toast = useToast();

  // Runs after a typed card and after a saved one, which passes noGiftCard because nothing was
  // typed for it. For guests it stops after clearGiftCard, with no toast and the section left as
  // it is. It uses form, which is declared further down; that works because it is called only from
  // later events and not during the render.
  const finish = (card: TypedGiftCard) => {
    const isLeft = clearGiftCard(form, card);
    if (!isCustomer) return;
    if (isLeft) setIsOpen(false);
    showAddedGiftCartToast(toast, ABOVE_CHECKOUT);
  };

  const form = useForm({
    id: DISCOUNTS_FORM,
    initial: noGiftCard,
    fieldIds: { number: 'GiftCardCode', pin: 'PinCode' },
    // A card the order refuses ends the submit at once, so it is never saved and its typed values
    // stay.
    async onSubmit(card) {
      const { number, pin } = card;
      if (!(await addGiftCardAction(number, pin))) return;
      const isKeptAlready = profile?.giftCards.some(({ giftCardNumber }) => giftCardNumber === number);
      // The order of the checks spares requests: a guest, or a number the account already has,
      // counts as kept without a call. Only a customer with a new card gets to keepGiftCard. If
      // that fails, finish still runs, and the error toast follows it.
      const isKept = !isCustomer || isKeptAlready || (await keepGiftCard(number, pin));
      finish(card);
      // The order has the card all the same.
      if (!isKept) showSimpleToastMessage(NOT_KEPT, toast, ABOVE_CHECKOUT, ToastStyle.Error);
    },
  });

  return (
    <DiscountSection
      applied={
        <>
          <GiftCardList onApplied={() => finish(noGiftCard)} onRefused={() => setIsOpen(true)} />
          {/* An order that is paid has no field to tell it at. */}
          {isPaid && <FormError>{error}</FormError>}
        </>
      }
      isOpen={isOpen && !isPaid}
      name="addGiftCard"
      onToggle={() => setIsOpen(!isOpen)}
      title="Add Gift Card"
    >
      <GiftCardField {...form.field('number')} part="number" testID="cartScreen_addGiftCardTextField" />
      <View testID="cartScreen_addGiftCardPinTextSection">
        <EntryRow
          disabled={cardCount >= MAX_CARDS}
          label="Redeem"
          onPress={form.submit}
          showSpinner={form.isBusy}
          testID="cartScreen_addGiftCardRedeemButton"
        >
          <GiftCardField
            {...form.field('pin')}
            onlyShowErrorBorder
            part="pin"
            testID="cartScreen_addGiftCardPinTextField"
          />
        </EntryRow>
      </View>
      <Text style={styles.note}>{PIN_HINT}</Text>
    </DiscountSection>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({ note: { ...typography.caption, color: palette.grey3 } });
