import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { BillingAddress } from '#/addresses/addressCalls';
import { useFormContext } from '#/core/holders/forms';
import { useOpening } from '#/navigation/useOpening';
import type { FormRules } from '#/ui/fields/formTypes';
import { useForm } from '#/ui/fields/useForm';
import { addCardToOrder, type UpdateCardDefault } from './addCardToOrder';
import { BILLING_FIELD, CARD_FORM, type CardEntries, cardFieldIds, cardRules, nothingTyped } from './cardEntries';
import { atCard, headingOf, holdsStill, tellRefusal } from './newCard';

export type NewCardHost = {
  /** Where the order goes. */
  selectedShippingAddress?: BillingAddress;
  /** Stands on the guest's card that is being replaced. */
  nameOnCard?: string;
  /** Something of the order is picked up in a store. */
  hasBopisItem: boolean;
  updateCardDefault: UpdateCardDefault;
};

type Entries = CardEntries & { billingAddress: BillingAddress | null };

const rules: FormRules<Entries> = {
  ...cardRules,
  billingAddress: ({ billingAddress }) => !billingAddress && 'Please select billing address before checkout.',
};

type Sheet = {
  isOpen: boolean;
  /** The order is paid by the card, and the customer has waited for that. */
  onAdded: () => void;
};

/** A card that the open order shall be paid by, with its billing address. Its form may stand in a sheet. */
export function useNewCard(host: NewCardHost, sheet?: Sheet) {
  const { selectedShippingAddress, nameOnCard, hasBopisItem, updateCardDefault } = host;
  const [typed, setTyped] = useState(nothingTyped);
  const [chosenAddress, setChosenAddress] = useState<BillingAddress | null>(null);
  const [wantsShippingAddress, setWantsShippingAddress] = useState(true);
  const [makeAsDefault, setMakeAsDefault] = useState(true);
  const [problem, setProblem] = useState('');
  const [hasBeenRefused, setHasBeenRefused] = useState(false);
  const wasAdded = useRef(false);
  const opening = useOpening({
    isOpen: sheet?.isOpen,
    onClose: () => sheet?.onAdded(),
    onProblem: atCard(setProblem),
    subject: headingOf(typed.number),
  });

  // What is picked up in a store says nothing about where the customer lives.
  const shippingAddress = hasBopisItem ? undefined : selectedShippingAddress;
  const usesShippingAddress = shippingAddress !== undefined && wantsShippingAddress;

  const form = useForm<Entries>({
    id: CARD_FORM,
    isOpen: sheet?.isOpen,
    fieldIds: { ...cardFieldIds, billingAddress: BILLING_FIELD },
    rules,
    values: { ...typed, billingAddress: usesShippingAddress ? shippingAddress : chosenAddress },
    onChange({ billingAddress, ...changed }) {
      setTyped((latest) => ({ ...latest, ...changed }));
      if (billingAddress !== undefined) setChosenAddress(billingAddress);
    },
    async onSubmit({ billingAddress, ...card }) {
      if (!billingAddress?.address1) return setProblem('Please add a Billing Address to continue.');
      const outcome = await addCardToOrder({ ...card, billingAddress, makeAsDefault }, updateCardDefault);
      if (!outcome) return;
      if (!outcome.isAdded) return tellRefusal(opening, outcome);
      if (!holdsStill(form.latestValues(), card)) return;
      wasAdded.current = true;
      // Who is in the next opening by now may have begun with the name.
      const keepsName = !opening.isThere() || (outcome.isRegistered && nameOnCard);
      setTyped({ ...nothingTyped, name: keepsName ? card.name : '' });
      opening.close();
    },
  });

  const takeName = useEffectEvent((name: string) => form.change({ name }));
  useEffect(() => {
    if (nameOnCard) takeName(nameOnCard);
  }, [nameOnCard]);

  return {
    form,
    shippingAddress,
    usesShippingAddress,
    toggleShippingAddress() {
      setWantsShippingAddress(!wantsShippingAddress);
      form.change({ billingAddress: null });
    },
    makeAsDefault,
    setMakeAsDefault,
    problem,
    dismissProblem: () => setProblem(''),
    /** The last try ended at mistakes that are still there. */
    hasMistakes: hasBeenRefused && form.fieldErrors.length > 0,
    forgetMistakes() {
      setHasBeenRefused(false);
      useFormContext.getState().clearFormErrorMessagesAction(CARD_FORM);
    },
    /** Whether the order is now paid by the card that stands in the form. The customer may have typed on meanwhile. */
    async add() {
      wasAdded.current = false;
      await form.submit();
      if (opening.isThere()) setHasBeenRefused(!wasAdded.current);
      return wasAdded.current;
    },
  };
}

export type NewCardForm = ReturnType<typeof useNewCard>;
