/*
 * Checks the texts that detailsOf makes of a subscription record, from a full one to an empty one.
 */
import { detailsOf, type SubscriptionHistory } from './subscription';

/**
 * What an empty record turns into: credits fall back to 0, the other fields to a word.
 */
const nothing = {
  subscriptionStatus: 'Unavailable',
  subscriptionPurchaseDate: 'Unavailable',
  subscriptionType: 'Unavailable',
  subscriptionPrice: 'Unavailable',
  totalAvailableCredit: '0',
  renewDate: 'Unavailable',
};

// Expectations name only the fields that differ from the fallbacks. The row "what says nothing"
// has values that are present but useless, such as a price of 0 or a date that can't be read.
test.each<[string, SubscriptionHistory, Partial<typeof nothing>]>([
  [
    'a running one',
    {
      subscriptionStatus: 'ACTIVE',
      subscriptionPurchaseDate: '2025-03-07 00:00:00',
      subscriptionType: '1 CREDIT',
      subscriptionPrice: '14.99',
      totalAvailableCredit: 2,
      renewDate: '2025-04-07 00:00:00',
    },
    {
      subscriptionStatus: 'Active',
      subscriptionPurchaseDate: 'March 7, 2025',
      subscriptionType: '1 Credit/month',
      subscriptionPrice: '$14.99 + tax',
      totalAvailableCredit: '2',
      renewDate: '04/7/2025*',
    },
  ],
  ['an empty record', {}, {}],
  [
    'what says nothing',
    { subscriptionStatus: '', subscriptionPrice: '0', subscriptionPurchaseDate: 'soon', renewDate: '' },
    {},
  ],
  ['a plan of one word', { subscriptionType: 'Unlimited' }, { subscriptionType: 'Unlimited/month' }],
  ['a plan of many words', { subscriptionType: '2 CREDITS A MONTH' }, { subscriptionType: '2 Credits/month' }],
])('a subscription reads as its customer expects: %s', (_, history, expected) => {
  // Laying the expectation over the fallbacks checks all six fields in each row, so {} means that
  // every one fell back.
  expect(detailsOf(history)).toEqual({ ...nothing, ...expected });
});
