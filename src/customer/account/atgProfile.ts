import { shapedLike } from '#/core/http/records';

/** The signed-in customer's account at the web store, as the whole app reads it. */
export type AtgProfile = {
  /** The commerce profile id. */
  atgUserId?: string;
  /** The customer's id at the payment and identity services. */
  corvaneUserId?: string;
  customerKey?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  /** Milliseconds since 1970. */
  registrationDate: number;
  addressList: AtgAddress[];
  membership: UserMembership;
  stampMultiplier: StampMultiplier;
  giftCards: AtgGiftCard[];
  favoriteStoreId?: string;
  /** The mobile number; null while the customer has given none. */
  phoneNumber?: string | null;
  explicitContentSetting: boolean;
  secretQuestionId?: string;
  marketingOptIn: string | number | null;
};

const ADDRESS_FIELDS = [
  'atgAddressId',
  'corvaneAddressId',
  'firstName',
  'lastName',
  'state',
  'address1',
  'address2',
  'city',
  'country',
  'postalCode',
  'phoneNumber',
] as const;

export type AtgAddress = Record<(typeof ADDRESS_FIELDS)[number], string>;

export type AtgGiftCard = {
  /** The id of the profile that owns the card. */
  atgGiftCardId: string;
  giftCardBalance: number;
  giftCardId: string;
  giftCardIndex: number;
  giftCardNumber: string;
  lastModified: string;
  corvaneAccountId: string;
  corvaneEntityId: string;
  corvanePaymentId: string;
};

export type UserMembership = {
  /** "Non-Members" for a customer without a membership. */
  cohort: string;
  qfMembership?: QfMembership;
  employee: { memberId?: string } | null;
  educator: { memberId?: string; expirationDate?: string } | null;
  wrenlet: { memberId?: string; wrenletID?: string } | null;
};

export type QfMembership = Partial<StampMultiplier> & {
  memberId?: string;
  expirationDate?: string;
  memberType?: string;
};

export type StampMultiplier = { stampMultiplierHeadingMsg: string; stampMultiplierMsg: string };

/** The gateway's record of a customer. Any field may be missing. */
export type AtgUserDetails = {
  warningMessage?: string;
  membershipDetails?: Partial<UserMembership>;
  userInfo?: {
    /** The customer's token for the gateway; stands in the reply to a sign-in. */
    jtId?: string;
    account?: RawAccount;
    addressList?: Partial<AtgAddress>[];
    giftCardList?: (Partial<Omit<AtgGiftCard, 'atgGiftCardId'>> & { atgUserId?: string })[];
  };
};

type RawAccount = Omit<
  Partial<AtgProfile>,
  'registrationDate' | 'favoriteStoreId' | 'phoneNumber' | 'explicitContentSetting'
> & {
  registrationDate?: string;
  storeId?: string;
  /** The gateway says null while there is none, and replies come without their nulls. */
  accountPhoneNumber?: string;
  explicitContentSetting?: unknown;
};

/** Raises when the record has no account in it, so that nobody works with half a profile. */
export function normalizeAtgUserDetails({ membershipDetails, userInfo }: AtgUserDetails): AtgProfile {
  const account = userInfo?.account;
  if (!account || !membershipDetails) throw new Error('The account record is incomplete');
  return {
    atgUserId: account.atgUserId,
    corvaneUserId: account.corvaneUserId,
    customerKey: account.customerKey,
    firstName: account.firstName,
    lastName: account.lastName,
    email: account.email,
    registrationDate: processAtgDate(account.registrationDate ?? '') ?? Date.now(),
    addressList: (userInfo.addressList ?? []).map(normalizeAddress),
    membership: normalizeUserMembership({ membershipDetails }),
    stampMultiplier: {
      stampMultiplierHeadingMsg: membershipDetails.qfMembership?.stampMultiplierHeadingMsg || '',
      stampMultiplierMsg: membershipDetails.qfMembership?.stampMultiplierMsg || '',
    },
    giftCards: (userInfo.giftCardList ?? []).map((card) => ({
      atgGiftCardId: card.atgUserId || '',
      giftCardBalance: card.giftCardBalance || 0,
      giftCardId: card.giftCardId || '',
      giftCardIndex: card.giftCardIndex || 0,
      giftCardNumber: card.giftCardNumber || '',
      lastModified: card.lastModified || '',
      corvaneAccountId: card.corvaneAccountId || '',
      corvaneEntityId: card.corvaneEntityId || '',
      corvanePaymentId: card.corvanePaymentId || '',
    })),
    favoriteStoreId: account.storeId,
    phoneNumber: account.accountPhoneNumber ?? null,
    explicitContentSetting: account.explicitContentSetting === 'true',
    secretQuestionId: account.secretQuestionId,
    marketingOptIn: account.marketingOptIn || null,
  };
}

export const normalizeUserMembership = ({ membershipDetails = {} }: AtgUserDetails): UserMembership => ({
  cohort: membershipDetails.cohort || '',
  qfMembership:
    membershipDetails.qfMembership &&
    shapedLike(membershipDetails.qfMembership, { memberId: '', expirationDate: '', memberType: '' }),
  employee: membershipDetails.employee ?? null,
  educator: membershipDetails.educator ?? null,
  wrenlet: membershipDetails.wrenlet ?? null,
});

const normalizeAddress = (address: Partial<AtgAddress>) =>
  Object.fromEntries(ADDRESS_FIELDS.map((field) => [field, address[field] || ''])) as AtgAddress;

/** The gateway writes times without a zone and means UTC. */
export function processAtgDate(text: string): number | null {
  const time = Date.parse(`${text}Z`);
  return Number.isNaN(time) ? null : time;
}
