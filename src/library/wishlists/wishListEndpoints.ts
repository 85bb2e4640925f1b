/** The gateway tells capital letters apart: two of its paths have one that the others lack. */
export const GET_WISH_LIST_DETAILS = '/wishList/v1/getWishListDetails';
export const CREATE_WISH_LIST = '/wishList/createWishList';
export const CHECK_IF_EAN_EXISTS_IN_WISHLISTS = '/wishlist/getWLI';
export const ADD_ITEM_TO_WISH_LIST = '/wishlist/addItemToWishlist';
export const REMOVE_ITEM_FROM_WISH_LIST = '/wishlist/removeItemFromWishlist';
export const UPDATE_WISH_LIST = '/wishlist/updateWishlist';
export const DELETE_WISH_LIST = '/wishlist/deleteWishList';
