import type { View } from 'react-native';

/** A browser scrolls to what takes the focus. */
export const turnTo = (view: View) => view.focus();
