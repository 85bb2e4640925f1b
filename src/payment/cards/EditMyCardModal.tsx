/*
 * Edits a saved card from the account, outside any order. The entries live in `useCardEdit`, which
 * calls `save` with the wanted change. The customer has to pass verification before a request is
 * built or sent, and the sheet closes only once `changeSavedCard` reports that it is done.
 */
import { SelectBillingAddressCarousel } from '#/addresses/billing/SelectBillingAddressCarousel';
import { useVerification } from '#/auth/account/useVerification';
import { problemOf } from '#/core/change';
import { customerId } from '#/customer/customer';
import { updatePaymentFromProfile } from '#/payment/paymentCalls';
import { TRY_LATER } from '#/payment/processor/protectCard';
import type { SavedCreditCard } from '#/payment/savedCards';
import { monthOf, yearOf } from './cardEntries';
import { changeSavedCard } from './changeSavedCard';
import { SavedCardSheet } from './SavedCardSheet';
import { type CardChange, useCardEdit } from './useCardEdit';

type EditMyCardModalProps = { editModal: boolean; toggleEditModal: () => void; editCard: SavedCreditCard };

/** Changes a saved card of the account. Mount it only while it is open. */
export function EditMyCardModal({ editModal, toggleEditModal, editCard }: EditMyCardModalProps) {
  const verification = useVerification();
  const edit = useCardEdit({
    card: editCard,
    startsAsDefault: editCard.defaultPayment,
    save,
    onClose: toggleEditModal,
  });

  async function save(wanted: CardChange) {
    // Without verification `save` ends with no problem to show, and the sheet stays open with
    // nothing sent.
    if (!(await verification.verify())) return;
    const request = changeRequest(editCard, wanted);
    // `makeDefault` isn't part of the request; it reaches `changeSavedCard` inside `wanted`.
    const outcome = await changeSavedCard(editCard, wanted, () => updatePaymentFromProfile(request));
    if (outcome.kind !== 'done') return { problem: problemOf(outcome, TRY_LATER) };
    edit.close();
  }

  return (
    <SavedCardSheet edit={edit} expiryLabel="Exp (MM / YY)" isOpen={editModal} saveLabel="SAVE CARD">
      <SelectBillingAddressCarousel
        currentAddress={edit.billingAddress ?? editCard.billingAddress}
        handleCarouselSelection={edit.setBillingAddress}
        purpose="accountCard"
      />
      {verification.sheet}
    </SavedCardSheet>
  );
}

function changeRequest({ creditCardId }: SavedCreditCard, { expiry, billingAddress }: CardChange) {
  // The empty object keeps the destructuring from throwing when there is no billing address. The
  // defaults replace undefined but not null.
  const { address2 = '', companyName = '', addressNickname, ...address } = billingAddress ?? {};
  // The fields are copied one by one because names differ here, such as `addressNickname` and
  // `addressNickName`, and so that other address fields stay out of the request.
  return {
    creditCardID: creditCardId,
    expirationMonth: monthOf(expiry),
    expirationYear: yearOf(expiry),
    profileId: customerId() ?? '',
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
