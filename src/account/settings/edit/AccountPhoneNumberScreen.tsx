/*
 * Puts a new mobile number on the account, typed twice, with the present one shown above in its
 * formatted form. The rules, the empty entries and the shape of what is sent come from the shared
 * mobile number module, so this screen only joins them to the form and the page. The button opens
 * when both entries are equal and not empty.
 */
import { StyleSheet } from 'react-native';
import { changesOfNumber, noNumber, PHONE_NUMBER_FORM, phoneNumberRules } from '#/account/mobileNumber';
import { PhoneNumberFields } from '#/account/PhoneNumberFields';
import { formatStorePhoneNumber } from '#/core/text/phoneNumber';
import { useCustomer } from '#/customer/customer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CurrentValue } from './CurrentValue';
import { EditScreen } from './EditScreen';
import { useAccountForm } from './useAccountForm';

export function AccountPhoneNumberScreen() {
  const currentNumber = useCustomer(({ atgProfile }) => atgProfile?.phoneNumber);
  // `needsCode` puts the one-time code before the request: if it isn't given, nothing is sent.
  // `changesPhoneNumber` is told to that check too, and after a successful change it makes the
  // form drop the saved cards held in the app.
  const form = useAccountForm({
    id: PHONE_NUMBER_FORM,
    initial: noNumber,
    rules: phoneNumberRules,
    changesOf: changesOfNumber,
    needsCode: true,
    changesPhoneNumber: true,
  });
  const { phoneNumber, confirmPhoneNumber } = form.entries;
  return (
    <EditScreen
      canSave={phoneNumber !== '' && phoneNumber === confirmPhoneNumber}
      form={form}
      heading="Mobile Phone Number"
    >
      <CurrentValue label="Current Phone Number" value={formatStorePhoneNumber(currentNumber)} />
      <Text style={styles.text}>
        For increased account security and future SMS identity verification, we recommend adding a primary mobile phone
        number to your account.
      </Text>
      <Text style={styles.text}>
        By adding a mobile phone number to your account, you agree to potentially receive SMS messages for account
        verification (one-time codes).
      </Text>
      <PhoneNumberFields form={form} label="Phone Number" />
    </EditScreen>
  );
}

const styles = StyleSheet.create({
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
});
