import type { Insets } from 'react-native';

export type TouchMarginProps = { around?: Insets | number | null };

/** Phones take presses beside a button as far as its `hitSlop` says. */
export const TouchMargin = (_: TouchMarginProps) => null;
