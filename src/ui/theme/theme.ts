/*
 * Collects colours, text styles, a distance function and ready-made shadows in one constant object
 * for components to style themselves from. Shadow settings pass through `shadow`, which gives each
 * platform its own form, and iOS then gets extra backgrounds and borders here. The object is built
 * once, when the module loads, and its type is derived from it.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { shadow } from './shadow';

/**
 * The constant assertion keeps each colour as a literal type. Names may share a value, as `tan`
 * and `beige` do, but they aren't linked: changing one leaves the other. The `font` colours
 * further down are written out as well, so a new `linkGreen` wouldn't reach `font.active`.
 */
const palette = {
  primaryGreen: '#346250',
  linkGreen: '#347d56',
  primaryBlue: '#3d6db5',
  secondaryBlue: '#2b3764',
  supportingError: '#dd2612',
  supportWarning: '#f4cc63',
  white: '#ffffff',
  black: '#000000',
  moderateRed: '#cc6666',
  disabledGrey: '#dddddd',
  lightGrey: '#fafafa',
  lightDisabledGrey: '#eeeeee',
  grey1: '#21282d',
  grey4: '#a3a6a8',
  grey2: '#454f56',
  grey3: '#6f7980',
  grey5: '#d3d4d5',
  tan: '#E1D9C9',
  beige: '#E1D9C9',
  couponGreen: '#c3efc5',
  gold: '#f2a80c',
  lightYellow: '#fefbf3',
  textGrey3: '#6e7880',
  darkGold: '#9C8226',
  teal: '#1D7D91',
  lightGold: '#EFDD99',
  navyBlue: '#01577C',
  lightTan: '#EEE0BA',
  lightBlue: '#BCD8DE',
  mediumGold: '#c29f2e',
  red: '#cf4134',
  darkBlue: '#3e5962',
  green: '#206237',
} as const;

// A face carries its weight: a fontWeight beside a named face makes the phone pick another font.
const typography = {
  /** Texts keep these sizes, whatever text size the phone is set to. */
  allowFontScaling: false,
  tab: { fontFamily: 'Lato-Heavy', fontSize: 16, letterSpacing: 0.4 },
  heading1: { fontFamily: 'PoynterOSDisp-Bold', fontSize: 28, letterSpacing: 0.7, color: '#000000' },
  heading2: { fontFamily: 'PoynterOSDisp-Semibold', fontSize: 24, letterSpacing: 0.7, color: '#000000' },
  heading3: { fontFamily: 'PoynterOSDisp-Semibold', fontSize: 20, letterSpacing: 0.7, color: '#000000' },
  title: { fontFamily: 'Lato-Bold', fontSize: 24, letterSpacing: 0, color: '#000000' },
  subTitle1: { fontFamily: 'Lato-Bold', fontSize: 16, letterSpacing: 0.4, color: '#000000' },
  subTitle2: { fontFamily: 'Lato-Bold', fontSize: 14, letterSpacing: 0.4, color: '#000000' },
  body1: { fontFamily: 'Lato-Regular', fontSize: 16, letterSpacing: 0.4, color: '#000000' },
  body2: { fontFamily: 'Lato-Regular', fontSize: 14, letterSpacing: 0.4, color: '#000000' },
  caption: { fontFamily: 'Lato-Regular', fontSize: 12, letterSpacing: 0.2, color: '#000000' },
  button: {
    small: { fontFamily: 'Lato-Bold', fontSize: 12, letterSpacing: 1.4 },
    regular: { fontFamily: 'Lato-Bold', fontSize: 14, letterSpacing: 1.4 },
  },
  navigation: { fontFamily: 'Lato-Medium', fontSize: 11, letterSpacing: 0.14 },
  specialHeading: { fontFamily: 'PoynterOSDisp-BoldItalic', fontSize: 20, letterSpacing: 0.5 },
  italic: { fontSize: 14, letterSpacing: 0.4, color: '#000000', fontStyle: 'italic' },
} as const satisfies Record<string, false | TextStyle | Record<string, TextStyle>>;

/**
 * Only `elevation` counts on Android; the other three settings shape the shadow on iOS.
 */
const containerShadow = shadow({ offsetY: 3, radius: 2, opacity: 0.12, elevation: 1 });
/**
 * With the same elevation of 1, this looks like the container's shadow on Android; the larger
 * offset and radius show on iOS.
 */
const buttonShadow = shadow({ offsetY: 4, radius: 9, opacity: 0.2, elevation: 1 });
const innerShadow = shadow({ offsetY: 1, radius: 5, opacity: 0.18, elevation: 5 });

/**
 * On iOS a view without a background casts the shadow of its contents, text included, so a white
 * one comes along. Elsewhere these styles hold the shadow alone.
 */
const boxShadow: { container: ViewStyle; button: ViewStyle } =
  phoneSystem === 'ios'
    ? {
        container: {
          backgroundColor: palette.white,
          borderWidth: 1,
          borderColor: palette.disabledGrey,
          ...containerShadow,
        },
        button: { backgroundColor: palette.white, ...buttonShadow },
      }
    : { container: containerShadow, button: buttonShadow };

/**
 * Borders take part in layout: at the same outer height, contents have 16 less room on iOS than
 * elsewhere.
 */
const innerBoxShadow: { container: ViewStyle } = {
  container:
    phoneSystem === 'ios'
      ? {
          backgroundColor: 'transparent',
          borderColor: palette.white,
          borderTopWidth: 8,
          borderBottomWidth: 8,
          overflow: 'hidden',
          ...innerShadow,
        }
      : innerShadow,
};

/** How everything looks: colours, text styles, distances and shadows. */
export const theme = {
  palette,
  typography,
  /** Distances are multiples of 8: half and negative steps are welcome. */
  spacing: (steps: number) => 8 * steps,
  boxShadow,
  innerBoxShadow,
  layout: { bg: '#fff', header: { bg: 'green' }, body: { bg: 'pink' } },
  list: { separatorLine: '#515253' },
  border: { color: '#979797' },
  control: { button: { bg: 'black', light: '#E3E3E3' } },
  font: { default: '#515253', inactive: '#6f7980', light: '#B3AEB1', active: '#347d56' },
} as const;

/**
 * Follows the object by itself when entries are added. Palette colours are literal types, so an
 * object with another `linkGreen` wouldn't fit this type.
 */
export type Theme = typeof theme;
