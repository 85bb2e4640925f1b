/*
 * Lets a signed-in customer open an order by typing its number alone; the address comes from
 * `orderEmail`. The form checks that there is a number, `openOrder` tries it, and a problem is
 * shown at the field, in other words where `reworded` has some. Clearing and cancelling both reset
 * the same form, and cancelling also puts the keyboard away.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useFormContext } from '#/core/holders/forms';
import { orderEmail } from '#/orders/rules';
import { useKeyboardHeight } from '#/platform/keyboardHeight';
import { CancelSearchButton } from '#/stores/search/CancelSearchButton';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { Icon } from '#/ui/Icon';
import { openOrder } from './openOrder';

/**
 * Differs from the id in the guest's lookup, so the two forms don't share entries or messages.
 */
const FORM = 'AccountOrderHistoryAsGuest';
/**
 * Names the field and is also the key for its problem. If the two differed, the message would not
 * reach the field.
 */
const FIELD = 'orderHistoryNumberAsGuest';
const nothing = { orderNumber: '' };

/** What the gateway answers to a customer about an order that isn't theirs, or isn't one. */
const reworded: Record<string, string> = {
  'You do not have permission to view this order.': 'Order not found.',
  'Please enter valid order number.': 'Order Number includes invalid characters, please update field to continue.',
};

/** Finds an order of the customer that their history doesn't show. */
export function OrderLookup() {
  // Null means that no keyboard is up. The cancel button is there only while one is.
  const isTyping = useKeyboardHeight() !== null;
  const form = useForm({
    id: FORM,
    initial: nothing,
    fieldIds: { orderNumber: FIELD },
    rules: { orderNumber: ({ orderNumber }) => !orderNumber && 'Field cannot be empty' },
    async onSubmit({ orderNumber }) {
      // Must be read before the wait: the comparison below is by identity and shows whether the
      // entries were replaced meanwhile.
      const asked = form.latestValues();
      const problem = await openOrder(orderNumber, orderEmail(), FORM);
      // Nobody has said anything yet of what was typed since.
      if (!problem || form.latestValues() !== asked) return;
      // Looks the problem up by its exact text. A text that isn't listed passes through unchanged,
      // so a new wording from the gateway is shown as it comes.
      useFormContext.getState().setformErrorMessagesAction(FORM, FIELD, reworded[problem] ?? problem);
    },
  });

  const clear = () => form.change(nothing);
  function cancel() {
    clear();
    Keyboard.dismiss();
  }

  return (
    <>
      <View style={styles.row}>
        <TextField
          {...form.field('orderNumber')}
          accessibilityHint="order number, edit box"
          autoCapitalize="none"
          endAdornment={
            form.values.orderNumber !== '' && (
              <Button accessibilityLabel="Clear text" icon onPress={clear}>
                <Icon source={icons.searchClose} size={20} />
              </Button>
            )
          }
          label="Order Number*"
          onBlur={undefined}
          onlyBackgroundInput
          style={styles.field}
          takesDigits
          testID="accountScreen_orderHistorySearchField"
        />
        {isTyping && <CancelSearchButton cancelPressed={cancel} />}
      </View>
      <Button
        center
        large
        onPress={form.submit}
        showSpinner={form.isBusy}
        testID="accountScreen_orderHistoryFindOrderButton"
        variant="contained"
      >
        Find Order
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
});
