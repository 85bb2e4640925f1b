/*
 * Checks the web pages that the app shows in a sheet, and the helpers that build their addresses,
 * open them and read their messages. The native web view is replaced by a plain element whose
 * handlers the tests call as the phone would, and the scripts run in it are recorded. A page opens
 * in two steps: about:blank loads first, then a script run there leads to the real address. Links
 * are judged by what the request handler answers and by which mocked function was called.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openURLDeepLink } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { openingScript } from '#/platform/PlatformWebView';
import { secureStore } from '#/platform/secureStore';
import { Text } from '#/ui/text/Text';
import { handleOptanonMessage } from './cookieConsent';
import { getGotoURL } from './handOff';
import { plugInMembershipDrawer } from './membershipDrawer';
import { UserSessionWebview } from './UserSessionWebview';

// Only the opening of other apps is replaced. The real helpers stay, as getGotoURL builds its
// addresses with them.
jest.mock('#/core/links/links', () => ({ ...jest.requireActual('#/core/links/links'), openURLDeepLink: jest.fn() }));
jest.mock('#/navigation/navigateToUrl', () => ({ navigateToUrl: jest.fn() }));

/**
 * Jest lifts mock factories above the imports and lets them use outside variables only if their
 * names begin with "mock".
 */
const mockRunInPage = jest.fn();
jest.mock('react-native-webview', () => {
  // Required here because the lifted factory can't use the file's imports.
  const { createElement, useImperativeHandle } = jest.requireActual('react');
  return {
    WebView({ ref, ...props }: { ref: unknown }) {
      // Gives the owner's ref the two methods that a real web view would offer, with the scripts
      // going to the recorder.
      useImperativeHandle(ref, () => ({ injectJavaScript: mockRunInPage, clearCache() {} }));
      return createElement('WebView', props);
    },
  };
});

const site = WebRoutes.WEB_BASE;

// The first address tries to end a quoted string. The second brings a backslash, a quote, a line
// break, a closing script tag and U+2028, a line separator.
test.each([`https://x.example/?a='+alert(1)+'`, 'https://x.example/\\"\n</script><script>alert(1)//\u2028'])(
  '%j is nothing but an address for the page that opens it',
  (address) => {
    const script = openingScript(address);
    expect(script).not.toMatch(/<\/script|\u2028/);
    const window = { location: { href: '' } };
    new Function('window', 'document', 'setTimeout', script)(window, { head: {} }, (run: () => void) => run());
    expect(window.location.href).toBe(address);
  },
);

const visit = 'source=iOSVX&plovaret=iOS&st=APPRD&sid=redirect';

// The third row shows each step: "/a/?page=2" gets the site in front, "/?" shrinks to "?", and the
// marks follow after "&". In 2sid the path keeps its slash, but its "?" becomes "&", giving
// "/a/&page=2". The last two rows show that a foreign host leaves 2sid empty, and that http turns
// into https.
test.each([
  ['/h/help', `${site}/h/help?${visit}&2sid=/h/help&rejectCookies=1`],
  ['h/help', `${site}/h/help?${visit}&2sid=/h/help&rejectCookies=1`],
  ['/a/?page=2', `${site}/a?page=2&${visit}&2sid=/a/&page=2&rejectCookies=1`],
  ['https://x.example/', `https://x.example?${visit}&2sid=&rejectCookies=1`],
  ['http://parcels.example/?n=1', `https://parcels.example?n=1&${visit}&2sid=&rejectCookies=1`],
])('the page %s learns that the app opens it', (page, address) => {
  expect(getGotoURL(page, 'rejectCookies=1')).toBe(address);
});

// Only an explicit false removes the stored answer. True, a message about something else, null and
// broken JSON leave it alone.
test.each([
  ['{"optanon":true}', 'X'],
  ['{"optanon":false}', null],
  ['{"contentHeight":1}', 'X'],
  ['null', 'X'],
  ['no JSON', 'X'],
])('after the message %s the answer to the cookie banner is %s', async (message, stored) => {
  // Something must be stored beforehand, or a removal couldn't be told from nothing having
  // happened.
  await secureStore.set('optanon-cookie', 'X');
  handleOptanonMessage(message);
  await act(async () => {});
  expect(await secureStore.get('optanon-cookie')).toBe(stored);
});

