/*
 * Renders the library's screens and menus against the real store, with only the profile backend
 * replaced. Each test first sets what the backend replies, then opens the content and presses
 * buttons by their accessible names. What is checked is the text on the screen or the data of the
 * last request.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { ReadingStatus } from '#/catalog/vocabulary';
import { forgetCustomer } from '#/core/customer';
import { linkHolders } from '#/core/holders/createHolder';
import type { ApiResponse } from '#/core/http/apiResponse';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { store } from '#/shell/start/store';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { CollectionListCta } from './collections/CollectionListCta';
import { CollectionsListScreen } from './collections/CollectionsListScreen';
import { normalizeSingleCollectionResponse } from './collections/collection';
import { Library } from './collections/Library';
import { ReadingStatusListCta } from './readingStatus/ReadingStatusListCta';

jest.mock('#/customer/profileBackend', () => ({ nodeJsApiRequest: jest.fn() }));

const request = jest.mocked(nodeJsApiRequest);
/**
 * Only 200 counts as ok, so reply(null, 503) is a failure without data.
 */
const reply = (data: unknown, status = 200) =>
  ({ ok: status === 200, status, data, headers: {} }) as unknown as ApiResponse<never>;

const beach = { _id: 'b', name: 'Beach', public: true };

// The store is shared by all tests, so the customer has to be forgotten before each one. mockReset
// also drops the replies set before, which would otherwise answer the next test.
beforeEach(() => {
  linkHolders();
  forgetCustomer();
  request.mockReset();
});

/**
 * The two navigation contexts stand in for a navigator, so that a screen finds its route
 * parameters and may set header options.
 */
async function open(content: ReactElement, params: object = {}) {
  render(
    <Provider store={store}>
      <NavigationContext value={{ setOptions() {} } as never}>
        <NavigationRouteContext value={{ key: 'it', name: 'it', params }}>{content}</NavigationRouteContext>
      </NavigationContext>
    </Provider>,
  );
  // An empty async act lets the promises started on mount settle, so the first reply is on the
  // screen before a test goes on.
  await act(async () => {});
}

/**
 * Async for the same reason: the press may start a request, and its reply has to be rendered
 * before the next step.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test.each([
  ['the customer’s lists', <CollectionsListScreen key="all" />, {}, "The lists couldn't be loaded."],
  ['a single list', <Library key="one" />, { collectionId: 'b' }, "This list couldn't be loaded."],
])('%s can be asked for again when they couldn’t be loaded', async (_, content, params, failure) => {
  // The first request fails with 503 and every later one succeeds, so the list's name can appear
  // only after the retry.
  request.mockResolvedValueOnce(reply(null, 503)).mockResolvedValue(reply([beach]));
  await open(content, params);
  expect(screen.getByText(failure)).toBeOnTheScreen();
  await press('Try again');
  expect(screen.getByText('Beach')).toBeOnTheScreen();
});

const editing = { isEditing: false, onToggleEditing() {} };
const menuOf = (isPublic: boolean) => (
  <CollectionListCta collection={normalizeSingleCollectionResponse({ ...beach, public: isPublic })} {...editing} />
);

// The flag is what the label should send. 'Make List Private' has false, so the menu is opened
// with menuOf(true), a public list.
test.each([
  ['Make List Private', false],
  ['Make List Public', true],
])('"%s" does what it says', async (label, isPublic) => {
  request.mockResolvedValue(reply(beach));
  await open(menuOf(!isPublic));
  await press('List options');
  await press(label);
  // toEqual on the whole data also shows that nothing but the privacy is sent.
  expect(request.mock.lastCall?.[0].data).toEqual({ public: isPublic });
});

// Both lists begin as public and the change is refused, so the customer has to be told that it
// didn't happen.
test.each([
  ['a list of their own', menuOf(true)],
  [
    'what they are reading',
    <ReadingStatusListCta isPublic key="it" readingStatus={ReadingStatus.READING} {...editing} />,
  ],
])('the customer learns that others still see %s', async (_, menu) => {
  // The text expected in the toast is the backend's own message, taken from the body of the 409.
  request.mockResolvedValue(reply({ response: { message: 'Not now.' } }, 409));
  await open(<ToastProvider>{menu}</ToastProvider>);
  await press('List options');
  await press('Make List Private');
  expect(screen.getByText('Not now.')).toBeOnTheScreen();
});
