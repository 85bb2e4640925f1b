/*
 * Shows either the billing address that the form holds or a button to enter one, and both ways
 * open the same sheet. Nothing is kept here but whether that sheet is open: a saved address goes
 * up to the caller and comes back as currentAddress.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { VerifyShippingAddressScreen } from '../sheet/VerifyShippingAddressScreen';
import { AddressBox } from '../tiles/AddressBox';
import { AddBillingAddress } from './AddBillingAddress';
import { billingTestIDs } from './billingTestIDs';
import type { BillingAddressProps } from './SelectBillingAddressCarousel';

/** The one billing address of somebody without an address book. */
export function GuestBillingAddress({ purpose, currentAddress, handleCarouselSelection }: BillingAddressProps) {
  // The sheet is mounted only while this is true, so each opening begins with the current address.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <View>
      {currentAddress ? (
        <AddressBox
          address={currentAddress}
          handleEditBtn={() => setIsSheetOpen(true)}
          isAlone
          onPress={() => handleCarouselSelection(currentAddress)}
          selectText="billing address"
          testIDs={{ ...billingTestIDs, select: billingTestIDs.label }}
        />
      ) : (
        <AddBillingAddress onPress={() => setIsSheetOpen(true)} />
      )}
      {isSheetOpen && (
        <VerifyShippingAddressScreen
          addressToEdit={currentAddress ?? undefined}
          onClose={() => setIsSheetOpen(false)}
          onSave={async (address) => {
            // The caller takes the address without a request, so there is no problem to report.
            handleCarouselSelection(address);
            return undefined;
          }}
          purpose={purpose}
        />
      )}
    </View>
  );
}
