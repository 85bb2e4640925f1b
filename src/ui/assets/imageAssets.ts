import { pictureTable } from './pictureTable';

/** Illustrations of empty states and prompts, and pictures that fill a part of a screen. */
export const imageAssets = {
  library: pictureTable({
    publicCollection: require('#assets/images/library/public_collection.png'),
    listGridToggle: require('#assets/images/library/list_grid_toggle.png'),
  }),
  ...pictureTable({
    bookStack: require('#assets/images/graphics/bookStack.png'),
    bookShelf: require('#assets/images/graphics/bookShelf.png'),
    emptySearch: require('#assets/images/graphics/EmptySearch.png'),
    coupons: require('#assets/images/graphics/coupons.png'),
    cafe: require('#assets/images/graphics/cafe.png'),
    cafeSpill: require('#assets/images/graphics/cafeSpill.png'),
    books: require('#assets/images/graphics/books.png'),
    search: require('#assets/images/graphics/search.png'),
    cafeBrand: require('#assets/images/graphics/cafeBrand.png'),
    qfCard: require('#assets/images/graphics/qf.card.png'),
    noComments: require('#assets/images/graphics/noComments.png'),
    booksellerContent: require('#assets/images/graphics/bookseller-content.png'),
    emptyInfo: require('#assets/images/graphics/emptyInfo.png'),
    emptyStoreList: require('#assets/images/graphics/emptyStoreList.png'),
    emptyCard: require('#assets/images/graphics/emptyCard.png'),
    emptyEvent: require('#assets/images/graphics/emptyEvent.png'),
    emptyAddress: require('#assets/images/graphics/emptyAddress.png'),
    emptyMembership: require('#assets/images/graphics/emptyMembership.png'),
    circleCheck: require('#assets/images/graphics/Membership/Circle_Check_Green.png'),
    circleX: require('#assets/images/graphics/Membership/Circle_X.png'),
    incomplete: require('#assets/images/graphics/Membership/Incomplete.png'),
    audioBook: require('#assets/images/icons/audio_book.png'),
    sweepstakes: require('#assets/images/graphics/sweepstakes.jpg'),
    bookShelfLogin: require('#assets/images/graphics/bookShelfLogin.png'),
    alert: require('#assets/images/graphics/Alert.png'),
    xCoverLogo: require('#assets/images/graphics/xcover_logo.png'),
    forceUpgradeScreen: require('#assets/images/graphics/forceUpgradeScreen.png'),
    qfUpgradeLogo: require('#assets/images/graphics/qfUpgradeLogo.png'),
  }),
};
