import { config, deployment } from '#/core/config/config';

/** Message texts and content pages that several features share. */
export const Constant = {
  CafeDefaultTitleError: 'Something went wrong with Cafe',
  CafeDefaultMessageError: 'Something went wrong. Please try again.',
  CafeOutOfStockTitleError: 'Item Out of Stock',
  CafeClosedStoreTitleError: 'Sorry! We’ll back soon',
  CafeMembershipOverLimitTitleError: 'Sorry! We’re Unable to Link your Membership Number',
  CafeLinkMembershipTitleError: 'Sorry! We’re Unable to Link your Membership Number',
  RedeemGiftCardError: 'Please enter a valid Gift Card/PIN number.',
  CafeClosedStoreDescriptionError: 'The store is not accepting orders at this time.',
  CafeOutOfStockSingular: 'is',
  CafeOutOfStockPlural: 'are',
  CafeOutOfStockMessage: 'is out of stock',
  CafeOutOfStockSorry: 'Sorry!',
  CafeOutOfStockNotAvailabe:
    'no longer available. Please swipe left on the item to remove and continue with your order.',
  PasswordDifferentThanOther: 'Your password must be different than all your previous passwords.',
  PasswordDonotMatch: 'Passwords do not match',
  PasswordCannotBeUserName: 'Your password cannot be your username',
  PasswordAtleastOneNumber: 'Your password must contain at least one number.',
  PasswordAtleastOneCapitalLetter: 'Your password must contain at least one capital letter.',
  PasswordMustBetweenCharacters: 'Your password must be between 8-15 characters.',
  CurrentPasswordRequiredErrorMessage: 'Please enter the current password.',
  ConfirmPasswordRequiredErrorMessage: 'Confirm New Password field cannot be left blank',
  PasswordRequiredErrorMessage: 'New Password field cannot be left blank',
  NewPasswordErrorMessage: 'Please enter the new password.',
  CantShipToCountryMessage:
    'We are sorry! We are currently unable to send certain items to PO Boxes, APO/FPO, outside the contiguous United States or other restricted addresses. Please update your shipping address.',
  linkFreeShipping: `${deployment.contentHostUrl}/content/ccr/h/modal/html/2017/1/free-shipping.use.html`,
  linkFreeShippingClickHere: `${config.api.atgGateway.webBaseUrl}/membership/`,
  ropisTermsAndConditions: `${deployment.contentHostUrl}/content/ccr/h/help/terms-of-use-2023-jan-01.use.html`,
} as const;

/** For a failure that nobody has explained. */
export const TRY_AGAIN_LATER = 'Something went wrong, please try again later.';
