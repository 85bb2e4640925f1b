/*
 * Draws the button that sets a cart item aside and tells the customer how that went. For a
 * customer with an id, a press runs the save through the line's shared work, which keeps the other
 * actions of the line in step. For a guest it opens the sign-in dialog instead, and choosing to
 * sign in stores the item's EAN in the saved-for-later store, so that the wish outlasts this
 * component.
 */
import { useState } from 'react';
import { GuestModalType, GuestUserModal } from '#/auth/account/GuestUserModal';
import { useCartContext } from '#/cart/CartContext';
import type { LineWork } from '#/cart/line/lineWork';
import { titleOf } from '#/cart/line/title';
import type { CartItemData } from '#/cart/order/cartData';
import { ABOVE_CHECKOUT } from '#/cart/screen/toastOffset';
import { LL_SAVE_FOR_LATER } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showSimpleToastMessage, ToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import { useSaveForLaterContext } from './SaveForLaterContext';

type SaveForLaterButtonProps = {
  item: CartItemData;
  /** The protection plan or free gift below the item, which leaves the cart with it. */
  child?: CartItemData;
  /**
   * Shared by the actions of the line: busyWith names the one under way. Any work other than
   * 'save' disables this button, while 'save' makes it spin.
   */
  work: LineWork;
};

/** Moves an item out of the cart to what is set aside, and asks a guest to sign in first. */
export function SaveForLaterButton({ item, child, work: { busyWith, isBusy, run } }: SaveForLaterButtonProps) {
  const isCustomer = useCustomer(({ atgProfile }) => Boolean(atgProfile?.atgUserId));
  // Counts only once the guest has become a customer: until then the button doesn't spin, even for
  // the item wished for.
  const isWishedByGuest = useSaveForLaterContext(({ guestSaveForLaterItemEan: ean }) => ean !== '' && ean === item.ean);
  const [isSignInOffered, setIsSignInOffered] = useState(false);
  const toast = useToast();

  // The item is taken from the render in which the button was pressed, so the message and the
  // report still have its data after the line has left the cart. The report is sent whatever the
  // outcome, and an outcome other than 'refused' or 'done' shows no message.
  async function save() {
    const list = useSaveForLaterContext.getState();
    // The child's id goes along in the same call, so both leave the cart together.
    const outcome = await list.addItemToSaveForLaterListAction([item.id], child?.id);
    useCartContext.getState().setCartWarningMessage('');
    reportSave(item);
    if (outcome === 'refused') {
      showSimpleToastMessage(failureText(item.displayName), toast, ABOVE_CHECKOUT, ToastStyle.Error);
    } else if (outcome === 'done' && !child) {
      // An item that takes something along is seen to go.
      showSimpleToastMessage(ToastMessage.SavedForLater, toast, ABOVE_CHECKOUT, ToastStyle.Success);
    }
  }

  return (
    <>
      <Button
        accessibilityLabel={`Save for later, ${titleOf(item)}`}
        disabled={isBusy && busyWith !== 'save'}
        linkGreen
        onPress={() => (isCustomer ? run(save, 'save') : setIsSignInOffered(true))}
        showSpinner={busyWith === 'save' || (isCustomer && isWishedByGuest)}
        size="small"
        testID="cartScreen_saveForLaterButton"
      >
        Save for later
      </Button>
      <GuestUserModal
        animationType="fade"
        bodyTextCentered
        isOpen={isSignInOffered}
        navigationIntent={Routes.CART__MAIN}
        onDismiss={() => setIsSignInOffered(false)}
        onSignIn={() => useSaveForLaterContext.getState().setGuestSaveForLaterItemEan(item.ean)}
        type={GuestModalType.NORMAL}
      />
    </>
  );
}

const LONGEST_NAME = 40;

/**
 * The default stands in only for an undefined name. A name of 50 characters is cut to its first 40
 * and three dots, which keeps the toast short.
 */
function failureText(name = 'this item') {
  const shortName = name.length < LONGEST_NAME ? name : `${name.slice(0, LONGEST_NAME)}...`;
  return (
    <Text style={theme.typography.body2}>
      {ToastMessage.PreSaveForLaterFailed}
      <Text style={theme.typography.subTitle2}>{shortName}</Text>
      {ToastMessage.PostSaveForLaterFailed}
    </Text>
  );
}

const reportSave = ({ parentFormat, displayName, ean, salePrice }: CartItemData) =>
  report(LL_SAVE_FOR_LATER, {
    productFormat: parentFormat,
    productTitle: displayName,
    productID: ean,
    price: salePrice,
  });
