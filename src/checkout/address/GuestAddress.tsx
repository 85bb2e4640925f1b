import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddShippingAddressForm } from '#/addresses/form/AddShippingAddressForm';
import { saveRecordOf } from '#/addresses/saveAddress';
import { VERIFY_ADDRESS, VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { useCartContext } from '#/cart/CartContext';
import { htmlToText } from '#/core/validation/htmlToText';
import { FormError } from '#/ui/fields/FormError';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { useCheckoutVisit } from '../visit/checkoutVisit';
import { AddressHeading } from './AddressHeading';

/** Where somebody without an address book has their order sent. */
export function GuestAddress() {
  const visit = useCheckoutVisit();
  const error = useCartContext(({ selectShippingAddressError }) => selectShippingAddressError);
  const [known] = useState(() => visit.getState().address);
  // Where the order can't go, what was typed still leads to a better address.
  const [refused] = useState(() => (error ? useCartContext.getState().enteredShippingAddress : undefined));
  const address = known ?? refused;
  const [isChecking, setIsChecking] = useState(false);
  const toast = useToast();

  /** Of some countries nobody can check the addresses. */
  async function saveAsEntered() {
    const cart = useCartContext.getState();
    const { enteredShippingAddress: entered } = cart;
    const { correctionalFacility: _, ...record } = saveRecordOf(entered, entered);
    const { success, errorMessage } = await cart.addAddressAction({
      ...record,
      addressId: known?.atgAddressId,
      defaultAddress: entered?.defaultAddress,
      makeDefault: entered?.makeDefault,
    });
    if (success) cart.setAddedNewAddress(true);
    else showErrorToast(errorMessage || 'Error saving address. Please try again later.', toast);
  }

  return (
    <View style={styles.column}>
      <AddressHeading />
      <FormError>{error ? htmlToText(error.message) : undefined}</FormError>
      <AddShippingAddressForm
        addressToEdit={address}
        edit={address !== undefined}
        handleAddAddressContinueBtn={() => setIsChecking(true)}
        handleUseAsEnteredBtn={saveAsEntered}
        isFromDelivery
        isGuest
      />
      {isChecking && (
        <VerifyShippingAddressScreen
          handleModalClose={() => setIsChecking(false)}
          isFromDelivery
          isGuest
          open
          viewToDisplay={VERIFY_ADDRESS}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
