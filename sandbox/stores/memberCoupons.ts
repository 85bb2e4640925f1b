import { inDays } from '../catalogue/dates';

const offers = [
  '20% off one item',
  '15% off any hardcover',
  'A free cookie with any large drink in the café',
  '$5 off a purchase of $30',
  'Buy one paperback, get one half off',
  '25% off toys and games',
  '10% off your next order',
  '30% off one vinyl record',
  'Free gift wrap',
  '$10 off any PAGELYN',
  'A free tote bag with two books',
  '20% off calendars',
  '15% off one audiobook',
];

/** They end in so many days, over and over. */
const ends = [0, 1, 3, 30, -10];

/** A member's coupons as the store gateway tells of them. Between them they cover each way to be valid, and none. */
export const memberCoupons = () =>
  offers.map((promoDesc, index) => ({
    promoId: String(7001 + index),
    promoDesc,
    couponCode: `QF${7001 + index}MEMBER`,
    couponStartDate: inDays(-20).toISOString(),
    couponEndDate: inDays(ends[index % ends.length] ?? 0).toISOString(),
    storeAvailableInd: index % 2 === 0 ? 'Y' : null,
    webEnabledInd: index % 4 < 2 ? 'Y' : 'N',
  }));
