/*
 * Shows the sheet in which a card for the open order is typed. `useNewCard` holds the entries, the
 * mistakes and the adding; the component lays them out and passes presses back to it. The sheet
 * closes in two ways, by being dismissed and after a card was added, and both end in
 * `toggleAddModal`.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { Button } from '#/ui/buttons/Button';
import { CheckBox } from '#/ui/fields/CheckBox';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { NewCardFields } from './NewCardFields';
import { type NewCardHost, useNewCard } from './useNewCard';

type AddCardModalProps = NewCardHost & { addModal: boolean; toggleAddModal: () => void; onAdded?: () => void };

/** Adds a payment card to the open order, or replaces a guest's. What has been typed stays until the card is added. */
export function AddCardModal({ addModal, toggleAddModal, onAdded, ...host }: AddCardModalProps) {
  // Decides about the check box alone: a guest isn't asked whether the card becomes the default.
  const isSignedIn = useCustomer(({ user }) => user.loggedIn);
  const card = useNewCard(host, {
    isOpen: addModal,
    onAdded() {
      toggleAddModal();
      onAdded?.();
    },
  });

  return (
    <ModalControl
      header={<AddCardModalHeader nameOnCard={host.nameOnCard} />}
      isOpen={addModal}
      onDismiss={() => {
        // Only the mistakes go. The entries stay, so the next opening shows the same number
        // without the old message.
        card.forgetMistakes();
        toggleAddModal();
      }}
    >
      <View style={styles.column}>
        <NewCardFields card={card} padding={24} />
        {isSignedIn && (
          <CheckBox onChange={card.setMakeAsDefault} value={card.makeAsDefault}>
            Set as default payment method
          </CheckBox>
        )}
        <Button
          center
          disabled={!card.usesShippingAddress && !card.form.values.billingAddress?.firstName}
          large
          onPress={card.add}
          showSpinner={card.form.isBusy}
          variant="contained"
        >
          Apply in checkout
        </Button>
      </View>
    </ModalControl>
  );
}

/**
 * Any name already on the card makes it "Edit Payment"; a missing or empty one, "Add Payment".
 */
const AddCardModalHeader = ({ nameOnCard }: { nameOnCard?: string }) => (
  <SheetTitle text={nameOnCard ? 'Edit Payment' : 'Add Payment'} />
);

const styles = StyleSheet.create({ column: { gap: 20, paddingBottom: 24 } });
