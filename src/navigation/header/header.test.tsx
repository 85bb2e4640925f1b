import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Params, Routes } from '#/navigation/routes';
import { device } from '#/platform/device';
import { getHeaderHeight } from '#/ui/header/headerHeight';
import type { StackData } from './backTitle';
import { Header, type HeaderProps } from './Header';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const PlainPhone = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>{children}</SafeAreaInsetsContext>
);

const goBack = jest.fn();

/** The header of a product page that lies on another screen, or at the bottom of its stack. */
function show(beneath?: { name: string; params?: object; title?: string }, props?: Partial<HeaderProps>) {
  const route = { key: 'top', name: Routes.PDP__MAIN };
  const headerProps = {
    route,
    back: beneath && { title: beneath.title ?? beneath.name },
    navigation: {
      getState: () => ({ routes: beneath ? [{ key: 'beneath', ...beneath }, route] : [route] }),
      canGoBack: () => true,
      goBack,
    },
  };
  render(<Header headerProps={headerProps as unknown as StackData} {...props} />, { wrapper: PlainPhone });
}

const MARK = '\u200e';

test.each([
  [{ name: Routes.MY_QF__SEARCH_STORE }, 'Store Search'],
  [{ name: Routes.CART__STORE_DETAILS, params: { [Params.STORE_NAME]: 'Union Square' } }, 'Union Square'],
  [{ name: Routes.PDP__MAIN, params: { _title: 'Pride &amp; Prejudice,' } }, `${MARK}Pride & Prejudice`],
  [{ name: Routes.PDP__MAIN, params: {} }, ''],
  [{ name: Routes.PDP__MAIN }, 'Back'],
  [{ name: Routes.WEBVIEW__WITH_SESSION, params: { [Params.WEBVIEW_TITLE]: 'Gift Cards' } }, `${MARK}Gift Cards`],
  [{ name: Routes.PROFILE__MAIN, title: 'Account' }, `${MARK}Account`],
  [{ name: Routes.HOME__MAIN }, 'Back'],
  [undefined, 'Back'],
])('the way back to %j is called "%s"', (beneath, title) => {
  show(beneath);
  const button = screen.getByTestId(`header_backTo_${title.replaceAll(' ', '_')}_button`);
  expect(button.props.accessibilityLabel).toBe(`back to ${title} button`);
  fireEvent.press(button);
  expect(goBack).toHaveBeenCalledTimes(1);
  goBack.mockClear();
});

test('a title replaces the name of the screen beneath, but not what a screen reader says', () => {
  show({ name: Routes.PROFILE__MAIN, title: 'Account' }, { title: 'My Lists' });
  expect(screen.getByText(/My Lists/)).toBeOnTheScreen();
  expect(screen.getByLabelText(/back to .*Account button/)).toBeOnTheScreen();
});

test('the first screen of a stack has a heading in place of the way back', () => {
  show(undefined, { hideBackButton: true, title: 'Stores' });
  expect(screen.getByRole('header', { name: 'Stores' })).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['an iPhone with a notch', 'iPhone14,7', [844, 390], 47, 103],
  ['an iPhone with an island', 'iPhone15,2', [852, 393], 59, 112],
  ['any iPhone on its side', 'iPhone15,2', [393, 852], 0, 32],
])('the height on %s', (_, deviceId, [height = 0, width = 0], statusBarHeight, expected) => {
  jest.replaceProperty(device, 'deviceId', deviceId);
  jest.replaceProperty(device, 'modelName', 'iPhone 15');
  expect(getHeaderHeight(statusBarHeight, { height, width })).toBe(expected);
  jest.restoreAllMocks();
});
