/*
 * Drives the real navigators and the navigation service, with empty components in place of the
 * actual pages, and checks where the customer stands after a chain of moves. `start` renders the
 * root stack, `after` carries out the moves one by one on a fake clock and gives the name of the
 * current route; where the name isn't enough, tests read the parameters from the container.
 * Container, recorded actions and the fault are shared by all tests, so `beforeEach` clears the
 * last two and sets the timers up anew.
 */
import 'react-native-gesture-handler/jestSetup';
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { coordinateFromUrl } from '#/catalog/coordinateFromUrl';
import { WebRoutes } from '#/core/links/webRoutes';
import type { Action, ActionFunction } from '#/core/store/actions';
import { openBackDoor, type StoreBackDoor } from '#/core/store/backDoor';
import { keepLinkedPage } from '#/navigation/linkedPage';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { CART_ROUTES, type Destination, HOME_AREA, type RouteName, Routes } from '#/navigation/routes';
import * as service from '#/navigation/service';
import { stepsBack } from '#/navigation/stepsBack';
import { crashReporter } from '#/platform/crashReporter';
import { engagement } from '#/platform/engagement';
import { fetchSearchResults } from '#/search/searchDetails';
import { useApp } from '#/shell/start/AppContext';
import { RootStack } from './RootStack';
import { screens } from './sharedScreens';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The empty page reads this while it renders, so a page rendered after it
 * has been set raises.
 */
let mockFault: Error | undefined;

// The frame is real, the screens in it stay empty.
jest.mock('../../../node_modules/@react-navigation/core/lib/module/SceneView.js', () => {
  // The factory can't use the imports of the module, so it fetches the real parts itself.
  const { SceneView } = jest.requireActual('../../../node_modules/@react-navigation/core/lib/module/SceneView.js');
  const { HOME_AREA, Routes } = jest.requireActual<typeof import('#/navigation/routes')>('#/navigation/routes');
  const { ROOT, ONBOARDING, HOME_TAB, MY_QF_TAB, CART_TAB, SEARCH_TAB } = Routes;
  // These routes hold navigators and keep their real components, as without them there would be no
  // routes inside to open.
  const frame: string[] = [ROOT, HOME_AREA, ONBOARDING, HOME_TAB, MY_QF_TAB, CART_TAB, SEARCH_TAB];
  const Empty = () => {
    if (mockFault) throw mockFault;
    return null;
  };
  // Passes everything on as it came and swaps only the component of the page. It is the same
  // `Empty` at each render, so the page isn't mounted anew.
  return {
    SceneView: (props: ComponentProps<typeof SceneView>) => (
      <SceneView
        {...props}
        screen={frame.includes(props.route.name) ? props.screen : { ...props.screen, getComponent: () => Empty }}
      />
    ),
  };
});
// Without a factory the exports become bare mocks; the tests that search give `fetchSearchResults`
// its answer first.
jest.mock('#/search/searchDetails');

const { navigate, push, popToTop, goBack, reset } = service;
const container = createNavigationContainerRef<ParamListBase>();
// Handed over once for all tests. The ref gets a container only when `start` renders one.
service.setTopLevelNavigator(container);

let actions: Action[] = [];
/**
 * Thunks are run with this same function, so the actions they dispatch are recorded as well. They
 * get a `getState` that gives nothing.
 */
const dispatch = (action: Action | ActionFunction<unknown>) => {
  if (typeof action === 'function') return action(dispatch as never, jest.fn(), undefined);
  actions.push(action);
};
// Puts the recorder where code outside React finds the store, so no real store is needed.
openBackDoor({ getState: jest.fn(), dispatch: dispatch as StoreBackDoor['dispatch'] });

function start(stackName: string) {
  // Comes before the render, since `AppNavigation` picks its first screen when it mounts. Any name
  // other than the home area's starts with the onboarding.
  useApp.setState({ appLaunchResult: { stackName, routeName: Routes.HOME__MAIN } });
  render(
    <NavigationContainer ref={container} onStateChange={service.onNavigationStateChange}>
      <RootStack />
    </NavigationContainer>,
  );
}

