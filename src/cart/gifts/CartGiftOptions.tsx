/*
 * Collects gift wishes for the items in the cart, saves them to the order and leads on to
 * checkout. The form's values are the customer's edits laid over what the items already hold, so
 * an item without an edit follows the cart. Submitting turns the wishes into a selection; an empty
 * one skips the request. Removed items that the cart still lists are left out throughout.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, push } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { useForm } from '#/ui/fields/useForm';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { CartGiftOptionsItem } from './CartGiftOptionsItem';
import { type GiftWishes, giftSelectionOf, lacksWords, wishesOf } from './giftWishes';

/**
 * Merges this route's parameters into the shared interface, so the navigation types know them
 * without a central list.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.CART__GIFT_OPTIONS]: { orderId?: string; shouldGotoThirdStep?: boolean };
  }
}

/** By the items' ids. */
type AllWishes = Record<string, GiftWishes>;

/**
 * Makes the rule for one item. It gives a falsy value when the wishes are in order or absent, and
 * the message to show when they lack words.
 */
const needsWords = (id: string) => (wishes: AllWishes) =>
  wishes[id] && lacksWords(wishes[id]) && 'Please enter a message, or untick Gift Message';

/** Which items go as gifts, and how. Leads on to checkout. */
export function CartGiftOptions() {
  const cartItems = useCartContext(({ cartData }) => cartData.items);
  // Done outside the selector, which hands out the store's own array; filtering inside would build
  // a new array at each call.
  const items = cartItems.filter(({ isSafeDeleted }) => !isSafeDeleted);
  // Holds just the items that were edited, which is why it is partial; the form fills in the
  // others from the cart.
  const [wishes, setWishes] = useState<Partial<AllWishes>>({});
  const toast = useToast();
  const form = useForm({
    id: 'giftOptions',
    values: Object.fromEntries(items.map((item) => [item.id, wishes[item.id] ?? wishesOf(item)])),
    // Merged over the earlier edits, so a change to one item doesn't drop those of another.
    onChange: (changed) => setWishes((others) => ({ ...others, ...changed })),
    rules: Object.fromEntries(items.map(({ id }) => [id, needsWords(id)])),
    onSubmit: save,
  });

  // A function declaration, and so already usable in the `useForm` call above it.
  async function save(wanted: AllWishes) {
    const selection = giftSelectionOf(items, wanted);
    // With no gift chosen, the customer goes straight to checkout without a request.
    const isGift = Object.keys(selection).length > 0;
    // Awaited, because checkout should open after the order has taken the wishes. A failure
    // returns early and leaves the customer here with their edits intact.
    if (isGift && !(await useCartContext.getState().sendCartAsGiftAction(selection))) {
      return showErrorToast('Something went wrong. Please try again.', toast);
    }
    // Somebody who has gone elsewhere meanwhile stays there.
    if (getCurrentRoute() === Routes.CART__GIFT_OPTIONS) push(Routes.CART__CHECKOUT);
  }

  // The fields are disabled while the form is busy, so wishes can't change under a running save.
  // One item that isn't shipped is enough to bring up the pickup notice, and the dividing line
  // starts with the second item.
  return (
    <ScreenContainer bottom>
      <ScrollContainer contentContainerStyle={styles.content} withAnchor>
        <Text accessibilityRole="header" style={styles.heading}>
          Gift Options
        </Text>
        {items.some(({ shipItem }) => !shipItem) && (
          <Text style={styles.notice} testID="giftOptions_notAvailableText">
            Gift Options are not available for Pick Up in Store items.
          </Text>
        )}
        {items.map((item, position) => (
          <View key={item.id} style={position > 0 && styles.divided}>
            <CartGiftOptionsItem {...form.field(item.id)} isDisabled={form.isBusy} item={item} />
          </View>
        ))}
      </ScrollContainer>
      <Button
        isAnchor
        onPress={form.submit}
        showSpinner={form.isBusy}
        testID="giftOptions_saveGiftOptionsButton"
        variant="contained"
      >
        Save Gift Options
      </Button>
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(3) },
  heading: { ...typography.heading2, color: palette.grey1 },
  notice: {
    ...typography.body2,
    lineHeight: 20,
    padding: spacing(1.5),
    borderRadius: 4,
    color: palette.grey1,
    backgroundColor: palette.lightYellow,
  },
  divided: { paddingTop: spacing(3), borderTopWidth: 1, borderColor: palette.lightDisabledGrey },
});
