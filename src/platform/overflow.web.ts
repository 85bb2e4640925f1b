import type { ViewStyle } from 'react-native';

/** A browser scrolls only what it also clips, so the row itself reaches into the room beside it. */
export const beyondEdges: ViewStyle = { marginHorizontal: -16, paddingHorizontal: 16 };
