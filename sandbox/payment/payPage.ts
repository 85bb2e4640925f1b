import { randomInt } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { remember } from '../memory';
import { ports } from '../ports';
import { cardByNumber, type KnownCard } from './cardNumbers';

const PATH = '/card-processor/pay-page';

export const payPageAddress = `http://localhost:${ports.services}${PATH}`;

/** The card that the processor refuses, and the security code that is never the right one. */
const REFUSED_CARD = '4000000000000002';
const WRONG_CVV = '999';

const registered = remember(() => new Map<string, KnownCard>());

/** The card behind what the processor gave for its number. */
export const cardByRegistration = (id: string) => registered.current.get(id) ?? null;

type PayPageForm = { id?: string; accountNumber?: string; cvv?: string; checkoutIdMode?: string };

/** Where the app leaves a card's number and security code, so that the web store never sees them. */
export function addPayPage(app: FastifyInstance) {
  app.register(async (processor) => {
    processor.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, text, done) =>
      done(null, Object.fromEntries(new URLSearchParams(String(text)))),
    );
    processor.post<{ Body: PayPageForm }>(PATH, ({ body }) => ({
      id: body.id,
      ...(body.checkoutIdMode === 'true' ? checkCvv(body) : register(body)),
    }));
  });
}

const accepted = { response: '870', message: 'Success' };
const CHECKED = 'chk-';
/** What takes the place of a security code. */
const checked = () => ({ checkoutId: `${CHECKED}${randomInt(1e9, 1e10)}` });

function register({ accountNumber = '', cvv }: PayPageForm) {
  const card = cardByNumber(accountNumber);
  if (!card) return { response: '871', message: 'Account number not valid' };
  if (accountNumber === REFUSED_CARD) return { response: '879', message: 'This card was refused by its bank' };
  const isComplete = cvv?.length === (card.network === 'AX' ? 4 : 3);
  if (!isComplete || !isCvv(cvv)) return { response: '881', message: 'Card validation number not valid' };
  const paypageRegistrationId = `reg-${randomInt(1e9, 1e10)}`;
  registered.current.set(paypageRegistrationId, card);
  return { ...accepted, ...checked(), paypageRegistrationId, type: card.network, lastFour: card.lastDigits };
}

const checkCvv = ({ cvv }: PayPageForm) =>
  isCvv(cvv) ? { ...accepted, ...checked() } : { response: '881', message: 'Card validation number not valid' };

/** Whether a card's security code was the right one: what took its place, or the code itself. */
export const isConfirmedBy = (cvv?: string) => cvv?.startsWith(CHECKED) || isCvv(cvv);

const isCvv = (cvv = '') => /^\d{3,4}$/.test(cvv) && cvv !== WRONG_CVV;
