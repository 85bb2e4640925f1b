import { useState } from 'react';
import type { BillingAddress } from '#/addresses/addressCalls';
import { showError } from '#/navigation/showError';
import type { SavedCreditCard } from '#/payment/savedCards';
import { useForm } from '#/ui/fields/useForm';
import { useIsThere } from '#/ui/overlays/useIsThere';
import { type CardEntries, cardFieldIds, expiryOf } from './cardEntries';

export const CARD_EDIT_FORM = 'ShopEditPaymentCard';

/** `makeDefault` is missing as long as nobody has said anything about it. */
export type CardChange = { expiry: string; billingAddress: BillingAddress | null; makeDefault?: boolean };

type CardEditOptions = {
  card: SavedCreditCard;
  startsAsDefault?: boolean;
  /** Gives what to tell in an alert; nothing when all went well, or when the field tells it. */
  save: (change: CardChange) => Promise<string | undefined>;
  onClose: () => void;
};

type Entries = Pick<CardEntries, 'expiry'>;

/** What can be changed of a saved card, in a sheet that is mounted for one use. */
export function useCardEdit({ card, startsAsDefault, save, onClose }: CardEditOptions) {
  const [billingAddress, setBillingAddress] = useState<BillingAddress | null>(null);
  const [makeDefault, setMakeDefault] = useState(startsAsDefault);
  const [problem, setProblem] = useState('');
  const isThere = useIsThere();
  const form = useForm<Entries>({
    id: CARD_EDIT_FORM,
    fieldIds: { expiry: cardFieldIds.expiry },
    rules: { expiry: ({ expiry }) => !expiry && 'Expiration Date is required' },
    initial: { expiry: expiryOf(card) },
    async onSubmit({ expiry }) {
      const refusal = await save({ expiry, billingAddress, makeDefault });
      if (isThere()) setProblem(refusal ?? '');
      else if (refusal) showError('account', { body: refusal });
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
    /** Leaves the sheet alone that the customer may have opened after this one. */
    close() {
      if (isThere()) onClose();
    },
  };
}

export type CardEdit = ReturnType<typeof useCardEdit>;
