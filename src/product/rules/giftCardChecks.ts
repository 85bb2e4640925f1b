import { isValidEmail, stringContainOnlyLettersSpacesCommasPeriodsDashesSingle } from '#/core/text/text';
import type { FormRules } from '#/ui/fields/formTypes';

/** What the customer types, under the names that the gateway takes them by. */
export type GiftCardValues = {
  giftCardValue: string;
  reciepientEmailAddress: string;
  confirmEmailAddress: string;
  toNameMessage: string;
  fromNameMessage: string;
  gcMessage: string;
};

/** What is wrong with each field, if anything is. Only a card that goes by e-mail needs an address. */
export const giftCardChecks = (isEGiftCard: boolean): FormRules<GiftCardValues> => ({
  giftCardValue({ giftCardValue: value }) {
    if (!value) return 'Card Value ($10 - $350) field cannot be left blank';
    const isValid = numberOnlyCheck(value) && numberCheckRange(value, 10, 350);
    return !isValid && 'Gift cards must have a value between $10 and $350';
  },
  reciepientEmailAddress({ reciepientEmailAddress: address }) {
    if (!isEGiftCard) return;
    if (!address) return 'Gift Recipient’s Email Address is required';
    return !isValidEmail(address) && 'Please enter a valid Gift Recipient’s Email Address';
  },
  confirmEmailAddress: ({ reciepientEmailAddress, confirmEmailAddress }) =>
    isEGiftCard && confirmEmailAddress !== reciepientEmailAddress && 'Confirm Email Address do not match',
  toNameMessage: ({ toNameMessage }) => nameError('To', toNameMessage),
  fromNameMessage: ({ fromNameMessage }) => nameError('From', fromNameMessage),
});

const nameError = (field: 'To' | 'From', name: string) =>
  !name || stringContainOnlyLettersSpacesCommasPeriodsDashesSingle(name)
    ? undefined
    : `The ${field} Name can only contain letters, spaces, commas, periods, dashes, and single quotes`;

/** Whether a text has a digit anywhere. */
export const numberOnlyCheck = (text: string) => /\d/.test(text);

/** Whether a text begins with a whole number from `min` to `max`. */
export function numberCheckRange(text: string, min: number, max: number, radix = 10) {
  const number = Number.parseInt(text, radix);
  return min <= number && number <= max;
}
