/*
 * Draws the pickup part of the delivery step: the store, a wish for a text message, and the
 * details of somebody else who fetches the order. All values live in the wishes that the caller
 * holds; each key typed is checked or reshaped here and then sent back through change. Errors go
 * to a shared form store under the ids of form and field, not to the wishes. Each field also
 * registers its control with the caller under its field id.
 */
import { StyleSheet, View } from 'react-native';
import type { ShippingGroup } from '#/cart/order/cartData';
import { useFormContext } from '#/core/holders/forms';
import { typedPhoneNumber } from '#/core/text/phoneNumber';
import { autofill } from '#/platform/autofill';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import type { Focusable } from '#/ui/fields/formTypes';
import { TextField } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type PickupPerson, PROXY_FORM, TEXT_NOTIFICATION_FORM } from '../pickupOperations';
import { PickupPlace } from './PickupPlace';
import type { Pickup } from './usePickupWishes';

type PickupFormProps = { group: ShippingGroup; pickup: Pickup };

const TEST_ID = 'checkoutScreen_changeDeliveryOptionList';
/**
 * Tested against the whole new text and not only the last key. The star lets the empty string
 * pass, without which a field could not be cleared.
 */
const LETTERS = /^[a-zA-Z]*$/;
/**
 * Checks the characters and not the form of an address, since it runs while the customer is still
 * typing: "ann@" has to pass on the way to a full one.
 */
const EMAIL_CHARACTERS = /^[a-zA-Z\d@.-]*$/;

/**
 * Reads the store through getState and not as a hook, because it is called from event handlers,
 * where hooks may not run.
 */
const showError = (...error: [formId: string, fieldId: string, error: string]) =>
  useFormContext.getState().setformErrorMessagesAction(...error);

/** Where the customer's order waits, who is told when it is ready, and who fetches it. */
export function PickupForm({ group, pickup: { wishes, change, controls } }: PickupFormProps) {
  const { wantsText, phoneNumber, hasProxy, person } = wishes;
  // Without an address the form is left out whole, the check boxes included.
  if (!group.shippingAddress) return null;

  // The person is rebuilt in full from the current one, so a change to the last name keeps first
  // name, email and phone number. Top-level wishes are passed to change singly.
  const changePerson = (changed: Partial<PickupPerson>) => change({ person: { ...person, ...changed } });

  // Returns the props that tie a field to its form. Controls are filed under formFieldId alone, so
  // the ids must differ across both forms, as 'phoneNumber' and 'proxyPhoneNumber' do.
  const field = (formId: string, formFieldId: string) => ({
    formId,
    formFieldId,
    // React calls this with null when the field goes away, for instance when the proxy box is
    // cleared, so no control that has left the screen stays registered.
    inputRef: (control: Focusable | null) => {
      controls.current[formFieldId] = control;
    },
  });

  /** Of one that the phone fills in, the signs go without a word. */
  const phoneField = (formId: string, fieldId: string, write: (phoneNumber: string) => void) => ({
    ...field(formId, fieldId),
    keyboardType: 'number-pad' as const,
    // A letter raises the error but does not stop the write: the text still goes through
    // typedPhoneNumber, and its result becomes the value. Other signs, such as the brackets in
    // "(201) 555", raise no error.
    onChange(text: string) {
      if (/[a-z]/i.test(text)) showError(formId, fieldId, 'Valid Phone Number is required');
      write(typedPhoneNumber(text));
    },
  });

  /** What a field can't take leaves it as it was. */
  const typing = (part: keyof PickupPerson, fieldId: string, allowed: RegExp) => ({
    ...field(PROXY_FORM, fieldId),
    // The field is controlled, so refusing means not calling changePerson: typing "Ann1" as a
    // first name shows the error, and the value stays "Ann". The part names the wish and fieldId
    // the form field; the two differ, as in 'firstName' and 'proxyName'.
    onChange: (text: string) =>
      allowed.test(text)
        ? changePerson({ [part]: text })
        : showError(PROXY_FORM, fieldId, 'No special characters allowed'),
    value: person[part],
  });

  // Clearing a box sends only its flag. The fields below it vanish, but nothing here empties what
  // was typed into them.
  return (
    <View style={styles.column}>
      <PickupPlace group={group} lineTestIDs={pickupTestIDs} testID={TEST_ID} />
      <Text accessibilityRole="header" style={styles.title} testID={`${TEST_ID}_textNotificationText`}>
        Text Notification
      </Text>
      <CheckBox
        onChange={() => change({ wantsText: !wantsText })}
        textTestID={`${TEST_ID}_textNotificationRadioButtonText`}
        value={wantsText}
      >
        Receive a text when your order is ready for pick up. Normal text message rates apply.
      </CheckBox>
      {wantsText && (
        <TextField
          {...phoneField(TEXT_NOTIFICATION_FORM, 'phoneNumber', (typed) => change({ phoneNumber: typed }))}
          {...autofill.phone}
          label="Mobile Phone Number"
          testID={`${TEST_ID}_textNotificationPhoneField`}
          value={phoneNumber}
        />
      )}
      <Text accessibilityRole="header" style={styles.title} testID={`${TEST_ID}_proxyPickupText`}>
        Proxy Pickup
      </Text>
      <CheckBox
        onChange={() => change({ hasProxy: !hasProxy })}
        textTestID={`${TEST_ID}_proxyPickupDescriptionText`}
        value={hasProxy}
      >
        Will someone else pick up your order?
      </CheckBox>
      {hasProxy && (
        <FieldColumn>
          <TextField
            {...typing('firstName', 'proxyName', LETTERS)}
            autoCapitalize="words"
            autoCorrect={false}
            label="First Name"
            testID={`${TEST_ID}_proxyPickupFirstNameField`}
          />
          <TextField
            {...typing('lastName', 'proxyLastName', LETTERS)}
            autoCapitalize="words"
            autoCorrect={false}
            label="Last Name"
            testID={`${TEST_ID}_proxyPickupLastNameField`}
          />
          <TextField
            {...typing('email', 'proxyEmail', EMAIL_CHARACTERS)}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="email-address"
            label="Email Address"
            testID={`${TEST_ID}_proxyPickupEmailField`}
          />
          <TextField
            {...phoneField(PROXY_FORM, 'proxyPhoneNumber', (typed) => changePerson({ phoneNumber: typed }))}
            label="Phone Number (Optional)"
            testID={`${TEST_ID}_proxyPickupPhoneField`}
            value={person.phoneNumber}
          />
        </FieldColumn>
      )}
    </View>
  );
}

/**
 * Names the lines of the store's address for tests, apart from those of the summary, which shows
 * the same place under other ids.
 */
const pickupTestIDs = {
  title: 'shippingAddressCityText',
  city: 'shippingAddressCityState',
  postalCode: 'shippingAddressPostalCode',
  phone: 'shippingAddressPhoneNumber',
  storePhone: 'shippingAddressPhoneNum',
};

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 12 },
  title: { ...typography.subTitle2, marginTop: 8, color: palette.grey1 },
});
