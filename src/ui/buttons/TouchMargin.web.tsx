import { View } from 'react-native';
import type { TouchMarginProps } from './TouchMargin';

/** A browser knows no `hitSlop`: inside a button, this reaches out as far. */
export function TouchMargin({ around }: TouchMarginProps) {
  if (!around) return null;
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof around === 'number' ? { top: around, right: around, bottom: around, left: around } : around;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
