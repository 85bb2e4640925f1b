import type { MapPin } from '#/platform/map/mapTypes';
import { placeOf } from '#/stores/distance';
import type { StoreDetails } from '#/stores/storeDetails';
import { icons } from '#/ui/assets/icons';

type PinLook = Pick<MapPin, 'picture' | 'width' | 'height' | 'anchor' | 'zIndex'>;

// The tip of each pin stands to the left of its shadow.
const looks = {
  store: { picture: icons.pinMap, width: 35, height: 28, anchor: { x: 0.285, y: 1 }, zIndex: 1 },
  favorite: { picture: icons.pinMapFavorite, width: 51, height: 42, anchor: { x: 0.28, y: 1 }, zIndex: 999 },
  selected: { picture: icons.selectedPin, width: 48, height: 38, anchor: { x: 0.285, y: 1 }, zIndex: 1000 },
} satisfies Record<string, PinLook>;

type Shown = {
  stores: StoreDetails[];
  /** The customer's own keeps its look when it is selected. */
  favoriteStore?: StoreDetails;
  selectedId?: string;
};

/** A pin for each store whose place is known. */
export function storePins({ stores, favoriteStore, selectedId }: Shown): MapPin[] {
  const others = stores.filter(({ id }) => id !== favoriteStore?.id);
  return [...others, ...(favoriteStore ? [favoriteStore] : [])].flatMap((store) => {
    const place = placeOf(store);
    if (!place) return [];
    const look = store === favoriteStore ? 'favorite' : store.id === selectedId ? 'selected' : 'store';
    return [{ id: store.id, title: store.name, ...place, ...looks[look] }];
  });
}
