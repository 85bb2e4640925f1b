import type { FastifyInstance } from 'fastify';
import { joinRewards, linkMembership } from '../../customers/memberships';
import { membershipRecord, userRecord } from '../../customers/records';
import { putInOutbox } from '../../outbox';
import { done, refusal } from '../replies';

export function addMembershipCalls(account: FastifyInstance) {
  account.post('/ecom/memberships/getMSS', ({ customer }) => {
    const membership = membershipRecord(customer);
    // This one code is a number.
    return membership ? done({ membership }) : refusal(600, 'No membership was found for this customer.');
  });

  account.post('/ecom/memberships/validateEmail', ({ customer }) => {
    putInOutbox('mail', {
      to: customer.email,
      subject: 'Confirm your e-mail address',
      text: 'Then your rewards are yours to spend.',
    });
    return done();
  });

  account.post<{ Body: { email: string; customerName: string } }>('/ecom/memberships/jpe', ({ body }) => {
    const text = `${body.customerName}, a premium membership pays for itself with your fourth hardcover.`;
    putInOutbox('mail', { to: body.email, subject: 'Join Premium', text });
    return done();
  });

  account.post('/ecom/memberships/memberInstantPurchase', ({ customer }) =>
    joinRewards(customer) ? done() : refusal('QF066', 'You already have a membership.'),
  );

  account.post<{ Body: { cardNumber?: string } }>('/ecom/memberships/addMembershipToProfile', ({ body, customer }) => {
    if (!linkMembership(customer, body.cardNumber ?? '')) {
      return refusal('QF065', 'We could not find a membership with this number.');
    }
    return done({ membershipDetails: userRecord(customer).membershipDetails });
  });
}
