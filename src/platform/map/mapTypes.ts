import type { ImageRequireSource } from 'react-native';
import type { Position } from '#/platform/location';

/** What a map shows: its middle, and how many degrees there are from edge to edge. */
export type MapRegion = Position & { latitudeDelta: number; longitudeDelta: number };

export type MapPin = Position & {
  id: string;
  /** Said by screen readers, and shown above the pin while it is open. */
  title: string;
  picture: ImageRequireSource;
  width: number;
  height: number;
  /** The picture's point that stands on the place, in shares of its width and height. */
  anchor: { x: number; y: number };
  /** Pins with a higher one cover the others. */
  zIndex: number;
};

export type MapPanelProps = {
  /** What screen readers call the map. */
  label: string;
  /** Whether the customer sees the page on which the map stands. */
  isInFront: boolean;
  pins: MapPin[];
  /** The map moves there each time that this is another record; at first it stands there. */
  region: MapRegion;
  /** So much of the map, in shares of its height, lies under something else at its lower edge. */
  coveredShare: number;
  /** Where the customer is, as far as that is known. */
  position?: Position | null;
  /** The pin whose title is open. */
  openPinId?: string;
  onPressPin: (id: string) => void;
  onPressTitle: (id: string) => void;
  /** The customer presses the map itself. */
  onPress: () => void;
  /** The customer pulls the map: said again and again while they do. */
  onDrag: () => void;
  /** The map has come to rest. */
  onMoved: (region: MapRegion) => void;
};