/** Where the customer stands once each of the moves has been carried out. */
function after(...moves: (() => void)[]) {
  for (const move of moves) {
    // The move and the time after it share one `act`. Timers still waiting are run in a second
    // one, once the first has rendered, so that timers set by the rendering get their turn too.
    act(() => {
      move();
      jest.advanceTimersByTime(25);
    });
    // Runs only what is waiting now and not what those timers set in turn, so a repeating timer
    // can't keep the loop going for ever.
    act(() => jest.runOnlyPendingTimers());
  }
  // Called without moves, `after` just tells where the customer is.
  return service.getCurrentRoute();
}

/**
 * Gives a function, so the label is looked up when the move's turn comes and not when the list of
 * moves is written.
 */
const pressTab = (label: string) => () => fireEvent.press(screen.getByText(label));

beforeEach(() => {
  jest.useFakeTimers();
  actions = [];
  // A test that fails halfway may leave the fault set, and the pages of the next one would raise.
  mockFault = undefined;
});

/** The screens stay empty, and so do without their parameters. */
const openBare = (route: RouteName) => service.openDestination({ route } as Destination);

/**
 * Added by hand to the names in `screens`. A new page that isn't in that table has to be put here,
 * or the tests below pass it by.
 */
const ownScreens: RouteName[] = [
  Routes.HOME__CATEGORIES,
  Routes.HOME__STORE_DETAILS,
  Routes.JOIN_QF_REWARDS,
  Routes.MY_QF__SEARCH_STORE,
  Routes.MY_QF__STORE_DETAILS,
  Routes.MY_QF__EVENTS,
  Routes.MY_QF__EVENT_DETAILS,
  Routes.MY_QF__COUPONS,
  Routes.MY_QF__MEMBERSHIP,
  Routes.SEARCH__MAIN,
  Routes.CART__MAIN,
  Routes.SEARCH__BARCODE_SCAN,
  Routes.ONBOARDING__WELCOME,
  Routes.ONBOARDING__CHOOSE_CATEGORY,
];

test('every screen opens by its name from the home screen', () => {
  start(HOME_AREA);
  // A guest who asks for a protected route stays where they are and is asked to sign in, so those
  // routes can't be reached here.
  const names = [...ownScreens, ...(Object.keys(screens) as RouteName[])].filter(
    (name) => !service.isAuthProtectedRoute(name),
  );
  // Each page starts from a fresh home area, so none profits from what the one before has opened.
  // Comparing the whole list at the end shows all the names that led elsewhere at once.
  const opened = names.map((name) =>
    after(
      () => reset(0, [{ name: HOME_AREA }]),
      () => openBare(name),
    ),
  );
  expect(opened).toEqual(names);
});

test('a screen that raises is replaced alone, told to the crash reporter, and can be tried again', () => {
  // React logs the errors that a boundary catches; here they are expected.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  start(HOME_AREA);
  for (const name of [...ownScreens, Routes.PDP__MAIN]) {
    if (service.isAuthProtectedRoute(name)) continue;
    // The reset comes while there is no fault, so that Home renders and only what is rendered
    // afterwards raises.
    after(() => reset(0, [{ name: HOME_AREA }]));
    mockFault = new Error('No name');
    after(() => openBare(name));
    // The newest record must carry the name of this very route, which shows that the fault was
    // caught at the page and not further out.
    expect(crashReporter.records.at(-1)).toMatchObject({ message: 'No name', attributes: { name } });

    // Lifted before the buttons are pressed, as a retry with the fault still set would raise
    // again.
    mockFault = undefined;
    // There can be more than one button, since whatever page renders while the fault is set shows
    // its own.
    for (const button of screen.getAllByText('Try again')) fireEvent.press(button);
    act(() => jest.runOnlyPendingTimers());
    expect(screen.queryByText("This page can't be shown.")).toBeNull();
  }
});

test('a screen without a header leads back all the same when it raises', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  start(HOME_AREA);
  // Set after `start`, so that Home has been rendered before and there is a page to go back to.
  mockFault = new Error('No name');
  after(() => openBare(Routes.JOIN_QF_REWARDS));
  expect(after(() => fireEvent.press(screen.getByText('Go back')))).toBe(Routes.HOME__MAIN);
});

