import { createStore, type StateCreator, type StoreApi } from 'zustand';
import { shallow } from 'zustand/shallow';
import { always } from '#/core/gateway/pageCalls';
import type { ToastHandle } from '#/ui/toasts/toasts';
import { type AddRoad, addRoad } from './addRoad';
import { defaultDeliveryOption, deliveryFacts } from './derived';
import { type GiftCardRoad, giftCardRoad } from './giftCardRoad';
import { type LoadedProduct, loadedProduct } from './loadedProduct';
import { type Pickup, pickup } from './pickup';
import type { Visit } from './reports';

/** What one visit to a product's page knows and does. Its operations read the latest state when they run. */
export type ProductPageState = LoadedProduct &
  Pickup &
  AddRoad &
  GiftCardRoad & {
    toast: ToastHandle | null;
    /** The customer looks at it. Over the pages to which they have gone on, it opens nothing. */
    isInFront: boolean;
    setInFront(isInFront: boolean): void;
  };
export type ProductPage = StoreApi<ProductPageState>;
export type PagePart<Part> = StateCreator<ProductPageState, [], [], Part>;

export function createProductPage(visit: Visit, toast: ToastHandle | null, whileOpen = always): ProductPage {
  const page = createStore<ProductPageState>()((...store) => ({
    toast,
    isInFront: true,
    setInFront: (isInFront) => store[0]({ isInFront }),
    ...loadedProduct(visit, whileOpen)(...store),
    ...pickup(...store),
    ...addRoad(...store),
    ...giftCardRoad(...store),
  }));

  // The customer's choice of delivery holds until the product can be had in other ways than before.
  page.subscribe((state, former) => {
    if (shallow(deliveryFacts(state), deliveryFacts(former))) return;
    const selectedDeliveryOption = defaultDeliveryOption(state);
    if (selectedDeliveryOption !== 'as before') page.setState({ selectedDeliveryOption });
  });
  return page;
}
