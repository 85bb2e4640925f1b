/*
 * Chooses the top of the address sheet from the view, the purpose and whether an address is being
 * edited. The views of the checking service come first, whatever the purpose is; any other view
 * gets the header of the form. Steps within the sheet go back by `onBack`, while `onClose` leaves
 * it.
 */
import { View } from 'react-native';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { testIdOf } from '#/ui/text/testId';
import type { AddressToEdit } from '../form/addressEntries';
import { type AddressPurpose, isForCard, traitsOf } from '../purposes';
import { BackRow } from './BackRow';
import { DeleteAddress } from './DeleteAddress';
import type { AddressSheetView } from './VerifyShippingAddressScreen';

type AddressSheetHeaderProps = {
  purpose: AddressPurpose;
  view: AddressSheetView;
  /**
   * Left out when an address is new, which decides between "Add" and "Edit" and whether there is
   * anything to delete.
   */
  addressToEdit?: AddressToEdit;
  isGuest: boolean;
  onClose: () => void;
  /** Leads from what the checking service says back to the form, and from all that it suggests back to that. */
  onBack: () => void;
  /** The address is being saved as it stands in the sheet. */
  isBusy: boolean;
};

const TEST_ID = 'verifyShippingAddress';

/** What the address sheet is about, or the way back within it. */
export function AddressSheetHeader(props: AddressSheetHeaderProps) {
  const { purpose, view, addressToEdit, isGuest, onClose, onBack, isBusy } = props;
  if (view === 'suggestions') {
    return (
      <BackRow
        disabled={isBusy}
        iconTestID={`${TEST_ID}_backButtonIcon`}
        label="Verify Your Address"
        onPress={onBack}
        testID={`${TEST_ID}_backButtonContainer`}
        textTestID={`${TEST_ID}_backButtonText`}
      />
    );
  }
  if (view === 'check') {
    // A guest gets a mere title here, so this header offers them no way back to the form.
    if (isGuest)
      return <SheetTitle testID={`${TEST_ID}_headerTitle_verifyYourAddressText`} text="Verify Your Address" />;
    return (
      <BackRow
        accessibilityLabel="Back to address"
        disabled={isBusy}
        iconTestID={`${TEST_ID}_backToAddressIcon`}
        label="Address"
        onPress={onBack}
        testID={`${TEST_ID}backToAddressButton`}
        textTestID={`${TEST_ID}_addressText`}
      />
    );
  }
  // A new billing address is a step of adding a card, so the way back closes this sheet. When one
  // is edited, the title below is shown instead.
  if (isForCard(purpose) && !addressToEdit) {
    return (
      <BackRow
        iconTestID={`${TEST_ID}_backButtonIcon`}
        label="Add Payment"
        onPress={onClose}
        testID={`${TEST_ID}_backButtonContainer`}
        textTestID={`${TEST_ID}_addPaymentText`}
      />
    );
  }
  // Only an existing address of the address book can be deleted here. Its `onDelete` is `onClose`,
  // so the sheet starts to close as soon as the customer confirms.
  return (
    <View>
      <Title text={`${addressToEdit ? 'Edit' : 'Add'} ${traitsOf(purpose).noun}`} />
      {purpose === 'addressBook' && addressToEdit && (
        <DeleteAddress addressNickname={addressToEdit.addressNickname ?? ''} onDelete={onClose} />
      )}
    </View>
  );
}

const Title = ({ text }: { text: string }) => (
  <SheetTitle testID={`${TEST_ID}_headerTitle_${testIdOf(text)}`} text={text} />
);