test('the screens of the cart open from the cart, and from elsewhere the cart itself does', () => {
  start(HOME_AREA);
  const names = [...CART_ROUTES] as RouteName[];
  const opened = names.map((name) =>
    after(
      () => navigate(Routes.CART__MAIN),
      () => openBare(name),
    ),
  );
  expect(opened).toEqual(names);
  // The same kind of route asked for from Home ends on the first screen of the cart.
  expect(after(pressTab('Home'), () => navigate(Routes.CART__GIFT_OPTIONS))).toBe(Routes.CART__MAIN);
});

test('products pile up in the current tab, and the way back leads through them', () => {
  start(HOME_AREA);
  after(
    () => navigate(Routes.MY_QF__EVENTS, { store_id: '2676' }),
    () => navigate(Routes.PDP__MAIN, { ean: '1' }),
    () => navigate(Routes.PDP__MAIN, { ean: '2' }),
    goBack,
  );
  // Two products with different numbers are two pages: one step back from '2' shows '1', and the
  // next one the events they were opened from.
  expect(container.getCurrentRoute()).toMatchObject({ name: Routes.PDP__MAIN, params: { ean: '1' } });
  expect(after(goBack)).toBe(Routes.MY_QF__EVENTS);
});

test('a tab comes back as it was left, but for the cart', () => {
  start(HOME_AREA);
  const openProduct = () => navigate(Routes.PDP__MAIN, { ean: '1' });
  // Leaves a product open in both tabs. Stores then comes back with its product, while the press
  // on Cart pops that stack from index 1 to its first screen.
  after(pressTab('Stores'), openProduct, pressTab('Cart'), openProduct);
  expect(after(pressTab('Home'), pressTab('Stores'))).toBe(Routes.PDP__MAIN);
  expect(after(pressTab('Cart'))).toBe(Routes.CART__MAIN);
});

// Each row names the upper page first and then the one it is opened over.
test.each<[string, RouteName, RouteName]>([
  ['the reviews of a book', Routes.PDP__READ_LIST_REVIEWS, Routes.CART__PDP_MAIN],
  ['the terms, at the checkout', Routes.WEBVIEW__WITH_SESSION, Routes.CART__CHECKOUT],
  ['the sign-up, after an order', Routes.ONBOARDING__LOGIN_SIGNUP, Routes.CART__ORDERS],
  ['the scanner', Routes.SEARCH__BARCODE_SCAN, Routes.CART__PDP_MAIN],
])("in the cart's tab, Back from %s leads back", (_, above, below) => {
  start(HOME_AREA);
  const open = (route: RouteName) => () => openBare(route);
  expect(after(pressTab('Cart'), open(below), open(above))).toBe(above);
  expect(after(goBack)).toBe(below);
});

test('the Back button of a browser knows how far the way back is', () => {
  start(HOME_AREA);
  const countSteps = () => stepsBack(container.getRootState());
  expect(countSteps()).toBe(0);
  const openProduct = () => navigate(Routes.PDP__MAIN, { ean: '1' });
  after(openProduct, pressTab('Stores'), openProduct, () => navigate(Routes.SEARCH__BARCODE_SCAN));
  // The count is taken once and has to fall by one with each step. Were it too high, `canGoBack`
  // would fail inside the loop; were it too low, there would still be a way back after it.
  for (let steps = countSteps(); steps > 0; steps--) {
    expect(countSteps()).toBe(steps);
    expect(container.canGoBack()).toBe(true);
    after(goBack);
  }
  expect(container.canGoBack()).toBe(false);
  expect(service.getCurrentRoute()).toBe(Routes.HOME__MAIN);
});

const webPage = (page: string): Destination => ({ route: Routes.WEBVIEW__WITH_SESSION, params: { web_route: page } });
/**
 * Like its neighbours, makes a new object at each call, so two equal destinations are equal in
 * content only.
 */
const search = (words: string): Destination => ({ route: Routes.SEARCH__SEARCH, params: { searchQuery: words } });
const store = (id: string): Destination => ({ route: Routes.STORE_DETAILS, params: { store_id: id } });
const event = (id: string): Destination => ({ route: Routes.MY_QF__EVENT_DETAILS, params: { event_id: id } });
const signIn: Destination = { route: Routes.ONBOARDING__LOGIN_SIGNUP, params: {} };

