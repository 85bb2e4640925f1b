/*
 * Puts the price failure and the checkout button into a bottom bar and decides at a press which
 * way to go. A sold-out item ends in an error, a signed-in customer goes straight on through
 * goToCheckout, and a guest gets SignInPrompt, whose way on as a guest leads to the same proceed.
 * Both ways run through one useBusy, so the button's spinner follows either. Apart from presses,
 * prepareCheckout runs on mount and again when the customer signs in or out.
 */
import { useEffect, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { titleOf } from '#/cart/line/title';
import { isSoldElsewhere } from '#/cart/savedForLater/savedItems';
import { PriceFailure } from '#/cart/summary/PriceFailure';
import { useCustomer } from '#/customer/customer';
import { showError } from '#/navigation/showError';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { goToCheckout, soldOutItemOf } from './checkout';
import { prepareCheckout } from './prepareCheckout';
import { SignInPrompt } from './SignInPrompt';

/** Leads to checkout. A guest is asked first whether they have an account. */
export function CheckoutButton({ includesGift }: { includesGift: boolean }) {
  const itemCount = useCartContext(({ cartData }) => cartData.itemCount);
  // What is read or heard on a device comes to an account's library.
  const isAccountNeeded = useCartContext(({ cartData }) => cartData.items.some(isSoldElsewhere));
  const isSignedIn = useCustomer(({ user }) => user.loggedIn);
  const { isBusy, run } = useBusy();
  const [isSignInOffered, setIsSignInOffered] = useState(false);
  const { width } = useResponsiveDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a customer needs something else than a guest
  useEffect(prepareCheckout, [isSignedIn]);

  const proceed = () => run(() => goToCheckout(includesGift));

  // The items are read from the store at the press, not from the last render, so the check sees
  // the cart as it stands then. Stock comes before the question of an account: a guest whose cart
  // holds a sold-out item gets the error and isn't asked to sign in.
  function press() {
    const soldOut = soldOutItemOf(useCartContext.getState().cartData.items);
    if (soldOut) showError('product', { body: `${titleOf(soldOut)} is temporarily out of stock online.` });
    else if (isSignedIn) proceed();
    else setIsSignInOffered(true);
  }

  return (
    <>
      <BottomBar style={{ gap: 8, paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}>
        <PriceFailure />
        <Button large onPress={press} showSpinner={isBusy} testID="cartScreen_checkoutButton" variant="contained">
          Checkout {itemCount > 1 ? `(${itemCount})` : ''}
        </Button>
      </BottomBar>
      <SignInPrompt
        isAccountNeeded={isAccountNeeded}
        isOpen={isSignInOffered}
        onContinueAsGuest={proceed}
        onDismiss={() => setIsSignInOffered(false)}
      />
    </>
  );
}
