import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { RequestStatus } from '#/core/store/requestStatus';
import { MapPanel } from '#/platform/MapPanel';
import type { Size } from '#/platform/mapProjection';
import { getCoordinatesForStoresNearestToPoint, placeOf } from '#/stores/distance';
import { useStoresContext } from '#/stores/StoresContext';
import type { StoreDetails } from '#/stores/storeDetails';
import { SnapSheet } from '#/ui/overlays/SnapSheet';
import { middleOf, regionAround, regionAt } from './mapRegion';
import { ReloadButton } from './ReloadButton';
import { StoreList } from './StoreList';
import { StoreListState } from './StoreListState';
import { useStoresSearchContext } from './StoresSearchContext';
import { storePins } from './storePins';
import { storeRows } from './storeRows';
import { NEW_YORK_COORDINATE } from './useFirstSearch';

export type StoreSearchResultProps = {
  renderStore: (store: StoreDetails, isOwn: boolean, show: () => void) => ReactElement;
  onOpenStore: (store: StoreDetails) => void;
};

/** So much of the list shows over the map at first. */
const MIDDLE_HEIGHT = 235;
/** So long, in milliseconds, the list's own movement chooses no store on the map. */
const GUIDED_MS = 700;

const [LOWEST, MIDDLE] = [0, 1];

/** The stores that were found on a map, and in a list over it. What is chosen in one shows in the other. */
export function StoreSearchResult({ size, renderStore, onOpenStore }: StoreSearchResultProps & { size: Size }) {
  const { stores, status, around, position, userLocation } = useStoresSearchContext((search) => search);
  const favoriteStore = useStoresContext((holder) => holder.favoriteStore);

  const heights = [0.1 * size.height, Math.min(MIDDLE_HEIGHT, 0.5 * size.height), size.height - 24];
  const visibleShare = 1 - (heights[MIDDLE] ?? 0) / size.height;
  const frame = { ratio: size.width / size.height, visibleShare };

  const [sheetIndex, setSheetIndex] = useState(MIDDLE);
  const [region, setRegion] = useState(() => regionAround([NEW_YORK_COORDINATE], frame));
  const [shownRegion, setShownRegion] = useState(region);
  const [selectedId, setSelectedId] = useState<string>();
  const [openId, setOpenId] = useState<string>();
  const [listed, setListed] = useState<{ storeId: string }>();
  const [isMapMoved, setIsMapMoved] = useState(false);
  const guidedUntil = useRef(0);

  const showFound = useEffectEvent(() => {
    const point = around ?? stores.flatMap((store) => placeOf(store) ?? [])[0];
    if (!point) return;
    setRegion(regionAround([point, ...getCoordinatesForStoresNearestToPoint(stores, point)], frame));
    const first = stores.find(({ id }) => id !== favoriteStore?.id);
    setSelectedId(first?.id);
    setOpenId(undefined);
    // Who asked for a place wants to see its stores before their own.
    setListed(first && !around ? { storeId: first.id } : undefined);
    setSheetIndex(MIDDLE);
    setIsMapMoved(false);
    guidedUntil.current = Date.now() + GUIDED_MS;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search gives a new list
  useEffect(() => showFound(), [stores]);

  /** Leads the customer to a store, in the list as well as on the map. */
  function show(store: StoreDetails) {
    const place = placeOf(store);
    if (!place) return;
    guidedUntil.current = Date.now() + GUIDED_MS;
    setSelectedId(store.id);
    setOpenId(store.id);
    setRegion(regionAt(place, shownRegion, visibleShare));
    setSheetIndex(MIDDLE);
    setListed({ storeId: store.id });
  }

  const storeById = (id: string) => [...stores, favoriteStore].find((store) => store?.id === id);
  const withStore = (act: (store: StoreDetails) => void) => (id: string) => {
    const store = storeById(id);
    if (store) act(store);
  };
  const nearbyOf = around === userLocation ? userLocation : null;
  const isListed = status === RequestStatus.SUCCESS && (stores.length > 0 || favoriteStore !== undefined);
  return (
    <>
      <MapPanel
        label="Map of stores"
        onDrag={() => {
          setIsMapMoved(true);
          setSheetIndex(LOWEST);
        }}
        onMoved={setShownRegion}
        onPress={() => {
          setOpenId(undefined);
          Keyboard.dismiss();
        }}
        onPressPin={withStore(show)}
        onPressTitle={withStore(onOpenStore)}
        openPinId={openId}
        pins={storePins(stores, selectedId, favoriteStore)}
        position={position}
        region={region}
      />
      {isMapMoved && <ReloadButton place={middleOf(shownRegion, visibleShare)} />}
      <SnapSheet heights={heights} index={sheetIndex} label="the stores" onChangeIndex={setSheetIndex}>
        {isListed ? (
          <StoreList
            onReachStore={(id) => {
              if (Date.now() > guidedUntil.current) setSelectedId(id);
            }}
            renderStore={(store, isOwn) => renderStore(store, isOwn, () => show(store))}
            rows={storeRows({ stores, nearbyOf, favoriteStore })}
            shown={listed}
          />
        ) : (
          <StoreListState />
        )}
      </SnapSheet>
    </>
  );
}
