import type { FastifyInstance } from 'fastify';
import { inDays } from '../../customers/newCustomer';
import { done } from '../replies';

/** In the gateway's way: "2025-03-07 00:00:00". */
const dayIn = (days: number) => `${inDays(days).toISOString().slice(0, 10)} 00:00:00`;

/** Audiobook subscriptions by the customer's e-mail address. */
const subscriptions: Record<string, () => object> = {
  'ebooks@example.com': () => ({
    subscriptionStatus: 'ACTIVE',
    subscriptionPurchaseDate: '2025-03-07 00:00:00',
    subscriptionType: '1 CREDIT',
    subscriptionPrice: '14.99',
    totalAvailableCredit: 2,
    renewDate: dayIn(12),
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
  account.post<{ Body: { profileId?: string } }>('/ecom/my-account/getSubscriptionDetails', ({ body, customer }) =>
    done({ subscriptionHistory: body.profileId === customer.id ? subscriptions[customer.email]?.() : undefined }),
  );
}