test.each([
  ['a web page', webPage('/terms'), webPage('/privacy')],
  ['the same web page', webPage('/terms'), webPage('/terms')],
  ['a search', search('emma'), search('dune')],
  ['a store', store('1'), store('2')],
  ['an event', event('1'), event('2')],
  ['a sign-in', signIn, signIn],
])('%s opens over another one, and nothing between them is lost', (_, former, latter) => {
  start(HOME_AREA);
  const open = (destination: Destination) => () => service.openDestination(destination);
  // Leaves three pages in a row: former, product, latter. If the latter took over the open page of
  // the same name, the product would be gone or the former would show the wrong parameters, and
  // the two steps back look for just that.
  after(pressTab('Stores'), open(former), () => navigate(Routes.PDP__MAIN, { ean: '1' }), open(latter));
  expect(container.getCurrentRoute()).toMatchObject({ name: latter.route, params: latter.params });
  expect(after(goBack)).toBe(Routes.PDP__MAIN);
  after(goBack);
  expect(container.getCurrentRoute()).toMatchObject({ name: former.route, params: former.params });
});

test('what only another tab offers opens on top of what is open there', () => {
  start(HOME_AREA);
  const open = (id: string) => () => service.openDestination(event(id));
  // The event opens in the Stores tab although Home is in front. The second one must lie over the
  // first and not replace it.
  after(open('1'), pressTab('Home'), open('2'));
  expect(container.getCurrentRoute()).toMatchObject({ params: { event_id: '2' } });
  after(goBack);
  expect(container.getCurrentRoute()).toMatchObject({ params: { event_id: '1' } });
});

test('Back from one of the tabs for members leads to where it was opened, not to the tab beside it', () => {
  start(HOME_AREA);
  expect(after(pressTab('Stores'), () => navigate(Routes.MY_QF__MEMBERSHIP))).toBe(Routes.MY_QF__MEMBERSHIP);
  // The store search is the first screen of the Stores tab, from where the membership was opened.
  expect(after(goBack)).toBe(Routes.MY_QF__SEARCH_STORE);
});

test('the customer goes back to checkout as they left it', () => {
  start(HOME_AREA);
  after(
    pressTab('Cart'),
    () => navigate(Routes.CART__CHECKOUT, { orderId: '1' }),
    () => navigate(Routes.PDP__MAIN, { ean: '1' }),
    () => navigate(Routes.CART__CHECKOUT),
  );
  // The second call has no parameters, so the order number can only come from the page that was
  // already open. The step back then leads to the cart and not to the product, which shows that
  // checkout wasn't opened a second time.
  expect(container.getCurrentRoute()).toMatchObject({ name: Routes.CART__CHECKOUT, params: { orderId: '1' } });
  expect(after(goBack)).toBe(Routes.CART__MAIN);
});

test('whoever edits the cart at checkout finds checkout beneath it', () => {
  start(HOME_AREA);
  after(pressTab('Cart'), () => navigate(Routes.CART__CHECKOUT));
  // `push` puts a second cart page on top, where `navigate` would be free to return to the one
  // beneath checkout.
  expect(after(() => push(Routes.CART__MAIN))).toBe(Routes.CART__MAIN);
  expect(after(goBack)).toBe(Routes.CART__CHECKOUT);
});

test('whoever has signed in finds no sign-in on the way back', () => {
  start(HOME_AREA);
  const openSignIn = () => service.openDestination(signIn);
  const openProduct = () => navigate(Routes.PDP__MAIN, { ean: '1' });
  // Home now holds sign-in and product; Search holds sign-in, product, sign-in. Closing has to
  // remove all three sign-ins, the covered ones and the one in the other tab too, so one step back
  // from each product is the first screen of its tab.
  after(openSignIn, openProduct, pressTab('Search'), openSignIn, openProduct, openSignIn);
  expect(after(service.closeSignIn)).toBe(Routes.PDP__MAIN);
  expect(after(goBack)).toBe(Routes.SEARCH__MAIN);
  expect(after(pressTab('Home'))).toBe(Routes.PDP__MAIN);
  expect(after(goBack)).toBe(Routes.HOME__MAIN);
});

