/*
 * Collects the customer's contact details and reserves the product with them. The entries live in
 * the visit that RopisModal holds, so they outlast a switch to paying now, which unmounts this
 * form. A submit goes through useForm to reserve, whose answer either tells of a problem or leads
 * to the confirmation.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { typedPhoneNumber } from '#/core/text/phoneNumber';
import { useCustomer } from '#/customer/customer';
import type { Opening } from '#/navigation/useOpening';
import { autofill } from '#/platform/autofill';
import { Button } from '#/ui/buttons/Button';
import { CheckBox } from '#/ui/fields/CheckBox';
import { emailInput } from '#/ui/fields/emailInput';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { SpokenText } from '#/ui/text/SpokenText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type ContactDetails, contactOf, contactRules } from './contactDetails';
import { hasBopisStore, isPickupPlace } from './pickupPlace';
import type { RopisModalProps } from './RopisModal';
import { reserve } from './reserve';
import { TextAlertTerms } from './TextAlertTerms';
import type { ChangeVisit, Visit } from './visit';

type RopisContactFormProps = Pick<RopisModalProps, 'pdpDetails' | 'store' | 'isAvailable' | 'holdTime'> & {
  visit: Visit;
  change: ChangeVisit;
  opening: Opening;
};

const FORM = 'ropisContactForm';
const FIELDS = ['firstName', 'lastName', 'emailAddress', 'phoneNumber'] as const;

/** Has the store put the product aside. The customer pays there. */
export function RopisContactForm(props: RopisContactFormProps) {
  const { pdpDetails: product, store, isAvailable, visit, change, opening } = props;
  const profile = useCustomer(({ atgProfile }) => atgProfile);
  // While the visit has no contact of its own, the account's details stand in. After the first
  // change the visit's copy is used, whatever the profile says later.
  const { contact = contactOf(profile) } = visit;
  const canReserve = isAvailable && hasBopisStore(store);
  // Each change is laid over the visit's latest contact, not just over this render's. If firstName
  // and lastName are filled before the next render, the second call finds the first one's result
  // in latest.contact and keeps both.
  const form = useForm({
    id: FORM,
    values: contact,
    // The phone may fill in several fields at once.
    onChange: (changed) => change((latest) => ({ contact: { ...contact, ...latest.contact, ...changed } })),
    rules: contactRules,
    onSubmit: reserveProduct,
  });

  // What the account lacks is told at once, and so is what was wrong before a look at other stores.
  const begin = useEffectEvent(() => form.judge(FIELDS.filter((field) => profile || contact[field])));
  // With a profile all four text fields are judged, even empty ones. Without one only those
  // already filled are, so an untouched form starts without complaints.
  useEffect(() => {
    begin();
  }, []);

  // The order of the checks on the answer matters. Null ends quietly and must be tested first, or
  // it would pass for success; a non-empty reason is told through opening; any other falsy value
  // means the product is reserved. Then the confirmation shows if the opening is still there, and
  // otherwise opening.close gets a message naming product and store.
  async function reserveProduct(entries: ContactDetails) {
    // The keyboard's return key isn't disabled with the button.
    if (!canReserve) return;
    // Clearing the old failure also unmounts its message in RopisScreen. The same text told again
    // is then mounted anew and runs useSheetTop again.
    change({ failure: undefined });
    const reason = await reserve({ product, storeId: store.id, contact: entries });
    if (reason === null) return;
    if (reason) opening.tell(reason);
    else if (opening.isThere()) change({ page: 'confirmation' });
    else opening.close(`${product.name} is reserved for you at ${store.name}.`);
  }

  // In the phone field, onChange has to stand after the spread props: it replaces the form's own
  // handler, so that the text passes through typedPhoneNumber before it is stored.
  return (
    <>
      {isPickupPlace(store) && !store.hours && (
        <SpokenText style={[styles.text, styles.error]}>
          {`${store.name} can't put items aside right now. Please choose another store.`}
        </SpokenText>
      )}
      <Text style={styles.text}>Prices may vary by store.</Text>
      <Text style={styles.text}>
        After completing your reservation, you'll receive an email when your order is ready. Items will be held for{' '}
        {props.holdTime || '3 days'} before being returned to inventory. Payment will be due at pickup.
      </Text>
      <TextField {...form.field('firstName')} autoComplete="given-name" label="First Name*" />
      <TextField {...form.field('lastName')} autoComplete="family-name" label="Last Name*" />
      <TextField {...form.field('emailAddress')} {...emailInput} label="Email Address*" />
      <CheckBox {...form.field('wantsTextAlert')}>Get a text alert when your item is available for pickup</CheckBox>
      {contact.wantsTextAlert && (
        <>
          <TextField
            {...form.field('phoneNumber')}
            {...autofill.phone}
            keyboardType="phone-pad"
            label="Phone Number*"
            onChange={(text) => form.change({ phoneNumber: typedPhoneNumber(text) })}
          />
          <TextAlertTerms />
        </>
      )}
      <Button
        disabled={!form.isInOrder || !canReserve}
        large
        onPress={form.submit}
        showSpinner={form.isBusy}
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
  error: { color: palette.supportingError },
});
