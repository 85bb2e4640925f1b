/*
 * Draws the icons of the tabs as vectors that differ in colour between the current tab and the
 * others. Most are line drawings: they pass their props to LineIcon, which sets size, colour and
 * stroke for the paths inside it. The home icon is a filled shape instead and asks colorOf for its
 * colour directly.
 */
import type { PropsWithChildren } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { wordMark } from '#/ui/assets/wordMark';

export type TabIconProps = { isActive?: boolean; width?: number; height?: number };

/**
 * A missing isActive counts as not active and gives the lighter grey.
 */
const colorOf = (isActive?: boolean) => (isActive ? '#21282D' : '#97A1A8');

/** The word mark's ampersand. */
export function HomeIcon({ isActive, width = 24, height = 24 }: TabIconProps) {
  return (
    <Svg width={width} height={height} viewBox="230 -5 48 48">
      <Path d={wordMark.ampersand} fill={colorOf(isActive)} />
    </Svg>
  );
}

export const StoresIcon = (props: TabIconProps) => (
  <LineIcon {...props}>
    <Path d="M12 21.5c-.3 0-.6-.1-.8-.4C8.3 17.8 4.75 13.9 4.75 9.75a7.25 7.25 0 0 1 14.5 0c0 4.15-3.55 8.05-6.45 11.35-.2.3-.5.4-.8.4Z" />
    <Circle cx={12} cy={9.75} r={2.6} />
  </LineIcon>
);

/**
 * The wheels are strokes only 0.01 long: their round caps, inherited from LineIcon, turn them into
 * dots as wide as the stroke, 3.5. With other caps they would all but vanish.
 */
export const CartIcon = (props: TabIconProps) => (
  <LineIcon {...props}>
    <Path d="M2.25 3.25h1.9c.7 0 1.3.5 1.45 1.2l2.2 10.1c.15.7.75 1.2 1.45 1.2h8.5c.7 0 1.3-.5 1.45-1.15L20.75 7.25H6.2" />
    <Path d="M9.5 19.75h.01M17 19.75h.01" strokeWidth={3.5} />
  </LineIcon>
);

/** On the current tab a highlight shows in the lens. */
export const SearchIcon = (props: TabIconProps) => (
  <LineIcon {...props}>
    <Circle cx={10.75} cy={10.75} r={7.25} />
    <Path d="m16 16 5 5" />
    {props.isActive && <Path d="M7.4 10.75a3.35 3.35 0 0 1 3.35-3.35" strokeWidth={1.5} />}
  </LineIcon>
);

export const DebugIcon = (props: TabIconProps) => (
  <LineIcon {...props}>
    <Path d="M12 20.5a5.25 5.25 0 0 1-5.25-5.25v-3.5a3.5 3.5 0 0 1 3.5-3.5h3.5a3.5 3.5 0 0 1 3.5 3.5v3.5A5.25 5.25 0 0 1 12 20.5Zm0 0v-7.5" />
    <Path d="M9 8.25v-1a3 3 0 0 1 6 0v1M8 2.75l1.6 1.7M16 2.75l-1.6 1.7" />
    <Path d="M6.75 13.25H3M21 13.25h-3.75M6.9 10.25C5 10 3.75 8.75 3.75 6.75M17.1 10.25c1.9-.25 3.15-1.5 3.15-3.5M7.2 17.25c-2 .2-3.45 1.5-3.45 3.5M16.8 17.25c2 .2 3.45 1.5 3.45 3.5" />
  </LineIcon>
);

/**
 * Paths are drawn on a 24 by 24 grid and scale with the size, strokes included: at 48 the line of
 * 1.75 comes out 3.5 wide. A child's own strokeWidth overrides the group's.
 */
function LineIcon({ isActive, width = 24, height = 24, children }: PropsWithChildren<TabIconProps>) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <G stroke={colorOf(isActive)} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
    </Svg>
  );
}
