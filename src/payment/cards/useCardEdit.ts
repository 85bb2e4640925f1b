import { useState } from 'react';
import type { BillingAddress } from '#/addresses/addressCalls';
import type { SavedCreditCard } from '#/payment/savedCards';
import { useForm } from '#/ui/fields/useForm';
import { type CardEntries, cardFieldIds, expiryOf } from './cardEntries';

export const CARD_EDIT_FORM = 'ShopEditPaymentCard';

/** `makeDefault` is missing as long as nobody has said anything about it. */
export type CardChange = { expiry: string; billingAddress: BillingAddress | null; makeDefault?: boolean };

type CardEditOptions = {
  card: SavedCreditCard;
  startsAsDefault?: boolean;
  /** Gives what to tell in an alert; nothing when all went well, or when the field tells it. */
  save: (change: CardChange) => Promise<string | undefined>;
};

type Entries = Pick<CardEntries, 'expiry'>;

/** What can be changed of a saved card. */
export function useCardEdit({ card, startsAsDefault, save }: CardEditOptions) {
  const [billingAddress, setBillingAddress] = useState<BillingAddress | null>(null);
  const [makeDefault, setMakeDefault] = useState(startsAsDefault);
  const [problem, setProblem] = useState('');
  const form = useForm<Entries>({
    id: CARD_EDIT_FORM,
    fieldIds: { expiry: cardFieldIds.expiry },
    rules: { expiry: ({ expiry }) => !expiry && 'Expiration Date is required' },
    initial: { expiry: expiryOf(card) },
    async onSubmit({ expiry }) {
      setProblem((await save({ expiry, billingAddress, makeDefault })) ?? '');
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
  };
}

export type CardEdit = ReturnType<typeof useCardEdit>;
