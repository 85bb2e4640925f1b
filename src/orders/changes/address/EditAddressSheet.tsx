import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AddressForm, SavedAddress } from '#/addresses/addressCalls';
import { AddressFields } from '#/addresses/form/AddressFields';
import {
  ADDRESS_FORM,
  type AddressEntries,
  addressRules,
  canVerifyCountry,
  entriesOf,
} from '#/addresses/form/addressEntries';
import { VERIFY_ADDRESS, VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { verifyAddress } from '#/addresses/verifyAddress';
import { useCartContext } from '#/cart/CartContext';
import { useFormContext } from '#/core/holders/forms';
import { useCustomer } from '#/customer/customer';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import type { FormRules } from '#/ui/fields/formTypes';
import { useForm } from '#/ui/fields/useForm';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { SavedAddresses } from './SavedAddresses';

type EditAddressSheetProps = {
  onClose: () => void;
  /** The sheet waits for the end of both. */
  onUseSaved: (address: SavedAddress) => Promise<void>;
  onUseTyped: (address: AddressForm) => Promise<void>;
};

const rules: FormRules<AddressEntries> = {
  ...addressRules,
  city: ({ city }) => !city && 'City is required',
  postalCode: ({ postalCode }) => !postalCode && 'Zip Code is required',
  // Whoever brings the parcel may have to call, abroad too.
  phoneNumber: (entries) => addressRules.phoneNumber?.({ ...entries, country: 'US' }),
};

/** Asks where a placed order shall go instead: to an address typed here, or to one of the customer's address book. */
export function EditAddressSheet({ onClose, onUseSaved, onUseTyped }: EditAddressSheetProps) {
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile?.atgUserId);
  const [typed, setTyped] = useState(entriesOf());
  const [saved, setSaved] = useState<SavedAddress | null>(null);
  const [isChecking, setIsChecking] = useState(false);
  const { isBusy, run } = useBusy();

  const form = useForm({
    id: ADDRESS_FORM,
    rules,
    values: typed,
    onChange(changed) {
      setTyped((latest) => ({ ...latest, ...changed }));
      setSaved(null);
    },
    async onSubmit(entries) {
      useCartContext.getState().setEnteredShippingAddress(entries);
      if (!canVerifyCountry(entries.country)) return onUseTyped(entries);
      await verifyAddress(entries);
      setIsChecking(true);
    },
  });

  function choose(address: SavedAddress) {
    useFormContext.getState().clearFormErrorMessagesAction(ADDRESS_FORM);
    setSaved(address);
  }

  return (
    <ModalControl
      footer={
        <View style={styles.footer}>
          <Button
            center
            large
            onPress={() => (saved ? run(() => onUseSaved(saved)) : form.submit())}
            showSpinner={isBusy || form.isBusy}
            variant="contained"
          >
            Use this address
          </Button>
        </View>
      }
      header={<SheetTitle text="Edit Address" />}
      isOpen
      onDismiss={onClose}
    >
      <View style={styles.column}>
        <AddressFields form={form} />
        {!isGuest && <SavedAddresses chosen={saved} onChoose={choose} />}
      </View>
      {isChecking && (
        <VerifyShippingAddressScreen
          add
          handleModalClose={() => setIsChecking(false)}
          handleVerifyDoneBtn={(address) => {
            setIsChecking(false);
            run(() => onUseTyped(address));
          }}
          isFromDelivery
          isGuest={isGuest}
          open
          returnAddress
          viewToDisplay={VERIFY_ADDRESS}
        />
      )}
    </ModalControl>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24, paddingBottom: 16 },
  footer: { flex: 1, paddingHorizontal: 24, paddingVertical: 12 },
});
