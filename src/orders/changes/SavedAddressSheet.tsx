/*
 * Lets a customer pick a saved address for an order, or add one and pick that. The list comes from
 * the cart context, while the sheet itself keeps just the choice. That choice is matched against
 * the list at each render, and what the match yields is both marked in the list and handed to
 * onChoose. Loading and failure are told apart by the result of the loader, not by the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sessionState } from '#/auth/session/sessionState';
import type { SavedAddress } from '#/cart/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import type { AddressRecord } from '#/cart/order/orderReply';
import { AddressBox } from '#/payment/address/AddressBox';
import { findSavedAddress } from '#/payment/address/findSavedAddress';
import { ADD_ADDRESS, VerifyShippingAddressScreen } from '#/payment/address/VerifyShippingAddressScreen';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { useLoaded } from '#/ui/screens/useLoaded';
import { CtaButton } from '#/ui/sections/CtaButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SavedAddressSheetProps = {
  /** Where the order goes at present. */
  present?: SavedAddress | null;
  /**
   * Called when the sheet is dismissed. Choosing an address doesn't call it, so whoever handles
   * onChoose must also take the sheet away.
   */
  onClose: () => void;
  /** The sheet waits for its end. */
  onChoose: (address: SavedAddress) => Promise<void>;
};

/**
 * An empty result becomes null, which the sheet shows as a failure. Undefined is left to mean that
 * loading hasn't ended.
 */
const loadAddresses = async () =>
  (await useCartContext.getState().fetchAddressDetails(sessionState.getState().atgProfile?.atgUserId ?? '')) || null;

/** Offers the addresses of the customer's address book, and takes new ones into it. */
export function SavedAddressSheet({ present, onClose, onChoose }: SavedAddressSheetProps) {
  // Addresses that the cart context already holds are shown at once, even during loading. The
  // spinner appears just while the list is empty.
  const addresses = useCartContext(({ addressDetails }) => addressDetails);
  const { data: isLoaded, retry } = useLoaded('addresses', loadAddresses);
  // Starts with the order's present address, so that one is marked on opening if the address book
  // has it. It can be an address that isn't in the list, such as one that was just added.
  const [chosen, setChosen] = useState<AddressRecord | null | undefined>(present);
  const [isAdding, setIsAdding] = useState(false);
  const { isBusy, run } = useBusy();
  // The boxes compare by identity, so this has to be the list's own object and not the order's
  // copy of the address. Without a match no box is marked and the button is disabled. As it is
  // worked out anew at each render, a choice is looked up again when the list changes.
  const marked = findSavedAddress(addresses, chosen);

  return (
    <ModalControl
      footer={
        <View style={styles.footer}>
          <Button
            center
            disabled={!marked}
            large
            onPress={() => run(async () => marked && onChoose(marked))}
            showSpinner={isBusy}
            variant="contained"
          >
            Use this address
          </Button>
        </View>
      }
      header={
        <Text accessibilityRole="header" style={styles.title}>
          Edit Address
        </Text>
      }
      isOpen
      onDismiss={onClose}
    >
      <View style={styles.column}>
        {isLoaded === undefined && addresses.length === 0 && <LoadingIndicator isLoading />}
        {isLoaded === null && <LoadFailure isSection onRetry={retry} title="Your addresses couldn't be loaded." />}
        {addresses.map((address) => (
          <AddressBox
            address={address}
            isSelected={address === marked}
            key={address.atgAddressId}
            onPress={() => setChosen(address)}
            selectText={address === marked ? 'Selected' : 'Select'}
          />
        ))}
        <View style={styles.link}>
          <CtaButton onPress={() => setIsAdding(true)} title="Add NEW" />
        </View>
      </View>
      {isAdding && (
        <VerifyShippingAddressScreen
          add
          addressList={addresses}
          handleModalClose={() => {
            // The address book is fetched again however the form was closed, so a new address can
            // appear in the list. This call bypasses useLoaded: isLoaded keeps its value, and a
            // failure here doesn't bring up the failure notice.
            setIsAdding(false);
            loadAddresses();
          }}
          handleVerifyDoneBtn={setChosen}
          isFromDelivery
          isRemorsePeriod
          onAccount
          open
          viewToDisplay={ADD_ADDRESS}
        />
      )}
    </ModalControl>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  title: { ...typography.heading3, marginHorizontal: 72, marginBottom: 20, textAlign: 'center', color: palette.grey1 },
  column: { gap: 16, paddingBottom: 16 },
  link: { alignSelf: 'flex-start', marginLeft: -8 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
