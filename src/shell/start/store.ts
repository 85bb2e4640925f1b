import { combineReducers } from '@reduxjs/toolkit';
import { userReducers } from '#/account/userSlice';
import { ravidedodReducer } from '#/cafe/ravidedodSlice';
import { shopReducer } from '#/checkout/shopSlice';
import { _legacybooks } from '#/community/books/legacyBooksSlice';
import { yarnixReducer } from '#/community/client/yarnixSlice';
import { tips } from '#/community/discovery/tipsReducer';
import { bookListsReducer, communityListsReducer, userListsReducer } from '#/community/lists/communityListings';
import { myRelationsReducer } from '#/community/me/myRelations';
import { _users } from '#/community/members/usersSlice';
import { communitiesReducer } from '#/community/questions/communitiesSlice';
import { searchListsReducer } from '#/community/search/searchListings';
import { atgApiReducer } from '#/core/store/atgSlice';
import { booksReducer } from '#/core/store/booksSlice';
import { createAppStore } from '#/core/store/createAppStore';
import { formReducer } from '#/core/store/formSlice';
import { atgSessionStateReducer } from '#/customer/session/sessionRecord';
import { nodeJsReducer } from '#/library/nodeJsSlice';
import { onboardingReducer } from '#/onboarding/onboardingState';
import { accountOrders } from '#/orders/accountOrdersSlice';
import { inspectReducers } from '#/shell/debug/inspectReducers';
import { widgetsReducer } from '#/shell/modals/widgetsSlice';

/** The one store, with a slice for each feature. The debug screen lists them in this order. */
export const store = createAppStore(
  inspectReducers({
    atg: combineReducers({ api: atgApiReducer, session: atgSessionStateReducer }),
    books: booksReducer,
    _legacybooks,
    communities: communitiesReducer,
    form: formReducer,
    listings: combineReducers({
      search: searchListsReducer,
      communityLists: communityListsReducer,
      bookLists: bookListsReducer,
      users: userListsReducer,
    }),
    yarnix: yarnixReducer,
    nodeJs: nodeJsReducer,
    ravidedod: ravidedodReducer,
    user: combineReducers({ ...userReducers, community: myRelationsReducer, tips, onboarding: onboardingReducer }),
    users: _users,
    widgets: widgetsReducer,
    shop: shopReducer,
    accountOrders,
  }),
);
