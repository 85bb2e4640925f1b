import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEnteredAddress } from '#/addresses/enteredAddress';
import { AddShippingAddressForm } from '#/addresses/form/AddShippingAddressForm';
import { saveRecordOf } from '#/addresses/sheet/chosenAddress';
import { VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { useCartContext } from '#/cart/CartContext';
import { htmlToText } from '#/core/validation/htmlToText';
import { FormError } from '#/ui/fields/FormError';
import { useCheckoutVisit } from '../visit/checkoutVisit';
import { AddressHeading } from './AddressHeading';
import { sendToEntered } from './enteredAddress';

/** Where somebody without an address book has their order sent. */
export function GuestAddress() {
  const visit = useCheckoutVisit();
  const error = useCartContext(({ selectShippingAddressError }) => selectShippingAddressError);
  const [known] = useState(() => visit.getState().address);
  // Where the order can't go, what was typed still leads to a better address.
  const [refused] = useState(() => (error ? useEnteredAddress.getState().entered : undefined));
  const address = known ?? refused;
  const [isChecking, setIsChecking] = useState(false);
  const [problem, setProblem] = useState<string>();

  /** Of some countries nobody can check the addresses. */
  async function saveAsEntered() {
    const { entered } = useEnteredAddress.getState();
    setProblem(await sendToEntered(saveRecordOf(entered, entered), false));
  }

  return (
    <View style={styles.column}>
      <AddressHeading />
      <FormError>{error ? htmlToText(error.message) : undefined}</FormError>
      <AddShippingAddressForm
        addressToEdit={address}
        isNew={!address}
        onChecked={() => setIsChecking(true)}
        onUnchecked={saveAsEntered}
        problem={problem}
        purpose="order"
      />
      {isChecking && (
        <VerifyShippingAddressScreen
          isEntered
          onClose={() => setIsChecking(false)}
          onSave={sendToEntered}
          purpose="order"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
