/*
 * Joins the store explorer to navigation, analytics and the choice of an own store. The explorer
 * draws its stores through renderStore, and a press in a row opens the details, shows the store or
 * starts a choice. The screen holds what the rows share: the id of the store being chosen from
 * here, and whether a choice is under way at all.
 */
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_STORE_DETAILS_VIEWED } from '#/core/analytics/events';
import { useApi } from '#/core/holders/api';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { isStoreBeingSet } from '#/stores/ownStore';
import { StoreExplorer } from '#/stores/search/StoreExplorer';
import { StoresSearchContextProvider } from '#/stores/search/StoresSearchContext';
import type { StoreDetails } from '#/stores/storeDetails';
import { useBusy } from '#/ui/buttons/useBusy';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { chooseStore } from './chooseStore';
import { StoreListItem } from './StoreListItem';

const paramsOf = (id: string, name: string) => ({ [Params.STORE_ID]: id, [Params.STORE_NAME]: name });

function openFromList({ id, name, city, state }: StoreDetails) {
  navigate(Routes.MY_QF__STORE_DETAILS, paramsOf(id, name));
  // Reported for this way to the details alone; the explorer's own two callbacks just navigate.
  addEventToBoth(LL_STORE_DETAILS_VIEWED, { city, state });
}

/** The Stores tab: where the shops are, and which of them is the customer's own. */
export function StoreSearchStore() {
  const { busyWith, run } = useBusy();
  const isChoosing = useApi(isStoreBeingSet);
  return (
    <ScreenContainer>
      <StoresSearchContextProvider>
        <StoreExplorer
          onOpenStore={({ id, name }) => navigate(Routes.STORE_DETAILS, paramsOf(id, name))}
          onPressStoreSuggestion={({ bopisQuery, term }) =>
            navigate(Routes.MY_QF__STORE_DETAILS, paramsOf(bopisQuery, term))
          }
          renderStore={(store, isOwn, show) => (
            <StoreListItem
              isBusy={isChoosing}
              isOwn={isOwn}
              isSelecting={busyWith === store.id}
              onOpen={() => openFromList(store)}
              onPress={show}
              onSelect={() =>
                run(async () => {
                  // The choice starts first: chooseStore runs at once up to its first await, so
                  // the store is already set as the customer's own when it is shown.
                  const choosing = chooseStore(store);
                  show();
                  // Without this wait, run would see the work end before the account has answered.
                  await choosing;
                }, store.id)
              }
              store={store}
            />
          )}
        />
      </StoresSearchContextProvider>
    </ScreenContainer>
  );
}