test('whoever signs in over the page of a link stands in the app, with the page over Home', () => {
  start('');
  // Starts on the onboarding, with the products '1' and '2' and then the sign-in above it. After
  // closing, '2' is in front, two steps back lead over '1' to Home, and nothing is beneath that:
  // the onboarding is gone.
  after(openProduct('1'), openProduct('2'), () => service.openDestination(signIn));
  after(service.closeSignIn);
  expect(container.getCurrentRoute()).toMatchObject({ params: { ean: '2' } });
  expect(service.isInApp()).toBe(true);
  expect(after(goBack, goBack)).toBe(Routes.HOME__MAIN);
  expect(container.canGoBack()).toBe(false);
});

test('whoever opens a tab from the page of a link comes back to that page', async () => {
  start('');
  after(openProduct('1'), () => navigate(Routes.CART__MAIN));
  // Lets waiting promises settle, which running the timers in `after` doesn't do.
  await act(async () => {});
  expect(after()).toBe(Routes.CART__MAIN);
  expect(after(goBack)).toBe(Routes.PDP__MAIN);
  expect(after(goBack)).toBe(Routes.HOME__MAIN);
});

test('what a link has asked for comes along until the customer has it', () => {
  // Keeps the page until the returned function is called, independently of what is open.
  const forget = keepLinkedPage({ route: Routes.PDP__MAIN, params: { ean: '1' } });
  start(HOME_AREA);
  after(openProduct('1'));
  expect(after(() => service.welcomeAnew({ name: Routes.ONBOARDING__LOGIN_SIGNUP }))).toBe(
    Routes.ONBOARDING__LOGIN_SIGNUP,
  );
  // The welcome is rebuilt with the kept page between it and the sign-in, so Back passes through
  // the product first.
  expect(after(goBack)).toBe(Routes.PDP__MAIN);
  expect(after(goBack)).toBe(Routes.ONBOARDING__WELCOME);
  expect(after(service.enterApp)).toBe(Routes.PDP__MAIN);
  // The same two calls as before now lead to the bare welcome and to Home.
  forget();
  expect(after(() => service.welcomeAnew())).toBe(Routes.ONBOARDING__WELCOME);
  expect(after(service.enterApp)).toBe(Routes.HOME__MAIN);
});

test('a customer who signs in on the way to checkout gets there', () => {
  start(HOME_AREA);
  const checkout = after(
    () => navigate(Routes.CART__MAIN),
    () => navigate(Routes.ONBOARDING__LOGIN_SIGNUP),
    () => {
      // Both calls come in one move with no time between them, as in `leaveSignIn`. The pop must
      // not undo the navigation that follows it.
      popToTop();
      navigate(Routes.CART__CHECKOUT);
    },
  );
  expect(checkout).toBe(Routes.CART__CHECKOUT);
});

test('what opens comes out from under the scanner', () => {
  start(HOME_AREA);
  const scan = () => navigate(Routes.SEARCH__BARCODE_SCAN);
  // The scanner lies over the whole app, so a page opened in a tab would stay hidden unless the
  // scanner goes. `navigate`, `push` and `reset` are each tried from there.
  expect(after(scan, () => navigate(Routes.PDP__MAIN, { ean: '1' }))).toBe(Routes.PDP__MAIN);
  expect(after(scan, () => push(Routes.CART__MAIN))).toBe(Routes.CART__MAIN);
  expect(after(scan, () => reset(0, [{ name: Routes.ONBOARDING }]))).toBe(Routes.ONBOARDING__WELCOME);
  expect(container.canGoBack()).toBe(false);
});

test('pages that are asked for at the same moment open in their order, and the same one twice opens once', () => {
  start(HOME_AREA);
  // No time passes between the three calls. The repeated one is dropped and the product lies on
  // the categories, so two steps back are enough to reach Home.
  const moves = () => {
    navigate(Routes.HOME__CATEGORIES);
    navigate(Routes.HOME__CATEGORIES);
    navigate(Routes.PDP__MAIN, { ean: '1' });
  };
  expect(after(moves)).toBe(Routes.PDP__MAIN);
  expect(after(goBack)).toBe(Routes.HOME__CATEGORIES);
  expect(after(goBack)).toBe(Routes.HOME__MAIN);
});

