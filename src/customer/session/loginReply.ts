import { isHTMLResponse } from '#/core/http/htmlReply';
import { logDanger } from '#/core/log/console';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { type AtgProfile, type AtgUserDetails, normalizeAtgUserDetails } from '#/customer/account/atgProfile';
import type { NodeJsProfile } from './sessionPayloads';

/** What the configuration and profile backend answers to a sign-in, or to a refused one. */
export type RawLoginReply = {
  authorization?: string;
  justResitered?: boolean;
  atgUserDetails: AtgUserDetails;
  atgJWToken?: string;
  /** Set-Cookie texts; they may be cut anywhere. */
  atgLoginSessionCookies?: string[];
  nodeProfile: NodeJsProfile;
  notifications?: unknown;
  atgUserId: string | number;
  atgAccount?: { marketingOptIn?: string | number };
  /** Opens the café's services. Not every backend sends it. */
  cafeSessionToken?: string;
  response?: Refusal & { errorDetails?: Refusal };
};

type Refusal = { friendlyError?: string };

export type NodeJsLoginResponse = {
  authorization: string;
  justRegistered: boolean;
  atgUserDetails: AtgProfile;
  atgJWToken: string;
  atgLoginSessionCookies: string[];
  nodeProfile: NodeJsProfile;
  notifications: unknown;
  atgUserId: string;
  isMarketingOptedIn: boolean;
  cartWarningMessage: string;
  cafeSessionToken?: string;
};

/** Raises when the customer's account or profile is missing. */
export const normalizeNodeJsLoginResponse = (reply: RawLoginReply): NodeJsLoginResponse => ({
  authorization: reply.authorization ?? '',
  justRegistered: reply.justResitered ?? false,
  atgUserDetails: normalizeAtgUserDetails(reply.atgUserDetails),
  atgJWToken: reply.atgJWToken || extractJwtTokenFromLogin(reply.atgUserDetails),
  atgLoginSessionCookies: reply.atgLoginSessionCookies ?? [],
  nodeProfile: { cafeEnabled: reply.nodeProfile.cafeEnabled },
  notifications: reply.notifications,
  atgUserId: String(reply.atgUserId),
  isMarketingOptedIn: Number(reply.atgAccount?.marketingOptIn) === 1,
  cartWarningMessage: reply.atgUserDetails.warningMessage ?? '',
  cafeSessionToken: reply.cafeSessionToken,
});

/** Some replies have the gateway's token only in the customer's record. */
export const extractJwtTokenFromLogin = (details?: AtgUserDetails) => details?.userInfo?.jtId ?? '';

const SERVER_IS_RESTARTING = 'Server is restarting. Please try again in 1-2 minutes.';

/** What the sign-in form tells the customer after a refusal. */
export function getNodeJsLoginErrorMessage(body: string | Pick<RawLoginReply, 'response'>) {
  if (typeof body === 'string' && isHTMLResponse(body)) {
    logDanger(SERVER_IS_RESTARTING);
    return SERVER_IS_RESTARTING;
  }
  if (typeof body === 'string' || !body.response) return 'Login Failed';
  logDanger(JSON.stringify(body, null, 2));
  const { friendlyError } = body.response.errorDetails ?? body.response;
  return friendlyError || TRY_AGAIN_LATER;
}
