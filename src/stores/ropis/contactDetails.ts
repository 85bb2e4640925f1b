import { isValidEmail } from '#/core/text/text';
import type { AtgProfile } from '#/customer/account/atgProfile';
import type { FormRules } from '#/ui/fields/formTypes';

/** Whom the store tells when a reserved product is ready. The names are those of the form's fields. */
export type ContactDetails = {
  firstName: string;
  lastName: string;
  emailAddress: string;
  /** The store also sends a text message. */
  wantsTextAlert: boolean;
  phoneNumber: string;
};
type ContactField = Exclude<keyof ContactDetails, 'wantsTextAlert'>;

type Rule = { missing: string; wrong: string; isGood(text: string): boolean };

const isName = (text: string) => !/[`!@#$%^&*()_+=\]{};':"\\|<>?~\d]/.test(text);

const rules: Record<ContactField, Rule> = {
  firstName: {
    missing: 'First Name is required',
    wrong: 'First Name includes invalid characters, please update field to continue.',
    isGood: isName,
  },
  lastName: {
    missing: 'Last Name is required',
    wrong: 'Last Name includes invalid characters, please update field to continue.',
    isGood: isName,
  },
  emailAddress: {
    missing: 'Email Address is required',
    wrong: 'Please insert a valid email address',
    isGood: isValidEmail,
  },
  phoneNumber: {
    missing: 'Phone Number is required',
    wrong: 'A valid phone number is required',
    isGood: (text) => /^\d{10}$/.test(text),
  },
};

/** What is wrong with an entry; nothing when it is in order. */
export function errorIn(field: ContactField, text: string) {
  const { missing, wrong, isGood } = rules[field];
  if (!text) return missing;
  return isGood(text) ? undefined : wrong;
}

export const contactRules: FormRules<ContactDetails> = {
  firstName: ({ firstName }) => errorIn('firstName', firstName),
  lastName: ({ lastName }) => errorIn('lastName', lastName),
  emailAddress: ({ emailAddress }) => errorIn('emailAddress', emailAddress),
  phoneNumber: ({ phoneNumber, wantsTextAlert }) => wantsTextAlert && errorIn('phoneNumber', phoneNumber),
};

/** What the form begins with. */
export const contactOf = (profile?: AtgProfile): ContactDetails => ({
  firstName: profile?.firstName ?? '',
  lastName: profile?.lastName ?? '',
  emailAddress: profile?.email ?? '',
  wantsTextAlert: false,
  phoneNumber: localNumber(profile?.phoneNumber ?? undefined),
});

/** Ten digits, without the country's; nothing when the number has another length. */
function localNumber(phoneNumber = '') {
  const digits = phoneNumber.replace(/[-()\s]/g, '');
  const local = digits.length === 11 ? digits.slice(1) : digits;
  return local.length === 10 ? local : '';
}
