/*
 * Collects the new address of a placed order, either typed into a form or picked from the address
 * book, which guests don't see. One button serves both: with a saved address chosen it sends that,
 * otherwise it submits the form. A typed address is verified first where its country allows, and a
 * second sheet then shows the result before anything is sent. The parent does the sending through
 * onUseSaved and onUseTyped, and closes the sheet.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AddressForm, SavedAddress } from '#/addresses/addressCalls';
import { type CheckedAddress, useEnteredAddress } from '#/addresses/enteredAddress';
import { AddressFields } from '#/addresses/form/AddressFields';
import {
  ADDRESS_FORM,
  type AddressEntries,
  addressRules,
  canVerifyCountry,
  entriesOf,
  labelRule,
} from '#/addresses/form/addressEntries';
import { VerifyShippingAddressScreen } from '#/addresses/sheet/VerifyShippingAddressScreen';
import { useFormContext } from '#/core/holders/forms';
import { useCustomer } from '#/customer/customer';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import type { FormRules } from '#/ui/fields/formTypes';
import { useForm } from '#/ui/fields/useForm';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { SavedAddresses } from './SavedAddresses';

type EditAddressSheetProps = PropsWithChildren<{
  /** For more than the two below. */
  isWaiting: boolean;
  /**
   * Called on dismissal alone. After a successful send, closing is up to the parent.
   */
  onClose: () => void;
  /** The sheet waits for the end of both. */
  onUseSaved: (address: SavedAddress) => Promise<void>;
  /**
   * Gets the entries as typed when the country can't be verified, otherwise the address that the
   * verifying sheet saves.
   */
  onUseTyped: (address: AddressForm) => Promise<void>;
}>;

/**
 * Rules written after the spread replace the shared ones of the same name. A rule gives a message
 * for a bad entry and false for a good one: an empty city gives 'City is required', 'Boston' gives
 * false.
 */
const rules: FormRules<AddressEntries> = {
  ...addressRules,
  firstName: ({ firstName }) => labelRule('First Name', firstName),
  lastName: ({ lastName }) => labelRule('Last Name', lastName),
  city: ({ city }) => !city && 'City is required',
  postalCode: ({ postalCode }) => !postalCode && 'Zip Code is required',
  // Whoever brings the parcel may have to call, abroad too.
  phoneNumber: (entries) => addressRules.phoneNumber?.({ ...entries, country: 'US' }),
};

/**
 * Asks where a placed order shall go instead: to an address typed here, or to one of the customer's address book. Its
 * children open above it.
 */
export function EditAddressSheet({ isWaiting, onClose, onUseSaved, onUseTyped, children }: EditAddressSheetProps) {
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile?.atgUserId);
  const [typed, setTyped] = useState(entriesOf());
  // While this is null, the button submits the typed entries. Choosing a saved address leaves
  // those entries in the fields.
  const [saved, setSaved] = useState<SavedAddress | null>(null);
  const [checked, setChecked] = useState<CheckedAddress>();
  const { isBusy, run } = useBusy();

  const form = useForm({
    id: ADDRESS_FORM,
    rules,
    values: typed,
    onChange(changed) {
      // Merges into the latest entries, so that two changes before the next render don't undo each
      // other.
      setTyped((latest) => ({ ...latest, ...changed }));
      // Typing withdraws the saved address. Otherwise the button would send that one and ignore
      // what was just typed.
      setSaved(null);
    },
    async onSubmit(entries) {
      // verify takes no arguments and works on what enter has stored, so enter has to run first.
      const { enter, verify } = useEnteredAddress.getState();
      enter(entries);
      // Returning the promise keeps the form busy until the parent has finished sending.
      if (!canVerifyCountry(entries.country)) return onUseTyped(entries);
      setChecked(await verify());
    },
  });

  // Three waits count as one: run for saved and verified addresses, the form's own submit, and the
  // parent's work. Meanwhile the fields are disabled and presses on saved addresses do nothing.
  const isSending = isBusy || form.isBusy || isWaiting;

  function choose(address: SavedAddress) {
    // A saved address doesn't pass through the form's rules, so messages from an earlier failed
    // submit would stay on the screen without this.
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
            showSpinner={isSending}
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
        <AddressFields disabled={isSending} form={form} />
        {!isGuest && <SavedAddresses chosen={saved} onChoose={(address) => !isSending && choose(address)} />}
      </View>
      {checked && (
        <VerifyShippingAddressScreen
          checked={checked}
          onClose={() => setChecked(undefined)}
          // The sheet below goes on with it.
          onSave={async (address) => {
            // Not awaited: the verifying sheet gets its answer at once, and the wait shows on this
            // sheet's button.
            run(() => onUseTyped(address));
            return undefined;
          }}
          purpose="placedOrder"
        />
      )}
      {children}
    </ModalControl>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24, paddingBottom: 16 },
  footer: { flex: 1, paddingHorizontal: 24, paddingVertical: 12 },
});
