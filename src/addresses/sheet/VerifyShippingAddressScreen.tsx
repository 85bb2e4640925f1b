import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { useCustomer } from '#/customer/customer';
import { useOpening } from '#/navigation/useOpening';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { FormError } from '#/ui/fields/FormError';
import { ModalControl } from '#/ui/overlays/ModalControl';
import type { CheckedAddress } from '../enteredAddress';
import { AddShippingAddressForm } from '../form/AddShippingAddressForm';
import type { AddressToEdit } from '../form/addressEntries';
import type { AddressPurpose } from '../purposes';
import { AddressSheetHeader } from './AddressSheetHeader';
import { type AddressSaveRecord, saveRecordOf } from './chosenAddress';
import { SuggestionList } from './SuggestionList';
import { VerificationView } from './VerificationView';

export type AddressSheetView = 'form' | 'check' | 'suggestions';

export type VerifyShippingAddressProps = {
  purpose: AddressPurpose;
  /** The address that is being changed. Without it, a new one is taken in. */
  addressToEdit?: AddressToEdit;
  /** Taken in by a form below the sheet, which only asks how the address is spelled. */
  checked?: CheckedAddress;
  /**
   * Puts the address where it belongs. Gives the reason when that fails: the sheet stays open then. An address is doubtful
   * when the checking service doesn't know it, and the customer wants it all the same.
   */
  onSave: (address: AddressSaveRecord, isDoubtful: boolean) => Promise<string | undefined>;
  /** The sheet has been closed, after saving too, or by a customer who hasn't waited for that. */
  onClose: () => void;
};

/** Takes an address in and has the customer decide how it is spelled. Mount it for one use. */
export function VerifyShippingAddressScreen(props: VerifyShippingAddressProps) {
  const { purpose, addressToEdit, checked, onSave, onClose } = props;
  const [view, setView] = useState<AddressSheetView>(checked ? 'check' : 'form');
  /** The customer has come back to the form, to change what they had entered. */
  const [isBack, setIsBack] = useState(false);
  const [chosenIndex, setChosenIndex] = useState(0);
  const [prefersEntered, setPrefersEntered] = useState(false);
  const [problem, setProblem] = useState('');
  const { isBusy, run } = useBusy();
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile);
  const [address, setAddress] = useState<CheckedAddress>(checked ?? {});
  const { entered } = address;
  const suggestions = address.check?.suggestions ?? [];
  const opening = useOpening({
    onClose,
    onProblem: setProblem,
    subject: (view !== 'form' && entered?.address1) || 'Your address',
  });

  useEffect(() => addEventToBoth('VerifyShippingAddress_VIEWED', {}), []);

  const save = (usesEntered: boolean, { entered, check } = address) =>
    run(async () => {
      setProblem('');
      const place = usesEntered ? entered : check?.suggestions[chosenIndex];
      const refusal = await onSave(saveRecordOf(place, entered), usesEntered && check?.isUndeliverable === true);
      if (refusal) opening.tell(refusal);
      else opening.close();
    });

  function choose(index: number) {
    setChosenIndex(index);
    setPrefersEntered(false);
  }

  function goBackToForm() {
    if (checked) return onClose();
    setView('form');
    setIsBack(true);
    setProblem('');
  }

  const canSelect = view === 'suggestions' || (view === 'check' && suggestions.length > 0);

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
        <AddressSheetHeader
          addressToEdit={addressToEdit}
          isBusy={isBusy}
          isGuest={isGuest}
          onBack={view === 'suggestions' ? () => setView('check') : goBackToForm}
          onClose={onClose}
          purpose={purpose}
          view={view}
        />
      }
      isOpen
      onDismiss={onClose}
    >
      {view === 'form' && (
        <AddShippingAddressForm
          addressToEdit={isBack ? entered : addressToEdit}
          isNew={!addressToEdit}
          onChecked={(latest) => {
            setAddress(latest);
            choose(0);
            setView('check');
          }}
          onUnchecked={(latest) => save(true, latest)}
          problem={problem}
          purpose={purpose}
        />
      )}
      {view === 'check' && (
        <VerificationView
          address={address}
          isBusy={isBusy}
          onEdit={goBackToForm}
          onPreferEntered={() => setPrefersEntered(true)}
          onPreferSuggestion={() => choose(0)}
          onSeeAll={() => setView('suggestions')}
          onUseAsEntered={() => save(true)}
          prefersEntered={prefersEntered}
          problem={problem}
          suggestion={suggestions[chosenIndex]}
        />
      )}
      {view === 'suggestions' && (
        <SuggestionList chosenIndex={chosenIndex} disabled={isBusy} onChoose={choose} suggestions={suggestions} />
      )}
    </ModalControl>
  );
}

const styles = StyleSheet.create({ footer: { flex: 1, paddingHorizontal: 24, paddingVertical: 12, gap: 8 } });
