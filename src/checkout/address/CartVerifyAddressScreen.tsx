/*
 * Wraps the address sheet in a page of its own and sends the result to the open order. A refusal
 * goes back to the sheet as the return value; only a success marks the cart and reloads the saved
 * addresses.
 */
import { VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { loadAddresses } from '#/addresses/useSavedAddresses';
import { useCartContext } from '#/cart/CartContext';
import { useClosePage } from '#/navigation/useClosePage';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { sendToEntered } from './enteredAddress';

/** Takes in where the open order goes, on a page of its own. */
export function CartVerifyAddressScreen() {
  const closePage = useClosePage();
  return (
    <ScreenContainer>
      <VerifyShippingAddressScreen
        onClose={() => closePage()}
        onSave={async (address, isDoubtful) => {
          const problem = await sendToEntered(address, isDoubtful);
          if (problem) return problem;
          useCartContext.getState().setAddedNewAddress(true);
          // Not awaited, so saving does not wait for the address book.
          loadAddresses();
        }}
        purpose="order"
      />
    </ScreenContainer>
  );
}
