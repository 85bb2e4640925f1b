/*
 * Shows a link that asks for confirmation and then removes the address from the address book. The
 * caller is told first and the removal runs afterwards, so its result arrives when the sheet may
 * be gone.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { problemOf } from '#/core/change';
import { tellLate } from '#/navigation/tellLate';
import { Touchable } from '#/ui/buttons/Touchable';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useAddressBook } from '../addressBook';

type DeleteAddressProps = {
  /**
   * The address book removes by this name, not by an id.
   */
  addressNickname: string;
  /** The customer has decided. Should the address stay all the same, they are told over the screen. */
  onDelete: () => void;
};

/** Takes an address out of the customer's address book. */
export function DeleteAddress({ addressNickname, onDelete }: DeleteAddressProps) {
  const [isAsking, setIsAsking] = useState(false);

  async function deleteAddress() {
    // Comes before the request, so that the customer doesn't wait for the reply. From here on this
    // component may be unmounted, which is why a problem goes to `tellLate` and not into state.
    onDelete();
    // Reads the store directly, as this runs in an event and needs no rendering when the address
    // book changes.
    const problem = problemOf(await useAddressBook.getState().remove(addressNickname));
    if (problem) tellLate('Your address', problem);
  }

  return (
    <>
      <Touchable
        accessibilityLabel="Delete this address"
        hitSlop={12}
        onPress={() => setIsAsking(true)}
        style={styles.link}
      >
        <Text style={styles.label} testID="verifyShippingAddress_deleteButtonText">
          DELETE
        </Text>
      </Touchable>
      <Alert
        buttons={[{ title: 'DELETE ADDRESS', warning: true, onPress: deleteAddress }]}
        cancelText="Not now"
        description="Are you sure you want to delete this address?"
        isOpen={isAsking}
        onDismiss={() => setIsAsking(false)}
        title="Delete Address"
      />
    </>
  );
}

const { palette, typography } = theme;

/**
 * Taken out of the layout, so the link lies beside the sheet's title without pushing it down or
 * aside.
 */
const styles = StyleSheet.create({
  link: { position: 'absolute', left: 24, top: 7 },
  label: { ...typography.button.small, color: palette.supportingError },
});
