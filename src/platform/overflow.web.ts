import type { ViewStyle } from 'react-native';

/** A browser scrolls only what it also clips. */
export const beyondEdges: ViewStyle = {};
