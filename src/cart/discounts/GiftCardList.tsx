/*
 * Lists the gift cards that pay for the order, then the account's cards that don't pay yet. The
 * first group comes from the cart store and the second from the customer store. A press removes or
 * redeems a card through the discount actions, and success or refusal goes on to a toast or to the
 * parent's callbacks. One busy state serves the whole list, so its rows are locked together while
 * a change runs.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { ABOVE_CHECKOUT } from '#/cart/screen/toastOffset';
import { currencyFormatted } from '#/core/text/currency';
import { useCustomer } from '#/customer/customer';
import { useBusy } from '#/ui/buttons/useBusy';
import { useLoaded } from '#/ui/screens/useLoaded';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showRemovedGiftCartToast } from '#/ui/toasts/toasts';
import { redeemCardFromAccountAction, removeGiftCardAction } from './discountActions';
import { GiftCardRow } from './GiftCardRow';
import { amountsOf, fetchGiftCardBalances } from './giftCards';

type GiftCardListProps = {
  /** One of the account's cards pays for the order now. */
  onApplied: () => void;
  /** The reason stands at the field for the card's number. */
  onRefused: () => void;
};

/** The cards that pay for the order, ticked, and the others that the account keeps. */
export function GiftCardList({ onApplied, onRefused }: GiftCardListProps) {
  const applied = useCartContext(({ cartData }) => cartData.discounts.giftCards);
  const saved = useCustomer(({ atgProfile }) => atgProfile?.giftCards) ?? [];
  // Cards are matched by number. If the account has A and B and A pays, only B is offered. With
  // nothing applied, every saved card is.
  const offered = saved.filter(({ giftCardNumber }) => applied.every((card) => card.giftCardNumber !== giftCardNumber));
  // Acts as the key for loading the balances: a card 'p1' that pays 5 gives 'p1 5', so the key
  // differs once a card or its amount changes. With no card applied it is '' and no balances are
  // fetched.
  const payments = applied.map(({ paymentId, discountAmount }) => `${paymentId} ${discountAmount}`).join();
  const { data: balances } = useLoaded(payments, async () => (payments ? fetchGiftCardBalances() : null));
  const { isBusy, busyWith, run } = useBusy();
  const toast = useToast();

  if (applied.length + offered.length === 0) return null;

  // The id given to run is what busyWith is compared with, so the pressed row spins while the
  // others are just disabled. A change that gives false ends in onRefused, for removals as well as
  // for redemptions.
  const press = (cardId: string, change: () => Promise<boolean>, onDone: () => void) =>
    run(async () => ((await change()) ? onDone() : onRefused()), cardId);

  return (
    <View style={styles.list}>
      {applied.map((card) => (
        <GiftCardRow
          {...amountsOf(card, balances)}
          isBusy={busyWith === card.paymentId}
          isDisabled={isBusy}
          isTicked
          key={card.paymentId}
          number={card.giftCardNumber ?? ''}
          onPress={() =>
            press(
              card.paymentId,
              () => removeGiftCardAction(card.paymentId),
              () => showRemovedGiftCartToast(toast, ABOVE_CHECKOUT),
            )
          }
        />
      ))}
      {offered.map(({ giftCardNumber, giftCardIndex, giftCardBalance }) => (
        <GiftCardRow
          amount={`$${currencyFormatted(giftCardBalance)}`}
          isBusy={busyWith === giftCardNumber}
          isDisabled={isBusy}
          key={giftCardNumber}
          number={giftCardNumber}
          onPress={() => press(giftCardNumber, () => redeemCardFromAccountAction(giftCardIndex), onApplied)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: theme.spacing(1) } });
