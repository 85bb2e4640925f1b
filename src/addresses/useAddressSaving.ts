import { useContext, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { CartCheckoutContext } from '#/checkout/CartCheckoutContext';
import { pause } from '#/core/pause';
import { useCustomer } from '#/customer/customer';
import { useBusy } from '#/ui/buttons/useBusy';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { addAddressTo, changeAddressIn, saveRecordOf } from './saveAddress';
import type { VerifyShippingAddressProps } from './sheet/VerifyShippingAddressScreen';

type Sheet = {
  /** The spelling that the customer has chosen among those suggested. */
  chosenIndex: number;
  close: (isSaved: boolean) => void;
  /** Closes it without a word to its host, who gets the address instead. */
  hide: () => void;
};

/** How long the sheet takes to make room for a toast. */
const CLOSING_MS = 500;

const GENERAL_PROBLEM = 'Sorry! Something went wrong. Please try again later.';

/** Puts the address that the customer has decided on where the host of the address sheet wants it. */
export function useAddressSaving(props: VerifyShippingAddressProps, { chosenIndex, close, hide }: Sheet) {
  const { add, isGuest, onAccount, isFromDelivery, addressToEdit } = props;
  const [problem, setProblem] = useState('');
  const profileId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId) ?? '';
  const { getCurrentShippingInfo } = useContext(CartCheckoutContext);
  const { isBusy, run } = useBusy();
  const toast = useToast();

  async function finish(usesEntered: boolean) {
    // The form has just stored what was entered.
    const { enteredShippingAddress: entered, verifyAddressList } = useCartContext.getState();
    const record = saveRecordOf(usesEntered ? entered : verifyAddressList?.[chosenIndex], entered);
    const makeDefault = entered?.makeDefault;
    const addressId = addressToEdit && 'atgAddressId' in addressToEdit ? addressToEdit.atgAddressId : undefined;
    const saved = { record, makeDefault, addressId };
    const destination = onAccount ? 'addressBook' : 'order';

    if (isFromDelivery) props.setCurrentAddress?.(record, makeDefault);
    if (props.returnAddress) {
      hide();
      props.handleVerifyDoneBtn?.(record);
    } else if (add || isGuest) {
      const outcome = await addAddressTo(destination, saved);
      if (!outcome.isSaved) return closeWithError(outcome.message);
      if (!onAccount) return closeWithOrderChanged(usesEntered);
      if (props.isRemorsePeriod) props.handleVerifyDoneBtn?.(record);
      close(true);
    } else {
      setProblem('');
      const outcome = await changeAddressIn(destination, saved);
      if (outcome.isSaved) close(true);
      else setProblem(outcome.message || GENERAL_PROBLEM);
    }
  }

  async function closeWithError(message?: string) {
    close(true);
    await pause(CLOSING_MS);
    // The form of a payment card may have opened the sheet, and lies over the screen.
    showErrorToast(message || GENERAL_PROBLEM, uppermostToasts(toast));
  }

  async function closeWithOrderChanged(usesEntered: boolean) {
    const cart = useCartContext.getState();
    if (isFromDelivery && !props.addressList?.length && !isGuest) await getCurrentShippingInfo();
    if (!usesEntered) cart.clearWarningMessages();
    close(true);
    cart.setAddedNewAddress(true);
    if (!isGuest) await cart.fetchAddressDetails(profileId);
  }

  return {
    /** Saves the address as entered, or the chosen spelling of it. */
    save: (usesEntered: boolean) => run(() => finish(usesEntered)),
    isBusy,
    /** Why it couldn't be saved. */
    problem,
    forgetProblem: () => setProblem(''),
  };
}
