import { useFormContext } from '#/core/holders/forms';
import { axiosAtgGateway, axiosYarnix } from '#/core/http/clients';
import { isHTMLResponse } from '#/core/http/htmlReply';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { logDanger, logInfo } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import type { LoginCredentials } from '#/core/ports';
import { storeBackDoor } from '#/core/store/backDoor';
import { SERVER_LOGIN } from '#/customer/session/loginForms';
import { phoneSystem } from '#/platform/os';

// @public Direct ways into the reading community and out of the commerce gateway. The app's own sign-in and sign-out go
// through the configuration and profile backend, which does both on its side.

type CommunityReply = { name: string; uid: string; message?: string };

/** Signs in to the reading community. Gives nothing when that fails; the sign-in form then says why. */
export async function yarnixLogin({ username, password }: LoginCredentials) {
  try {
    const { ok, data } = await makeApiRequest<CommunityReply>(axiosYarnix, {
      method: 'POST',
      endpoint: '/api/v2/auth/yarnix',
      data: { device: phoneSystem, username, password },
    });
    if (ok && data) {
      useFormContext.getState().clearFormErrorMessagesAction(SERVER_LOGIN);
      return { name: data.name, uid: data.uid };
    }
    const message = isHTMLResponse(String(data))
      ? 'Server restarting - please try again in 1-2 minutes'
      : (data?.message ?? '');
    useFormContext.getState().setformErrorMessagesAction(SERVER_LOGIN, 'loginError', message);
  } catch (error) {
    Logger.getInstance().warn(`yarnixLoginFetchAction caught ${error}`);
  }
}

/** Whether these credentials still need a community session. */
export function yarnixIsLoginRequired(hash: string) {
  const { session } = storeBackDoor.getState().yarnix;
  const isRequired = !session.active || session.hash !== hash;
  let verdict = 'all good - no re-login is required.';
  if (!session.active) verdict = 'yarnixSession is not active. Re-login *is* required';
  else if (isRequired)
    verdict = 'the credential hashes of session and secure store do not match. Re-login *is* required';
  Logger.getInstance().info(`yarnixIsLoginRequired: ${verdict}`);
  return isRequired;
}

/** Ends the session at the commerce gateway, whose client names it in the request's headers. */
export async function atgLogout() {
  logInfo('Logout of ATG');
  try {
    const reply = await makeApiRequest(axiosAtgGateway, { method: 'POST', endpoint: '/my-account/logout' });
    logInfo(`Logout OK ${reply.status} ${JSON.stringify(reply.data)}`);
  } catch (error) {
    logDanger(`Error logging out of ATG: ${error}`);
  }
}
