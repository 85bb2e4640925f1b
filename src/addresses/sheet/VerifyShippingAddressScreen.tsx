import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SavedAddress } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { useCustomer } from '#/customer/customer';
import { Button } from '#/ui/buttons/Button';
import { FormError } from '#/ui/fields/FormError';
import { Alert } from '#/ui/overlays/Alert';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { deleteAddressFromProfileAction } from '../addressBook';
import { AddShippingAddressForm } from '../form/AddShippingAddressForm';
import type { AddressToEdit } from '../form/addressEntries';
import type { AddressSaveRecord } from '../saveAddress';
import { useAddressSaving } from '../useAddressSaving';
import { AddressSheetHeader } from './AddressSheetHeader';
import { SuggestionList } from './SuggestionList';
import { VerificationView } from './VerificationView';

export const ADD_ADDRESS = 'AddAddress';
export const VERIFY_ADDRESS = 'VerifyAddress';
export const DISPLAY_ALL_ADDRESS = 'DisplayAllAddress';
export type AddressSheetView = typeof ADD_ADDRESS | typeof VERIFY_ADDRESS | typeof DISPLAY_ALL_ADDRESS;

export type VerifyShippingAddressProps = {
  open: boolean;
  viewToDisplay: AddressSheetView;
  /** A new address. */
  add?: boolean;
  /** `addressToEdit` is being changed. */
  edit?: boolean;
  addressToEdit?: AddressToEdit;
  isGuest?: boolean;
  /** Hands the address back instead of saving it. */
  returnAddress?: boolean;
  /** Saves to the account's address book instead of the open order. */
  onAccount?: boolean;
  /** Where an order goes. */
  isFromDelivery?: boolean;
  /** An entry of the address book, which can also be deleted. */
  isFormAccount?: boolean;
  isFromProfile?: boolean;
  isBillingAddressForm?: boolean;
  /** Stands over a card's form, to which the way back leads. */
  shouldHideTitle?: boolean;
  /** The customer's saved addresses. */
  addressList?: SavedAddress[];
  /** Hands an address back although it has been saved. */
  isRemorsePeriod?: boolean;
  handleVerifyDoneBtn?: (address: AddressSaveRecord) => void;
  /** With true, something may have been saved. */
  handleModalClose?: (isSaved: boolean) => void;
  setCurrentAddress?: (address: AddressSaveRecord, makeDefault?: boolean) => void;
};

/** Takes an address in, has the customer decide how it is spelled, and puts it where it belongs. Mount it for one use. */
export function VerifyShippingAddressScreen(props: VerifyShippingAddressProps) {
  const { edit, isGuest = false, isFromDelivery, addressToEdit } = props;
  const [isOpen, setIsOpen] = useState(props.open);
  const [view, setView] = useState(props.viewToDisplay);
  /** The customer has come back to the form, to change what they had entered. */
  const [isBack, setIsBack] = useState(false);
  const [chosenIndex, setChosenIndex] = useState(0);
  const [prefersEntered, setPrefersEntered] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const profileId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId) ?? '';
  const entered = useCartContext(({ enteredShippingAddress }) => enteredShippingAddress);
  const suggestions = useCartContext(({ verifyAddressList }) => verifyAddressList) ?? [];

  useEffect(() => addEventToBoth('VerifyShippingAddress_VIEWED', {}), []);

  function close(isSaved: boolean) {
    setIsOpen(false);
    props.handleModalClose?.(isSaved);
  }

  const { save, isBusy, problem, forgetProblem } = useAddressSaving(props, {
    chosenIndex,
    close,
    hide: () => setIsOpen(false),
  });

  function goBackToForm() {
    // The form stands below this sheet.
    if (props.returnAddress && props.viewToDisplay === VERIFY_ADDRESS) return close(false);
    setView(ADD_ADDRESS);
    setIsBack(true);
    forgetProblem();
  }

  function deleteAddress() {
    deleteAddressFromProfileAction(addressToEdit?.addressNickname ?? '', profileId);
    close(false);
  }

  const canSelect = view === DISPLAY_ALL_ADDRESS || (view === VERIFY_ADDRESS && suggestions.length > 0);

  return (
    <ModalControl
      footer={
        canSelect && (
          <View style={styles.footer}>
            <FormError>{problem}</FormError>
            <Button
              center
              large
              onPress={() => save(prefersEntered)}
              showSpinner={isBusy}
              testID="verifyShippingAddress_selectAddressButton"
              variant="contained"
            >
              Select Address
            </Button>
          </View>
        )
      }
      header={
        <AddressSheetHeader {...props} onBack={() => close(false)} onDelete={() => setIsDeleting(true)} view={view} />
      }
      isOpen={isOpen}
      onDismiss={() => close(false)}
    >
      {view === ADD_ADDRESS && (
        <AddShippingAddressForm
          addressToEdit={isBack ? entered : addressToEdit}
          edit={isBack || edit}
          handleAddAddressContinueBtn={() => {
            setChosenIndex(0);
            setPrefersEntered(false);
            setView(VERIFY_ADDRESS);
          }}
          handleUseAsEnteredBtn={() => save(true)}
          isBillingAddressForm={props.isBillingAddressForm}
          isFormAccount={props.isFormAccount}
          isFromDelivery={isFromDelivery}
          isFromProfile={props.isFromProfile}
          isGuest={isGuest}
          problem={problem}
        />
      )}
      {view === VERIFY_ADDRESS && (
        <VerificationView
          isBusy={isBusy}
          isGuest={isGuest}
          onEdit={goBackToForm}
          onPreferEntered={() => setPrefersEntered(true)}
          onPreferSuggestion={() => {
            setChosenIndex(0);
            setPrefersEntered(false);
          }}
          onSeeAll={() => setView(DISPLAY_ALL_ADDRESS)}
          onUseAsEntered={() => save(true)}
          prefersEntered={prefersEntered}
          problem={problem}
          suggestion={suggestions[chosenIndex]}
        />
      )}
      {view === DISPLAY_ALL_ADDRESS && (
        <SuggestionList
          chosenIndex={chosenIndex}
          onBack={() => setView(VERIFY_ADDRESS)}
          onChoose={(index) => {
            setChosenIndex(index);
            setPrefersEntered(false);
          }}
          suggestions={suggestions}
        />
      )}
      <Alert
        buttons={[{ title: 'DELETE ADDRESS', warning: true, onPress: deleteAddress }]}
        cancelText="Not now"
        description="Are you sure you want to delete this address?"
        isOpen={isDeleting}
        onDismiss={() => setIsDeleting(false)}
        title="Delete Address"
      />
    </ModalControl>
  );
}

const styles = StyleSheet.create({ footer: { flex: 1, paddingHorizontal: 24, paddingVertical: 12, gap: 8 } });
