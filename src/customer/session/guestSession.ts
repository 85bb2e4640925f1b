import { config } from '#/core/config/config';
import { nodeConfig } from '#/core/config/remoteConfig';
import { atgGatewayApiUrl, axiosAtgGatewayCommonHeaders } from '#/core/http/clients';
import { parseReply } from '#/core/http/dropNulls';
import { logInfo } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import { AtgPidSession, AtgUserIdSession, AtgUserSession, RavidedodSession } from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { setSessions, useCustomer } from '../customer';
import { doesDeviceHaveCredentials } from './credentials';
import { isLoginInProgress, runUnderGate, waitForReplies } from './loginGate';
import { isRefusal } from './plainPost';
import { postAgain } from './postAgain';
import { resetSignedInState } from './resetSignedInState';
import type { GuestPayload, GuestSessionResult } from './sessionPayloads';
import { eraseStoredSession, isSomethingUnclaimed } from './storedSession';

type GuestReply = {
  response?: {
    success: boolean;
    code?: string;
    message?: string;
    jResponse?: { jtId: string; profileId: string };
  };
};

/**
 * Gets a commerce session for somebody who enters as a guest. Nothing of a customer stays on the device for them, but
 * what they have put into the cart before they entered does. Never fails. Without clearing the cart it only renews the
 * session: then it does nothing when there is a new one already, a guest's or a customer's, and shares the outcome of a
 * renewal under way.
 */
export async function atgFetchGuestSession(clearCart = true): Promise<GuestSessionResult> {
  if (isLoginInProgress()) logInfo('awaiting guest in progress');
  const { result } = await runUnderGate(
    async () => ({ kind: 'guestSession', result: await openGuestSession(clearCart) }),
    (ended) => (!clearCart && ended.kind === 'guestSession' ? ended : null),
  );
  return result;
}

async function openGuestSession(clearCart: boolean): Promise<GuestSessionResult> {
  try {
    // Somebody may have signed in after the caller looked.
    if (!clearCart && (await doesDeviceHaveCredentials())) return { succes: true, result: null };
    if (clearCart) {
      const { guestUserLoginSession } = useCustomer.getState();
      if (await isCustomerKnown()) {
        await eraseStoredSession();
        resetSignedInState();
      } else if (guestUserLoginSession) return { succes: true, result: guestUserLoginSession };
    }

    const { ok, status, data } = await atgGuestSessionCall();
    if (!ok) return failed(`Status ${status}`, isRefusal({ status, data }));
    const { response } = parseReply<GuestReply>(data);
    if (!response) return failed('No response');
    const { success, code, message, jResponse } = response;
    if (!success || !jResponse) return failed(`Unable to get - ${code} - ${message}`, true);

    await AtgUserSession.set(jResponse.jtId);
    await AtgPidSession.set(jResponse.profileId);
    const guest: GuestPayload = { obtained: Date.now(), atg: { pId: jResponse.profileId } };
    // The gateway knows a guest from now on, so the app must not go on with a customer.
    if (useCustomer.getState().userLoginSession) resetSignedInState();
    setSessions({ guestUserLoginSession: guest });
    return { succes: true, result: guest };
  } catch (error) {
    return failed(String(error));
  }
}

/** Whether the device still holds something of a customer, as it may after a sign-in that came to nothing. */
const isCustomerKnown = async () =>
  isSomethingUnclaimed() ||
  Boolean(useCustomer.getState().userLoginSession || (await AtgUserIdSession.get())) ||
  doesDeviceHaveCredentials();

function failed(reason: string, isRefused = false): GuestSessionResult {
  Logger.getInstance().warn(`ATG Guest session: ${reason}`);
  return { succes: false, result: null, isUnanswered: !isRefused };
}

/** By the cookies the gateway recognises a guest whom it knows already, and their cart. */
async function atgGuestSessionCall() {
  await waitForReplies();
  const cookies = await AtgCookiesStore.get();
  logInfo('[REQUEST] atgGuestSessionCall - atgGw: ');
  // Gone at once for the running app, so the request needn't wait for the phone.
  RavidedodSession.clear();
  const { withCredentials, ...commonHeaders } = axiosAtgGatewayCommonHeaders;
  return postAgain({
    url: `${atgGatewayApiUrl}/generateToken`,
    headers: {
      ...commonHeaders,
      'Ocp-Apim-Subscription-Key': nodeConfig().atgSubscriptionKey ?? '',
      // The gateway reads either; a browser can't send the first.
      ...(cookies && { Cookie: cookies, AppMetadata: cookies }),
    },
    body: JSON.stringify({ clientId: config.api.atgGateway.clientId }),
  });
}
