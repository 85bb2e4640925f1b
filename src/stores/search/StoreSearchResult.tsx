/*
 * Joins one search to two views of it, a map with pins and a sheet with the list. The guide holds
 * what both share: the selected store, the region and the height of the sheet. Touches on pins,
 * rows and the map go to the guide, and its new state comes back to both views as props.
 */
import { type ReactElement, useContext } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { MapPanel } from '#/platform/map/MapPanel';
import type { Size } from '#/platform/map/mapView';
import { useStoresContext } from '#/stores/StoresContext';
import { favoriteStoreSelector } from '#/stores/selectors';
import type { StoreDetails } from '#/stores/storeDetails';
import { SnapSheet } from '#/ui/overlays/SnapSheet';
import { IsInFront } from '#/ui/screens/isInFront';
import { theme } from '#/ui/theme/theme';
import { middleOf } from './mapRegion';
import { ReloadButton } from './ReloadButton';
import { StoreList, type StoreListTestIDs } from './StoreList';
import { StoreListState } from './StoreListState';
import { useStoresSearchContext } from './StoresSearchContext';
import { FLOATING_HEIGHT, MIDDLE, sharedRoom } from './sheetHeights';
import { storePins } from './storePins';
import { storeRows } from './storeRows';
import { foundStores } from './storeSearch';
import { useStoreGuide } from './useStoreGuide';

export type StoreSearchResultProps = {
  /**
   * Calling show selects the store on the map, so a caller can wire it to a press on the row.
   */
  renderStore: (store: StoreDetails, isOwn: boolean, show: () => void) => ReactElement;
  onOpenStore: (store: StoreDetails) => void;
  listTestIDs?: StoreListTestIDs;
};

/**
 * The stores that were found on a map, and in a list over it. What is chosen in one shows in the other. Where there is no
 * map, the list stands alone.
 */
export function StoreSearchResult(props: StoreSearchResultProps & { size: Size }) {
  const { size, renderStore, onOpenStore, listTestIDs } = props;
  const search = useStoresSearchContext((search) => search);
  const { found, position, userLocation } = search;
  const { stores, around } = foundStores(search);
  const favoriteStore = useStoresContext(favoriteStoreSelector);
  const isInFront = useContext(IsInFront);

  // The map is a little lower than the room. On a phone with 400 by 800, the sheet stands at 80,
  // 235 or 776 and the map is 736 high; at the middle height (235 - 80 + 16) / 736, about 0.23 of
  // it, is covered.
  const { heights, map, coveredShare } = sharedRoom(size);
  const guide = useStoreGuide({ ratio: map.width / map.height, coveredShare: coveredShare(MIDDLE) });
  const { selectedId, shownRegion } = guide;

  // The map reports only ids. The favorite store is looked up too, as it has a pin even when the
  // search didn't find it; an id that matches neither does nothing.
  const withStore = (act: (store: StoreDetails) => void) => (id: string) => {
    const store = [...stores, favoriteStore].find((each) => each?.id === id);
    if (store) act(store);
  };
  // Compared by identity: only a search around this very location record sorts by distance. Any
  // other search gives null and keeps its own order.
  const nearbyOf = around === userLocation ? userLocation : null;
  // A favorite store is enough for a list, even if the search found nothing; the rows then say so
  // below it.
  const isListed = found?.status === 'loaded' && (stores.length > 0 || favoriteStore !== undefined);
  const list = isListed ? (
    <StoreList
      onReachStore={guide.reach}
      renderStore={(store, isOwn) => renderStore(store, isOwn, () => guide.show(store))}
      rows={storeRows({ stores, nearbyOf, favoriteStore })}
      shown={guide.listed}
      testIDs={listTestIDs}
    />
  ) : (
    <StoreListState />
  );
  // Stands after all hooks, so that they run in the same order with and without a map.
  if (!MapPanel) return <View style={styles.listAlone}>{list}</View>;
  return (
    <>
      <View style={[styles.map, { height: map.height }]}>
        <MapPanel
          coveredShare={coveredShare(guide.sheetIndex)}
          isInFront={isInFront}
          label="Map of stores"
          onDrag={guide.pull}
          onMoved={guide.rest}
          onPress={() => {
            guide.closeTitle();
            Keyboard.dismiss();
          }}
          onPressPin={withStore(guide.show)}
          onPressTitle={withStore(onOpenStore)}
          openPinId={guide.openId}
          pins={storePins({ stores, favoriteStore, selectedId })}
          position={position}
          region={guide.region}
        />
      </View>
      {guide.hasOwnPlace && <ReloadButton place={middleOf(shownRegion, coveredShare(guide.sheetIndex))} />}
      <SnapSheet heights={heights} index={guide.sheetIndex} label="the stores" onChangeIndex={guide.setSheetIndex}>
        {list}
      </SnapSheet>
    </>
  );
}

const styles = StyleSheet.create({
  map: { position: 'absolute', top: 0, left: 0, right: 0 },
  listAlone: { flex: 1, paddingTop: FLOATING_HEIGHT, backgroundColor: theme.palette.white },
});
