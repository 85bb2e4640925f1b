/*
 * Shows one of three things for the customer's membership: the panel of the one they have, a
 * button that links one, or nothing. The stores decide which, and the hidden state is tested
 * first, then the type, then whether an account's details have arrived. The linking half opens one
 * sheet for two reasons: a press here, or the parent's `isLinking`. A press first dispatches a
 * check, and its result decides between opening the sheet and noting a screen for the guest flow.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { LinkMembershipSheet } from '#/membership/linking/LinkMembershipSheet';
import { useMembershipContext } from '#/membership/MembershipContext';
import { isForStoresOnly, useMembershipType } from '#/membership/membershipType';
import { customCheckIsUserLoggedOutToBreakAction, GlobalModals } from '#/navigation/globalModals';
import { Routes } from '#/navigation/routes';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { OnlyQFMembershipCart } from './OnlyQFMembershipCart';

type MembershipSectionProps = {
  /** The sheet to link a membership is open without a press, until `onLinkingEnd`. */
  isLinking?: boolean;
  /**
   * Called at each close, also when a press opened the sheet. A parent that sets `isLinking` has
   * to clear it here, or the sheet stays open.
   */
  onLinkingEnd?: () => void;
  /** A guest who signs in from here is about to pay: the cart doesn't open with this sheet then. */
  isFromCheckout?: boolean;
  /** Where the panel stands, as it is reported. */
  source: 'Cart' | 'Checkout';
};

/** The customer's membership, or the way to link one. */
export function MembershipSection(props: MembershipSectionProps) {
  const type = useMembershipType();
  const isHidden = useMembershipContext(isForStoresOnly);
  // False while the details are loading and also after an error, so a type of 'guest' isn't taken
  // at its word in either case.
  const isKnown = useMembershipContext(
    ({ membershipDetailsLoaded, isMembershipInfoError }) => membershipDetailsLoaded && !isMembershipInfoError,
  );
  // Read before the first return, because hooks must run in the same order at each render.
  const isCustomer = useCustomer(({ atgProfile }) => Boolean(atgProfile));

  if (isHidden) return null;
  if (type !== 'guest') {
    return (
      <View style={styles.section} testID="checkoutScreen_membershipSection">
        <Text
          accessibilityLabel="Q&F Membership Details"
          accessibilityRole="header"
          style={styles.heading}
          testID="checkoutScreen_membershipHeaderText"
        >
          Membership
        </Text>
        <OnlyQFMembershipCart type={type} />
      </View>
    );
  }
  // Nobody is asked to link what the account has already.
  if (isCustomer && !isKnown) return null;
  // Reached with no profile at all, or with a profile whose details loaded without an error.
  return <LinkButton {...props} />;
}

function LinkButton({ isLinking = false, onLinkingEnd, isFromCheckout = false, source }: MembershipSectionProps) {
  const [isPressed, setIsPressed] = useState(false);

  // Clears the local reason and tells the parent to clear its own, since `isOpen` is true while
  // either one holds.
  function close() {
    setIsPressed(false);
    onLinkingEnd?.();
  }

  function press() {
    const isGuest = storeBackDoor.dispatch(customCheckIsUserLoggedOutToBreakAction(GlobalModals.GUEST_USER_MEMBERSHIP));
    // A falsy result opens the sheet at once; otherwise the sheet stays closed and the line below
    // records a screen instead.
    if (!isGuest) return setIsPressed(true);
    useGuestInfoContext.getState().setPreviousScreen(isFromCheckout ? Routes.CART__MAIN : Routes.CART__MEMBERSHIP);
  }

  return (
    <>
      <Button linkGreen maxWidth onPress={press} testID="cartScreen_linkMembershipButton" variant="outlined">
        + Link Membership
      </Button>
      <LinkMembershipSheet isOpen={isLinking || isPressed} onDismiss={close} source={source} />
    </>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(1.5), paddingTop: spacing(1) },
  heading: { ...typography.heading3, color: palette.grey1 },
});
