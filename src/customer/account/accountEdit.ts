import { change, type Outcome, problemOf } from '#/core/change';
import { type RequestName, useApi } from '#/core/holders/api';
import { useFormContext } from '#/core/holders/forms';
import { isUnanswered } from '#/core/http/askAgain';
import { judgeBySuccess } from '#/core/validation/validators';
import { customerId } from '../customer';
import { expectCredentials, updateStoredCredentials } from '../session/credentials';
import { isNewPasswordRight } from '../session/signIn';
import { updateAccountDetails } from './accountCalls';
import { keepAccount, refreshProfile } from './accountRefresh';
import type { AtgProfile } from './atgProfile';

export const NO_DETAILS_GIVEN = 'An error occured, but no details given.';

/** The current password that was given is wrong. */
export const WrongCurPassErrorCode = 'QF662';

/** The fields that one of the account screens changes; beside them stand the flags that the gateway asks for. */
type AccountChanges = { email?: string; password?: string; [field: string]: unknown };

const EDIT_REQUESTS: RequestName[] = ['editAccount', 'emailAddress', 'phoneNumber'];

/** Changes the customer's account. After a lost reply, the account itself tells whether it has worked. */
export async function changeAccount(changes: AccountChanges): Promise<Outcome> {
  const api = useApi.getState();
  const profileId = customerId();
  if (!profileId) {
    api.failed('editAccount');
    return { kind: 'dropped' };
  }

  for (const name of EDIT_REQUESTS) api.fetching(name);
  const credentials = credentialsIn(changes);
  const takeBack = await expectCredentials(credentials);
  const send = () =>
    updateAccountDetails(profileId, changes, async (reply) => {
      if (judgeBySuccess(reply).success) await updateStoredCredentials(credentials);
    });
  const outcome = await change(send, {
    judge: judgeBySuccess,
    hasHappened: () => hasHappened(profileId, changes),
  });
  if (outcome.kind === 'dropped') return outcome;
  if (outcome.kind === 'refused') takeBack();
  if (outcome.kind === 'done') {
    // The reply that should have seen to it may have got lost.
    await updateStoredCredentials(credentials);
    keepAccount(outcome.data?.response?.userDetails);
    if (changes.password) api.success('passwordReset');
  }
  for (const name of EDIT_REQUESTS) {
    if (outcome.kind === 'done') api.success(name);
    else api.failed(name, problemOf(outcome));
  }
  return outcome;
}

/**
 * The same for a form, whose error "message" becomes what the gateway has against it. Only a wrong current password is
 * given back, as its code.
 */
export async function editAtgAccountDetails(changes: AccountChanges, formId?: string) {
  const outcome = await changeAccount(changes);
  const problem = problemOf(outcome, NO_DETAILS_GIVEN);
  if (!formId || !problem) return;
  if (outcome.kind === 'refused' && outcome.code === WrongCurPassErrorCode) return WrongCurPassErrorCode;
  useFormContext.getState().setformErrorMessagesAction(formId, 'message', problem);
}

/** What the account shows of its fields. */
const shownFields = (profile: AtgProfile): Record<string, unknown> => ({
  firstName: profile.firstName,
  lastName: profile.lastName,
  email: profile.email,
  mobileNumber: profile.phoneNumber,
  explicitContentSetting: String(profile.explicitContentSetting),
});

async function hasHappened(profileId: string, changes: AccountChanges) {
  if (changes.password) return isNewPasswordRight(changes.password);
  // Nobody is shown the answer to the security question. It may as well be given twice.
  if (changes.secretAnswer) {
    const reply = await updateAccountDetails(profileId, changes);
    return isUnanswered(reply) ? undefined : judgeBySuccess(reply).success;
  }
  const profile = await refreshProfile('customer');
  if (!profile) return undefined;
  const shown = shownFields(profile);
  const comparable = Object.keys(changes).filter((field) => field in shown);
  return comparable.length > 0 ? comparable.every((field) => changes[field] === shown[field]) : undefined;
}

/** What the customer signs in with after the change, as far as it is another. */
const credentialsIn = ({ email, password }: AccountChanges) => ({
  ...(email && { username: email }),
  ...(password && { password }),
});
