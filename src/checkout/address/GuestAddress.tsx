/*
 * Lets a guest type the address of the order and brings it to the gateway by one of two ways. A
 * checked address opens a sheet, whose choice goes through `save`; one that could not be checked
 * is sent directly by `saveAsEntered`. Both adopt the address only after the gateway has taken it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CheckedAddress, useEnteredAddress } from '#/addresses/enteredAddress';
import { AddShippingAddressForm } from '#/addresses/form/AddShippingAddressForm';
import { type AddressSaveRecord, saveRecordOf } from '#/addresses/sheet/chosenAddress';
import { VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { useCartContext } from '#/cart/CartContext';
import { htmlToText } from '#/core/validation/htmlToText';
import { FormError } from '#/ui/fields/FormError';
import { useIsThere } from '#/ui/overlays/useIsThere';
import { CheckoutStep } from '../steps';
import { useCheckoutVisit } from '../visit/checkoutVisit';
import { AddressHeading } from './AddressHeading';
import { sendToEntered } from './enteredAddress';
import { adoptGuestAddress } from './orderAddress';

/** Where somebody without an address book has their order sent. */
export function GuestAddress() {
  const visit = useCheckoutVisit();
  const error = useCartContext(({ selectShippingAddressError }) => selectShippingAddressError);
  // Read once, when the form appears, so that later changes of the visit do not alter what it
  // starts from.
  const [known] = useState(() => visit.getState().address);
  // Where the order can't go, what was typed still leads to a better address.
  const [refused] = useState(() => (error ? useEnteredAddress.getState().entered : undefined));
  // The visit's address goes before the refused entry; with neither, the form is opened as a new
  // one.
  const address = known ?? refused;
  // Set by the form's check and cleared on closing; the sheet is shown as long as it is there.
  const [checked, setChecked] = useState<CheckedAddress>();
  // Used only by the way without a sheet; `save` returns its refusal to the sheet instead.
  const [problem, setProblem] = useState<string>();
  const isSheetThere = useIsThere(checked !== undefined);

  async function save(address: AddressSaveRecord, isDoubtful: boolean) {
    const refusal = await sendToEntered(address, isDoubtful);
    if (refusal) return refusal;
    // Done even if the sheet was closed meanwhile, as the order has the address by now; only
    // finishing the step depends on the sheet.
    adoptGuestAddress(visit);
    // Who has closed the sheet is back at the form: it stays.
    if (isSheetThere()) visit.getState().finish(CheckoutStep.SHIPPING_ADDRESS);
  }

  /** Of some countries nobody can check the addresses. */
  const saveAsEntered = ({ entered }: CheckedAddress) =>
    visit.getState().goOnFrom(CheckoutStep.SHIPPING_ADDRESS, async () => {
      const refusal = await sendToEntered(saveRecordOf(entered, entered), false);
      // A success sets undefined and so wipes the message of an earlier attempt.
      setProblem(refusal);
      if (!refusal) adoptGuestAddress(visit);
      // Tells `goOnFrom` whether the address was accepted.
      return !refusal;
    });

  return (
    <View style={styles.column}>
      <AddressHeading />
      <FormError>{error ? htmlToText(error.message) : undefined}</FormError>
      <AddShippingAddressForm
        addressToEdit={address}
        isNew={!address}
        onChecked={setChecked}
        onUnchecked={saveAsEntered}
        problem={problem}
        purpose="order"
      />
      {checked && (
        <VerifyShippingAddressScreen
          checked={checked}
          onClose={() => setChecked(undefined)}
          onSave={save}
          purpose="order"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
