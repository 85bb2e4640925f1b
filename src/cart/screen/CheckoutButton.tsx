import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '#/auth/session/AuthContext';
import { useGuestInfoContext } from '#/auth/session/GuestInfoContext';
import { useCartContext } from '#/cart/CartContext';
import { useSaveForLaterContext } from '#/cart/SaveForLaterContext';
import { nodeConfig } from '#/core/config/remoteConfig';
import { Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Alert } from '#/ui/overlays/Alert';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { goToCheckout, soldOutItemOf } from './checkout';

/** Leads to checkout. A guest is asked first whether they have an account. */
export function CheckoutButton({ includesGift }: { includesGift: boolean }) {
  const itemCount = useCartContext(({ cartData }) => cartData.itemCount);
  const isSignedIn = useAuthContext(({ user }) => user.loggedIn);
  const { isBusy, run } = useBusy();
  const [isSignInOffered, setIsSignInOffered] = useState(false);
  const { disableGuestCheckout } = nodeConfig();
  const { width } = useResponsiveDimensions();

  const proceed = () => run(() => goToCheckout(includesGift));

  function press() {
    const soldOut = soldOutItemOf(useCartContext.getState().cartData.items);
    if (soldOut) showError('product', { body: `${soldOut.displayName} is temporarily out of stock online.` });
    else if (isSignedIn) proceed();
    else setIsSignInOffered(true);
  }

  function signIn() {
    useGuestInfoContext.getState().setPreviousScreen(Routes.CART__MAIN);
    useSaveForLaterContext.getState().setGuestSaveForLaterItemEan('');
    push(Routes.ONBOARDING__LOGIN_SIGNUP, { isCheckingoutCart: true });
  }

  return (
    <>
      <View style={[styles.bar, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
        <Button large onPress={press} showSpinner={isBusy} testID="cartScreen_checkoutButton" variant="contained">
          Checkout {itemCount > 1 ? `(${itemCount})` : ''}
        </Button>
      </View>
      <Alert
        animationType="fade"
        bodyTextCentered
        buttons={[{ title: 'Sign in', onPress: signIn }]}
        cancelText={disableGuestCheckout ? 'Cancel' : 'Continue as a Guest'}
        description="Sign in for faster checkout."
        isOpen={isSignInOffered}
        onCancelCallback={disableGuestCheckout ? undefined : proceed}
        onDismiss={() => setIsSignInOffered(false)}
        title="Already have an account?"
      />
    </>
  );
}

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  bar: {
    paddingVertical: spacing(1.5),
    borderTopWidth: 1,
    borderColor: palette.disabledGrey,
    backgroundColor: palette.white,
  },
});
