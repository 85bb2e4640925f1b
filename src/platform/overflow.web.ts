import type { DimensionValue, ViewStyle } from 'react-native';

/** From a column in the middle of the window to the window's edge. React Native has no name for such a length. */
const roomBeside = 'calc(50vw - 50%)' as string as DimensionValue;
const intoRoomBeside = 'calc(50% - 50vw)' as string as DimensionValue;

/** A browser scrolls only what it also clips, so the row itself reaches into the room beside it. */
export const beyondEdges: ViewStyle = { marginHorizontal: intoRoomBeside, paddingHorizontal: roomBeside };
