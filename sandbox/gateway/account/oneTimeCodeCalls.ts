import { randomInt } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { remember } from '../../memory';
import { putInOutbox } from '../../outbox';
import { done, refusal } from '../replies';

const MOST_TRIES = 3;

/** The code sent last to an address or phone number, and how many tries are left for it. */
const codes = remember(() => new Map<string, { code: string; triesLeft: number }>());

type Channel = { channel?: 'email' | 'sms'; channelValue?: string };

/** The second step of a guarded action: a code of six digits that only the customer's mailbox or phone gets. */
export function addOneTimeCodeCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: Channel }>('/rea/got', ({ body: { channel = 'email', channelValue = '' } }) => {
    const code = String(randomInt(0, 1e6)).padStart(6, '0');
    codes.current.set(channelValue, { code, triesLeft: MOST_TRIES });
    console.log(`One-time code for ${channelValue}: ${code}`);
    putInOutbox(channel, { to: channelValue, text: `Your code is ${code}.`, code });
    return done();
  });

  gateway.post<{ Body: Channel & { otp?: string } }>('/rea/vot', ({ body: { channelValue = '', otp } }, reply) => {
    const sent = codes.current.get(channelValue);
    if (sent && sent.triesLeft > 0 && sent.code === otp) {
      codes.current.delete(channelValue);
      return done();
    }
    if (sent) sent.triesLeft -= 1;
    return reply.code(400).send(refusal('QF910', 'This code is not correct.'));
  });
}
