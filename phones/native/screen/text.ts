import type { Run } from '../measureText';
import { isField } from './kinds';
import type { View } from './views';

/** How a text looks where its own style and those of the texts around it don't say. */
const PLAIN = { fontSize: 14, letterSpacing: 0 };
const LOOK = /^(font(Family|Size)|letterSpacing|lineHeight|textTransform|textDecorationLine|color)$/;

type Look = typeof PLAIN & Record<string, unknown>;

/** A text in pieces, each with its look. */
export function runsOf(view: View, around: Look = PLAIN): (Run & Look)[] {
  const { props, children } = view;
  const own = Object.entries(props).filter(([property, value]) => LOOK.test(property) && value !== undefined);
  const look: Look = { ...around, ...Object.fromEntries(own) };
  if (children.length > 0) return children.flatMap((child) => runsOf(child, look));
  const text = String(props.text || props.placeholder || '');
  return [{ ...look, text: look.textTransform === 'uppercase' ? text.toUpperCase() : text }];
}

/** The room that a text needs, or a field, which is as long as what stands in it and scrolls sideways. */
export function roomFor(view: View, limit: number) {
  const isOneLine = isField(view) && !view.props.multiline;
  const { width, height } = outside.measureText(runsOf(view), {
    limit: isOneLine ? undefined : limit,
    maxLines: Number(view.props.numberOfLines) || undefined,
  });
  return { width: Number.isNaN(limit) ? width : Math.min(width, limit), height };
}