test('a product that lists itself opens no second time, wherever it has been found', () => {
  start(HOME_AREA);
  const open = (ean: string) => () => navigate(Routes.PDP__MAIN, { ean, source_page: 'Recently Viewed' });
  // The second call for '1' differs from the first in `source_page` and still opens nothing, so it
  // is the product's number that counts. What remains is Home, '1', '2'.
  after(() => navigate(Routes.PDP__MAIN, { ean: '1' }), open('1'), open('2'), open('2'));
  expect(container.getCurrentRoute()).toMatchObject({ params: { ean: '2' } });
  after(goBack);
  expect(container.getCurrentRoute()).toMatchObject({ params: { ean: '1' } });
  expect(after(goBack)).toBe(Routes.HOME__MAIN);
});

/**
 * Tests further up use this too, which works because their bodies run only after the module has
 * been read. Some tests have one of their own under the same name.
 */
const openProduct = (ean: string) => () => navigate(Routes.PDP__MAIN, { ean });

// The last column lists the products that remain in the Home tab, from the bottom up.
test.each<[string, (() => void)[], string[]]>([
  ['in front', [], ['1']],
  ['under another page', [openProduct('3')], ['1', '3']],
  ['in another tab', [pressTab('Stores')], ['1']],
  ['closed by the customer', [goBack], ['1']],
])('a page that has done its work closes while it lies %s, and the customer stays where they are', (_, moves, left) => {
  start(HOME_AREA);
  after(openProduct('1'), openProduct('2'));
  // Taken while '2' is in front. The key still names that page when another one covers it, and is
  // left over when the customer has closed it.
  const key = container.getCurrentRoute()?.key;
  const place = after(...moves);
  // Compares names only, and product pages share theirs; which products are left is checked below.
  expect(after(() => service.closePage(key, 1))).toBe(place);
  // Brings the Home tab to the front in every row, also in the one that ended in Stores.
  after(pressTab('Search'), pressTab('Home'));
  // Back goes from the top down, so the list is turned round: '1', '3' is met as '3', then '1'.
  for (const ean of left.reverse()) {
    expect(container.getCurrentRoute()).toMatchObject({ params: { ean } });
    after(goBack);
  }
  expect(service.getCurrentRoute()).toBe(Routes.HOME__MAIN);
});

test('a double tap opens one screen', () => {
  start(HOME_AREA);
  // The taps are 150 ms apart. Of each pair only the first may open a page, so after '2' and '1'
  // the third place is Home.
  for (const ean of ['1', '1', '2', '2']) {
    act(() => {
      navigate(Routes.PDP__MAIN, { ean });
      jest.advanceTimersByTime(150);
    });
  }
  expect(after(goBack)).toBe(Routes.PDP__MAIN);
  expect(after(goBack)).toBe(Routes.HOME__MAIN);

  // Each call makes a new callback, so the two sets of parameters are never equal by reference.
  // The scanner must open once even so, and a single step back leaves it.
  const scan = () => navigate(Routes.SEARCH__BARCODE_SCAN, { _onScanSuccessCallback: () => {} });
  expect(after(scan, scan, goBack)).toBe(Routes.HOME__MAIN);
});

test('a reset waits until there are screens', () => {
  // Nothing has been rendered yet. The request has to be kept until there is a container; without
  // it `start` would end on the onboarding.
  reset(0, [{ name: HOME_AREA }]);
  start('');
  expect(after(() => jest.advanceTimersByTime(100))).toBe(Routes.HOME__MAIN);
});

test('a guest is asked to sign in, and where they wanted to go is remembered', () => {
  start(HOME_AREA);
  expect(after(() => navigate(Routes.WISHLIST__MY_LISTS, { fromHomeScreen: true }))).toBe(Routes.HOME__MAIN);
  // The question comes first, then the place to return to, with the parameters of the original
  // call.
  expect(actions).toEqual([
    { type: 'GLOBAL_MODAL__ACTIVE_SET', payload: { id: 'guestUser' } },
    {
      type: 'SET_ROUTE_TO_REDIRECT_POST_LOGIN',
      payload: { route: Routes.WISHLIST__MY_LISTS, params: { fromHomeScreen: true } },
    },
  ]);
});

