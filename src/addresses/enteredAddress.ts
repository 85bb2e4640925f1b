import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { guestDelay } from '#/core/randomDelay';
import { type AddressForm, type AddressRecord, type AddressVerification, verifyAddress } from './addressCalls';

/** What the checking service makes of an address. */
export type AddressCheck = {
  /** How it spells the address. */
  suggestions: AddressRecord[];
  /** What it asks the customer to add. */
  prompt?: string;
  warning?: { title?: string; description?: string; note?: string };
  /** Nothing may arrive there. */
  isUndeliverable: boolean;
  /** It had nothing to say, or failed. */
  error?: { name?: string; message?: string };
};

export type CheckedAddress = {
  /** As the customer has entered it. */
  entered?: AddressForm;
  /** What became of its check; absent where nobody can check it, and until then. */
  check?: AddressCheck;
};

/** The address that was entered last. */
type EnteredAddress = CheckedAddress & {
  enter(address: AddressForm): void;
  /** Has it checked. Gives it as it was then: another form may take one in meanwhile. */
  verify(): Promise<CheckedAddress>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    enteredAddress: EnteredAddress;
  }
}

/** Lies between the form of an address and the sheet that offers other spellings of it. */
export const { useHolder: useEnteredAddress } = createHolder('enteredAddress', (set, get) => ({
  enter: (entered) => set({ entered, check: undefined }),

  async verify() {
    const { entered = {} } = get();
    const { country, address1, address2, postalCode: postal, city, state } = entered;
    const asked = verifyAddress({ country, address1, address2, postal, city, state });
    const { data } = await asked.catch(getStandardFailureAPIResponse);
    const check = checkOf(data?.verifyAddress);
    // The customer may have left, or entered another.
    if (get().entered === entered) set({ check });
    await guestDelay();
    return { entered, check };
  },
}));

const INCOMPLETE = ['StreetPartial', 'PremisesPartial', 'InteractionRequired'];

export function checkOf(verification: AddressVerification = {}): AddressCheck {
  const { verificationType = '', prompt, title, description, note, errorCode, errorDesc } = verification;
  const suggestions = verification.suggestions ?? [];
  const warning = { title, description, note };
  const nothing = { suggestions: [], isUndeliverable: false };

  if (INCOMPLETE.includes(verificationType)) {
    if (errorCode) return { ...nothing, prompt };
    if (title && description) return { ...nothing, prompt, warning };
    return { suggestions, prompt, isUndeliverable: verificationType === 'InteractionRequired' };
  }
  if (verificationType === 'No matches' && !errorCode) return { ...nothing, warning, isUndeliverable: true };
  if (['Verified', 'Multiple'].includes(verificationType)) return { ...nothing, suggestions };
  return { ...nothing, error: { name: errorCode, message: errorDesc } };
}
