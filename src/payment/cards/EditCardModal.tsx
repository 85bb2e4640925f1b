/*
 * Edits the expiry, billing address and default mark of a saved card while an order is open.
 * `useCardEdit` holds the entries and hands the wanted change to `save`, which builds the request
 * and sends it through `changeSavedCard`. Success refreshes the cart and then closes the sheet.
 * Any other outcome is returned to the hook as a general problem, as errors by field, or as both.
 */
import { useState } from 'react';
import type { BillingAddress } from '#/addresses/addressCalls';
import { SelectBillingAddressCarousel } from '#/addresses/billing/SelectBillingAddressCarousel';
import { useCartContext } from '#/cart/CartContext';
import { NOT_ARRIVED, type Outcome, problemOf } from '#/core/change';
import type { ErrorEnvelope } from '#/core/validation/validateAPIResponse';
import { customerId } from '#/customer/customer';
import { editCreditCard } from '#/payment/paymentCalls';
import { TRY_LATER } from '#/payment/processor/protectCard';
import type { SavedCreditCard } from '#/payment/savedCards';
import { CheckBox } from '#/ui/fields/CheckBox';
import { AddressSummary } from './AddressSummary';
import { BillingArea } from './BillingArea';
import { BILLING_FIELD, cardFieldIds, monthOf, yearOf } from './cardEntries';
import { changeSavedCard } from './changeSavedCard';
import { SavedCardSheet } from './SavedCardSheet';
import { CARD_EDIT_FORM, type CardChange, useCardEdit } from './useCardEdit';

type EditCardModalProps = {
  editModal: boolean;
  toggleEditModal: () => void;
  editCard: SavedCreditCard;
  /** Where the order goes. */
  selectedShippingAddress?: BillingAddress;
};

/** Changes a saved card in checkout. Mount it only while it is open. */
export function EditCardModal({ editCard, selectedShippingAddress, ...props }: EditCardModalProps) {
  const [usesShippingAddress, setUsesShippingAddress] = useState(false);
  // `save` can be passed before its text because function declarations are hoisted. It reads
  // `edit` only when it is called, after this line has set it.
  const edit = useCardEdit({ card: editCard, save, onClose: props.toggleEditModal });

  async function save(wanted: CardChange) {
    const request = changeRequest(editCard, wanted);
    const outcome = await changeSavedCard(editCard, wanted, () => editCreditCard(request));
    // The returned object is how a failure gets back to the form. This early exit also leaves the
    // cart unrefreshed and the sheet open.
    if (outcome.kind !== 'done') return refusalIn(outcome);
    useCartContext.getState().refreshCartWithNewPrice();
    edit.close();
  }

  return (
    <SavedCardSheet edit={edit} expiryLabel="EXP (MM / YY)" isOpen={props.editModal} saveLabel="Apply in checkout">
      <BillingArea formFieldId={BILLING_FIELD} formId={CARD_EDIT_FORM}>
        {selectedShippingAddress && (
          <CheckBox
            onChange={(isTicked) => {
              setUsesShippingAddress(isTicked);
              // Unticking stores null, not the shipping address, so the carousel below falls back
              // to the card's own billing address through `??`.
              edit.setBillingAddress(isTicked ? selectedShippingAddress : null);
            }}
            value={usesShippingAddress}
          >
            Use shipping address as billing address
          </CheckBox>
        )}
        {usesShippingAddress && selectedShippingAddress ? (
          <AddressSummary address={selectedShippingAddress} />
        ) : (
          <SelectBillingAddressCarousel
            currentAddress={edit.billingAddress ?? editCard.billingAddress}
            handleCarouselSelection={edit.setBillingAddress}
            purpose="orderCard"
          />
        )}
      </BillingArea>
    </SavedCardSheet>
  );
}

/**
 * The address is spread last, so its fields win over earlier ones of the same name. Spreading null
 * or undefined adds nothing.
 */
const changeRequest = (card: SavedCreditCard, { expiry, billingAddress, makeDefault }: CardChange) => ({
  cardNickName: card.creditCardNickName,
  creditCardExpirationMonth: monthOf(expiry),
  creditCardExpirationYear: yearOf(expiry),
  profileId: customerId() ?? '',
  makeAsDefault: makeDefault,
  ...billingAddress,
});

/** Why the gateway refused the change. */
function refusalIn(outcome: Outcome<ErrorEnvelope>) {
  // Only a refusal that did arrive goes on to the form exceptions; the wording for other outcomes
  // comes from `problemOf`.
  if (outcome.kind !== 'refused' || outcome.code === NOT_ARRIVED) return { problem: problemOf(outcome) };
  const { formError, formExceptions = [] } = outcome.data ?? {};
  if (!formError) return { problem: TRY_LATER };
  const fieldErrors: Record<string, string> = {};
  let problem: string | undefined;
  // For example, `invalidExpirationMonth` and `invalidExpirationYear` both map to the one expiry
  // field, where the later message replaces the earlier. A code that belongs to neither the expiry
  // nor the billing field becomes the general problem, and of several such codes the last one
  // stays.
  for (const { errorCode = '', localizedMessage = TRY_LATER } of formExceptions) {
    const fieldId = /^invalidExpiration(Month|Year)$/.test(errorCode) ? cardFieldIds.expiry : errorCode;
    const isOwnField = fieldId === cardFieldIds.expiry || fieldId === BILLING_FIELD;
    if (isOwnField) fieldErrors[fieldId] = localizedMessage;
    else problem = localizedMessage;
  }
  return { problem, fieldErrors };
}
