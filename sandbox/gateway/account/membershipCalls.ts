/*
 * Shows the customer's membership, starts or links one, and sends mails about memberships. The
 * helpers that join or link tell by their result whether it worked, and the handlers turn that
 * into a reply. Mails go to the outbox.
 */
import type { FastifyInstance } from 'fastify';
import { joinRewards, linkEmployee, linkMembership } from '../../customers/memberships';
import { membershipRecord, userRecord } from '../../customers/records';
import { putInOutbox } from '../../outbox';
import { done, refusal } from '../replies';

type LinkedCard = { programType?: 'QFMembership' | 'Employee' | ''; cardNumber?: string };

export function addMembershipCalls(account: FastifyInstance) {
  account.post('/ecom/memberships/getMSS', ({ customer }) => {
    const membership = membershipRecord(customer);
    // This one code is a number.
    return membership ? done({ membership }) : refusal(600, 'No membership was found for this customer.');
  });

  account.post('/ecom/memberships/validateEmail', ({ customer }) => {
    // The mail goes out even to a customer without a membership; only the flag below depends on
    // having one.
    putInOutbox('mail', {
      to: customer.email,
      subject: 'Confirm your e-mail address',
      text: 'Then your rewards are yours to spend.',
    });
    // Our customers read their mails at once.
    if (customer.membership) customer.membership.isEmailVerified = true;
    return done();
  });

  // Name and address come from the body, not from the signed-in customer.
  account.post<{ Body: { email: string; customerName: string } }>('/ecom/memberships/jpe', ({ body }) => {
    const text = `${body.customerName}, a premium membership pays for itself with your fourth hardcover.`;
    putInOutbox('mail', { to: body.email, subject: 'Join Premium', text });
    return done();
  });

  account.post('/ecom/memberships/memberInstantPurchase', ({ customer }) =>
    joinRewards(customer) ? done() : refusal('QF066', 'You already have a membership.'),
  );

  account.post<{ Body: LinkedCard }>('/ecom/memberships/addMembershipToProfile', ({ body, customer }) => {
    const { programType, cardNumber = '' } = body;
    // Catches a missing type as well as the empty one that LinkedCard allows.
    if (!programType) return refusal('QF064', 'Program Type field cannot be left blank');
    // "Employee" picks linkEmployee and any other type linkMembership; the chosen function is then
    // called with the same arguments.
    const isLinked = (programType === 'Employee' ? linkEmployee : linkMembership)(customer, cardNumber);
    if (!isLinked) return refusal('QF065', 'We could not find a membership with this number.');
    // The record is built after linking, so it already shows the new membership.
    return done({ membershipDetails: userRecord(customer).membershipDetails });
  });
}
