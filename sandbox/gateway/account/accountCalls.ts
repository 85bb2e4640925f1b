/*
 * Puts the calls about an account into one scope behind a sign-in check. The scope's hook takes
 * the customer from the request's shopper and sets it on the request, where the handlers read it.
 * A request must therefore have its shopper before this hook runs.
 */
import type { FastifyInstance } from 'fastify';
import type { Customer } from '../../customers/customer';
import { refusal } from '../replies';
import { addAddressBookCalls } from './addressBookCalls';
import { addCardCalls } from './cardCalls';
import { addGiftCardCalls } from './giftCardCalls';
import { addMembershipCalls } from './membershipCalls';
import { addProfileCalls } from './profileCalls';
import { addSubscriptionCalls } from './subscriptionCalls';
import { addWishListCalls } from './wishListCalls';

declare module 'fastify' {
  interface FastifyRequest {
    /** Whose account a call is about. Only these calls have one. */
    customer: Customer;
  }
}

/** Every call about a customer's own account. Guests are refused. */
export function addAccountCalls(gateway: FastifyInstance) {
  gateway.register(async (account) => {
    account.decorateRequest('customer');
    account.addHook('preHandler', async (request, reply) => {
      const { customer } = request.shopper;
      // Sending the reply from the hook ends the request here, so no handler in this scope runs
      // without a customer.
      if (!customer) return reply.send(refusal('QF405', 'Please sign in to your account.'));
      request.customer = customer;
    });
    addProfileCalls(account);
    addMembershipCalls(account);
    addAddressBookCalls(account);
    addCardCalls(account);
    addWishListCalls(account);
    addSubscriptionCalls(account);
    addGiftCardCalls(account);
  });
}
