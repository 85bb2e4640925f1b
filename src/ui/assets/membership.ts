import { pictureTable } from './pictureTable';

/** Membership benefits, wallet buttons and reward stamps. */
export const membership = pictureTable({
  shipping: require('#assets/images/icons/membership/shipping.png'),
  coupons: require('#assets/images/icons/membership/coupons.png'),
  bookDeal: require('#assets/images/icons/membership/book_deal.png'),
  save: require('#assets/images/icons/membership/save.png'),
  access: require('#assets/images/icons/membership/access.png'),
  pagelynDevice: require('#assets/images/icons/membership/pagelyn_device.png'),
  gift: require('#assets/images/icons/membership/gift.png'),
  appleWallet: require('#assets/images/icons/membership/appleWallet.png'),
  androidWallet: require('#assets/images/icons/membership/androidWallet.png'),
  plus: require('#assets/images/icons/membership/icon_plus.png'),
  stamp: require('#assets/images/icons/membership/stamp_3x.png'),
  error: require('#assets/images/icons/membership/error.png'),
  doubleStamps: require('#assets/images/icons/membership/twoStamps.png'),
});
