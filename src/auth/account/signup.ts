/*
 * Sends the entered values to the gateway and goes on only once the account is known to exist. It
 * then signs in, saves the community categories and the pen name, reports the customer and marks
 * the sign-up as successful, in that order, because the later steps work on the signed-in
 * customer. Any other outcome goes through refuse, which chooses the returned code and puts the
 * gateway's message, if there is one, on the form. The signUp entry of the API state follows
 * along, from fetching to success or failed.
 */
import { updateMyFavoriteCommunitiesAction } from '#/community/categories/updateFavorites';
import { myInterestCommunityIds } from '#/community/me/selectors';
import { editPreferencesAction } from '#/community/members/preferences';
import { addEventAction } from '#/core/analytics/addEvent';
import { LL_CUSTOMER_REGISTERED } from '#/core/analytics/events';
import { change, type Outcome } from '#/core/change';
import { config } from '#/core/config/config';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { useApi } from '#/core/holders/api';
import type { ApiResponse } from '#/core/http/apiResponse';
import { storeBackDoor } from '#/core/store/backDoor';
import { setProgressOption } from '#/core/store/formSlice';
import { judgeBySuccess } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import type { PreviousScreen } from '#/customer/GuestInfoContext';
import { getLocalyticsUserHash } from '#/customer/profileBackend';
import { isPasswordRight } from '#/customer/session/protectedLogin';
import { crashReporter } from '#/platform/crashReporter';
import { device } from '#/platform/device';
import { engagement } from '#/platform/engagement';
import { customerAttributes, storeCredentialAndLogin } from './postLogin';
import { showSignupRefusal } from './signupRefusals';
import { USER_SIGNED_UP_SUCCESS } from './signupStatus';

/** What the customer enters to create an account. */
type SignupValues = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  /** The question itself. */
  secretQuestion: string;
  secretAnswer: string;
  /**
   * Goes to the gateway as marketingEmail, and after the sign-in also sets
   * temporaryMarketingOptin.
   */
  isReceiveMarketingEmail: boolean;
  isJoinReward: boolean;
  /** The name shown in the reading community. */
  penName: string;
};

/** The gateway gave no usable reply. */
export const UNKNOWN_ERROR = 'unknownError';
/** The account was created, but the sign-in with it failed. */
export const LOGIN_ERROR = 'loginError';

/**
 * Creates an account, signs in with it and takes the customer on. Gives `USER_SIGNED_UP_SUCCESS`, one of the two errors
 * above, or the code of the gateway's refusal, whose message the form then shows.
 */
export async function signupRequest(
  values: SignupValues,
  shouldGoToCheckout: boolean,
  previousScreen?: PreviousScreen,
): Promise<string> {
  const api = useApi.getState();
  const { getState, dispatch } = storeBackDoor;
  api.fetching('signUp');
  // Taken before the sign-in, so that nothing the sign-in loads into the store can change the list
  // that is saved further down.
  const categoriesChosenBefore = myInterestCommunityIds(getState());

  const { email, password, penName } = values;
  const outcome = await change(() => atgSignup(values), {
    judge: judgeSignup,
    // When the reply is lost, the new password tells what became of the request: if it is right
    // for this email, the account exists and the sign-up goes on as if the reply had come.
    hasHappened: () => isPasswordRight({ username: email, password }),
  });
  if (outcome.kind !== 'done') return refuse(outcome);

  dispatch(setProgressOption({ start: '90%', end: '100%' }));
  // The account already exists here, so a failure has its own result. Taken for UNKNOWN_ERROR, it
  // would suggest that no account was created.
  if (!(await storeCredentialAndLogin(email, password, true, shouldGoToCheckout, previousScreen))) {
    api.failed('signUp');
    return LOGIN_ERROR;
  }

  // With nothing chosen beforehand no update is sent.
  if (categoriesChosenBefore.length > 0) await dispatch(updateMyFavoriteCommunitiesAction(categoriesChosenBefore));
  // Read only now, because the profile of the new customer isn't there before the sign-in.
  const { profile } = getState().user;
  if (profile?.name !== penName) {
    // The bio goes along with the name, so that changing the pen name doesn't blank it. Without a
    // bio an empty description is sent.
    await dispatch(editPreferencesAction({ name: penName, description: profile?.bio ?? '' }));
  }
  await reportCustomer();
  if (values.isReceiveMarketingEmail) useCustomer.setState({ temporaryMarketingOptin: true });
  // Set last, so whoever watches signUp sees it as fetching until the preferences are saved and
  // the report is done.
  api.success('signUp');
  return USER_SIGNED_UP_SUCCESS;
}

export async function atgSignup(values: SignupValues): Promise<ApiResponse<CommerceReply>> {
  const reply = await commercePost(
    '/my-account/createUser',
    {
      firstName: values.firstName,
      lastName: values.lastName,
      email: values.email,
      confirmEmail: values.email,
      password: values.password,
      confirmPassword: values.password,
      secretQuestionId: values.secretQuestion,
      secretAnswer: values.secretAnswer,
      marketingEmail: values.isReceiveMarketingEmail,
      joinReward: values.isJoinReward,
      context: 'zarer',
      clientId: config.api.atgGateway.clientId,
    },
    { useNoAuthEndpoint: true, headers: { email: values.email } },
  );
  // A refusal with the status 200, such as an email already taken, answers what was entered and
  // isn't reported as a crash. A 400 is.
  if (reply.status > 200) reportFailure(values, reply);
  return reply;
}

/** Only a refusal with the status 200 is about what the customer has entered. */
const judgeSignup = (reply: ApiResponse) => (reply.status > 200 ? { success: false } : judgeBySuccess(reply));

/**
 * Turns an outcome other than 'done' into the string that signupRequest returns. QF717 with the
 * message 'Taken' marks the email field and returns 'QF717'. Without a reason the form stays as it
 * is and UNKNOWN_ERROR is returned; a reason without a code is shown at the button, also with
 * UNKNOWN_ERROR.
 */
function refuse(outcome: Outcome) {
  const { reason = '', code = '' } = outcome.kind === 'refused' ? outcome : {};
  useApi.getState().failed('signUp', reason || 'Create Account API failed');
  if (!reason) return UNKNOWN_ERROR;
  showSignupRefusal({ code, message: reason });
  return code || UNKNOWN_ERROR;
}

function reportFailure(values: SignupValues, { status, data }: ApiResponse) {
  // Everything not named here goes into the report, so a new secret field of SignupValues must be
  // taken out on this line too.
  const { password, secretAnswer, ...harmlessValues } = values;
  const { atgProfile, guestEmail, user } = useCustomer.getState();
  const label = `CreateUser_API_error - ${status}`;
  crashReporter.error(new Error(label), label, {
    appVersion: device.nativeVersion,
    createUserRequestBody: JSON.stringify(harmlessValues),
    createUserResponseStatusCode: String(status),
    createUserResponseBody: typeof data === 'string' ? data : JSON.stringify(data),
    email: atgProfile?.email || guestEmail,
    atgPid: user.pId,
  });
}

/** Tells the outside services who has joined. */
async function reportCustomer() {
  const { atgProfile } = useCustomer.getState();
  if (!atgProfile?.atgUserId) return;
  // A failed lookup gives undefined instead of throwing, so the event is still sent and the
  // sign-up still ends well.
  const hash = await getLocalyticsUserHash(atgProfile.atgUserId).catch(() => undefined);
  storeBackDoor.dispatch(addEventAction(LL_CUSTOMER_REGISTERED, customerAttributes(atgProfile), true));
  engagement.customerId(hash);
}
