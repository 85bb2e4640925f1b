export type Address = {
  id: string;
  nickname: string;
  isDefault: boolean;
  firstName: string;
  lastName: string;
  address1: string;
  address2: string;
  city: string;
  state: string;
  postalCode: string;
  country: string;
  phoneNumber: string;
  companyName: string;
  /** A post office box, or somewhere else that parcel services don't go. */
  excludeUPS: boolean;
  correctionalFacility: boolean;
};

export type Card = {
  id: string;
  nickname: string;
  isDefault: boolean;
  type: string;
  lastDigits: string;
  nameOnCard: string;
  month: string;
  year: string;
  billingAddress: Address;
};

export type Membership = {
  /** "14" legacy, "16" premium, "17" legacy with rewards, "18" premium, "19" rewards. */
  program: string;
  programName: string;
  number: string;
  expires: Date;
  rewardDollars: number;
  stamps: number;
  isEmailVerified: boolean;
};

export type Customer = {
  id: string;
  email: string;
  password: string;
  formerPasswords: string[];
  /** Set when the customer has to choose a new password before the next sign-in. */
  mustResetPassword: boolean;
  refusedSignIns: number;
  firstName: string;
  lastName: string;
  /** The mobile number; null until somebody has asked for it. */
  phoneNumber: string | null;
  registered: string;
  secretQuestion: string;
  secretAnswer: string;
  wantsMarketing: boolean;
  allowsExplicitContent: boolean;
  favoriteStoreId: string;
  membership: Membership | null;
  /** The card number of somebody who works for the bookseller. */
  employeeCard: string | null;
  addresses: Address[];
  cards: Card[];
  /** Numbers of the gift cards kept on the account. */
  giftCards: string[];
  /** E-books in the customer's e-reader library, by EAN. */
  ownedEbooks: string[];
};
