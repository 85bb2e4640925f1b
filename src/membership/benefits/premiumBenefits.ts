/*
 * Holds the rows that `Benefits` draws under the one for stamps, in this order. Each entry is
 * spread into `BenefitRow`, so its fields must be props of that component. The title also serves
 * as the React key and as the source of the test ids, so no two may be alike.
 */
import { deployment } from '#/core/config/config';
import { icons } from '#/ui/assets/icons';

/**
 * Read once, when the module loads; the two titles with the site's name keep it from then on.
 */
const { siteName } = deployment;

/** What premium members get beyond their stamps. */
export const premiumBenefits = [
  { icon: icons.storeDiscount, title: `10% off almost everything on ${siteName} and in Quillfield stores` },
  { icon: icons.sorrelbyIcon, title: '10% off almost everything in Sorrelby stores' },
  { icon: icons.freeShipping, title: `FREE shipping on ${siteName} with no minimum purchase` },
  { icon: icons.tote, title: 'A tote every Premium Membership year', description: '(up to $19.99 Value)' },
  { icon: icons.pagelyn, title: '10% off the regular price of all PAGELYN devices and accessories' },
  { icon: icons.beverage, title: 'Free upgrade to next size beverage' },
  { icon: icons.cafeTreat, title: "Free Q&F café treat and Sorrelby craft for your child's birthday" },
  { icon: icons.giftBox, title: 'Special offer for your birthday' },
  { icon: icons.pen, title: 'Exclusive early access to special editions and events' },
  { icon: icons.exclusiveDeals, title: 'Exclusive deals & offers' },
];
