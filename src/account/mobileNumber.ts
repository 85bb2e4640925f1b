import { whileCustomerStays } from '#/core/customer';
import { useApi } from '#/core/holders/api';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { RequestStatus } from '#/core/store/requestStatus';
import { getAccountDetails } from '#/customer/account/accountCalls';
import { editAtgAccountDetails } from '#/customer/account/accountEdit';
import { normalizeAtgUserDetails } from '#/customer/account/atgProfile';
import { customerId, useCustomer } from '#/customer/customer';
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

const NOT_CONFIRMED = "We couldn't confirm that your number is saved. Please check your connection and try again.";

/** Puts a number on the customer's account. Gives why that failed; nothing when the account has it. */
export async function saveMobileNumber(number: string): Promise<string | undefined> {
  await editAtgAccountDetails({ mobileNumber: number, confirmMobileNumber: number, changeMobileNumber: true });
  const { requestStatus, error } = useApi.getState().apiState.editAccount;
  if (requestStatus === RequestStatus.SUCCESS) return;
  if (error) return error;

  // The answer was lost. The account itself tells whether the number has arrived.
  const profile = await loadProfile(customerId() ?? '');
  if (profile?.phoneNumber !== number) return NOT_CONFIRMED;
  useCustomer.setState({ atgProfile: profile });
}

async function loadProfile(userId: string) {
  const call = getAccountDetails(userId, 'customer').catch(getStandardFailureAPIResponse);
  const { data } = await whileCustomerStays(call, getStandardFailureAPIResponse);
  return data?.response?.userDetails && normalizeAtgUserDetails(data.response.userDetails);
}
