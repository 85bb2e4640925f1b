/*
 * Lets a signed-in customer pick a saved address or enter one for the order. Picking a tile goes
 * through `choose`, while adding and editing open the same sheet and end in `save`. The order's
 * address comes from the visit, the list from the address book, and the highlighted tile is local
 * state. With no addresses to show, a smaller view offers loading again or adding the first one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAddressBook } from '#/addresses/addressBook';
import type { SavedAddress } from '#/addresses/addressCalls';
import type { AddressSaveRecord } from '#/addresses/sheet/chosenAddress';
import { VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { useCartContext } from '#/cart/CartContext';
import { htmlToText } from '#/core/validation/htmlToText';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { FormError } from '#/ui/fields/FormError';
import { useIsThere } from '#/ui/overlays/useIsThere';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { CheckoutStep } from '../steps';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';
import { AddressHeading } from './AddressHeading';
import { sendToChanged, sendToEntered } from './enteredAddress';
import { chooseAddress, goToEntered, loadAddressesAndOrder } from './orderAddress';
import { SelectShippingAddressCarousel } from './SelectShippingAddressCarousel';

/** Where a customer has their order sent: to one of their addresses, or to a new one. */
export function SavedAddresses() {
  const visit = useCheckoutVisit();
  const { address, addressAskedFor, isShippingInfoAvailable } = useVisitState((state) => state);
  const { data: saved } = useAddressBook((book) => book.addresses);
  // `forChoosing` sorts a copy with the default last and then reverses it. The sort is stable, so
  // the others end up in reverse order: A, B (default), C becomes B, C, A.
  const addresses = forChoosing(saved ?? []);
  // Starts from the visit's address at the first render; after that only the carousel moves it.
  const [chosenId, setChosenId] = useState(address?.atgAddressId);
  /** The address that is being changed, or a new one. */
  const [open, setOpen] = useState<SavedAddress | 'new' | null>(null);
  const isSheetThere = useIsThere(open !== null);
  const { isBusy, run } = useBusy();

  const byId = (id: string) => addresses.find(({ atgAddressId }) => atgAddressId === id);

  async function choose(id: string) {
    // An id that is no longer in the list is ignored.
    const chosen = byId(id);
    if (chosen) await chooseAddress(visit, chosen);
  }

  async function save(entered: AddressSaveRecord, isDoubtful: boolean) {
    // Marked before the request is sent, and not taken back here when a refusal ends the function
    // early.
    visit.setState({ isAddressDoubtful: true });
    // `open` is the value from the render in which saving began, so closing the sheet during the
    // request does not turn an edit into a new address.
    const changed = open === 'new' ? null : open;
    // An edited address and a new one go to the gateway by different calls. A returned problem is
    // handed to the sheet, and nothing below happens.
    const problem = await (changed ? sendToChanged : sendToEntered)(entered, isDoubtful);
    if (problem) return problem;
    // Asked only after the request has ended. If the sheet was closed by then, the address is
    // saved but `isChosen` always says no; otherwise the visit supplies the check.
    const isChosen = isSheetThere() ? visit.getState().watch(CheckoutStep.SHIPPING_ADDRESS) : () => false;
    // Not awaited, so the sheet has its result without waiting for what follows. `changed` is null
    // for a new address.
    goToEntered(visit, { makeDefault: entered.makeDefault, isChosen }, changed);
  }

  return (
    <View>
      {addresses.length > 0 ? (
        <SelectShippingAddressCarousel
          addressList={addresses}
          askedForId={addressAskedFor?.atgAddressId}
          currentAtgAddressId={chosenId}
          handleAddBtn={() => setOpen('new')}
          handleCarouselSelection={(id) => run(() => choose(id))}
          handleEditBtn={(id) => setOpen(byId(id) ?? 'new')}
          isRefreshing={isBusy}
          isShippingInfoAvailable={isShippingInfoAvailable}
          selectedAddressAtg={address}
          setCurrentAddress={({ atgAddressId }) => atgAddressId && setChosenId(atgAddressId)}
        />
      ) : (
        <FirstAddress saved={saved} onAdd={() => setOpen('new')} />
      )}
      {open && (
        <VerifyShippingAddressScreen
          addressToEdit={open === 'new' ? undefined : open}
          onClose={() => setOpen(null)}
          onSave={save}
          purpose="order"
        />
      )}
    </View>
  );
}

/** The tiles of the saved addresses, with the link above and the button below them. */
const HEIGHT_OF_CHOICE = 252;

/**
 * `saved` is an empty array when the customer has no addresses, and null or undefined when there
 * is no list. The array is truthy, so the button for adding appears only in the first case.
 */
type FirstAddressProps = { saved: SavedAddress[] | null | undefined; onAdd: () => void };

function FirstAddress({ saved, onAdd }: FirstAddressProps) {
  // A refused address is told here as well, since the carousel is absent while the list is empty.
  const error = useCartContext(({ selectShippingAddressError }) => selectShippingAddressError);
  return (
    <View style={styles.column}>
      <AddressHeading />
      <FormError>{error ? htmlToText(error.message) : undefined}</FormError>
      <UntilLoaded
        data={saved}
        isSection
        onRetry={loadAddressesAndOrder}
        room={HEIGHT_OF_CHOICE}
        title="Your addresses couldn't be loaded."
      />
      {saved && (
        <Button
          center
          linkGreen
          maxWidth
          onPress={onAdd}
          testID="checkoutScreen_addShippingAddressSection_addShippingAddressButton"
          variant="outlined"
        >
          + add shipping address
        </Button>
      )}
    </View>
  );
}

/** The default address comes first, then the newest. */
const forChoosing = (addresses: SavedAddress[]) =>
  [...addresses].sort((one, other) => Number(isDefault(one)) - Number(isDefault(other))).reverse();

/**
 * Compared with `true`, so an address without the field counts as an ordinary one, and `Number`
 * turns the answer into 0 or 1 for sorting.
 */
const isDefault = ({ defaultAddress }: SavedAddress) => defaultAddress === true;

const styles = StyleSheet.create({ column: { gap: 16 } });
