import type { MapPin, MapRegion } from '#/platform/map/mapTypes';
import type { Size } from '#/platform/map/mapView';
import { placeOf } from '#/stores/distance';
import type { StoreDetails } from '#/stores/storeDetails';
import { icons } from '#/ui/assets/icons';

type PinLook = Pick<MapPin, 'picture' | 'width' | 'height' | 'anchor' | 'zIndex'>;

// The tip of each pin stands to the left of its shadow.
const looks = {
  dot: { picture: icons.pinMapSmall, width: 28, height: 28, anchor: { x: 0.5, y: 0.5 }, zIndex: 0 },
  store: { picture: icons.pinMap, width: 35, height: 28, anchor: { x: 0.285, y: 1 }, zIndex: 1 },
  favorite: { picture: icons.pinMapFavorite, width: 51, height: 42, anchor: { x: 0.28, y: 1 }, zIndex: 999 },
  selected: { picture: icons.selectedPin, width: 48, height: 38, anchor: { x: 0.285, y: 1 }, zIndex: 1000 },
} satisfies Record<string, PinLook>;

/** Nearer to each other, in points, two pins would cover one another. */
const ROOM = { x: 18, y: 22 };

type Shown = {
  stores: StoreDetails[];
  /** The customer's own keeps its look when it is selected. */
  favoriteStore?: StoreDetails;
  selectedId?: string;
  region: MapRegion;
  size: Size;
};

/**
 * A pin for each store whose place is known. Where there is no room for all, the later ones of the search are dots until
 * the customer comes closer.
 */
export function storePins({ stores, favoriteStore, selectedId, region, size }: Shown): MapPin[] {
  const rank = ({ id }: StoreDetails) => (id === selectedId ? 0 : id === favoriteStore?.id ? 1 : 2);
  const others = stores.filter(({ id }) => id !== favoriteStore?.id);
  const byRank = [...(favoriteStore ? [favoriteStore] : []), ...others].sort((a, b) => rank(a) - rank(b));

  const taken: { x: number; y: number }[] = [];
  return byRank.flatMap((store) => {
    const place = placeOf(store);
    if (!place) return [];
    const x = (place.longitude / region.longitudeDelta) * size.width;
    const y = (place.latitude / region.latitudeDelta) * size.height;
    const isCrowded = taken.some((other) => Math.abs(other.x - x) < ROOM.x && Math.abs(other.y - y) < ROOM.y);
    if (!isCrowded) taken.push({ x, y });
    const look =
      store === favoriteStore ? 'favorite' : store.id === selectedId ? 'selected' : isCrowded ? 'dot' : 'store';
    return [{ id: store.id, title: store.name, ...place, ...looks[look] }];
  });
}
