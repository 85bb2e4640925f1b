import type { QfConfiguration } from '#/core/config/gatewayConfiguration';
import { parseReply } from '#/core/http/dropNulls';
import { postAgain } from '#/customer/session/postAgain';
import { prepareAtgConfig } from '#/customer/session/twoStepCheck';

export const PAYPAGE_SUCCESS_CODE = '870';
const USER_AGENT = 'Vantiv/1.0 CFNetwork/459 Darwin/10.0.0.d3';
const VANTIV_API_CONTENT_TYPE = 'application/x-www-form-urlencoded;charset=utf-8';

type PayPage = Partial<Pick<QfConfiguration, 'eProtectJSUrl' | 'reportGroup' | 'paypageId'>>;

/** What the card processor gets: a card to register, or just the security code of one that it knows. */
type PayPageRequest = {
  /** The gateway's payment transaction. */
  id: string;
  accountNumber?: string;
  cvv: string;
  orderId?: string;
  /** "true" asks for a token that takes the place of the security code. */
  checkoutIdMode?: 'true';
};

export type PayPageReply = {
  /** A text: the number 870 is a refusal. */
  response?: unknown;
  /** Why the card was refused, for the customer. */
  message?: string;
  /** The transaction's, as the processor knows it. */
  id?: string;
  paypageRegistrationId?: string;
  type?: string;
  lastFour?: string;
  checkoutId?: string;
};

/**
 * Sends card data to the card processor, past everything that belongs to the commerce gateway and past the log. Gives
 * null when there was no usable reply.
 */
export async function postPayPage(payPage: PayPage, request: PayPageRequest): Promise<PayPageReply | null> {
  const reply = await post(payPage, request);
  // The page may have moved since the configuration came: the next try goes by a new one.
  if (reply?.response !== PAYPAGE_SUCCESS_CODE) prepareAtgConfig();
  return reply;
}

async function post(payPage: PayPage, request: PayPageRequest): Promise<PayPageReply | null> {
  try {
    const { ok, data } = await postAgain({
      url: payPage.eProtectJSUrl ?? '',
      headers: {
        'content-type': VANTIV_API_CONTENT_TYPE,
        'User-Agent': USER_AGENT,
      },
      body: buildPayPageBody(payPage, request),
      isForPayment: true,
    });
    const reply = ok ? parseReply<unknown>(data) : null;
    return typeof reply === 'object' ? reply : null;
  } catch {
    // Not even the error is logged: it may quote the request.
    return null;
  }
}

/** The fields in the order in which the processor expects them; those without a value are left out. */
const buildPayPageBody = ({ reportGroup, paypageId }: PayPage, request: PayPageRequest) =>
  Object.entries({ reportGroup, paypageId, ...request })
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');
