/*
 * Shows two fields, a phone number and its confirmation, bound to a form that the caller owns.
 * Typed text passes through plainPhoneNumber on its way into the form, so both entries are stored
 * in the same shape.
 */
import { plainPhoneNumber } from '#/core/text/phoneNumber';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { TextField } from '#/ui/fields/TextField';
import type { Form } from '#/ui/fields/useForm';
import { type noNumber, phoneNumberRules } from './mobileNumber';

type PhoneNumberFieldsProps = {
  form: Pick<Form<typeof noNumber>, 'entries' | 'field' | 'judge'>;
  /** What the number is called here. */
  label: string;
  testIDs?: Partial<Record<keyof typeof noNumber, string>>;
};

/** Takes a mobile phone number in, twice. */
export function PhoneNumberFields({ form, label, testIDs }: PhoneNumberFieldsProps) {
  const field = (name: keyof typeof noNumber) => {
    // The form's onChange is held back from the spread, because the one given to the field has to
    // convert the text first.
    const { onChange, ...props } = form.field(name);
    return { ...props, ...numberInput, onChange: (text: string) => onChange(plainPhoneNumber(text)) };
  };
  const number = field('phoneNumber');

  /** A number in order asks for its confirmation. */
  function leaveNumber() {
    // This handler replaces the form's own onBlur in the first field, so it has to call that
    // itself.
    number.onBlur();
    // A falsy result means that the rule has no complaint.
    if (!phoneNumberRules.phoneNumber?.(form.entries)) form.judge(['confirmPhoneNumber']);
  }

  return (
    <FieldColumn>
      <TextField {...number} label={label} onBlur={leaveNumber} testID={testIDs?.phoneNumber} />
      <TextField {...field('confirmPhoneNumber')} label={`Confirm ${label}`} testID={testIDs?.confirmPhoneNumber} />
    </FieldColumn>
  );
}

const numberInput = { autoCapitalize: 'none', autoCorrect: false, keyboardType: 'phone-pad' } as const;
