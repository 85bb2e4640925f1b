/*
 * Holds the texts and icons of the benefits in two lists, one for members and one for those who
 * could join. Both have seven entries in the same order and differ in the third alone: further
 * coupons for members, the sign-up bonus for the others. What they share is declared once, so a
 * change to it shows in both.
 */
import { membership } from '#/ui/assets/membership';

const bestsellers = {
  icon: membership.bookDeal,
  title: '40% off Hardcover Bestsellers',
  description: 'Special in-store pricing lets you pore over today’s bestsellers & build your home library—for less!',
};
const discount = {
  icon: membership.save,
  title: '10% off in Store and Online',
  description:
    'Everything you love at Q&F will ring up at 10% off the lowest price, including magazines and Café items.',
};
/**
 * The order matters: BenefitList frames the last entry, here the PAGELYN offer, and uses titles as
 * keys. An entry added at the end would take over the frame.
 */
const others = [
  {
    icon: membership.shipping,
    title: 'Free Shipping',
    description: 'Free shipping on all orders—no minimum purchase required.',
  },
  {
    icon: membership.access,
    title: 'Early Access',
    description: 'Shop at special sale prices and sign up for events—before everyone else!',
  },
  {
    icon: membership.gift,
    title: 'Special Birthday Gift',
    description:
      'Enjoy your special day with a free Tall Drink and 20% off one purchase during the month of your birthday.',
  },
  {
    icon: membership.pagelynDevice,
    title: 'Exclusive PAGELYN Offer',
    description: 'Enjoy 10% off the regular price of all PAGELYN devices and accessories online and in stores.',
  },
];

/** What members have. */
export const memberBenefits = [
  bestsellers,
  discount,
  {
    icon: membership.coupons,
    title: 'Exclusive In-Store & Online Offers',
    description: 'You’ll receive additional Member-only coupons throughout the year, valid online and in stores.',
  },
  ...others,
];

/** What somebody would have who joined now. */
export const joiningBenefits = [
  bestsellers,
  discount,
  {
    icon: membership.coupons,
    title: 'Sign-Up Bonus',
    description:
      'Your Welcome email will include $60 in savings. Plus, throughout the year, you’ll receive Member-only coupons valid online and in stores.',
  },
  ...others,
];
