/*
 * Keeps one table from route names to screens with their header options, and turns it into Screen
 * elements that a navigator can place among its children. The table is built once, when the module
 * is evaluated, so the header helpers run at that moment, while each screen component is only
 * looked up when React Navigation calls its getter. sharedScreens has to be called as a function
 * and its result spread among the children, because a navigator accepts Screen, Group and
 * fragments there but not a wrapper component. Within one navigator each name may occur once, so a
 * stack that lists these must not declare one of the same routes itself.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { ProfileScreen } from '#/account/home/ProfileScreen';
import { AccountNotifications } from '#/account/settings/AccountNotifications';
import { AccountSettingsScreen } from '#/account/settings/AccountSettingsScreen';
import { AddressBook } from '#/account/settings/AddressBook';
import { AccountEmailAddressScreen } from '#/account/settings/edit/AccountEmailAddressScreen';
import { AccountNameScreen } from '#/account/settings/edit/AccountNameScreen';
import { AccountPhoneNumberScreen } from '#/account/settings/edit/AccountPhoneNumberScreen';
import { AccountSecurityQuestionScreen } from '#/account/settings/edit/AccountSecurityQuestionScreen';
import { EditPassword } from '#/account/settings/edit/EditPassword';
import { ExplicitContentSettingScreen } from '#/account/settings/edit/ExplicitContentSettingScreen';
import { LegalAndPolicies } from '#/account/settings/LegalAndPolicies';
import { MyProfileScreen } from '#/account/settings/MyProfileScreen';
import { ChangePassword } from '#/auth/screens/ChangePassword';
import { LoginSingupTabNavigator } from '#/auth/screens/LoginTabs';
import { PasswordAssistantScreen } from '#/auth/screens/PasswordAssistant';
import { PasswordResetMessageScreen } from '#/auth/screens/PasswordResetMessage';
import { PdfScreen } from '#/cafe/documents/PdfScreen';
import { ReadListReviews } from '#/catalog/reviews/list/ReadListReviews';
import { ReadItemReview } from '#/catalog/reviews/ReadItemReview';
import { WriteReviewScreen } from '#/catalog/reviews/write/WriteReviewScreen';
import { FollowersScreen, FollowingScreen } from '#/community/members/follows/FollowsScreens';
import { QaPosts } from '#/community/members/posts/QaPosts';
import { ProfileEditAboutScreen } from '#/community/members/profile/ProfileEditAboutScreen';
import { ProfileEditGenreInterests } from '#/community/members/profile/ProfileEditGenreInterests';
import { ProfileEditNameScreen } from '#/community/members/profile/ProfileEditNameScreen';
import { ProfileEditPenNameScreen } from '#/community/members/profile/ProfileEditPenNameScreen';
import { ProfileSettingsScreen } from '#/community/members/profile/ProfileSettingsScreen';
import { RecommendedUsersScreen } from '#/community/members/RecommendedUsersScreen';
import { AnswerRecommendationScreen } from '#/community/questions/answers/AnswerRecommendationScreen';
import { AskRecommendationScreen } from '#/community/questions/asking/AskRecommendationScreen';
import { QuestionsListCategories } from '#/community/questions/feeds/QuestionsListCategories';
import { UserSessionWebview } from '#/content/UserSessionWebview';
import { AddToListScreen } from '#/library/collections/AddToListScreen';
import { CollectionsListScreen } from '#/library/collections/CollectionsListScreen';
import { Library } from '#/library/collections/Library';
import { AccountDigitalContentScreen } from '#/library/digital/AccountDigitalContentScreen';
import { AddToReadingStatusList } from '#/library/readingStatus/AddToReadingStatusList';
import { ReadingStatusList } from '#/library/readingStatus/ReadingStatusList';
import { EditWishLish } from '#/library/wishlists/edit/EditWishLish';
import { WishListsDetails } from '#/library/wishlists/list/WishListsDetails';
import { MyLists } from '#/library/wishlists/MyLists';
import { AccountGiftCardsBalance } from '#/membership/giftCards/AccountGiftCardsBalance';
import { AccountGiftCardsScreen } from '#/membership/giftCards/AccountGiftCardsScreen';
import { AccountMembershipComponent } from '#/membership/page/AccountMembershipComponent';
import { Params, type RouteName, Routes } from '#/navigation/routes';
import { AppTrackingTransparencyScreen } from '#/onboarding/AppTrackingTransparencyScreen';
import { ReadBookSelection } from '#/onboarding/tastes/ReadBookSelection';
import { OrderDetailsScreen } from '#/orders/details/OrderDetailsScreen';
import { AccountOrderHistory } from '#/orders/history/AccountOrderHistory';
import { PaymentMethodsScreen } from '#/payment/cards/PaymentMethodsScreen';
import { PdpScreen } from '#/product/page/PdpScreen';
import { ReadersListScreen } from '#/product/screens/community/ReadersListScreen';
import { RelatedQuestionsListScreen } from '#/product/screens/community/RelatedQuestionsListScreen';
import { AllFormats } from '#/product/screens/formats/AllFormats';
import { AllFormatsIndividual } from '#/product/screens/formats/AllFormatsIndividual';
import { GiftContentScreen } from '#/product/screens/GiftContentScreen';
import { PagelynDeviceSpec } from '#/product/screens/PagelynDeviceSpec';
import { ProductImagesScreen } from '#/product/screens/ProductImagesScreen';
import { AuthorDetailsScreen } from '#/product/screens/people/AuthorDetailsScreen';
import { ContributorsScreen } from '#/product/screens/people/ContributorsScreen';
import { OverviewScreen } from '#/product/screens/texts/OverviewScreen';
import { ProductDetailsScreen } from '#/product/screens/texts/ProductDetailsScreen';
import { TOCScreen } from '#/product/screens/texts/TOCScreen';
import { TracksScreen } from '#/product/screens/texts/TracksScreen';
import { Browse } from '#/search/browse/Browse';
import { AuthorSearchResults } from '#/search/results/AuthorSearchResults';
import { SearchScreen } from '#/search/tab/SearchScreen';
import { VersionInfoScreen } from '#/shell/debug/VersionInfoScreen';
import { MyQfStores } from '#/stores/details/MyQfStores';
import { SelectStore } from '#/stores/SelectStore';
import {
  answerHeader,
  askHeader,
  backHeader,
  bySignIn,
  categoryHeader,
  fromParams,
  type HeaderOptions,
  productHeader,
  productNameHeader,
  signInHeader,
} from './headers';

// Elements of this one component stand in any kind of navigator.
const { Screen } = createNativeStackNavigator();

/** Protection plans are offered in a sheet over the product's page. Nothing opens their route. */
const NothingOfItsOwn = () => null;

