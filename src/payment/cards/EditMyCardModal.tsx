import { SelectBillingAddressCarousel } from '#/addresses/SelectBillingAddressCarousel';
import { useVerification } from '#/auth/account/useVerification';
import { useCartContext } from '#/cart/CartContext';
import { useShopContext } from '#/checkout/ShopContext';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateUpdatePaymentProfile } from '#/core/validation/validators';
import { customerId } from '#/customer/customer';
import { setCCAsDefault, updatePaymentFromProfile } from '#/payment/paymentCalls';
import { TRY_LATER } from '#/payment/processor/protectCard';
import type { SavedCreditCard } from '#/payment/savedCards';
import { validateSetDefaultCC } from '#/payment/validators';
import { monthOf, yearOf } from './cardEntries';
import { SavedCardSheet } from './SavedCardSheet';
import { type CardChange, useCardEdit } from './useCardEdit';

type EditMyCardModalProps = { editModal: boolean; toggleEditModal: () => void; editCard: SavedCreditCard };

/** Changes a saved card of the account. Mount it only while it is open. */
export function EditMyCardModal({ editModal, toggleEditModal, editCard }: EditMyCardModalProps) {
  const verification = useVerification();
  const edit = useCardEdit({ card: editCard, startsAsDefault: editCard.defaultPayment, save });

  async function save(change: CardChange) {
    if (!(await verification.verify())) return;
    const atgUserId = customerId() ?? '';
    const reply = await updatePaymentFromProfile(changeRequest(editCard, change, atgUserId)).catch(
      getStandardFailureAPIResponse,
    );
    const { success, errorMessage } = validateUpdatePaymentProfile(reply);
    if (!success) return errorMessage || TRY_LATER;

    if (change.makeDefault && !editCard.defaultPayment) {
      const { creditCardNickName } = editCard;
      validateSetDefaultCC(
        await setCCAsDefault({ atgUserId, creditCardNickName }).catch(getStandardFailureAPIResponse),
      );
    }
    await useShopContext.getState().getCreditCards({ atgUserId });
    toggleEditModal();
  }

  return (
    <SavedCardSheet
      edit={edit}
      expiryLabel="Exp (MM / YY)"
      isOpen={editModal}
      onClose={toggleEditModal}
      onDeleted={async () => {
        useCartContext.getState().refreshCart();
        toggleEditModal();
      }}
      saveLabel="SAVE CARD"
    >
      <SelectBillingAddressCarousel
        currentAddress={edit.billingAddress ?? editCard.billingAddress}
        handleCarouselSelection={edit.setBillingAddress}
        isFromProfile
      />
      {verification.sheet}
    </SavedCardSheet>
  );
}

function changeRequest({ creditCardId }: SavedCreditCard, { expiry, billingAddress }: CardChange, profileId: string) {
  const { address2 = '', companyName = '', addressNickname, ...address } = billingAddress ?? {};
  return {
    creditCardID: creditCardId,
    expirationMonth: monthOf(expiry),
    expirationYear: yearOf(expiry),
    profileId,
    country: address.country,
    firstName: address.firstName,
    lastName: address.lastName,
    address1: address.address1,
    address2,
    addressNickName: addressNickname,
    city: address.city,
    state: address.state,
    postalCode: address.postalCode,
    phoneNumber: address.phoneNumber,
    companyName,
  };
}
