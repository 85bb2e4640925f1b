import { StyleSheet, View } from 'react-native';
import type { ShippingGroup } from '#/cart/order/cartData';
import { useFormContext } from '#/core/holders/forms';
import { autofill } from '#/platform/autofill';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { TextField } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type PickupPerson, PROXY_FORM, TEXT_NOTIFICATION_FORM } from '../pickupOperations';
import { PickupPlace } from './PickupPlace';
import type { PickupWishes } from './usePickupWishes';

type PickupFormProps = {
  group: ShippingGroup;
  wishes: PickupWishes;
  onChange: (changed: Partial<PickupWishes>) => void;
};

const TEST_ID = 'checkoutScreen_changeDeliveryOptionList';
const LETTERS = /^[a-zA-Z]*$/;
const EMAIL_CHARACTERS = /^[a-zA-Z\d@.-]*$/;

const showError = (...error: [formId: string, fieldId: string, error: string]) =>
  useFormContext.getState().setformErrorMessagesAction(...error);

/** Where the customer's order waits, who is told when it is ready, and who fetches it. */
export function PickupForm({ group, wishes, onChange }: PickupFormProps) {
  const { wantsText, phoneNumber, hasProxy, person } = wishes;
  if (!group.shippingAddress) return null;

  const changePerson = (changed: Partial<PickupPerson>) => onChange({ person: { ...person, ...changed } });

  const digitsIn = (text: string, formId: string, fieldId: string) => {
    const digits = text.replace(/\D/g, '');
    if (digits !== text) showError(formId, fieldId, 'Valid Phone Number is required');
    return digits;
  };

  /** What a field can't take leaves it as it was. */
  const typing = (field: keyof PickupPerson, fieldId: string, allowed: RegExp) => ({
    formFieldId: fieldId,
    formId: PROXY_FORM,
    onChange: (text: string) =>
      allowed.test(text)
        ? changePerson({ [field]: text })
        : showError(PROXY_FORM, fieldId, 'No special characters allowed'),
    value: person[field],
  });

  return (
    <View style={styles.column}>
      <PickupPlace group={group} lineTestIDs={pickupTestIDs} testID={TEST_ID} />
      <Text accessibilityRole="header" style={styles.title} testID={`${TEST_ID}_textNotificationText`}>
        Text Notification
      </Text>
      <CheckBox
        onChange={() => onChange({ wantsText: !wantsText })}
        textTestID={`${TEST_ID}_textNotificationRadioButtonText`}
        value={wantsText}
      >
        Receive a text when your order is ready for pick up. Normal text message rates apply.
      </CheckBox>
      {wantsText && (
        <TextField
          {...autofill.phone}
          formFieldId="phoneNumber"
          formId={TEXT_NOTIFICATION_FORM}
          keyboardType="number-pad"
          label="Mobile Phone Number"
          maxLength={10}
          onChange={(text) => onChange({ phoneNumber: digitsIn(text, TEXT_NOTIFICATION_FORM, 'phoneNumber') })}
          testID={`${TEST_ID}_textNotificationPhoneField`}
          value={phoneNumber}
        />
      )}
      <Text accessibilityRole="header" style={styles.title} testID={`${TEST_ID}_proxyPickupText`}>
        Proxy Pickup
      </Text>
      <CheckBox
        onChange={() => onChange({ hasProxy: !hasProxy })}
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
            formFieldId="proxyPhoneNumber"
            formId={PROXY_FORM}
            keyboardType="number-pad"
            label="Phone Number (Optional)"
            maxLength={10}
            onChange={(text) => changePerson({ phoneNumber: digitsIn(text, PROXY_FORM, 'proxyPhoneNumber') })}
            testID={`${TEST_ID}_proxyPickupPhoneField`}
            value={person.phoneNumber}
          />
        </FieldColumn>
      )}
    </View>
  );
}

const pickupTestIDs = {
  store: 'shippingAddressCityText',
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
