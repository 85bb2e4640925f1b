import { combineReducers } from '@reduxjs/toolkit';
import { apiStatusesById, apiStatusOf } from '#/core/store/requestStatus';
import { SessionModelDefaults } from '#/customer/session/sessionRecord';

declare module '#/core/store/rootState' {
  interface RootState {
    ravidedod: ReturnType<typeof ravidedodReducer>;
  }
}

/** The requests to the café ordering service and the session there. */
export const ravidedodReducer = combineReducers({
  api: combineReducers({
    addToCart: apiStatusesById('CAFE__ORDER_ADD_TO_CART'),
    addNewPaymentCard: apiStatusOf('CAFE_PAYMENT__NEW_CARD_ADD'),
    submitOrder: apiStatusOf('CAFE__ORDER_SUBMIT'),
    cartOrderSummary: apiStatusOf('CAFE__CART_ORDER_SUMMARY'),
    fetchCurrentOrders: apiStatusOf('CAFE__CURRENT_ORDERS'),
    fetchRecentOrders: apiStatusOf('CAFE__RECENT_ORDERS'),
    searchVenues: apiStatusOf('CAFE__SEARCH_VENUES'),
  }),
  session: () => SessionModelDefaults,
});
