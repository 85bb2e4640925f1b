import { isIos } from '../native/phone';
import type { Place } from '../native/screen/layout';
import type { Props } from '../native/screen/views';

/** React Native hands colours over as numbers, drawings wrap them, and Expo's views take them as they are written. */
export function colorOf(value: unknown): string | undefined {
  if (typeof value === 'object' && value) return colorOf((value as { payload?: unknown }).payload);
  if (typeof value !== 'number') return value ? String(value) : undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => (value >>> shift) & 255);
  return `rgb(${red} ${green} ${blue} / ${(alpha ?? 255) / 255})`;
}

const SIDES = ['', 'Top', 'Right', 'Bottom', 'Left'];
const CORNERS = ['', 'TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'];

const dashed = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const withUnit = (value: unknown) => (typeof value === 'number' ? `${value}px` : value);

/** Where a view stands, and how its box looks, in the words of a browser. */
export function boxStyle(props: Props, { x, y, width, height }: Place) {
  const style: Record<string, unknown> = {
    left: x,
    top: y,
    width,
    height,
    backgroundColor: colorOf(props.backgroundColor),
    overflow: props.overflow === 'scroll' ? 'hidden' : props.overflow,
    transform: transformOf(props.transform),
    boxShadow: shadowOf(props),
  };
  for (const side of SIDES) {
    style[`border${side}Width`] = props[`border${side}Width`];
    style[`border${side}Color`] = colorOf(props[`border${side}Color`]);
  }
  for (const corner of CORNERS) style[`border${corner}Radius`] = props[`border${corner}Radius`];
  return `${styleText(style)};opacity:${props.opacity ?? 1};z-index:${props.zIndex ?? 'auto'};border-style:${props.borderStyle ?? 'solid'}`;
}

export const styleText = (style: Record<string, unknown>) =>
  Object.entries(style)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${dashed(name)}:${withUnit(value)}`)
    .join(';');

/** Android draws one for the height that a view seems to have, if it has a ground. */
const shadowOf = ({ elevation, backgroundColor }: Props) =>
  !isIos && Number(elevation) > 0 && backgroundColor
    ? `0 ${elevation}px ${2 * Number(elevation)}px #0003, 0 0 1px #0003`
    : undefined;

/** What moves by itself has a value of its own there; it is drawn where it begins. */
function transformOf(moves: unknown) {
  if (!Array.isArray(moves)) return;
  return moves
    .flatMap((move) => Object.entries(move as object))
    .map(([name, value]) => `${name}(${name.startsWith('translate') ? withUnit(value) : value})`)
    .join(' ');
}
