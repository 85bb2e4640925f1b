type Purpose = {
  /** What its address is called in titles. */
  noun: string;
  /** The form asks whether the parcel service goes there. */
  asksForCarrier?: boolean;
  /** A customer can make it the account's default address, always or when it is new. */
  offersDefault?: 'always' | 'whenNew';
  /** Belongs to the account, where only a person may change something. */
  isForPersons?: boolean;
};

/** What an address is taken in for. */
const purposes = {
  /** The open order goes there. */
  order: { noun: 'Shipping Address', asksForCarrier: true, offersDefault: 'whenNew' },
  /** A placed order goes there instead. */
  placedOrder: { noun: 'Shipping Address', asksForCarrier: true },
  /** The bills of a card go there: one that pays for the open order, one of the account, or one for a placed order. */
  orderCard: { noun: 'Billing Address' },
  accountCard: { noun: 'Billing Address', asksForCarrier: true, isForPersons: true },
  placedOrderCard: { noun: 'Billing Address', asksForCarrier: true, isForPersons: true },
  /** The customer keeps it on the account. */
  addressBook: { noun: 'Address', asksForCarrier: true, offersDefault: 'always', isForPersons: true },
} satisfies Record<string, Purpose>;

export type AddressPurpose = keyof typeof purposes;
export type CardPurpose = Extract<AddressPurpose, `${string}Card`>;

export const traitsOf = (purpose: AddressPurpose): Purpose => purposes[purpose];
export const isForCard = (purpose: AddressPurpose): purpose is CardPurpose => purpose.endsWith('Card');
