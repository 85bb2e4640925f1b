import { useState } from 'react';
import type { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import type { BookModel } from '#/catalog/bookModel';
import { useOpening } from '#/navigation/useOpening';
import type { StoreDetails } from '#/stores/storeDetails';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { RopisConfirmation } from './RopisConfirmation';
import { RopisScreen } from './RopisScreen';
import { RopisStoreLocator } from './RopisStoreLocator';
import { NO_LONGER_AVAILABLE } from './reserve';
import { type ChangeVisit, newVisit } from './visit';

export type RopisModalProps = {
  shouldOpenModal: boolean;
  closeRopisModalFunction: () => void;
  pdpDetails: BookModel;
  /** Where the customer picks up. */
  store: StoreDetails;
  setRopisStore: (store: StoreDetails) => void;
  /** The store has the product, or hasn't said yet. */
  isAvailable: boolean;
  /** Asks the store again. */
  lookUpStock: () => void;
  /** What is picked up may be paid in the app; everything else is paid in the store. */
  canPayNow: boolean;
  /** How long a store keeps what was reserved. */
  holdTime: string;
  /** The product is on its way into the cart. */
  addToCartStatus: boolean;
  addButtonDisabled: boolean;
  addToCartMethod: (option: DELIVERY_OPTIONS) => void;
  onSelectOptionMethod: (option: DELIVERY_OPTIONS) => void;
  hasProtectionPlan: boolean;
  showWarrantyModal: (option: DELIVERY_OPTIONS) => void;
};

/** Lets the customer pick a product up in a store: paid now by way of the cart, or reserved and paid there. */
export function RopisModal(props: RopisModalProps) {
  const { closeRopisModalFunction: close, pdpDetails, store, setRopisStore, holdTime } = props;
  const [visit, setVisit] = useState(newVisit);
  const opening = useOpening({
    isOpen: props.shouldOpenModal,
    onClose: close,
    onProblem: (problem) => change(problem === NO_LONGER_AVAILABLE ? { soldOutAt: store.id } : { failure: problem }),
    subject: `Your reservation of ${pdpDetails.name}`,
  });

  const change: ChangeVisit = (changed) =>
    setVisit((latest) => ({ ...latest, ...(typeof changed === 'function' ? changed(latest) : changed) }));

  function selectStore(chosen: StoreDetails) {
    setRopisStore(chosen);
    change({ page: 'reservation' });
  }

  return (
    <ModalControl
      fullContent
      header={
        <SheetTitle text={visit.page === 'confirmation' ? 'Thank you for \nyour reservation.' : 'Store Pickup'} />
      }
      isOpen={props.shouldOpenModal}
      onDismiss={close}
      onModalHide={() => setVisit(newVisit)}
    >
      {visit.page === 'confirmation' ? (
        <RopisConfirmation holdTime={holdTime} onClose={close} product={pdpDetails} store={store} />
      ) : (
        <RopisScreen {...props} change={change} opening={opening} visit={visit} />
      )}
      <RopisStoreLocator
        ean={pdpDetails.ean}
        isOpen={visit.page === 'stores'}
        onClose={() => change({ page: 'reservation' })}
        setRopisStore={selectStore}
      />
    </ModalControl>
  );
}
