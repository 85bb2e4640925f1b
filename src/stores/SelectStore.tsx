/*
 * Lets the customer pick a store and hands it to the callback that came with the route, then goes
 * back. One component serves two routes, and the route's name decides whether the change is logged
 * and which details screen a store opens.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { AvailabilityStatus } from '#/catalog/availability';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_STORE_CHANGED } from '#/core/analytics/events';
import { Params, Routes } from '#/navigation/routes';
import { navigate, pop } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { StorePicker } from './picker/StorePicker';
import type { StoreDetails } from './storeDetails';

type StoreChoice = {
  ean: string;
  availabilityStatus?: AvailabilityStatus;
  changeStoreCallback(store: StoreDetails): void;
};

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__SELECT_STORE]: StoreChoice & { isForPdp?: boolean; productName?: string };
    [Routes.CART__SELECT_STORE]: StoreChoice;
  }
}

/** The choice of a store for a product page, or for an item in the cart. */
export function SelectStore() {
  // Both routes carry the same StoreChoice, so the values read under the product page's name are
  // there for the cart as well.
  const { ean, changeStoreCallback } = useParams(Routes.PDP__SELECT_STORE);
  const isInCart = useContext(NavigationRouteContext)?.name === Routes.CART__SELECT_STORE;

  // The callback is called before the pop, so whoever asked has been told of the store before
  // their screen shows again.
  function select(store: StoreDetails) {
    changeStoreCallback(store);
    if (isInCart) addEventToBoth(LL_STORE_CHANGED, { city: store.city, state: store.state });
    pop();
  }

  return (
    <ScreenContainer>
      <StorePicker
        ean={ean}
        onOpenStore={({ id, name }) =>
          navigate(isInCart ? Routes.CART__STORE_DETAILS : Routes.STORE_DETAILS, {
            [Params.STORE_ID]: id,
            [Params.STORE_NAME]: name,
          })
        }
        onSelect={select}
      />
    </ScreenContainer>
  );
}