describe('a web page in a sheet', () => {
  const navigation = { canGoBack: () => true, goBack: jest.fn(), isFocused: () => true, addListener: () => () => {} };
  const closeModal = jest.fn();
  const webView = () => screen.UNSAFE_getByType('WebView' as never).props;
  // Tells the start and the end of one load, in the order in which the sheet hears of them.
  const load = (url: string) =>
    act(async () => {
      webView().onLoadStart({ nativeEvent: { url, loading: false } });
      webView().onLoad({ nativeEvent: { url, loading: false } });
    });
  // False keeps the web view from following the link. Waiting within act lets whatever the press
  // set off finish.
  const press = (url: string) =>
    act(async () => expect(webView().onShouldStartLoadWithRequest({ url, title: '', isTopFrame: true })).toBe(false));

  const sheet = (url: string) => (
    <NavigationContext value={navigation as never}>
      <UserSessionWebview closeModal={closeModal} url={url} />
    </NavigationContext>
  );

  beforeEach(async () => {
    jest.clearAllMocks();
    render(sheet('/h/help'));
    await act(async () => {});
  });

  test('shows once it has loaded', async () => {
    // The script with the real address is run only once the blank page stands, and the waiting
    // text stays until that address has loaded.
    await load('about:blank');
    expect(mockRunInPage).toHaveBeenLastCalledWith(expect.stringContaining(`${site}/h/help`));
    expect(screen.getByText('Checking in the back...')).toBeOnTheScreen();
    await load(`${site}/h/help`);
    expect(screen.queryByText('Checking in the back...')).toBeNull();
  });

  test('gives way to another one', async () => {
    await load('about:blank');
    await load(`${site}/h/help`);
    // Another address starts the whole sequence again, blank page included.
    screen.rerender(sheet('/h/terms'));
    expect(screen.getByText('Checking in the back...')).toBeOnTheScreen();
    await load('about:blank');
    expect(mockRunInPage).toHaveBeenLastCalledWith(expect.stringContaining(`${site}/h/terms`));
  });

  test('stays in sight while the customer moves within it', async () => {
    await load('about:blank');
    await load(`${site}/h/help`);
    // Forgets the script that opened the page, so that the last check speaks only of the move
    // within it.
    mockRunInPage.mockClear();
    // An iPhone tells the beginning of the way to a part, and the end of what the page's script does.
    await act(async () => webView().onLoadStart({ nativeEvent: { url: `${site}/h/help#refunds`, loading: false } }));
    await act(async () => webView().onLoad({ nativeEvent: { url: `${site}/h/refunds`, loading: false } }));
    expect(screen.queryByText('Checking in the back...')).toBeNull();
    expect(mockRunInPage).not.toHaveBeenCalled();
  });

  test('is there again when the phone has ended it, but not for ever', async () => {
    await load('about:blank');
    await load(`${site}/h/terms`);
    // The first end of the web process starts the page anew. The second, after only the blank page
    // has loaded, shows the message instead of trying again.
    await act(async () => webView().onContentProcessDidTerminate());
    await load('about:blank');
    expect(mockRunInPage).toHaveBeenLastCalledWith(expect.stringContaining(`${site}/h/terms`));
    await act(async () => webView().onContentProcessDidTerminate());
    expect(screen.getByText("This page can't be shown right now.")).toBeOnTheScreen();
  });

  // These stay in the web view. The gift card address looks like a browse page but is excepted,
  // and on the last two the hosts are foreign, so their /s/ and /w/ paths don't count as the
  // app's.
  test.each([
    `${site}/h/other`,
    `${site}/b/gift-cards/_/N-8rg?st=x`,
    'https://news.example/s/1',
    'https://x.example/w/1',
  ])('goes on to %s', (url) => {
    expect(webView().onShouldStartLoadWithRequest({ url, title: '', isTopFrame: true })).toBe(true);
  });

  test.each([`${site}/b/books/_/N-1`, `${site}/w/emma/1?ean=1`, `${site}/s/emma`])(
    'closes for the screen that shows %s',
    async (url) => {
      await press(url);
      expect(navigateToUrl).toHaveBeenCalledWith(url);
      expect(closeModal).toHaveBeenCalled();
    },
  );

  test('leaves the blog to the browser, and the post and the phone to their apps', async () => {
    await press('mailto:a@b.example');
    expect(closeModal).not.toHaveBeenCalled();
    // Unlike the mail link, which leaves the sheet open, a link for the browser closes it and goes
    // back.
    await press(`${WebRoutes.BLOG}today`);
    expect(jest.mocked(openURLDeepLink).mock.calls).toEqual([['mailto:a@b.example'], [`${WebRoutes.BLOG}today`]]);
    expect(closeModal).toHaveBeenCalled();
    expect(navigation.goBack).toHaveBeenCalled();
  });

  test('lets no page steer another app', async () => {
    // Neither a contact link nor a web address, so destinationOf answers "nowhere".
    await press('intent://x#Intent;end');
    expect(openURLDeepLink).not.toHaveBeenCalled();
  });

  test('opens the membership drawer until the customer closes it', async () => {
    // The outer function only hands over the component, as the app's start does. Without a drawer
    // plugged in, the same link would count as an ordinary page.
    plugInMembershipDrawer(() => ({ handleMembershipModal }) => <Text onPress={handleMembershipModal}>Benefits</Text>);
    await press(WebRoutes.MEMBERSHIP_LEARN_MORE);
    fireEvent.press(screen.getByText('Benefits'));
    expect(screen.queryByText('Benefits')).toBeNull();
  });
});
