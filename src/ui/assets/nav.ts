import { pictureTable } from './pictureTable';

/** The top bar, the bottom tabs and the barcode button of the search field. */
export const nav = {
  ...pictureTable({
    scanbar: require('#assets/images/icons/barcode_scanner.png'),
  }),
  tabs: pictureTable({
    community: require('#assets/images/nav/tabs/community.png'),
    home: require('#assets/images/nav/tabs/home.png'),
    books: require('#assets/images/nav/tabs/books.png'),
    store: require('#assets/images/nav/tabs/store.png'),
    cafe: require('#assets/images/nav/tabs/cafe.png'),
    cart: require('#assets/images/nav/tabs/cart.png'),
    search: require('#assets/images/nav/tabs/search.png'),
    activeHome: require('#assets/images/nav/tabs/active-home.png'),
    activeCommunity: require('#assets/images/nav/tabs/active-community.png'),
    activeStore: require('#assets/images/nav/tabs/active-store.png'),
    activeBooks: require('#assets/images/nav/tabs/active-books.png'),
    activeCafe: require('#assets/images/nav/tabs/active-cafe.png'),
    activeCart: require('#assets/images/nav/tabs/active-cart.png'),
    activeSearch: require('#assets/images/nav/tabs/active-search.png'),
    tabCafe: require('#assets/images/nav/tabs/tab-cafe.png'),
    tabActiveCafe: require('#assets/images/nav/tabs/tab-active-cafe.png'),
    tabCart: require('#assets/images/nav/tabs/tab-cart.png'),
    tabActiveCart: require('#assets/images/nav/tabs/tab-active-cart.png'),
    moveCart: require('#assets/images/nav/tabs/move_cart.png'),
  }),
  topBar: pictureTable({
    back: require('#assets/images/nav/top_bar/back.png'),
    loupe: require('#assets/images/nav/top_bar/loupe.png'),
    user: require('#assets/images/nav/top_bar/user.png'),
    dots: require('#assets/images/nav/top_bar/dots.png'),
    settings: require('#assets/images/nav/top_bar/settings.png'),
    share: require('#assets/images/nav/top_bar/share.png'),
  }),
};
