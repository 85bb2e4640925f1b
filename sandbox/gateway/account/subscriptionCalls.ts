/*
 * Tells the signed-in customer about an audiobook subscription, looked up by e-mail address in a
 * fixed table. The entries are functions, so the renewal date is worked out at each call.
 */
import type { FastifyInstance } from 'fastify';
import { comingIn } from '../../catalogue/dates';
import { done } from '../replies';

/** Audiobook subscriptions by the customer's e-mail address. */
const subscriptions: Record<string, () => object> = {
  'ebooks@example.com': () => ({
    subscriptionStatus: 'ACTIVE',
    subscriptionPurchaseDate: '2025-03-07 00:00:00',
    subscriptionType: '1 CREDIT',
    subscriptionPrice: '14.99',
    totalAvailableCredit: 2,
    renewDate: `${comingIn(12)} 00:00:00`,
  }),
  'lapsed@example.com': () => ({
    subscriptionStatus: 'CANCELED',
    subscriptionPurchaseDate: '2024-11-30 00:00:00',
    subscriptionType: '1 CREDIT',
    subscriptionPrice: '14.99',
    totalAvailableCredit: 0,
  }),
};

export function addSubscriptionCalls(account: FastifyInstance) {
  // Another profile's id, or an address without an entry, gives undefined, and JSON leaves such a
  // field out.
  account.post<{ Body: { profileId?: string } }>('/ecom/my-account/getSubscriptionDetails', ({ body, customer }) =>
    done({ subscriptionHistory: body.profileId === customer.id ? subscriptions[customer.email]?.() : undefined }),
  );
}
