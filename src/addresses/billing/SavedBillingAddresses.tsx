/*
 * Loads the customer's saved addresses, shows them as tiles and reports the chosen one to the
 * caller, who passes it back as currentAddress. Each new list triggers two effects: one hands up a
 * likely address, the other scrolls to an address just added. Adding and editing share one sheet,
 * and its save goes through the address book, whose changes come back here as a new list.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { problemOf } from '#/core/change';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { CtaButton } from '#/ui/sections/CtaButton';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { findSavedAddress } from '../address';
import { findAdded, useAddressBook } from '../addressBook';
import type { AddressSaveRecord } from '../sheet/chosenAddress';
import { VerifyShippingAddressScreen } from '../sheet/VerifyShippingAddressScreen';
import { AddressBox } from '../tiles/AddressBox';
import { Scroll } from '../tiles/Scroll';
import { tileWidthIn } from '../tiles/tiles';
import { loadAddresses, useSavedAddresses } from '../useSavedAddresses';
import { AddBillingAddress } from './AddBillingAddress';
import { billingTestIDs } from './billingTestIDs';
import type { BillingAddressProps } from './SelectBillingAddressCarousel';

/** The tiles of the saved addresses, with the link above them. */
const HEIGHT_OF_CHOICE = 183;

/** The customer's address book, where the address of a card is chosen. */
export function SavedBillingAddresses(props: BillingAddressProps) {
  // The padding also enters the width of a single tile, so both have to come from the same value.
  const { purpose, currentAddress, handleCarouselSelection: select, padding = 24 } = props;
  const addresses = useSavedAddresses();
  // Which sheet is open also decides what save() does: 'selected' edits, anything else adds.
  const [openSheet, setOpenSheet] = useState<'new' | 'selected' | null>(null);
  const tiles = useRef<ScrollViewInstance>(null);
  // A ref and not state, because setting it must not render again; only the next list looks at it.
  const hasAdded = useRef(false);
  const { width } = useResponsiveDimensions();
  // Tiles are compared with this by identity, so it has to be an entry of the list itself and not
  // an equal copy.
  const selected = findSavedAddress(addresses ?? [], currentAddress);

  // Reads the newest selection without making the effect run on each choice. An address the form
  // holds wins over the default one, and its entry in the new list is handed up again. With
  // neither, nothing is chosen.
  const preselect = useEffectEvent(() => {
    const likely = selected ?? addresses?.find(({ defaultAddress }) => defaultAddress);
    if (likely) select(likely);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another list counts
  useEffect(() => preselect(), [addresses]);

  // A new address stands last.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes with the next list
  useEffect(() => {
    if (hasAdded.current) tiles.current?.scrollToEnd();
    // Cleared after each list, so that a later one, after an edit for instance, doesn't scroll.
    hasAdded.current = false;
  }, [addresses]);

  function startAdding() {
    // Does nothing while the book is empty, since no tiles are mounted then.
    tiles.current?.scrollTo({ x: 0 });
    setOpenSheet('new');
  }

  async function save(address: AddressSaveRecord) {
    const book = useAddressBook.getState();
    if (openSheet === 'selected') return problemOf(await book.edit(address));
    // Set before the request, because the new list may arrive while add() is still awaited. A
    // failure takes it back.
    hasAdded.current = true;
    const outcome = await book.add(address);
    if (outcome.kind !== 'done') hasAdded.current = false;
    // Elsewhere the new address is one among others.
    if (outcome.kind === 'done' && purpose === 'placedOrderCard') {
      // The state is read afresh, as book dates from before the request. addresses is still the
      // list of the render that made this function, which lets the new entry be told from the old
      // ones.
      const added = findAdded(useAddressBook.getState().addresses.data ?? [], address, addresses);
      if (added) select(added);
    }
    return problemOf(outcome);
  }

  // An empty list passes this test and leads to the button for a first address.
  if (!addresses) {
    return (
      <UntilLoaded
        data={addresses}
        isSection
        onRetry={loadAddresses}
        room={HEIGHT_OF_CHOICE}
        title="Your addresses couldn't be loaded."
      />
    );
  }
  // Only the marked tile can be edited, so the 'selected' sheet has an address to begin with. A
  // single tile fills the room between the paddings: at a width of 390 and a padding of 24 it gets
  // 342.
  return (
    <View style={styles.column}>
      {addresses.length === 0 ? (
        <AddBillingAddress onPress={startAdding} />
      ) : (
        <>
          <View style={styles.link} testID={billingTestIDs.addNew}>
            <CtaButton onPress={startAdding} title="Add NEW BILLING ADDRESS" />
          </View>
          <Scroll padding={padding} ref={tiles}>
            {addresses.map((address, index) => (
              <AddressBox
                address={address}
                handleEditBtn={address === selected ? () => setOpenSheet('selected') : undefined}
                isSelected={address === selected}
                key={address.atgAddressId ?? index}
                onPress={() => select(address)}
                selectText={address === selected ? 'Selected' : 'Select'}
                style={{ width: addresses.length > 1 ? tileWidthIn(width) : width - 2 * padding }}
                testIDs={billingTestIDs}
              />
            ))}
          </Scroll>
        </>
      )}
      {openSheet && (
        <VerifyShippingAddressScreen
          addressToEdit={openSheet === 'selected' ? selected : undefined}
          onClose={() => setOpenSheet(null)}
          onSave={save}
          purpose={purpose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  link: { alignSelf: 'flex-start', marginLeft: -8 },
});
