import { useSaveForLaterContext } from '#/cart/savedForLater/SaveForLaterContext';
import { nodeConfig } from '#/core/config/remoteConfig';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Alert } from '#/ui/overlays/Alert';

type SignInPromptProps = {
  isOpen: boolean;
  onDismiss: () => void;
  /** The cart holds what only somebody with an account can have. */
  isAccountNeeded: boolean;
  onContinueAsGuest: () => void;
};

/** Asks a guest on the way to checkout whether they have an account. */
export function SignInPrompt({ isAccountNeeded, onContinueAsGuest, ...alert }: SignInPromptProps) {
  const { disableGuestCheckout } = nodeConfig();
  const texts = isAccountNeeded ? accountNeeded : accountOffered;
  const goOnWithoutSignIn = isAccountNeeded ? signUp : onContinueAsGuest;
  return (
    <Alert
      {...alert}
      animationType="fade"
      bodyTextCentered
      buttons={[{ title: 'Sign in', onPress: signIn }]}
      cancelText={disableGuestCheckout ? 'Cancel' : texts.otherWay}
      description={texts.description}
      onCancelCallback={disableGuestCheckout ? undefined : goOnWithoutSignIn}
      title={texts.title}
    />
  );
}

const accountOffered = {
  title: 'Already have an account?',
  description: 'Sign in for faster checkout.',
  otherWay: 'Continue as a Guest',
};

const accountNeeded = {
  title: 'Sign in to checkout',
  description: 'Some items in your cart require an account to complete your order',
  otherWay: 'Create an account',
};

function signIn() {
  returnToCart();
  navigate(Routes.ONBOARDING__LOGIN_SIGNUP, { isCheckingoutCart: true });
}

function signUp() {
  returnToCart();
  navigate(Routes.MODAL__SIGNUP, { isCheckingoutCart: true });
}

function returnToCart() {
  useGuestInfoContext.getState().setPreviousScreen(Routes.CART__MAIN);
  // Whoever is on the way to checkout no longer wants to set something aside.
  useSaveForLaterContext.getState().setGuestSaveForLaterItemEan('');
}
