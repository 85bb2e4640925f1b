/*
 * Holds the entries of an address and, once they are in order, puts them into the shared
 * enteredAddress holder. From there the address is either checked and passed to onChecked, or
 * passed unchecked to onUnchecked where its country can't be verified. The purpose decides which
 * extra questions appear and whether a signed-in customer must verify themselves first. Saving is
 * left to the caller, who returns a failure as problem.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVerification } from '#/auth/account/useVerification';
import { useCustomer } from '#/customer/customer';
import { Button } from '#/ui/buttons/Button';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FormError } from '#/ui/fields/FormError';
import { useForm } from '#/ui/fields/useForm';
import { type CheckedAddress, useEnteredAddress } from '../enteredAddress';
import { type AddressPurpose, traitsOf } from '../purposes';
import { AddressFields } from './AddressFields';
import {
  ADDRESS_FORM,
  type AddressEntries,
  type AddressToEdit,
  addressRules,
  canVerifyCountry,
  entriesOf,
  isFlagSet,
} from './addressEntries';
import { CarrierExclusion } from './CarrierExclusion';

type AddShippingAddressFormProps = {
  purpose: AddressPurpose;
  /** What the form begins with. */
  addressToEdit?: AddressToEdit;
  /** The address isn't saved yet. */
  isNew: boolean;
  /** The checking service has answered. */
  onChecked: (address: CheckedAddress) => void;
  /** Nobody can check addresses of that country. */
  onUnchecked: (address: CheckedAddress) => Promise<unknown>;
  /** Why the address couldn't be saved. */
  problem?: string;
};

const TEST_ID = 'checkoutScreen_guestAddShippingAddressForm';

/** Takes an address in and has it checked. What becomes of it is for whoever shows the form to say. */
export function AddShippingAddressForm(props: AddShippingAddressFormProps) {
  const { purpose, addressToEdit: address, isNew, onChecked, onUnchecked, problem } = props;
  const { asksForCarrier, offersDefault, isForPersons } = traitsOf(purpose);
  // Goes by the profile and not by the loggedIn flag, so anyone without a profile counts as a
  // guest here.
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile);
  // This and the next states take the given address on the first render only; another
  // addressToEdit needs a newly mounted form.
  const [excludeUPS, setExcludeUPS] = useState(isFlagSet(address?.excludeUPS));
  const [correctionalFacility, setCorrectionalFacility] = useState(isFlagSet(address?.correctionalFacility));
  // The mark may come from a saved address (defaultAddress) or from one that was entered before
  // (makeDefault).
  const [makeDefault, setMakeDefault] = useState(Boolean(address?.defaultAddress || address?.makeDefault));
  const [hasBeenRefused, setHasBeenRefused] = useState(false);
  const verification = useVerification();
  const form = useForm({ id: ADDRESS_FORM, initial: entriesOf(address), rules: addressRules, onSubmit: goOn });

  // What is wrong with a saved address is told at once.
  const judgeGiven = useEffectEvent(() => address && form.judge(Object.keys(form.values) as (keyof AddressEntries)[]));
  useEffect(() => {
    judgeGiven();
  }, []);

  async function goOn(entries: AddressEntries) {
    // Comes before enter(), so that giving up the verification leaves the last entered address as
    // it was. Guests skip it.
    if (!isGuest && isForPersons && !(await verification.verify())) return;
    const { enter, verify } = useEnteredAddress.getState();
    // The form has no fields for the nickname and the id, so both are carried over from the given
    // address; without them an edit would lose track of its entry. A saved address has its id in
    // atgAddressId, which goes before addressId.
    const entered = {
      ...entries,
      addressNickname: address?.addressNickname,
      addressId: address?.atgAddressId ?? address?.addressId,
      excludeUPS,
      makeDefault,
      correctionalFacility,
    };
    // verify() takes no argument and reads the address from the holder, so this has to come first.
    // It also clears the check of the address before.
    enter(entered);
    if (!canVerifyCountry(entries.country)) return onUnchecked({ entered });
    // The answer comes from verify() and not from the holder, which another form may have filled
    // by then.
    onChecked(await verify());
  }

  function submit() {
    // The flag only brings up the line at the top; form.submit() is called in either case.
    if (!form.isInOrder) setHasBeenRefused(true);
    form.submit();
  }

  // Only decides the button's words and test ID: a new address, or a guest's, says "Continue".
  const isSaving = !isNew && !isGuest;
  return (
    <View style={styles.form}>
      <FormError testID="addShippingAddressForm_correctErrorsText">
        {hasBeenRefused ? 'Please correct the errors below to continue' : undefined}
      </FormError>
      {asksForCarrier && (
        <CarrierExclusion
          correctionalFacility={correctionalFacility}
          excludeUPS={excludeUPS}
          onChange={(changed) => {
            setExcludeUPS(changed.excludeUPS);
            setCorrectionalFacility(changed.correctionalFacility);
          }}
        />
      )}
      <AddressFields form={form} />
      {!isGuest && (offersDefault === 'always' || (offersDefault === 'whenNew' && isNew)) && (
        <CheckBox
          iconTestID={`${TEST_ID}_setDefaultCheckbox`}
          onChange={setMakeDefault}
          testID={`${TEST_ID}_setDefaultSection`}
          textTestID={`${TEST_ID}_setDefaultText`}
          value={makeDefault}
        >
          Set as default shipping address
        </CheckBox>
      )}
      <FormError>{problem}</FormError>
      <Button
        center
        large
        onPress={submit}
        showSpinner={form.isBusy}
        testID={`${TEST_ID}_${isSaving ? 'saveAddressButton' : 'continueButton'}`}
        variant="contained"
      >
        {isSaving ? 'Save address' : 'Continue'}
      </Button>
      {verification.sheet}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
