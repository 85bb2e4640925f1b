import type { AddressForm, SavedAddress } from '#/addresses/addressCalls';
import type { ProtectedCard } from './processor/protectCard';

/** Where the bank sends the card's bills: an address of the order, of the address book, or one that a guest has typed. */
export type BillingAddress = SavedAddress | AddressForm;

type CardDetails = ProtectedCard & BillingAddress & { nameOnCard: string; makeAsDefault: boolean };

/** A new card for the open order, with its billing address. */
export type AddCardRequest = CardDetails & { creditCardExpirationMonth: string; creditCardExpirationYear: string };

/** A new card for the account. */
export type AddMyCardRequest = CardDetails & { expirationMonth: string; expirationYear: string };
