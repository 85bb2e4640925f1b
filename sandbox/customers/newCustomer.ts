import type { Customer } from './customer';

export type NewCustomer = Omit<Customer, 'id'>;

type Given = 'email' | 'password' | 'firstName' | 'lastName' | 'secretQuestion' | 'secretAnswer';

/** Somebody of whom the shop knows only what it asks everybody. */
export const newCustomer = (known: Pick<Customer, Given> & Partial<NewCustomer>): NewCustomer => ({
  formerPasswords: [],
  mustResetPassword: false,
  refusedSignIns: 0,
  phoneNumber: '',
  // In UTC, without saying so.
  registered: new Date().toISOString().slice(0, 19),
  wantsMarketing: false,
  allowsExplicitContent: false,
  favoriteStoreId: '',
  membership: null,
  employeeCard: null,
  addresses: [],
  cards: [],
  giftCards: [],
  ownedEbooks: [],
  ...known,
});
