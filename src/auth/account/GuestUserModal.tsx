/*
 * Shows an alert whose texts depend on why the guest is asked, and settles where their sign-in
 * will lead. The destination travels through `previousScreen` in the guest store: signing in may
 * set it, and turning the offer down clears it. The owner's `onDismiss` is called in both cases,
 * so the owner can close the alert.
 */
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { type PlainRoute, Routes } from '#/navigation/routes';
import { getCurrentRoute, navigate } from '#/navigation/service';
import { Alert, type AlertProps } from '#/ui/overlays/Alert';

/** What a guest needs an account for. */
export const GuestModalType = {
  OTHERS: 'others',
  NORMAL: 'normal',
  SIGNINREQUIRE: 'signInRequire',
  MEMBERSHIP: 'linkMembership',
  SIGNINTOCHECKOUT: 'signInToCheckOut',
} as const;
export type GuestModalType = (typeof GuestModalType)[keyof typeof GuestModalType];

type GuestUserModalProps = Pick<AlertProps, 'isOpen' | 'onDismiss' | 'animationType' | 'bodyTextCentered'> & {
  type?: GuestModalType;
  /** Guests may also go on without an account. */
  canContinue?: boolean;
  /** The screen to return to after signing in. */
  navigationIntent?: PlainRoute;
  /**
   * Called after `onDismiss` and before navigating.
   */
  onSignIn?: () => void;
};

/** Tells a guest that something needs an account, and leads to the sign-in. */
export function GuestUserModal(props: GuestUserModalProps) {
  const { type = GuestModalType.OTHERS, canContinue = false, navigationIntent, onSignIn, ...alertProps } = props;
  const setPreviousScreen = useGuestInfoContext((guestInfo) => guestInfo.setPreviousScreen);

  const refuse = () => {
    // Their next sign-in is for something else.
    setPreviousScreen(undefined);
    // The owner's callback, not `refuse` itself: `refuse` only replaces it in the props given to
    // `Alert`.
    alertProps.onDismiss();
  };

  // The button is marked `withoutDismiss` because this closes the alert itself. Going through
  // `refuse` would wipe the destination that the guest is signing in for.
  const signIn = () => {
    alertProps.onDismiss();
    onSignIn?.();
    // Leaves before any destination is chosen, so `previousScreen` stays as it was and
    // `navigationIntent` is not used.
    if (canContinue) return navigate(Routes.MODAL__SIGNUP);
    // The caller's wish comes first, then the table. From a screen that is in neither, such as
    // home, this is undefined, and a destination set earlier is kept.
    const returnTo = navigationIntent ?? returnRoutes[getCurrentRoute()];
    if (returnTo) setPreviousScreen(returnTo);
    navigate(Routes.ONBOARDING__LOGIN_SIGNUP);
  };

  return (
    <Alert
      {...alertProps}
      {...textsOf(type, canContinue)}
      buttons={[{ title: 'Sign in', onPress: signIn, withoutDismiss: true }]}
      onDismiss={refuse}
    />
  );
}

/** Where guests return to by themselves, by the screen on which they were asked. */
const returnRoutes: Record<string, PlainRoute> = {
  [Routes.MY_QF__SEARCH_STORE]: Routes.MY_QF__SEARCH_STORE,
  [Routes.PROFILE__MY_PROFILE]: Routes.ACCOUNT__NOTIFICATIONS,
};

type Texts = Required<Pick<AlertProps, 'title' | 'description' | 'cancelText'>>;

const accountNeeded: Texts = {
  title: 'You must be signed in to use this feature',
  description: 'Please Sign In or Create an Account to continue.',
  cancelText: 'Not now',
};

const accountOffered: Texts = {
  title: 'Would you like to create an account?',
  description: 'Please Sign In or Create an Account to continue.',
  cancelText: 'Continue as a Guest',
};

/**
 * The type leaves out `others`, so a new kind of modal won't compile until it has texts here.
 */
const texts: Record<Exclude<GuestModalType, 'others'>, Texts> = {
  normal: accountNeeded,
  signInToCheckOut: {
    title: 'Already have an account?',
    description: 'Sign in for faster checkout.',
    cancelText: 'Continue as a Guest',
  },
  linkMembership: {
    title: 'Link your Membership',
    description: 'You must be signed in to link your membership',
    cancelText: 'Not now',
  },
  signInRequire: {
    title: 'Sign in to checkout',
    description: 'Some items in your cart require an account to complete your order',
    cancelText: 'Create an Account',
  },
};

/**
 * `canContinue` changes the words only for `others`. The other kinds have fixed texts, whatever
 * its value.
 */
function textsOf(type: GuestModalType, canContinue: boolean) {
  if (type !== GuestModalType.OTHERS) return texts[type];
  return canContinue ? accountOffered : accountNeeded;
}
