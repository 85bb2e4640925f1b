/*
 * Checks how managed content is fetched, shown in a web view and kept from steering it. The
 * content client is replaced by promises that a test settles by address, so that replies can
 * arrive in another order than their requests. The document tests start from ready markup instead,
 * then call the web view's own handlers with messages and link requests. Navigation is mocked, and
 * its recorded calls show where a link went.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { axiosContent } from '#/core/http/clients';
import { WebRoutes } from '#/core/links/webRoutes';
import { Constant } from '#/core/validation/constant';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import * as os from '#/platform/os';
import { type CQContentProps, CQContentRenderGate } from './CQContent';
import { getURIWithTimestampCacheBuster } from './cqLoader';

jest.mock('#/navigation/navigateToUrl', () => ({ navigateToUrl: jest.fn() }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));

/**
 * Always in focus, and subscribing gives back an empty function to unsubscribe with.
 */
const navigation = { isFocused: () => true, addListener: () => () => {} };
const Content = (props: CQContentProps) => (
  <NavigationContext value={navigation as never}>
    <CQContentRenderGate {...props} />
  </NavigationContext>
);

const webView = () => screen.UNSAFE_getByType('WebView' as never);
const shownDocument = () => webView().props.source.html;

/** Answers each address when the test says so. */
const answers: Record<string, (html: string) => void> = {};
/**
 * Runs within act, so that the state set by the reply is rendered before the test goes on. A name
 * that was never requested does nothing.
 */
const answer = (name: string, html: string) => act(async () => answers[name]?.(html));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(axiosContent, 'get').mockImplementation((address) => {
    // The loader's addresses end in a changing time, so the part before the question mark is the
    // key: "first?t=123" is answered as "first".
    const [name = ''] = address.split('?');
    return new Promise((resolve) => {
      answers[name] = (data) => resolve({ data });
    });
  });
});

test.each([
  ['https://x.example/a', /a\?t=\d+$/],
  ['https://x.example/a?', /a\?t=\d+$/],
  ['https://x.example/a?b=1', /a\?b=1&t=\d+$/],
  ['', /^$/],
])('no cache answers for "%s"', (address, expected) => {
  expect(getURIWithTimestampCacheBuster(address)).toMatch(expected);
});

test('a late reply doesn’t replace the content that came after it', async () => {
  const { rerender } = render(<Content cqContent={{ source: 'first' }} />);
  rerender(<Content cqContent={{ source: 'second' }} />);
  // The newer request is answered first. The older reply then arrives last and would win if
  // replies were taken in order of arrival.
  await answer('second', '<p>Second</p>');
  await answer('first', '<p>First</p>');
  expect(shownDocument()).toContain('<p>Second</p>');
});

test('content that can’t be had leaves an empty document, not the markup', async () => {
  // Takes the place of the pending promises set up before each test, so this request fails at
  // once.
  jest.mocked(axiosContent.get).mockRejectedValue(new Error('Network Error'));
  render(<Content cqContent={{ source: 'gone', markdown: '<p>Markup</p>' }} />);
  await act(async () => {});
  expect(shownDocument()).toContain('<div class="cq-container"></div>');
});

describe('a document', () => {
  const onPressLink = jest.fn();
  const press = (url: string) =>
    expect(webView().props.onShouldStartLoadWithRequest({ url, title: '', isTopFrame: true })).toBe(false);

  beforeEach(async () => {
    jest.useFakeTimers();
    render(<Content cqContent={{ markdown: '<p>Markup</p>' }} onPressLink={onPressLink} />);
    await act(async () => {});
  });
  afterEach(() => jest.useRealTimers());

  test('is as high as it says', () => {
    // Only the first message holds a usable number. The other three must neither throw nor change
    // the 420.
    for (const data of ['{"contentHeight":420}', '{"contentHeight":"99%"}', 'null', 'no JSON']) {
      fireEvent(webView(), 'message', { nativeEvent: { data } });
    }
    expect(webView().parent?.parent?.parent?.parent).toHaveStyle({ height: 420 });
  });

  test('sends its links to the app, whatever its frames load', () => {
    const { onShouldStartLoadWithRequest: mayLoad } = webView().props;
    // The same web view lets this address load in its top frame, and a foreign one in an inner
    // frame.
    expect(mayLoad({ url: WebRoutes.PROD_SITE, title: '', isTopFrame: true })).toBe(true);
    expect(mayLoad({ url: 'https://video.example/1', title: '', isTopFrame: false })).toBe(true);
    press('https://x.example/a&b.pdf');
    press('intent://x#Intent;end');
    // Comparing the whole list of calls also proves that the intent link, though refused, went
    // nowhere.
    expect(jest.mocked(navigateToUrl).mock.calls).toEqual([['https://x.example/a&b.pdf']]);
  });

  test('leads PDFs through the viewer on Android', () => {
    jest.replaceProperty(os, 'phoneSystem', 'android');
    press('https://x.example/a&b.pdf');
    // The ampersand arrives as %26, as otherwise the viewer would take the rest of the address for
    // a parameter of its own.
    expect(navigateToUrl).toHaveBeenCalledWith(expect.stringMatching(/url=https:\/\/x.example\/a%26b.pdf$/));
    jest.restoreAllMocks();
  });

  test('opens the terms of membership as soon as its owner knows', () => {
    press(Constant.linkFreeShippingClickHere);
    expect(onPressLink).toHaveBeenCalled();
    expect(navigate).toHaveBeenCalledWith(Routes.WEBVIEW__WITH_SESSION, { web_route: WebRoutes.MEMBERSHIP_TERMS });
  });
});
