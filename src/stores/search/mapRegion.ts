import type { Position } from '#/platform/location';
import type { MapRegion } from '#/platform/map/mapTypes';

/** A map whose lower part lies under a list. */
export type MapFrame = {
  /** Width to height. */
  ratio: number;
  /** The share of the height that can't be seen. */
  coveredShare: number;
};

const CLOSEST = 0.2;
/** Room around the outermost places, for their pins. */
const MARGIN = 1.5;

const narrowing = (latitude: number) => Math.cos((latitude * Math.PI) / 180);

/** The region in which all places can be seen. */
export function regionAround(places: Position[], { ratio, coveredShare }: MapFrame): MapRegion {
  const [latitude, latitudes] = middleAndSpan(places.map((place) => place.latitude));
  const [longitude, longitudes] = middleAndSpan(places.map((place) => place.longitude));
  const widthInLatitudes = (longitudes * narrowing(latitude)) / ratio;
  const latitudeDelta = Math.max(latitudes / (1 - coveredShare), widthInLatitudes, CLOSEST) * MARGIN;
  const longitudeDelta = (latitudeDelta * ratio) / narrowing(latitude);
  return regionAt({ latitude, longitude }, { latitudeDelta, longitudeDelta }, coveredShare);
}

type Deltas = Pick<MapRegion, 'latitudeDelta' | 'longitudeDelta'>;

/** The region with a place in the middle of what can be seen. */
export const regionAt = (
  { latitude, longitude }: Position,
  { latitudeDelta, longitudeDelta }: Deltas,
  coveredShare: number,
): MapRegion => ({
  latitude: latitude - (latitudeDelta * coveredShare) / 2,
  longitude,
  latitudeDelta,
  longitudeDelta,
});

/** The place in the middle of what can be seen. */
export const middleOf = ({ latitude, longitude, latitudeDelta }: MapRegion, coveredShare: number): Position => ({
  latitude: latitude + (latitudeDelta * coveredShare) / 2,
  longitude,
});

function middleAndSpan(degrees: number[]): [middle: number, span: number] {
  const [least, most] = [Math.min(...degrees), Math.max(...degrees)];
  return [(least + most) / 2, most - least];
}
