/*
 * Answers the calls that do not depend on what is in the cart: app settings, security questions,
 * newsletter sign-up and the choice of a pickup store. The first two read the constants below, the
 * newsletter call leaves a message in the outbox, and the store call writes to the shopper's open
 * order. That order is where the cart's pickup calls later find the store.
 */
import type { FastifyInstance } from 'fastify';
import { putInOutbox } from '../outbox';
import { payPageConfiguration } from '../payment/cardProtection';
import { storeById } from '../stores/stores';
import { done, refusal } from './replies';

const DOUBLE_STAMPS = 'LIMITED TIME OFFER: Earn double stamps on this item.';

const NO_PICKUP_HERE = 'The store id provided is invalid or not eligible for BOPIS, kindly provide a valid store id.';

/**
 * The three ids in `stampMultiMsgEligibleTermIds` are also the keys of `stampMultiplierPdpMsg`, so
 * keep the two in step.
 */
const qfConfiguration = {
  initialOrderHistoryCount: 10,
  mfaEnabled: true,
  enableRopis: true,
  enableBopis: true,
  ropisItemHeldTime: '3 days',
  storePickupMsg: 'Available within 2 business hours',
  enableStampMultiplierMsg: true,
  stampMultiMsgEligibleTermIds: ['16', '18', '19'],
  stampMultiplierPdpMsg: { 16: DOUBLE_STAMPS, 18: DOUBLE_STAMPS, 19: DOUBLE_STAMPS },
  enableSweepstakes: true,
};

const secretQuestion = [
  'In what city were you born?',
  'What is the last name of your favorite author?',
  "What is your Mother's middle name?",
  "What is your Father's middle name?",
  'What is your favorite car?',
  "What is your pet's name?",
  'What is your favorite film?',
  'What is your favorite team?',
  'What was the name of your elementary school?',
  'What is your dream job?',
];

/** What the app asks for whoever uses it. */
export function addGeneralCalls(gateway: FastifyInstance) {
  // The payment page's settings are read anew for each request and spread last, so they win over a
  // constant of the same name.
  gateway.get('/ecom/global/getConfigurationDetails', () =>
    done({ qfConfiguration: { ...qfConfiguration, ...payPageConfiguration() } }),
  );

  // The one list without an envelope.
  gateway.get('/ecom/my-account/getSecretQuestions', () => ({ secretQuestion }));

  gateway.post<{ Body: { email?: string } }>('/ecom/global/signUpForQFEmails', ({ body }) => {
    putInOutbox('mail', { to: body.email, subject: 'Welcome to our newsletter' });
    return done();
  });

  gateway.post<{ Body: { storeId?: string } }>('/ecom/my-account/populateStoreDetails', ({ body, shopper }) => {
    const store = storeById(body.storeId ?? '');
    // A store that exists but refuses orders gets the same answer as an unknown id, and the order
    // keeps the store it had.
    if (!store || store.refusesOrders) return refusal('QF504', NO_PICKUP_HERE);
    shopper.order.pickup.storeId = store.id;
    // A guest's choice lives in the open order alone; a customer's also becomes their favorite
    // store.
    if (shopper.customer) shopper.customer.favoriteStoreId = store.id;
    return done();
  });
}
