/*
 * Translates stored customers into the replies of two services: userRecord for the commerce
 * gateway and membershipRecord for the membership service. Both only read the customer, and both
 * write expiry dates through monthFirst. addressRecord serves the address list here and the
 * billing address of a card record alike.
 */
import { giftCardByNumber } from '../orders/giftCards';
import type { Address, Customer, Membership } from './customer';

/** A customer's account as the commerce gateway tells of it. */
export function userRecord(customer: Customer) {
  // The same kind of flag travels in different forms: explicitContentSetting is "true" or "false",
  // marketingOptIn "1" or "0". Without a membership, qfMembership is null and the cohort
  // "Non-Members"; a phone number of null is passed on as null.
  return {
    warningMessage: '',
    membershipDetails: {
      cohort: customer.membership?.programName ?? 'Non-Members',
      qfMembership: customer.membership && memberRecord(customer.membership),
      employee: customer.employeeCard ? { memberId: customer.employeeCard } : null,
    },
    userInfo: {
      account: {
        atgUserId: customer.id,
        corvaneUserId: `c${customer.id}`,
        customerKey: `k${customer.id}`,
        firstName: customer.firstName,
        lastName: customer.lastName,
        email: customer.email,
        registrationDate: customer.registered,
        accountPhoneNumber: customer.phoneNumber,
        explicitContentSetting: String(customer.allowsExplicitContent),
        storeId: customer.favoriteStoreId,
        secretQuestionId: customer.secretQuestion,
        marketingOptIn: customer.wantsMarketing ? '1' : '0',
      },
      addressList: customer.addresses.map(addressRecord),
      giftCardList: customer.giftCards.map((number, index) => giftCardRecord(customer, number, index)),
    },
  };
}

/**
 * Derived from the number alone, so nothing has to be stored: "6006491234567890456" becomes
 * "gc0456".
 */
export const idOfGiftCard = (number: string) => `gc${number.slice(-4)}`;

/**
 * The index is the card's place in the customer's list, counted from 0. For a number that
 * giftCardByNumber doesn't find, the balance is undefined and so drops out of the JSON.
 */
const giftCardRecord = ({ id }: Customer, giftCardNumber: string, giftCardIndex: number) => ({
  atgUserId: id,
  giftCardId: idOfGiftCard(giftCardNumber),
  giftCardIndex,
  giftCardNumber,
  giftCardBalance: giftCardByNumber(giftCardNumber)?.balance,
});

/**
 * The three fields taken out come back under the gateway's names, and the rest keep their own. The
 * spread has to stay first, or its booleans would overwrite the texts set below.
 */
export function addressRecord({ id, nickname, isDefault, ...address }: Address) {
  return {
    ...address,
    atgAddressId: id,
    corvaneAddressId: `c${id}`,
    addressNickname: nickname,
    defaultAddress: isDefault,
    // Unlike the flag above, these come as texts.
    excludeUPS: String(address.excludeUPS),
    correctionalFacility: String(address.correctionalFacility),
  };
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "09/30/2027 23:59:59" */
function monthFirst(date: Date) {
  // getMonth counts from 0, hence the 1 added. All parts are in the server's local time: five past
  // seven on 9 March 2027 gives "03/09/2027 07:05:00".
  const day = [twoDigits(date.getMonth() + 1), twoDigits(date.getDate()), date.getFullYear()].join('/');
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')}`;
}

const memberRecord = ({ number, expires, programName }: Membership) => ({
  memberId: number,
  expirationDate: monthFirst(expires),
  memberType: programName,
  stampMultiplierHeadingMsg: 'Double stamps this week',
  stampMultiplierMsg: 'Earn 2 stamps for every $10 you spend.',
});

/** The membership service's own record; null for somebody who is neither a member nor a bookseller. */
export function membershipRecord({ membership, employeeCard }: Customer) {
  if (!membership && !employeeCard) return null;
  // A bookseller without a membership gets the full shape too, with empty texts and zeros, and "Y"
  // for emailVerified, since only an explicit false gives "N". For a member with 10 reward
  // dollars, lifetimeRewards is 40 and totalCouponsAvailable 2.
  return {
    emailVerified: membership?.isEmailVerified === false ? 'N' : 'Y',
    membership: {
      termTypeVO: { id: membership?.program ?? '', description: membership?.programName ?? '' },
      employee: {
        employeeDiscountId: employeeCard ? `d${employeeCard}` : '',
        status: employeeCard ? 'A' : '',
        employeeCardNumber: employeeCard ?? '',
      },
      rewards: {
        coupons: [],
        lifetimeRewards: (membership?.rewardDollars ?? 0) * 4,
        rewardsDollarsAvailable: membership?.rewardDollars ?? 0,
        stamps: membership?.stamps ?? 0,
        totalCouponsAvailable: (membership?.rewardDollars ?? 0) / 5,
      },
      expirationDate: membership ? monthFirst(membership.expires) : '',
    },
  };
}
