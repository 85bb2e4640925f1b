import type { ViewStyle } from 'react-native';

/** Lets the content of a row that scrolls sideways run on beyond the row, up to the edges of the screen. */
export const beyondEdges: ViewStyle = { overflow: 'visible' };