test('the time on a screen is reported when it is left, without that for which the customer was away', () => {
  const tell = (state: AppStateStatus) => {
    // The listeners are taken from the recorded calls of the mocked `AppState`, and each is told
    // the new state as the phone would do it.
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  };
  start(HOME_AREA);
  after(pressTab('Search'));
  const openedAt = service.getStartTime().getTime();
  // 12 seconds pass before the app goes inactive. The time until it is active again, nearly an
  // hour, isn't counted; 0.7 seconds follow before the tab is left. That makes 12.7 seconds,
  // reported as 12, so the fraction is dropped and not rounded.
  jest.setSystemTime(openedAt + 12_000);
  tell('inactive');
  tell('background');
  jest.setSystemTime(openedAt + 3_600_000);
  tell('active');
  jest.setSystemTime(openedAt + 3_600_700);
  after(pressTab('Home'));
  expect(engagement.records.at(-1)).toMatchObject({
    details: { name: 'Search Viewed', attributes: { timeSpentInSeconds: 12, source: 'Home' } },
  });
});

const site = WebRoutes.WEB_BASE;

// Links of the shop come with or without the site in front. In a search a plus becomes a space,
// while a lone percent sign and an escaped character stay as written. A product link without a
// number opens nothing, gift cards go to the web page though they look like a category, and a
// foreign site isn't taken for a search because of its path.
test.each([
  [`${site}/b/books/_/N-1`, Routes.HOME__BROWSE, { browseUrl: '/b/books/_/N-1', title: 'Books' }],
  [`${site}/w/emma/1?ean=9780000000001&st=x#reviews`, Routes.PDP__MAIN, { ean: '9780000000001' }],
  [`${site}/w/emma/1`, Routes.HOME__MAIN, undefined],
  ['/s/jane+austen', Routes.SEARCH__SEARCH, { searchQuery: 'jane austen', hide_search_field: true }],
  ['/s/100%+cotton', Routes.SEARCH__SEARCH, { searchQuery: '100% cotton', hide_search_field: true }],
  ['/s/salt%26pepper', Routes.SEARCH__SEARCH, { searchQuery: 'salt%26pepper', hide_search_field: true }],
  ['/b/gift-cards/_/N-8rg', Routes.WEBVIEW__WITH_SESSION, { web_route: '/b/gift-cards/_/N-8rg' }],
  ['/h/help', Routes.WEBVIEW__WITH_SESSION, { web_route: '/h/help' }],
  ['https://news.example/s/1', Routes.WEBVIEW__WITH_SESSION, { web_route: 'https://news.example/s/1' }],
])('the link %s opens %s', (link, name, params) => {
  start(HOME_AREA);
  after(() => navigateToUrl(link, 'Books'));
  // For a row without parameters only the name is compared.
  expect(container.getCurrentRoute()).toMatchObject(params ? { name, params } : { name });
});

// Three answers of the search: a product page, which opens directly; an empty list, which opens
// the search for the same words; and no content at all, which leaves the customer at Home.
test.each([
  [[{ pdpTemplate: { ean: '9780000000002' } }], Routes.PDP__MAIN, { ean: '9780000000002' }],
  [[], Routes.SEARCH__SEARCH, { searchQuery: 'emma' }],
  [undefined, Routes.HOME__MAIN, undefined],
])('a product link without a number opens what the search finds: %j', async (primaryMainContent, name, params) => {
  start(HOME_AREA);
  const data = { response: { searchDetails: { primaryMainContent } } };
  jest.mocked(fetchSearchResults).mockResolvedValue({ ok: true, status: 200, data, headers: {} });
  await act(() => coordinateFromUrl('/s/emma'));
  // A move that does nothing, for the sake of the timers that `after` runs behind it.
  after(() => {});
  expect(container.getCurrentRoute()).toMatchObject(params ? { name, params } : { name });
});

test('what is found late opens over no other page', async () => {
  start(HOME_AREA);
  const data = { response: { searchDetails: { primaryMainContent: [] } } };
  jest.mocked(fetchSearchResults).mockResolvedValue({ ok: true, status: 200, data, headers: {} });
  // Not awaited yet: the customer changes tabs while the answer is still on its way, and only then
  // is it let in.
  const search = coordinateFromUrl('/s/emma');
  after(pressTab('Stores'));
  await act(() => search);
  after(() => {});
  expect(service.getCurrentRoute()).toBe(Routes.MY_QF__SEARCH_STORE);
});
