import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useAuthContext } from '#/auth/session/AuthContext';
import { useFormContext } from '#/core/holders/forms';
import { Button } from '#/ui/buttons/Button';
import { RadioButton } from '#/ui/fields/RadioButton';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type ContactField, contactOf, errorIn } from './contactDetails';
import type { RopisModalProps } from './RopisModal';
import { reserve } from './reserve';
import { TextAlertTerms } from './TextAlertTerms';
import type { ChangeVisit, Visit } from './visit';

type RopisContactFormProps = Pick<
  RopisModalProps,
  'pdpDetails' | 'store' | 'isAvailable' | 'holdTime' | 'closeRopisModalFunction'
> & { visit: Visit; change: ChangeVisit };

const FORM = 'ropisContactForm';

/** Has the store put the product aside. The customer pays there. */
export function RopisContactForm(props: RopisContactFormProps) {
  const { pdpDetails: product, store, isAvailable, visit, change } = props;
  const profile = useAuthContext(({ atgProfile }) => atgProfile);
  const [isReserving, setIsReserving] = useState(false);
  const [failure, setFailure] = useState<string>();

  const { wantsTextAlert, contact = contactOf(profile) } = visit;
  const fields: ContactField[] = ['firstName', 'lastName', 'emailAddress'];
  if (wantsTextAlert) fields.push('phoneNumber');
  const isComplete = fields.every((field) => !errorIn(field, contact[field]));

  function check(field: ContactField) {
    const { setformErrorMessagesAction, clearFormErrorMessagesAction } = useFormContext.getState();
    const error = errorIn(field, contact[field]);
    if (error) setformErrorMessagesAction(FORM, field, error);
    else clearFormErrorMessagesAction(FORM, field);
  }

  // What the account lacks is told at once, and so is what was wrong before a look at other stores.
  const begin = useEffectEvent(() => {
    for (const field of fields) if (profile || contact[field]) check(field);
  });
  useEffect(() => begin(), []);

  async function reserveProduct() {
    Keyboard.dismiss();
    setIsReserving(true);
    const reason = await reserve({ product, storeId: store.id, contact, wantsTextAlert });
    setIsReserving(false);
    setFailure(reason);
    if (!reason) change({ page: 'confirmation' });
  }

  const fieldProps = (field: ContactField): TextFieldProps => ({
    formFieldId: field,
    formId: FORM,
    onChange: (text) => change({ contact: { ...contact, [field]: text } }),
    onBlur: () => check(field),
    value: contact[field],
  });

  return (
    <>
      <Text style={styles.text}>Prices may vary by store.</Text>
      <Text style={styles.text}>
        After completing your reservation, you'll receive an email when your order is ready. Items will be held for{' '}
        {props.holdTime || '3 days'} before being returned to inventory. Payment will be due at pickup.
      </Text>
      <TextField {...fieldProps('firstName')} autoComplete="given-name" label="First Name*" />
      <TextField {...fieldProps('lastName')} autoComplete="family-name" label="Last Name*" />
      <TextField
        {...fieldProps('emailAddress')}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        keyboardType="email-address"
        label="Email Address*"
      />
      <RadioButton
        checkboxStyle
        onPress={() => change({ contact, wantsTextAlert: !wantsTextAlert })}
        selected={wantsTextAlert}
      >
        <Text style={styles.text}>Get a text alert when your item is available for pickup</Text>
      </RadioButton>
      {wantsTextAlert && (
        <>
          <TextField {...fieldProps('phoneNumber')} keyboardType="numeric" label="Phone Number*" maxLength={10} />
          <TextAlertTerms closeSheet={props.closeRopisModalFunction} />
        </>
      )}
      {failure && (
        <Text accessibilityRole="alert" style={styles.failure}>
          {failure}
        </Text>
      )}
      <Button
        disabled={!isComplete || !isAvailable}
        large
        onPress={reserveProduct}
        showSpinner={isReserving}
        variant="contained"
      >
        Reserve
      </Button>
    </>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  failure: { ...typography.body2, lineHeight: 20, color: palette.supportingError, textAlign: 'center' },
});
