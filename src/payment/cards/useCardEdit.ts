import { useState } from 'react';
import type { BillingAddress } from '#/addresses/addressCalls';
import { useOpening } from '#/navigation/useOpening';
import type { SavedCreditCard } from '#/payment/savedCards';
import { useForm } from '#/ui/fields/useForm';
import { type CardEntries, cardFieldIds, expiryOf } from './cardEntries';
import { atCard, headingOf, type Refusal, tellRefusal } from './newCard';

export const CARD_EDIT_FORM = 'ShopEditPaymentCard';

/** `makeDefault` is missing as long as nobody has said anything about it. */
export type CardChange = { expiry: string; billingAddress: BillingAddress | null; makeDefault?: boolean };

type CardEditOptions = {
  card: SavedCreditCard;
  startsAsDefault?: boolean;
  /** Closes the sheet when all went well, or else gives the reason. */
  save: (change: CardChange) => Promise<Refusal | undefined>;
  onClose: () => void;
};

type Entries = Pick<CardEntries, 'expiry'>;

/** What can be changed of a saved card, in a sheet that is mounted for one use. */
export function useCardEdit({ card, startsAsDefault, save, onClose }: CardEditOptions) {
  const [billingAddress, setBillingAddress] = useState<BillingAddress | null>(null);
  const [makeDefault, setMakeDefault] = useState(startsAsDefault);
  const [problem, setProblem] = useState('');
  const opening = useOpening({
    onClose,
    onProblem: atCard(setProblem, CARD_EDIT_FORM),
    subject: headingOf(card.displayNumber),
  });
  const form = useForm<Entries>({
    id: CARD_EDIT_FORM,
    fieldIds: { expiry: cardFieldIds.expiry },
    rules: { expiry: ({ expiry }) => !expiry && 'Expiration Date is required' },
    initial: { expiry: expiryOf(card) },
    async onSubmit({ expiry }) {
      const refusal = await save({ expiry, billingAddress, makeDefault });
      if (refusal) tellRefusal(opening, refusal);
    },
  });

  return {
    card,
    form,
    billingAddress,
    setBillingAddress,
    makeDefault,
    setMakeDefault,
    problem,
    dismissProblem: () => setProblem(''),
    close: () => opening.close(),
  };
}

export type CardEdit = ReturnType<typeof useCardEdit>;
