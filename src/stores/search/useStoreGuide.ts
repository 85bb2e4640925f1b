import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { MapRegion } from '#/platform/map/mapTypes';
import { getCoordinatesForStoresNearestToPoint, placeOf } from '#/stores/distance';
import { useStoresContext } from '#/stores/StoresContext';
import { favoriteStoreSelector } from '#/stores/selectors';
import type { StoreDetails } from '#/stores/storeDetails';
import { type MapFrame, regionAround, regionAt } from './mapRegion';
import { useStoresSearchContext } from './StoresSearchContext';
import { LOWEST, MIDDLE } from './sheetHeights';
import { foundStores } from './storeSearch';
import { NEW_YORK_COORDINATE } from './useFirstSearch';

/** So long, in milliseconds, the list's own movement chooses no store on the map. */
const GUIDED_MS = 700;

/** What map and list agree on: where the customer looks, and to which store they are led. */
export function useStoreGuide(frame: MapFrame) {
  const { stores, around } = useStoresSearchContext(foundStores);
  const favoriteStore = useStoresContext(favoriteStoreSelector);

  const [sheetIndex, setSheetIndex] = useState<number>(MIDDLE);
  /** Where the map is to go, and where it has come to rest. */
  const [region, setRegion] = useState(() => regionAround([NEW_YORK_COORDINATE], frame));
  const [shownRegion, setShownRegion] = useState(region);
  const isPulled = useRef(false);
  const [hasOwnPlace, setHasOwnPlace] = useState(false);
  const [selectedId, setSelectedId] = useState<string>();
  const [openId, setOpenId] = useState<string>();
  const [listed, setListed] = useState<{ storeId: string }>();
  const guidedUntil = useRef(0);

  const showFound = useEffectEvent(() => {
    const point = around ?? stores.flatMap((store) => placeOf(store) ?? [])[0];
    if (!point) return;
    setRegion(regionAround([point, ...getCoordinatesForStoresNearestToPoint(stores, point)], frame));
    // The pin of their own store already says where to look first.
    setSelectedId(favoriteStore ? undefined : stores[0]?.id);
    setOpenId(undefined);
    setListed(undefined);
    setSheetIndex(MIDDLE);
    isPulled.current = false;
    setHasOwnPlace(false);
    guidedUntil.current = performance.now() + GUIDED_MS;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search gives a new list
  useEffect(() => showFound(), [stores]);

  return {
    sheetIndex,
    setSheetIndex,
    region,
    shownRegion,
    /** The map rests where the customer has pulled it since the latest search. */
    hasOwnPlace,
    selectedId,
    openId,
    closeTitle: () => setOpenId(undefined),
    listed,

    /** The customer pulls the map. */
    pull() {
      isPulled.current = true;
      setHasOwnPlace(false);
      setSheetIndex(LOWEST);
    },

    rest(place: MapRegion) {
      setShownRegion(place);
      setHasOwnPlace(isPulled.current);
    },

    /** Leads the customer to a store, in the list as well as on the map. */
    show(store: StoreDetails) {
      const place = placeOf(store);
      if (!place) return;
      guidedUntil.current = performance.now() + GUIDED_MS;
      setSelectedId(store.id);
      setOpenId(store.id);
      setRegion(regionAt(place, shownRegion, frame.coveredShare));
      setSheetIndex(MIDDLE);
      setListed({ storeId: store.id });
    },

    /** The customer has scrolled the list to a store. */
    reach(storeId: string) {
      if (performance.now() > guidedUntil.current) setSelectedId(storeId);
    },
  };
}
