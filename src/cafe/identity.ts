/*
 * Reads and changes the customer's account at the ordering service. Both changes go through
 * `changeCafe`, which gets the request, a way to pick the reason from the errors and a way to look
 * up whether the change has happened after all. The actions return whether it was done and tell
 * the customer the rest, either at a field of the discounts form or in the café's error text.
 */
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { deployment } from '#/core/config/config';
import { useFormContext } from '#/core/holders/forms';
import { type CafeErrors, changeCafe, inTurn, messagesOf } from './cafeChange';
import { reportCafeError, reportCafeProblem } from './cafeErrorTexts';
import { updateCartAction } from './cart/cafeCart';
import { ravidedodApiRequest } from './services';
import type { Id } from './wire';

const PROFILE = '/identity/user';

/**
 * The phone number is also part of `OVER_LIMIT`, which is compared with the service's words letter
 * by letter. If the two differ, such a refusal is shown as an invalid number.
 */
const { customerServicePhone: phone, memberServicesEmail } = deployment;

/** The service's own words for a membership that somebody else has linked. */
const OVER_LIMIT = `OVER LIMIT Account Cannot Be Linked. Please call Customer Service at ${phone}`;
const LINKED_ELSEWHERE = `Your membership number has been linked to another Café account. Please contact Customer Service at ${memberServicesEmail} to unlink all other accounts.`;
const NOT_RENAMED = `Cafe Account Details Cannot Be Updated. Please call Customer Service at ${phone}`;

/** Who the customer is to the ordering service. */
export type CafeProfile = {
  id: Id;
  email?: string;
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  isVerified?: boolean;
  isQfMembershipVerified: boolean;
  qfMembershipNumber?: string;
};

type RawProfile = {
  id: Id;
  email?: string;
  first_name?: string;
  last_name?: string;
  phone?: string;
  phone_verified?: boolean;
  qf_member_is_valid?: boolean;
  qf_member_number?: string;
};

/** Null when it can't be had. */
export async function fetchGetCafeProfile(): Promise<CafeProfile | null> {
  // A reply without a `user` counts as a failure too, so null means unknown and not a customer
  // without a membership.
  const { ok, data } = await ravidedodApiRequest<{ user?: RawProfile }>({ method: 'GET', endpoint: PROFILE });
  return ok && data?.user ? normalizeCafeProfileResponseDate(data.user) : null;
}

/**
 * Fields that are missing stay undefined, except that a missing validity counts as not verified.
 */
const normalizeCafeProfileResponseDate = (user: RawProfile): CafeProfile => ({
  id: user.id,
  email: user.email,
  firstName: user.first_name,
  lastName: user.last_name,
  phoneNumber: user.phone,
  isVerified: user.phone_verified,
  isQfMembershipVerified: Boolean(user.qf_member_is_valid),
  qfMembershipNumber: user.qf_member_number,
});

/** Only the membership number stands within a `user`. */
const changeProfile = (data: object) =>
  ravidedodApiRequest<{ errors?: CafeErrors }>({ method: 'PUT', endpoint: PROFILE, data });

/** @public */ export const fetchUpdateCafeProfile = (phoneNumber: string, verified = false) =>
  changeProfile({ phone: phoneNumber, phone_verified_externally: verified });

type Membership = {
  qfMembershipNumber?: string;
  /** As chosen in the form. */
  typeMembership?: string;
};

/** Links a membership to the café's account, which makes the cart cheaper. False when it isn't linked. @public */
export async function setMembershipNumberAction({ qfMembershipNumber, typeMembership }: Membership) {
  const { setformErrorMessagesAction: tell, clearFormErrorMessagesAction: clear } = useFormContext.getState();
  // Returns false so that a caller can show the message and leave in one statement.
  const refuse = (field: string, reason: string) => {
    tell(DISCOUNTS_FORM, field, reason);
    return false;
  };
  // The type is checked before the number and the first failure ends it, so one message is set at
  // a time. Each check that passes clears its own field.
  if (!typeMembership) return refuse('MembershipTypeFieldId', 'Please Select a Membership Type');
  clear(DISCOUNTS_FORM, 'MembershipTypeFieldId');
  if (!qfMembershipNumber) return refuse('MembershipCode', 'Membership Number can not be left blank.');
  clear(DISCOUNTS_FORM, 'MembershipCode');

  // The link and the reading of the cart that follows it are handed over as one piece of work.
  const outcome = await inTurn(() => linkMembership(qfMembershipNumber));
  switch (outcome.kind) {
    case 'done':
      return true;
    case 'refused': {
      const errors = outcome.data?.errors ?? {};
      // Only errors about the number belong at its field. If the phone must be verified first,
      // that goes to the general report below, even when the number has an error as well.
      if (errors.phone_verification_required || !errors.qf_member_number) break;
      // A number linked elsewhere isn't mistyped, so it gets a text of its own instead of a
      // message at the field.
      if (outcome.reason !== OVER_LIMIT) return refuse('MembershipCode', 'Membership Number is invalid');
      reportCafeError('overLimitBody', LINKED_ELSEWHERE);
      return false;
    }
  }
  // Reached by outcomes without an answer about the number, such as a lost reply.
  reportCafeProblem(outcome);
  return false;
}

async function linkMembership(number: string) {
  // The phone's message comes first here as well, in keeping with the order in which the refusal
  // is sorted out above.
  const outcome = await changeCafe(() => changeProfile({ user: { qf_member_number: number } }), {
    reasonOf: (errors) => messagesOf(errors, 'phone_verification_required') ?? messagesOf(errors, 'qf_member_number'),
    async hasHappened() {
      const profile = await fetchGetCafeProfile();
      // Has three answers: true and false come from a profile that was read, undefined says that
      // it couldn't be.
      return profile ? profile.qfMembershipNumber === number : undefined;
    },
  });
  // The store's cart still has the prices from before the link, so it is read even if a reading is
  // under way.
  if (outcome.kind === 'done') await updateCartAction(true);
  return outcome;
}

/** Changes the customer's name at the café alone. @public */
export async function updateMembershipNameAction(firstName: string, lastName: string) {
  const outcome = await changeCafe(() => changeProfile({ first_name: firstName, last_name: lastName }), {
    // The service's own reasons are passed over; the customer reads `NOT_RENAMED`.
    reasonOf: () => undefined,
    async hasHappened() {
      const profile = await fetchGetCafeProfile();
      // Both names must match, since a profile with only one of them changed isn't what was asked
      // for.
      return profile ? profile.firstName === firstName && profile.lastName === lastName : undefined;
    },
  });
  // Gets each outcome, success included, and it is left to the report to tell which needs a
  // message.
  reportCafeProblem(outcome, NOT_RENAMED);
  return outcome.kind === 'done';
}
