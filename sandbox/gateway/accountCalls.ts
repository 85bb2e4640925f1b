/*
 * Answers two calls about the signed-in customer, the user record and the membership, with each
 * handler checking for a customer itself.
 */
import type { FastifyInstance } from 'fastify';
import { membershipRecord, userRecord } from '../customers/records';
import { done, refusal } from './replies';

const NOT_SIGNED_IN = refusal('QF401', 'Please sign in to your account.');

export function addAccountCalls(gateway: FastifyInstance) {
  // The customer is read from the shopper directly, so a guest gets the refusal instead of a
  // record.
  gateway.post('/ecom/my-account/getUserDetails', ({ shopper: { customer } }) =>
    customer ? done({ userDetails: userRecord(customer) }) : NOT_SIGNED_IN,
  );

  gateway.post('/ecom/memberships/getMSS', ({ shopper: { customer } }) => {
    if (!customer) return NOT_SIGNED_IN;
    const membership = membershipRecord(customer);
    // This one code is a number.
    return membership ? done({ membership }) : refusal(600, 'No membership was found for this customer.');
  });
}
