/*
 * Checks a typed card, keeps a few facts about it in memory and gives a random token in exchange.
 * Other code asks by that token: cardInVault for what may be shown, isDeclined for whether a
 * payment fails. The number itself is used for the checks and then dropped, but for its last
 * digits.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { remember } from '../memory';
import { cardByNumber, typeOfNetwork } from '../payment/cardNumbers';
import type { CafeCard } from './guests';

export const ENVIRONMENT_KEY = 'sandbox-vault-environment';

/**
 * This number has to pass the same checks as any other. Only the flag kept with its token differs.
 */
const DECLINED = '4000000000000002';

type VaultCard = Pick<CafeCard, 'last_four' | 'expiration_date' | 'card_type'> & { isDeclined: boolean };

const cards = remember(() => new Map<string, VaultCard>());

export function cardInVault(token: string) {
  const card = cards.current.get(token);
  if (!card) return null;
  // Takes the flag out, so that a card which will be declined looks like any other to those who
  // list it.
  const { isDeclined: _, ...known } = card;
  return known;
}

/**
 * An unknown token gives undefined, which isn't false either, and so counts as declined.
 */
export const isDeclined = (token: string) => cards.current.get(token)?.isDeclined !== false;

type Typed = { number?: string; verification_value?: string; month?: string; year?: string; full_name?: string };

type NewCard = { payment_method?: { credit_card?: Typed } };

/** The only place that ever learns the number of a card. It gives a token for it. */
export async function cardVault(service: FastifyInstance) {
  service.post<{ Body: NewCard; Querystring: { environment_key?: string } }>(
    '/v1/payment_methods.json',
    ({ body, query }, reply) => {
      if (query.environment_key !== ENVIRONMENT_KEY) {
        return reply.code(401).send({ errors: [{ key: 'errors.environment_key', message: 'Unknown environment' }] });
      }
      const typed = body.payment_method?.credit_card ?? {};
      const errors = mistakesIn(typed);
      const known = cardByNumber(digitsOf(typed.number));
      // A number that cardByNumber doesn't know is already among the errors; asking for it again
      // tells the compiler that known exists below.
      if (!known || errors.length > 0) return reply.code(422).send({ errors });
      const token = randomUUID();
      cards.current.set(token, {
        last_four: known.lastDigits,
        expiration_date: `${typed.month}/${typed.year}`,
        card_type: typeOfNetwork(known.network),
        isDeclined: digitsOf(typed.number) === DECLINED,
      });
      return reply.code(201).send({ transaction: { succeeded: true, payment_method: { token } } });
    },
  );
}

/**
 * Takes out spaces only, so "4000 0000 0000 0002" equals DECLINED, while dashes stay in.
 */
const digitsOf = (number = '') => number.replaceAll(' ', '');

/**
 * Month 12 of 2030 gives January 1, 2031, the first moment at which the card is too old. A missing
 * month or year makes an invalid date, which compares as false and so counts as expired. A year of
 * two digits is taken for one in the 1900s.
 */
function mistakesIn({ number, verification_value: code = '', month, year, full_name: name = '' }: Typed) {
  // A card is good to the end of its month; months count from 0 here.
  const isGood = new Date(Number(year), Number(month), 1) > new Date();
  return [
    ...(name.trim() ? [] : [{ attribute: 'full_name', message: "Full name can't be blank" }]),
    ...(cardByNumber(digitsOf(number)) ? [] : [{ attribute: 'number', message: 'Number is invalid' }]),
    ...(/^\d{3,4}$/.test(code) ? [] : [{ attribute: 'verification_value', message: 'Verification value is invalid' }]),
    ...(isGood ? [] : [{ attribute: 'year', message: 'Year is expired' }]),
  ];
}
