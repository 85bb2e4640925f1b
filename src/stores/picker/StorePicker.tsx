import { useEffect, useState } from 'react';
import { crashReporter } from '#/platform/crashReporter';
import { StoreExplorer } from '#/stores/search/StoreExplorer';
import type { StoreListTestIDs } from '#/stores/search/StoreList';
import { StoresSearchContextProvider } from '#/stores/search/StoresSearchContext';
import type { StoreDetails } from '#/stores/storeDetails';
import { testIdOf } from '#/ui/text/testId';
import { StoreListItem } from './StoreListItem';
import { stockReader } from './stock';

const listTestIDs: StoreListTestIDs = {
  title: (text) => `storeList_sectionTitle_${testIdOf(text)}`,
  ownTitle: (storeId) => `storeList_selectedStoreText_${testIdOf(storeId)}`,
  ownIcon: (storeId) => `storeList_selectedStoreIcon_${testIdOf(storeId)}`,
  // Those who test the app know it by this spelling.
  noStores: 'storeList_emptySToresText',
};

type StorePickerProps = {
  /** The product that the customer wants to fetch. */
  ean: string;
  onSelect: (store: StoreDetails) => void;
  onOpenStore: (store: StoreDetails) => void;
  /** The store shall put the product aside: it must have it and hand it out. */
  isForRopis?: boolean;
};

/** Lets the customer choose the store to fetch a product from, among those that have it. */
export function StorePicker({ ean, onSelect, onOpenStore, isForRopis = false }: StorePickerProps) {
  const [readStock] = useState(() => stockReader(ean));
  useEffect(() => crashReporter.event('SelectStore_VIEWED'), []);
  return (
    <StoresSearchContextProvider>
      <StoreExplorer
        isForPickup
        listTestIDs={listTestIDs}
        onOpenStore={onOpenStore}
        renderStore={(store, _, show) => (
          <StoreListItem
            isForRopis={isForRopis}
            onPress={show}
            onSelect={() => onSelect(store)}
            readStock={readStock}
            store={store}
          />
        )}
        suggests={isForRopis}
      />
    </StoresSearchContextProvider>
  );
}
