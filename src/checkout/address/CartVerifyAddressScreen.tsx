import { ADD_ADDRESS, VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { useCartContext } from '#/cart/CartContext';
import { useCustomer } from '#/customer/customer';
import { pop } from '#/navigation/service';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';

/** Takes in where the open order goes, on a page of its own. */
export function CartVerifyAddressScreen() {
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile);
  const addressList = useCartContext(({ addressDetails }) => addressDetails);
  return (
    <ScreenContainer>
      <VerifyShippingAddressScreen
        add
        addressList={addressList}
        handleModalClose={() => pop()}
        isFromDelivery
        isGuest={isGuest}
        open
        viewToDisplay={ADD_ADDRESS}
      />
    </ScreenContainer>
  );
}
