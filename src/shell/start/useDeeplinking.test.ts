import { act, renderHook } from '@testing-library/react-native';
import { useAuthContext } from '#/auth/session/AuthContext';
import { Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { links } from '#/platform/links';
import { useDeeplinking } from './useDeeplinking';

jest.mock('#/platform/links');
jest.mock('#/navigation/service', () => ({
  ...jest.requireActual('#/core/links/siteLinks'),
  push: jest.fn(),
}));

let open: (address: string) => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(links.initialAddress).mockResolvedValue(null);
  jest.mocked(links.onAddress).mockImplementation((listener) => {
    open = listener;
    return () => {};
  });
  useAuthContext.setState({ isAuthenticated: true });
});

const site = 'https://www.quillfield.example';

test.each([
  [`${site}/b/books/s/_/N-1`, [Routes.HOME__BROWSE, { browseUrl: '/b/books/s/_/N-1' }]],
  [`${site}/w/emma/1?st=x&ean=1&ean=2`, [Routes.PDP__MAIN, { ean: '2' }]],
  [`${site}/w/emma/1?ean=`, undefined],
  [`${site}/w/emma/1`, undefined],
  ['zarer://app/s/jane+austen', [Routes.SEARCH__SEARCH, { searchQuery: 'jane austen', hide_search_field: true }]],
  [`${site}/h/help`, undefined],
])('%s', (address, opened) => {
  renderHook(() => useDeeplinking({ shouldHandleLinking: true }));
  act(() => open(address));
  act(() => jest.advanceTimersByTime(500));
  expect(jest.mocked(push).mock.calls[0]).toEqual(opened);
});

test('the link that opened the app waits for a session', async () => {
  useAuthContext.setState({ isAuthenticated: false });
  jest.mocked(links.initialAddress).mockResolvedValue(`${site}/w/emma/1?ean=1`);
  renderHook(() => useDeeplinking({ shouldHandleLinking: true }));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(push).not.toHaveBeenCalled();

  act(() => useAuthContext.setState({ isAuthenticated: true }));
  act(() => jest.advanceTimersByTime(500));
  expect(push).toHaveBeenCalledWith(Routes.PDP__MAIN, { ean: '1' });
});
