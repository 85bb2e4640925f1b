import { useEffect, useRef, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { storeBackDoor } from '#/core/store/backDoor';
import { permissionDeniedAction } from '#/navigation/globalModals';
import { askForPosition } from '#/platform/location';
import type { Size } from '#/platform/map/mapView';
import type { StoreSuggestion } from '#/stores/pickupService';
import { imageAssets } from '#/ui/assets/imageAssets';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { SearchHeader } from './SearchHeader';
import { SearchSuggestions } from './SearchSuggestions';
import { StoreSearchResult, type StoreSearchResultProps } from './StoreSearchResult';
import { useSearchStore, useStoresSearchContext } from './StoresSearchContext';
import { foundStores } from './storeSearch';
import { searchAroundCustomer, useFirstSearch } from './useFirstSearch';
import { SEARCH_DEBOUNCE_DELAY, useSuggestions } from './useSuggestions';

type StoreExplorerProps = StoreSearchResultProps & {
  /** Guesses what the customer is typing. */
  suggests?: boolean;
  /** Without it, a suggested store is what the search finds. */
  onPressStoreSuggestion?: (suggestion: StoreSuggestion) => void;
  /** Also finds stores of which nothing is known but that orders can be picked up there. */
  isForPickup?: boolean;
};

/** Finds stores around the customer, or around the place that they type or move the map to. */
export function StoreExplorer(props: StoreExplorerProps) {
  const { suggests = true, onPressStoreSuggestion, isForPickup = false, ...result } = props;
  const search = useSearchStore();
  const toast = useToast();
  const [{ text, isTyping }, setField] = useState({ text: '', isTyping: false });
  const latestText = useRef(text);
  useEffect(() => {
    latestText.current = text;
  }, [text]);
  const [size, setSize] = useState<Size | null>(null);
  const suggestions = useSuggestions(suggests && isTyping ? text : '');
  const hasFoundNothing = useStoresSearchContext(
    ({ found }) => found?.status === 'loaded' && found.data?.stores.length === 0 && !found.data.around,
  );
  const isEmpty = hasFoundNothing && !isTyping;
  useFirstSearch();
  useReturnToCustomer(isTyping && text === '');
  useEffect(() => {
    // Who puts the keyboard away wants to see the map again.
    const keyboard = Keyboard.addListener('keyboardDidHide', () => setField(({ text }) => ({ text, isTyping: false })));
    return () => keyboard.remove();
  }, []);

  /** The text goes, and what it has found stays; if that is nothing, the customer is back where they began. */
  function reset() {
    setField({ text: '', isTyping: false });
    if (hasFoundNothing) searchAroundCustomer(search);
  }

  /** The customer has typed enough. */
  function settle(shownText: string) {
    setField({ text: shownText, isTyping: false });
    Keyboard.dismiss();
  }

  function searchFor(query: string, shownText = query) {
    settle(shownText);
    const { searchStoreWithQuery, searchStoreWithQueryBOPIS } = search.getState();
    (isForPickup ? searchStoreWithQueryBOPIS : searchStoreWithQuery)(query);
  }

  function openSuggestedStore(suggestion: StoreSuggestion) {
    settle(text);
    if (onPressStoreSuggestion) onPressStoreSuggestion(suggestion);
    else search.getState().searchSingleStoreWithQuery(suggestion.bopisQuery);
  }

  async function searchAroundPosition() {
    const position = await askForPosition();
    // Meanwhile they may have begun to look elsewhere.
    if (latestText.current) return;
    settle('');
    if (position === 'refused') return storeBackDoor.dispatch(permissionDeniedAction('locationStore'));
    if (!position) return showErrorToast("Your location can't be found right now.", toast);
    search.setState({ position });
    search.getState().searchNearby(position);
  }

  return (
    <>
      <SearchHeader
        onPressCurrentLocation={searchAroundPosition}
        onReset={reset}
        onReturnPress={() => searchFor(text)}
        onValueChange={(typed) => setField({ text: typed, isTyping: true })}
        value={text}
      />
      <View onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => setSize(layout)} style={styles.result}>
        <View style={[StyleSheet.absoluteFill, isEmpty && styles.hidden]}>
          {size && <StoreSearchResult {...result} size={size} />}
        </View>
        {isEmpty && (
          <NothingToShow
            description="Double check your search or try allowing geolocation"
            picture={imageAssets.search}
            style={styles.nothing}
            title="No Stores Found"
          />
        )}
        {suggestions && (
          <SearchSuggestions
            onPressStoreSuggestion={openSuggestedStore}
            onSearch={({ term, bopisQuery }) => searchFor(bopisQuery, term)}
            searchSuggestions={suggestions}
          />
        )}
      </View>
    </>
  );
}

/** Who deletes the name of another place wants to see the stores around them again. */
function useReturnToCustomer(isTextDeleted: boolean) {
  const search = useSearchStore();
  useEffect(() => {
    if (!isTextDeleted) return;
    const timer = setTimeout(() => {
      const { found, userLocation } = search.getState();
      const { around, stores } = foundStores(search.getState());
      const isElsewhere = userLocation ? around !== userLocation : stores.length === 0;
      if (isElsewhere || found?.status === 'failed') searchAroundCustomer(search);
    }, SEARCH_DEBOUNCE_DELAY);
    return () => clearTimeout(timer);
  }, [isTextDeleted, search]);
}

const styles = StyleSheet.create({
  result: { flex: 1, overflow: 'hidden' },
  // The map stays where it was.
  hidden: { display: 'none' },
  nothing: { justifyContent: 'center', paddingHorizontal: theme.spacing(4) },
});
