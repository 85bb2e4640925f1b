import type { BillingAddress } from '#/addresses/addressCalls';
import type { ProtectedCard } from './processor/protectCard';

type CardDetails = ProtectedCard & BillingAddress & { nameOnCard: string; makeAsDefault: boolean };

/** A new card for the open order, with its billing address. */
export type AddCardRequest = CardDetails & { creditCardExpirationMonth: string; creditCardExpirationYear: string };

/** A new card for the account. */
export type AddMyCardRequest = CardDetails & { expirationMonth: string; expirationYear: string };
