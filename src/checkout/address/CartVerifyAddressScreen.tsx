import { VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { loadAddresses } from '#/addresses/useSavedAddresses';
import { useCartContext } from '#/cart/CartContext';
import { pop } from '#/navigation/service';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { sendToEntered } from './enteredAddress';

/** Takes in where the open order goes, on a page of its own. */
export const CartVerifyAddressScreen = () => (
  <ScreenContainer>
    <VerifyShippingAddressScreen
      onClose={() => pop()}
      onSave={async (address, isDoubtful) => {
        const problem = await sendToEntered(address, isDoubtful);
        if (problem) return problem;
        useCartContext.getState().setAddedNewAddress(true);
        loadAddresses();
      }}
      purpose="order"
    />
  </ScreenContainer>
);