/**
 * One entry of the table. React Navigation calls the getter whenever it renders the screen, so it
 * must return the same component each time; a component created inside the getter would be a new
 * type on every render and the screen would lose its state. Because the getter reads the import
 * only when called, an import cycle through a screen's module does no harm while the table is
 * being built. The options given here win over the navigator's screenOptions, and what a screen
 * sets through setOptions wins over both.
 */
type SharedScreen = {
  /** Loads the screen's code, when the screen first opens. */
  screen: NonNullable<ComponentProps<typeof Screen>['getComponent']>;
  /** Without them the stack's own header and what the screen itself sets hold. */
  navigationOptions?: HeaderOptions | ((props: { route: RouteProp<ParamListBase> }) => HeaderOptions);
};

/** The screens that every tab and the onboarding offer, so that each opens where the customer is. */
export const screens: Partial<Record<RouteName, SharedScreen>> = {
  [Routes.COMMUNITY__ASK]: { screen: () => AskRecommendationScreen, navigationOptions: askHeader },
  [Routes.COMMUNITY__ANSWER]: { screen: () => AnswerRecommendationScreen, navigationOptions: answerHeader },
  [Routes.COMMUNITY__QUESTIONS_CATEGORIES]: {
    // The header is passed on without being called, so a function here would run later, with the
    // route of the screen being shown. backHeader, by contrast, is called in the table itself and
    // its result is stored.
    screen: () => QuestionsListCategories,
    navigationOptions: categoryHeader,
  },
  [Routes.COMMUNITY__RECOMMENDED_USER]: { screen: () => RecommendedUsersScreen, navigationOptions: answerHeader },
  [Routes.ONBOARDING__APP_TRACKING_TRANSPARENCY]: {
    // The value has to be exactly false for the layouts made with anyLayout to notice it. Should
    // this screen raise inside one of them, the failure page is then laid out as vertical and, if
    // the navigator can go back, shows its own "Go back" button, as there is no header to lead
    // back.
    screen: () => AppTrackingTransparencyScreen,
    navigationOptions: { headerShown: false },
  },
  [Routes.PROFILE__MAIN]: { screen: () => ProfileScreen, navigationOptions: backHeader('Home') },
  [Routes.PROFILE__MY_PROFILE]: { screen: () => MyProfileScreen, navigationOptions: backHeader('Account') },
  [Routes.ACCOUNT_SETTINGS]: { screen: () => AccountSettingsScreen, navigationOptions: backHeader('My Account') },
  [Routes.ACCOUNT_ORDER_DETAILS]: { screen: () => OrderDetailsScreen, navigationOptions: backHeader('Order History') },
  [Routes.ACCOUNT_PAYMENT_METHODS]: {
    // backHeader runs here while the table is being built, so the headers module must already be
    // evaluated, unlike the screens' modules. Its one result serves every navigator that lists the
    // shared screens, and the text does not depend on where the customer came from.
    screen: () => PaymentMethodsScreen,
    navigationOptions: backHeader('My Account'),
  },
  [Routes.ACCOUNT__GIFT_CARDS]: { screen: () => AccountGiftCardsScreen, navigationOptions: backHeader('My Account') },
  [Routes.ACCOUNT__MEMBERSHIP]: {
    // This text is written out in each entry that uses it, as is the similar "My Account", so a
    // change of wording has to be made entry by entry.
    screen: () => AccountMembershipComponent,
    navigationOptions: backHeader('Account'),
  },
  [Routes.PROFILE__SETTINGS]: { screen: () => ProfileSettingsScreen, navigationOptions: { title: 'Settings' } },
  [Routes.PROFILE__EDIT_ABOUT]: { screen: () => ProfileEditAboutScreen },
  [Routes.PROFILE__EDIT_GENRE_INTERESTS]: { screen: () => ProfileEditGenreInterests },
  [Routes.PROFILE__EDIT_NAME]: { screen: () => ProfileEditNameScreen },
  [Routes.ACCOUNT__NAME]: { screen: () => AccountNameScreen, navigationOptions: backHeader('Account Settings') },
  [Routes.ACCOUNT__GIFT_CARDS_BALANCE]: {
    // bySignIn is called once, as the table is built, and not each time the screen opens. Whatever
    // should follow a later sign-in or sign-out must therefore be worked out by the value it
    // returns, not during this call.
    screen: () => AccountGiftCardsBalance,
    navigationOptions: backHeader(bySignIn('Gift Cards')),
  },
  [Routes.ACCOUNT__EMAIL__ADDRESS]: { screen: () => AccountEmailAddressScreen },
  [Routes.ACCOUNT__PHONE__NUMBER]: {
    // The e-mail entry just above gives no options, so its Screen gets undefined and the stack's
    // header stays in force unless the screen changes it. Here the header is settled by the table.
    screen: () => AccountPhoneNumberScreen,
    navigationOptions: backHeader('Account Settings'),
  },
  [Routes.PASSWORD__RESET__MESSAGE]: { screen: () => PasswordResetMessageScreen },
  [Routes.PASSWORD__PASSWORD__CHANGE]: {
    // This is the component from the auth screens, not the EditPassword form that the next entry
    // opens. The two are separate components, so a change to one does not reach the other.
    screen: () => ChangePassword,
    navigationOptions: backHeader('Reset Password'),
  },
  [Routes.PASSWORD__PASSWORD__ASSISTANT__FORM]: {
    // PROFILE__EDIT_PASSWORD opens the same component but without header options. A change to
    // EditPassword reaches both routes, yet to a navigator they are two different screens, each
    // with its own name and params.
    screen: () => EditPassword,
    navigationOptions: backHeader('Account Settings'),
  },
  [Routes.ACCOUNT__SECURITY__QUESTION]: {
    // Nothing in an entry says whether the screen needs a signed-in customer. anyLayout decides
    // that by looking up the route's name in CUSTOMER_ROUTES, so a new screen about the customer
    // needs its route in that set as well as an entry here.
    screen: () => AccountSecurityQuestionScreen,
    navigationOptions: backHeader('Account Settings'),
  },
  [Routes.ACCOUNT__EXPLICIT__CONTENT__SETTING]: {
    screen: () => ExplicitContentSettingScreen,
    navigationOptions: backHeader('Account Settings'),
  },
  [Routes.PASSWORD__ASSISTANT]: { screen: () => PasswordAssistantScreen, navigationOptions: backHeader('Sign in') },
  [Routes.PROFILE__EDIT_PEN_NAME]: { screen: () => ProfileEditPenNameScreen },
  [Routes.PROFILE__QA_POSTS]: { screen: () => QaPosts, navigationOptions: { title: 'User Posts' } },
  [Routes.PROFILE__FOLLOWING]: { screen: () => FollowingScreen, navigationOptions: { title: 'Following' } },
  [Routes.PROFILE__FOLLOWERS]: { screen: () => FollowersScreen, navigationOptions: { title: 'Followers' } },
  [Routes.PROFILE__LEGAL]: { screen: () => LegalAndPolicies, navigationOptions: backHeader(bySignIn('My Account')) },
  [Routes.PROFILE__EDIT_PASSWORD]: { screen: () => EditPassword },
  [Routes.PROFILE__ADDRESS_BOOK]: { screen: () => AddressBook, navigationOptions: backHeader('My Account') },
  [Routes.ACCOUNT__NOTIFICATIONS]: {
    // The text goes through bySignIn here, while the address book just above passes the same "My
    // Account" directly. Keep the wrapper when editing, since the two forms are not
    // interchangeable.
    screen: () => AccountNotifications,
    navigationOptions: backHeader(bySignIn('My Account')),
  },
  [Routes.ACCOUNT__DIGITAL__CONTENT]: {
    screen: () => AccountDigitalContentScreen,
    navigationOptions: backHeader('My Account'),
  },
  [Routes.PROFILE__VERSION_INFORMATION]: {
    screen: () => VersionInfoScreen,
    navigationOptions: backHeader(bySignIn('My Account')),
  },
  [Routes.PDP__MAIN]: { screen: () => PdpScreen, navigationOptions: productHeader },
  [Routes.STORE_DETAILS]: { screen: () => MyQfStores },
  [Routes.PDP__READERS_LIST]: { screen: () => ReadersListScreen },
  [Routes.PDP__RELATED_QUESTIONS_LIST]: { screen: () => RelatedQuestionsListScreen },
  [Routes.PDP__READ_ITEM_REVIEW]: { screen: () => ReadItemReview, navigationOptions: productNameHeader },
  [Routes.PDP__OVERVIEW]: { screen: () => OverviewScreen, navigationOptions: productNameHeader },
  [Routes.PDP__GIFTCONTENT]: { screen: () => GiftContentScreen, navigationOptions: productNameHeader },
  [Routes.PDP__PRODUCT_DETAILS]: { screen: () => ProductDetailsScreen, navigationOptions: productNameHeader },
  [Routes.PDP__ALL_FORMATS]: { screen: () => AllFormats, navigationOptions: productNameHeader },
  [Routes.PDP__ALL_FORMATS_INDIVIDUAL]: {
    // The other format page takes productNameHeader; this one has a fixed text, the same for every
    // product.
    screen: () => AllFormatsIndividual,
    navigationOptions: backHeader('All Formats & Editions'),
  },
  [Routes.PDP__PROTECTION_PLAN_DETAILS]: { screen: () => NothingOfItsOwn },
  [Routes.PDP__PAGELYN_DEVICE]: {
    // The key is spelled out here instead of coming from Params, so code that opens this route has
    // to pass its title under exactly "_title", and a rename must be made on both sides.
    screen: () => PagelynDeviceSpec,
    navigationOptions: backHeader(fromParams('_title')),
  },
  [Routes.PDP__WRITE_REVIEW]: { screen: () => WriteReviewScreen, navigationOptions: productNameHeader },
  [Routes.PDP__READ_LIST_REVIEWS]: {
    // The cast only tells the compiler what to expect and checks nothing at run time. With {
    // product: { name: 'Emma' } } the callback gives "Emma"; if product is missing or null, or has
    // no name, the optional chaining yields undefined and the fallback after ?? is used instead of
    // an error being raised.
    screen: () => ReadListReviews,
    navigationOptions: backHeader(({ product }) => (product as { name?: string } | undefined)?.name ?? ''),
  },
  [Routes.PDP__PRODUCT_IMAGES]: { screen: () => ProductImagesScreen, navigationOptions: productNameHeader },
  [Routes.PDP__TRACKS]: { screen: () => TracksScreen, navigationOptions: productNameHeader },
  [Routes.PDP__CONTRIBUTORS]: { screen: () => ContributorsScreen, navigationOptions: productNameHeader },
  [Routes.PDP__TOC]: { screen: () => TOCScreen, navigationOptions: productNameHeader },
  [Routes.PDP__SELECT_STORE]: { screen: () => SelectStore, navigationOptions: productNameHeader },
  [Routes.PDP__AUTHOR_DETAILS]: { screen: () => AuthorDetailsScreen, navigationOptions: productNameHeader },
  [Routes.PDP__AUTHOR_SEARCH_RESULTS]: {
    // The key comes from the shared Params constant, so callers that use the same constant stay in
    // step if its value changes.
    screen: () => AuthorSearchResults,
    navigationOptions: backHeader(fromParams(Params.AUTHOR_NAME)),
  },
  [Routes.MY_BOOKS__COLLECTIONS_LIST]: { screen: () => CollectionsListScreen },
  [Routes.MY_BOOKS__LIST]: { screen: () => Library },
  [Routes.MY_BOOKS__ADD_TO_LIST]: { screen: () => AddToListScreen },
  [Routes.MY_BOOKS__READING_STATUS_LIST]: { screen: () => ReadingStatusList },
  [Routes.MY_BOOK__ADD_TO_READING_STATUS]: { screen: () => AddToReadingStatusList },
  [Routes.WEBVIEW__WITH_SESSION]: { screen: () => UserSessionWebview },
  [Routes.WEBVIEW__PDF]: { screen: () => PdfScreen },
  [Routes.ONBOARDING__READ_BOOKS]: { screen: () => ReadBookSelection },
  [Routes.ONBOARDING__LOGIN_SIGNUP]: { screen: () => LoginSingupTabNavigator, navigationOptions: signInHeader },
  [Routes.WISHLIST__MY_LISTS]: {
    // The test is for truthiness. With fromHomeScreen true the text is "Home", and without the
    // param it is "Account". A param that arrives as text, as those parsed from a URL do by
    // default, counts as true even when it reads "false".
    screen: () => MyLists,
    navigationOptions: backHeader(({ fromHomeScreen }) => (fromHomeScreen ? 'Home' : 'Account')),
  },
  [Routes.WISHLIST__EDIT_MY_LISTS]: { screen: () => EditWishLish, navigationOptions: backHeader('Done') },
  [Routes.WISHLIST__DETAILS]: { screen: () => WishListsDetails, navigationOptions: backHeader('My Lists') },
  [Routes.HOME__BROWSE]: {
    // Params are not typed here, so String makes sure a text comes out: "Fiction" stays as it is
    // and the number 12 becomes "12". A missing, null or empty title, and also 0, gives
    // "Categories".
    screen: () => Browse,
    navigationOptions: backHeader(({ title }) => (title ? String(title) : 'Categories')),
  },
  [Routes.SEARCH__SEARCH]: { screen: () => SearchScreen, navigationOptions: backHeader() },
  [Routes.ACCOUNT__ORDER_HISTORY]: { screen: () => AccountOrderHistory, navigationOptions: backHeader('Account') },
};

/** All of them, to be listed after a stack's own screens. */
export const sharedScreens = () =>
  Object.entries(screens).map(([name, { screen, navigationOptions }]) => (
    <Screen key={name} name={name} getComponent={screen} options={navigationOptions} />
  ));
