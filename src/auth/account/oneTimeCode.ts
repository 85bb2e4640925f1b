import { config } from '#/core/config/config';
import { atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import type { CommerceReply } from '#/core/gateway/commercePost';
import { isTurnedAway, isUnanswered } from '#/core/http/askAgain';
import { logDanger } from '#/core/log/console';
import { digitsIn } from '#/core/text/digits';

const GENERATE_2FATOKEN = '/rea/got';
const VALIDATE_2FATOKEN = '/rea/vot';

export const CODE_LENGTH = 6;

/** Where a customer gets a one-time code, as the profile has it. */
export type CodeChannel = { channel: 'email' | 'sms'; channelValue: string };

const post = (endpoint: string, data: object) =>
  atgBopisApiRequest<CommerceReply>({
    method: 'POST',
    endpoint,
    data: { clientId: config.api.atgGateway.clientId, ...data },
  }).catch((error) => logDanger(String(error)));

/** Has a new code sent. A failure isn't told: the customer asks again when nothing comes. */
export async function sendOneTimeCode(channel: CodeChannel) {
  await post(GENERATE_2FATOKEN, { ...channel, source: 'qf-mobile' });
}

/** Whether it is the code that the customer got; undefined when nobody says so. It may be spent all the same. */
export async function isOneTimeCodeRight(channel: CodeChannel, otp: string) {
  const reply = await post(VALIDATE_2FATOKEN, { ...channel, otp });
  if (!reply || isUnanswered(reply) || isTurnedAway(reply)) return undefined;
  return Boolean(reply.ok && reply.data?.response?.success);
}

/** A number of ten digits in groups; any other as it is. */
export const formatPhoneNumber = (phoneNumber: string) =>
  digitsIn(phoneNumber)
    .match(/^(\d{3})(\d{3})(\d{4})$/)
    ?.slice(1)
    .join('-') ?? phoneNumber;

/**
 * What the boxes of a code hold after something was typed into one of them, and which box comes next. A code that is
 * pasted, or filled in by the phone, spreads over the boxes.
 */
export function typeIntoCode(digits: string[], position: number, text: string) {
  if (text === '') {
    return { digits: digits.map((digit, index) => (index === position ? '' : digit)), next: Math.max(position - 1, 0) };
  }
  const typed = digitsIn(text);
  // A digit typed beside another one takes its place.
  const entered = typed.length === 2 ? typed.replace(digits[position] ?? '', '') : typed;
  return {
    digits: digits.map((digit, index) => entered[index - position] ?? digit),
    next: Math.min(position + entered.length, CODE_LENGTH - 1),
  };
}
