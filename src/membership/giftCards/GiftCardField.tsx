import { digitsIn } from '#/core/text/digits';
import type { FieldProps } from '#/ui/fields/formTypes';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';
import type { Form } from '#/ui/fields/useForm';

/** What is printed on a gift card: how it is called, and how many digits it has at most. */
const PRINTED = {
  number: { label: 'Gift Card Number', length: 19 },
  pin: { label: 'PIN', length: 4 },
};

/** What a customer types of a gift card. */
export type TypedGiftCard = { [Part in keyof typeof PRINTED]: string };

export const noGiftCard: TypedGiftCard = { number: '', pin: '' };

/** Makes room for the next card, unless the customer is entering it by now. Gives whether it did. */
export function clearGiftCard(form: Form<TypedGiftCard>, former: TypedGiftCard) {
  const isLeft = form.latestValues().number === former.number;
  if (isLeft) form.change(noGiftCard);
  return isLeft;
}

/** Stands below the fields. */
export const PIN_HINT = 'PIN is optional for some gift cards';

type GiftCardFieldProps = FieldProps<string> &
  Pick<TextFieldProps, 'onlyShowErrorBorder' | 'testID'> & { part: keyof TypedGiftCard };

/** Takes digits only, pasted in groups or not. A number is money: the phone neither learns nor suggests it. */
export const GiftCardField = ({ part, onChange, ...field }: GiftCardFieldProps) => (
  <TextField
    {...field}
    autoComplete="off"
    autoCorrect={false}
    keyboardType="number-pad"
    label={PRINTED[part].label}
    onChange={(text) => onChange(digitsIn(text).slice(0, PRINTED[part].length))}
    spellCheck={false}
  />
);
