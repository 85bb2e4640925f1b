import type { ApiResponse } from '#/core/http/apiResponse';
import { Logger } from '#/core/log/logger';

/** What the app itself reads of a gateway's reply. Any part may be missing. */
type GatewayBody = {
  response?: { success?: boolean; code?: string; message?: string };
  success?: boolean | { messageCode?: string };
  order?: object;
  secretQuestion?: unknown[];
  item?: object;
  store_num?: string;
  formExceptions?: { errorCode?: string }[];
  message?: string;
};

const TYPE_AHEAD = '/type-ahead/typeahead';
const RECOMMENDATIONS = /^\/ren\/getrecs\//i;

/** Refusals that only say that there is nothing to show. */
const HARMLESS_CODES = [
  'QF316',
  'QF2024',
  'QF354 - No recently browsed items are found',
  'QF859 - No items present in saved items list',
];

const bodyOf = ({ data }: ApiResponse) => (data ?? {}) as GatewayBody;

/** The gateway's code and message in one text; empty when it gives no code. */
function codeText({ response }: GatewayBody) {
  return response?.code ? `${response.code} - ${response.message}` : '';
}

/** Recommendations come without the envelope that all other replies have. */
export function withEnvelope<Data>(reply: ApiResponse<Data>, endpoint: string): ApiResponse<Data> {
  if (!reply.ok || !RECOMMENDATIONS.test(endpoint)) return reply;
  return { ...reply, data: Object.assign({}, reply.data, { response: { success: true } }) };
}

/**
 * Whether the gateway did what it was asked. The HTTP status alone doesn't tell: a refusal may come with 200, an empty
 * list with 400, and some replies lack the usual envelope. The first rule that fits decides.
 */
export function isGatewayReplyOk(reply: ApiResponse, endpoint: string): boolean {
  const { ok, status } = reply;
  const body = bodyOf(reply);
  if (status === 200 && endpoint === TYPE_AHEAD) return true;

  if (body.response) {
    const isHarmless = HARMLESS_CODES.some((code) => codeText(body).includes(code));
    return isHarmless || (ok && body.response.success === true);
  }

  if (!ok) return false;
  const isRepriced = typeof body.success === 'object' && body.success?.messageCode === 'ORDER_REPRICED_SUCCESSFULLY';
  if (isRepriced || body.order || body.secretQuestion) return true;

  if (status !== 200) return false;
  if (endpoint.includes('/order-details/v1/getOrderSummary')) return true;
  return endpoint.includes('/inventory/lookup/item') && Boolean(body.item && body.store_num);
}

/** Leaves in the log what the HTTP status doesn't tell about a judged reply. */
export function logJudgement(reply: ApiResponse, endpoint: string) {
  const log = Logger.getInstance();
  const body = bodyOf(reply);
  if (!reply.ok) {
    const reason = codeText(body) || '(no message of code-description returned from ATG)';
    const line = `atgApiRequest: not ok - ${endpoint} - ${reason}`;
    if (body.response) log.warn(line);
    else log.info(line);
  } else if (codeText(body).includes('QF316')) {
    log.info('atgApiRequest: returned QF316 - 1+ of the requested EANs are from response.');
  } else if (!body.response && body.order) {
    log.info('atgApiRequest: got order details ok');
  } else if (!body.response && body.secretQuestion) {
    log.info('atgApiRequest: got secretQuestion[] ok');
  }
}

/** The gateway no longer knows the session, although its token is good. */
export const isInvalidSession = (reply: ApiResponse) =>
  reply.status === 403 && bodyOf(reply).formExceptions?.[0]?.errorCode === 'invalidSession';

/** Logs a failure that isn't about authorization. */
export function logUnknownFailure(reply: ApiResponse) {
  const { message = '' } = bodyOf(reply);
  if (reply.status === 200 || /no auth/i.test(message)) return;
  Logger.getInstance().info(`atgApiRequest reply ${reply.status}, did not recognize '${message}'`);
}
