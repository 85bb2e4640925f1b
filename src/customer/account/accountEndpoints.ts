import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';

/** The commerce gateway's paths for what belongs to a customer: record, membership, saved gift cards and addresses. */
export const AccountEndpoints = {
  GET_ACCOUNT_DETAILS_ENDPOINT: '/my-account/getUserDetails',
  UPDATE_ACCOUNT_DETAILS_ENDPOINT: '/my-account/updateUserDetails',
  ADD_MEMBERSHIP_ENDPOINT: CommerceEndpoints.CLAIM_MEMBERSHIP,
  GET_MEMBERSHIP_SERVICE: '/memberships/getMSS',
  SEND_MEMBERSHIP_VERIFICATION_EMAIL: '/memberships/validateEmail',
  APPLY_REWARDS: 'cart-checkout/applyRewardCoupon',
  REMOVE_REWARDS: 'cart-checkout/removeRewardCoupon',
  ADD_GIFT_CARD: '/gift-card/addGiftCardToProfile',
  REMOVE_GIFT_CARD: '/gift-card/removeGiftCardFromProfile',
  CHECK_GIFT_CARD_BALANCE: '/gift-card/checkGiftCardBalance',
  GET_ALL_COUNTRIES: '/my-account/getAllCountries',
  GET_ALL_STATES: '/my-account/getAllStatesForCountry',
  GET_ADDRESS_DETAILS: '/my-account/v1/getAddressDetails',
  GET_VERIFY_ADDRESS: '/address-verification/verifyAddress',
  ADD_ADDRESS_TO_PROFILE: '/my-account/addAddressToProfile',
  EDIT_ADDRESS_ON_PROFILE: '/my-account/updateAddressOnProfile',
  DELETE_ADDRESS_FROM_PROFILE: '/my-account/deleteAddressFromProfile',
  SET_DEFAULT_ADDRESS: '/my-account/setDefaultAddressOnProfile',
  PAGELYN_EAN_STATUS: '/product-details/getPL',
} as const;
