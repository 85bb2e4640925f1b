/*
 * Delivers addresses to the hook through a mocked links module and checks which destination it
 * opens. The address that started the app comes from initialAddress, which is null unless a test
 * sets it, and later ones come through the listener caught in open. The store is replaced by a
 * back door with mocked getState and dispatch, through which a test sets the modal on screen and
 * sees whether it is dismissed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openBackDoor } from '#/core/store/backDoor';
import { dismissGlobalModalAction, GlobalModals } from '#/navigation/globalModals';
import { Routes } from '#/navigation/routes';
import { openDestination } from '#/navigation/service';
import { whileEntering } from '#/onboarding/entering';
import { links } from '#/platform/links';
import { useDeeplinking } from './useDeeplinking';

jest.mock('#/platform/links');
jest.mock('#/navigation/service', () => ({
  ...jest.requireActual('#/core/links/siteLinks'),
  openDestination: jest.fn(),
  // No next screen ever comes, so follow stops right after openDestination and a link is never
  // forgotten within a test.
  nextScreen: () => new Promise(() => {}),
}));

let open: (address: string) => void;
const getState = jest.fn();
const dispatch = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks wipes their calls but not their return values, so a modal set by one test
  // would otherwise still be there in the next.
  getState.mockReturnValue({ widgets: {} });
  openBackDoor({ getState, dispatch });
  jest.mocked(links.initialAddress).mockResolvedValue(null);
  jest.mocked(links.onAddress).mockImplementation((listener) => {
    open = listener;
    return () => {};
  });
});

const site = 'https://www.quillfield.example';

// In the second row the query splits into st=x, ean=1 and ean=2, and the last ean gives 2. An
// empty ean counts as none, and what follows "#" is cut off first.
test.each([
  [`${site}/b/books/s/_/N-1`, [{ route: Routes.HOME__BROWSE, params: { browseUrl: '/b/books/s/_/N-1' } }]],
  [`${site}/w/emma/1?st=x&ean=1&ean=2`, [{ route: Routes.PDP__MAIN, params: { ean: '2' } }]],
  [`${site}/w/emma/1?ean=2#reviews`, [{ route: Routes.PDP__MAIN, params: { ean: '2' } }]],
  [`${site}/w/emma/1?ean=`, undefined],
  [`${site}/w/emma/1`, undefined],
  [
    'zarer://app/s/jane+austen',
    [{ route: Routes.SEARCH__SEARCH, params: { searchQuery: 'jane austen', hide_search_field: true } }],
  ],
  [`${site}/h/help`, undefined],
])('%s', async (address, opened) => {
  renderHook(() => useDeeplinking({ shouldHandleLinking: true }));
  await act(async () => void open(address));
  // Without a call, calls[0] is undefined, which is what the rows that open nothing expect.
  expect(jest.mocked(openDestination).mock.calls[0]).toEqual(opened);
});

test.each([
  ['takes back a question about the page before', GlobalModals.CAMERA_PERMISSION, [[dismissGlobalModalAction()]]],
  ['leaves the news of what went wrong', GlobalModals.CART_ERROR, []],
])('a link %s', async (_, activeGlobalModal, dispatched) => {
  getState.mockReturnValue({ widgets: { activeGlobalModal } });
  renderHook(() => useDeeplinking({ shouldHandleLinking: true }));
  await act(async () => void open(`${site}/w/emma/1?ean=1`));
  expect(dispatch.mock.calls).toEqual(dispatched);
});

test('of two links that arrive together both open', async () => {
  renderHook(() => useDeeplinking({ shouldHandleLinking: true }));
  await act(async () => {
    for (const ean of ['1', '2']) open(`${site}/w/emma/1?ean=${ean}`);
  });
  const opened = jest.mocked(openDestination).mock.calls.map(([{ params }]) => params);
  expect(opened).toEqual([{ ean: '1' }, { ean: '2' }]);
});

// The entering has to begin before the hook renders, or follow would find nothing to wait for and
// open the page at once.
test('a link waits until the customer has got into the app, whose screens would replace its page', async () => {
  let arrive = () => {};
  const entering = whileEntering(
    () =>
      new Promise<void>((resolve) => {
        arrive = resolve;
      }),
  );
  jest.mocked(links.initialAddress).mockResolvedValue(`${site}/w/emma/1?ean=1`);
  renderHook(() => useDeeplinking({ shouldHandleLinking: true }));
  await act(async () => {});
  expect(openDestination).not.toHaveBeenCalled();

  arrive();
  await act(() => entering);
  expect(openDestination).toHaveBeenCalledWith({ route: Routes.PDP__MAIN, params: { ean: '1' } });
});
