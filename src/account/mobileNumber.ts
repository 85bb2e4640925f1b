import type { FormRules } from '#/ui/fields/formTypes';

/** The form that asks for a number. Its rules are the same wherever it stands. */
export const PHONE_NUMBER_FORM = 'AccountPhoneNumber';

export const noNumber = { phoneNumber: '', confirmPhoneNumber: '' };

export const phoneNumberRules: FormRules<typeof noNumber> = {
  phoneNumber: ({ phoneNumber }) => problemOf(phoneNumber),
  confirmPhoneNumber({ phoneNumber, confirmPhoneNumber }) {
    const problem = problemOf(confirmPhoneNumber);
    // Beside a number, an empty confirmation has yet to match.
    if (problem && (confirmPhoneNumber || !phoneNumber)) return problem;
    return phoneNumber !== confirmPhoneNumber && 'Phone Number should match';
  },
};

/** The account takes ten digits, or eleven with the country's, and nothing between them. */
function problemOf(number: string) {
  if (!number) return 'Field cannot be empty';
  return !/^\d{10,11}$/.test(number) && 'Phone Number is invalid';
}

/** What the gateway is told of a new number. */
export const changesOfNumber = ({ phoneNumber, confirmPhoneNumber }: typeof noNumber) => ({
  mobileNumber: phoneNumber,
  confirmMobileNumber: confirmPhoneNumber,
  changeMobileNumber: true,
});
