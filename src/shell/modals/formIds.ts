/**
 * The forms under which features leave messages. An error modal shows what stands under its form when it is raised, so
 * the message is stored first.
 */

/** In the store's `form` slice; all others are in the form context. */
export const CAFE_ERROR_MODAL = 'cafe_error_modal';
/** Fields "title" and "body". */
export const CART_ERROR_MODAL = 'cart_error_modal';
/** Field "body". */
export const ACCOUNT_ERROR_MODAL = 'account_error_modal';

/** The form and, in it, the field of the message. */
export const PDP_ERROR_MODAL = 'pdp_error_modal';
/** Field of the same form: the words of the message that are to be bold. */
export const PDP_ERROR_BOLD_MODAL = 'pdp_error_modal_bold';
/** Field of the same form: "true" for an error about what the cart may hold. */
export const PDP_ERROR_ISELIGIBLE_MODAL = 'pdp_error_modal_isEligibleError';

/** Field "newListName": the name of the new wishlist is taken. */
export const CREATED_LIST_EXISTS = 'created_list_exists';
/** Promotion code, membership and tax exemption in the cart. */
export const DISCOUNTS_FORM = 'CartDiscountForm';
export const REVIEW_FORM = 'AddReviewForm';
