import { WrongCurPassErrorCode } from '#/auth/account/passwordCodes';
import { whileCustomerStays } from '#/core/customer';
import { type RequestName, useApi } from '#/core/holders/api';
import { useFormContext } from '#/core/holders/forms';
import { updateAccountDetails } from '#/customer/account/accountCalls';
import { normalizeAtgUserDetails } from '#/customer/account/atgProfile';
import { BiometricsCredentialStore, LoginCredentialStore } from '#/customer/storage/accessors';
import { customerId, useCustomer } from '../customer';

export const NO_DETAILS_GIVEN = 'An error occured, but no details given.';

/** The fields that one of the account screens changes; beside them stand the flags that the gateway asks for. */
type AccountChanges = { email?: string; password?: string; [field: string]: unknown };

const EDIT_REQUESTS: RequestName[] = ['editAccount', 'emailAddress', 'phoneNumber'];

/**
 * Changes the customer's account. What the gateway has against it becomes the error "message" of the form, except for
 * a wrong current password: then its code is given back.
 */
export async function editAtgAccountDetails(changes: AccountChanges, formId?: string) {
  const api = useApi.getState();
  const userId = customerId();
  for (const name of EDIT_REQUESTS) api.fetching(name);
  const call = userId ? updateAccountDetails(userId, changes).catch(() => null) : Promise.resolve(null);
  const reply = await whileCustomerStays(call, () => null);

  const response = reply?.data?.response;
  if ((reply?.ok || reply?.status === 200) && response?.success) {
    await updateStoredCredentials(changes);
    if (response.userDetails) useCustomer.setState({ atgProfile: normalizeAtgUserDetails(response.userDetails) });
    for (const name of EDIT_REQUESTS) api.success(name);
    if (changes.password) api.success('passwordReset');
    return;
  }

  for (const name of EDIT_REQUESTS) api.failed(name, response?.message);
  if (!formId) return;
  if (response?.code === WrongCurPassErrorCode) return WrongCurPassErrorCode;
  useFormContext.getState().setformErrorMessagesAction(formId, 'message', response?.message ?? NO_DETAILS_GIVEN);
}

/** Without this, the next renewal of the session would be refused. */
async function updateStoredCredentials({ email, password }: AccountChanges) {
  const changed = { ...(email && { username: email }), ...(password && { password }) };
  const credentials = await LoginCredentialStore.get();
  if (!credentials || Object.keys(changed).length === 0) return;
  await LoginCredentialStore.set({ ...credentials, ...changed });

  // These may be another person's, who shares the phone.
  const biometric = await BiometricsCredentialStore.get();
  if (biometric?.username.toLowerCase() !== credentials.username.toLowerCase()) return;
  await BiometricsCredentialStore.set({ ...biometric, ...changed });
}
