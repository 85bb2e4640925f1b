import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVerification } from '#/auth/account/useVerification';
import { useCartContext } from '#/cart/CartContext';
import { Button } from '#/ui/buttons/Button';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FormError } from '#/ui/fields/FormError';
import { useForm } from '#/ui/fields/useForm';
import { verifyAddress } from '../verifyAddress';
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

export type AddShippingAddressFormProps = {
  /** Begins with `addressToEdit`, and saves instead of going on. */
  edit?: boolean;
  addressToEdit?: AddressToEdit;
  isGuest?: boolean;
  /** The checking service has answered. What it said, and what was entered, stands in the cart's holder. */
  handleAddAddressContinueBtn: () => void;
  /** Nobody can check addresses of that country. */
  handleUseAsEnteredBtn: () => void;
  /** For a shipping address of an order. */
  isFromDelivery?: boolean;
  /** For the account's address book. */
  isFormAccount?: boolean;
  /** Opened from the account, where only a person may change something. */
  isFromProfile?: boolean;
  isBillingAddressForm?: boolean;
  /** Why the address couldn't be saved. */
  problem?: string;
};

const TEST_ID = 'checkoutScreen_guestAddShippingAddressForm';

/** Takes an address in and has it checked. What becomes of it is for whoever shows the form to say. */
export function AddShippingAddressForm(props: AddShippingAddressFormProps) {
  const { edit = false, isGuest = false, isFromDelivery, isFormAccount, isBillingAddressForm } = props;
  const address = edit ? props.addressToEdit : undefined;
  const [excludeUPS, setExcludeUPS] = useState(isFlagSet(address?.excludeUPS));
  const [correctionalFacility, setCorrectionalFacility] = useState(isFlagSet(address?.correctionalFacility));
  const [makeDefault, setMakeDefault] = useState(Boolean(address && isDefault(address)));
  const [hasBeenRefused, setHasBeenRefused] = useState(false);
  const verification = useVerification();
  const form = useForm({ id: ADDRESS_FORM, initial: entriesOf(address), rules: addressRules, onSubmit: goOn });

  // What is wrong with a saved address is told at once.
  const judgeGiven = useEffectEvent(() => address && form.judge(Object.keys(form.values) as (keyof AddressEntries)[]));
  useEffect(() => {
    judgeGiven();
  }, []);

  async function goOn(entries: AddressEntries) {
    if (!isGuest && props.isFromProfile && !(await verification.verify())) return;
    useCartContext.getState().setEnteredShippingAddress({
      ...entries,
      addressNickname: address?.addressNickname,
      profileId: address && 'profileId' in address ? address.profileId : undefined,
      excludeUPS,
      makeDefault,
      correctionalFacility,
    });
    if (!canVerifyCountry(entries.country)) return props.handleUseAsEnteredBtn();

    await verifyAddress(entries);
    props.handleAddAddressContinueBtn();
  }

  function submit() {
    if (!form.isInOrder) setHasBeenRefused(true);
    form.submit();
  }

  const isSaving = edit && !isGuest;
  return (
    <View style={styles.form}>
      <FormError testID="addShippingAddressForm_correctErrorsText">
        {hasBeenRefused ? 'Please correct the errors below to continue' : undefined}
      </FormError>
      {!isBillingAddressForm && (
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
      {!isGuest && ((isFromDelivery && !edit) || isFormAccount) && (
        <CheckBox
          onChange={setMakeDefault}
          testID={`${TEST_ID}_setDefaultCheckbox`}
          textTestID={`${TEST_ID}_setDefaultText`}
          value={makeDefault}
        >
          Set as default shipping address
        </CheckBox>
      )}
      <FormError>{props.problem}</FormError>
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

const isDefault = (address: AddressToEdit) =>
  ('defaultAddress' in address && address.defaultAddress) || ('makeDefault' in address && address.makeDefault);

const styles = StyleSheet.create({ form: { gap: 16 } });
