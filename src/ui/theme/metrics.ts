import { Dimensions, PixelRatio, useWindowDimensions, type ViewStyle } from 'react-native';
import { device } from '#/platform/device';
import { phoneSystem } from '#/platform/os';
import type { Theme } from './theme';

const startWindow = Dimensions.get('window');
const startScreenWidth = Dimensions.get('screen').width;

const NOTCHED_IPHONE_SIDES = [780, 812, 844, 896, 926];

/** Whether this is an iPhone with a notch and a home indicator, as far as its window at the start tells. */
export function isIPhoneX() {
  return (
    phoneSystem === 'ios' && [startWindow.height, startWindow.width].some((side) => NOTCHED_IPHONE_SIDES.includes(side))
  );
}

const FOLD_PHONE_SCALE = 2.625;
const FOLD_PHONE_WINDOWS = ['793.14 x 673.52', '793.14 x 336.76', '896.76 x 838.10', '896.76 x 437.33'];
const startScale = PixelRatio.get();

/** Whether this is a phone that unfolds to the size of a tablet, but should be laid out as a phone. */
export function isGalaxyFold() {
  const { height, width } = startWindow;
  return (
    phoneSystem === 'android' &&
    startScale === FOLD_PHONE_SCALE &&
    FOLD_PHONE_WINDOWS.includes(`${height.toFixed(2)} x ${width.toFixed(2)}`)
  );
}

const iosStatusBarHeight = isIPhoneX() ? 44 : 20;
/** @public */ export const STATUS_BAR_HEIGHT = phoneSystem === 'android' ? 26 : iosStatusBarHeight;
/** @public */ export const HEADER_HEIGHT = 64;
/** @public */ export const NAV_BAR_HEIGHT = 64;
/** @public */ export const BOTTOM_BAR_HEIGHT = isIPhoneX() ? 34 : 0;

export const CONTENT_VERTICAL_PADDING = 16;
export const HORIZONTAL_PADDING_PCT = 0.15885;
export const BUTTON_MAXWIDTH_PCT = 0.4466;

/** The side padding of content in a window of this width. */
export function CONTENT_HORIZONTAL_PADDING(width = startScreenWidth) {
  return device.isTablet && !isGalaxyFold() ? HORIZONTAL_PADDING_PCT * width : 16;
}

export function CONTENT_WIDTH(width = startScreenWidth) {
  return width - 2 * CONTENT_HORIZONTAL_PADDING(width);
}

/** How wide a full-width button gets at most; for tablets only. */
export function TABLET_BUTTON_MAXWIDTH(width = startScreenWidth) {
  return BUTTON_MAXWIDTH_PCT * width;
}

/** The window's size; whoever asks is drawn again when it changes. */
export function useResponsiveDimensions() {
  const { width, height } = useWindowDimensions();
  return { width, height };
}

export function getScrollVerticalPadding(theme: Theme) {
  return theme.spacing(2);
}

/** @public */ export function getScrollHorizontalPadding(theme: Theme, width: number) {
  return device.isTablet ? CONTENT_HORIZONTAL_PADDING(width) : theme.spacing(2);
}

/** The content style of a scrolling screen. */
export function getContentContainerStyle(width: number) {
  return {
    flexGrow: 1,
    paddingVertical: CONTENT_VERTICAL_PADDING,
    paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width),
  } satisfies ViewStyle;
}

/** The content style of a scrolling screen that leaves room for a button anchored at its bottom. */
export function getContentContainerStyleWithAnchor(theme: Theme, width: number) {
  return {
    flexGrow: 1,
    paddingTop: getScrollVerticalPadding(theme),
    paddingBottom: getScrollVerticalPadding(theme) + theme.spacing(9),
    paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width),
  } satisfies ViewStyle;
}

/** @public */ export function getSuccessToastStyle(theme: Theme) {
  return {
    isClosable: true,
    variant: 'outline',
    status: 'success',
    backgroundColor: theme.palette.white,
    titleColor: theme.palette.grey2,
    width: '95%',
    alignSelf: 'center',
    shadowLevel: 1,
  } as const;
}
