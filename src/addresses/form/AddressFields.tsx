/*
 * Lays out the address fields over a form that its caller owns; the values live there and not
 * here. Countries and states come from the shared countries holder, which is asked to load them
 * once the fields are mounted. The state is a list or a text field depending on the country, and
 * postal code and phone number pass through helpers that take the other values into account.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { autofill } from '#/platform/autofill';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { Select } from '#/ui/fields/Select';
import { TextField } from '#/ui/fields/TextField';
import type { Form } from '#/ui/fields/useForm';
import { useCountries } from '../countries';
import { type AddressEntries, canVerifyCountry, showPhone, typePhone, typePostalCode } from './addressEntries';

/** What can be chosen until the gateway's list is there. */
const HOME_COUNTRY = { US: 'United States' };

/**
 * Without disabled, the fields follow the form and lock while it is busy.
 */
type AddressFieldsProps = { form: Form<AddressEntries>; disabled?: boolean };

/**
 * The fields of an address. Countries, and the states of some of them, are chosen from the gateway's lists. What is being
 * checked or saved can't be changed meanwhile.
 */
export function AddressFields({ form, disabled = form.isBusy }: AddressFieldsProps) {
  const { values } = form;
  // disabled comes after the spread and so wins over a value of that name from the form.
  const field = (name: keyof AddressEntries) => ({ ...form.field(name), disabled });
  // The selector gives undefined or null until a list is there, so the select can show the home
  // country at once.
  const countries = useCountries(({ countries }) => countries.data) ?? HOME_COUNTRY;
  const states = useStatesOf(values.country);
  // Taken out beforehand because their onChange is wrapped below: the typed text is adapted first
  // and then handed to the original handler.
  const [postalCode, phoneNumber] = [field('postalCode'), field('phoneNumber')];

  // Props further down win over the spread field, which is how onChange and the phone's shown
  // value replace the form's own. Another country also empties the state in the same change: from
  // US with NY to CA, NY would otherwise remain as a state of CA. The countries are sorted by
  // their label, not by their code.
  return (
    <FieldColumn>
      <Select
        {...field('country')}
        data={Object.entries(countries)
          .map(([value, label]) => ({ value, label }))
          .sort((one, other) => (one.label < other.label ? -1 : 1))}
        label="Country"
        onChange={(country) => form.change({ country, state: '' })}
        {...idsOf('Country')}
      />
      <TextField
        {...field('firstName')}
        {...words}
        accessibilityHint="Cardholder name, "
        autoComplete="given-name"
        label="First Name *"
        {...idsOf('FirstName')}
      />
      <TextField
        {...field('lastName')}
        {...words}
        accessibilityHint="Cardholder lastname, "
        autoComplete="family-name"
        label="Last Name *"
        {...idsOf('LastName')}
      />
      <TextField
        {...field('address1')}
        {...words}
        {...autofill.street}
        accessibilityHint="Cardholder Address line 1, "
        label="Address Line 1 *"
        {...idsOf('AddressLine1')}
      />
      <TextField
        {...field('address2')}
        {...words}
        {...autofill.apartment}
        accessibilityHint="Cardholder Address line 2, "
        label="Address Line 2"
        {...idsOf('AddressLine2')}
      />
      <TextField {...field('city')} {...words} {...autofill.city} label="City *" {...idsOf('City')} />
      <View style={styles.pair}>
        <View style={styles.half}>
          {states ? (
            <Select
              {...field('state')}
              data={states}
              isLoading={states.length === 0}
              label="State *"
              {...idsOf('State')}
            />
          ) : (
            <TextField {...field('state')} {...words} {...autofill.state} label="State *" {...idsOf('State')} />
          )}
        </View>
        <TextField
          {...postalCode}
          autoCapitalize="characters"
          autoComplete="postal-code"
          autoCorrect={false}
          // Elsewhere, letters belong to it.
          keyboardType={values.country.toLowerCase() === 'us' ? 'numeric' : 'default'}
          label="Zip Code*"
          onChange={(text) => postalCode.onChange(typePostalCode(values, text))}
          style={styles.half}
          takesDigits
          {...idsOf('ZipCode')}
        />
      </View>
      <TextField
        {...phoneNumber}
        {...autofill.phone}
        keyboardType="phone-pad"
        label="Phone Number *"
        onChange={(text) => phoneNumber.onChange(typePhone(values, text))}
        {...idsOf('PhoneNumber')}
        value={showPhone(values)}
      />
      <TextField
        {...field('companyName')}
        {...words}
        autoComplete="organization"
        label="Company Name"
        {...idsOf('CompanyName')}
      />
    </FieldColumn>
  );
}

/**
 * The test ID of the field and that of its section differ only in the ending, as in
 * addressForm_City and addressForm_CitySection.
 */
const idsOf = (field: string) => ({ testID: `addressForm_${field}`, sectionTestID: `addressForm_${field}Section` });

const words = { autoCapitalize: 'words', autoCorrect: false } as const;

/** The states to choose from. Where there are none, or they can't be had, the customer types. */
function useStatesOf(country: string) {
  // States are requested only for countries whose addresses can be verified; for others the field
  // takes text.
  const isKnown = canVerifyCountry(country);
  // undefined means not loaded yet, null that there is no list to be had.
  const codes = useCountries(({ states }) => states[country]?.data);

  // Asking again on each mount is cheap: the holder returns at once when it has the countries.
  useEffect(() => useCountries.getState().loadCountries(), []);
  // Runs again when the country changes. A list that is already loaded isn't fetched a second
  // time.
  useEffect(() => {
    if (isKnown) useCountries.getState().loadStates(country);
  }, [country, isKnown]);

  // These returns have to stay below the hooks, which must run in the same order on each render.
  if (!isKnown || codes === null || codes?.length === 0) return null;
  // While the codes are awaited this gives an empty list, which the select shows as loading; null
  // instead would bring up the text field. A code serves as its own label, so NY becomes { value:
  // 'NY', label: 'NY' }.
  return (codes ?? []).map((value) => ({ value, label: value }));
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
