/*
 * Shows one saved gift card with its balance and a delete icon that first opens a question. Only
 * the confirming button starts the removal, which runs through useBusy so that a spinner can take
 * the icon's place. A failure ends in a toast, a success is announced to screen readers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AtgGiftCard } from '#/customer/account/atgProfile';
import { customerId } from '#/customer/customer';
import { announce } from '#/platform/screenReader';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Alert } from '#/ui/overlays/Alert';
import { Spinner } from '#/ui/screens/Spinner';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { GiftCardLine, spokenNameOfGiftCard } from './GiftCardLine';
import { removeGiftCardFromAccountAction } from './savedGiftCards';

/** A card of the account, with the way to take it off. */
export function SavedGiftCard({ card }: { card: AtgGiftCard }) {
  const [isAsking, setIsAsking] = useState(false);
  const { isBusy, run } = useBusy();
  const toast = useToast();
  // Worked out at render and held by remove, so the name can still be spoken after the card has
  // left the account.
  const spokenName = spokenNameOfGiftCard(card.giftCardNumber);

  async function remove() {
    const problem = await removeGiftCardFromAccountAction(card);
    // The action gives a reason when the removal failed and nothing when it is done, so a text
    // here always means a toast and no announcement.
    if (problem) showErrorToast(problem, toast);
    // Who has signed out meanwhile doesn't know what has become of it.
    else if (customerId()) announce(`${spokenName} removed`);
  }

  // The balance is written just as it is stored: 10.5 reads "$10.5", without the padding that a
  // money format would add. While isBusy is set there is no delete icon to press, so the question
  // can't be opened a second time from this row.
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <GiftCardLine amount={`$${card.giftCardBalance}`} number={card.giftCardNumber} />
      </View>
      {isBusy ? (
        <Spinner accessibilityLabel="loading" size="small" style={styles.icon} />
      ) : (
        <Touchable accessibilityLabel={`Remove ${spokenName}`} hitSlop={12} onPress={() => setIsAsking(true)}>
          <Icon color={palette.supportingError} source={icons.delete} />
        </Touchable>
      )}
      <Alert
        buttons={[{ title: 'Remove Gift Card', warning: true, onPress: () => run(remove) }]}
        cancelText="Not now"
        description="Are you sure you want to remove this gift card from your account? The value will not be affected."
        isOpen={isAsking}
        onDismiss={() => setIsAsking(false)}
        title="Remove Card from Account"
      />
    </View>
  );
}

/**
 * The component above uses palette as well. That works because its body runs at render, after the
 * whole module has loaded.
 */
const { palette, spacing } = theme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    minHeight: spacing(7),
    borderBottomWidth: 1,
    borderColor: palette.disabledGrey,
  },
  line: { flex: 1 },
  icon: { width: 24, height: 24 },
});
