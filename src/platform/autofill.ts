import type { TextInputProps } from 'react-native';

type Hint = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/**
 * What the phone may fill in by itself: the first word is Android's, the second that of iOS. For these fields, React
 * Native translates a browser's words wrongly or not at all: "address-line1" would get the state.
 */
export const autofill = {
  street: { autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  apartment: { autoComplete: 'postal-address-extended', textContentType: 'streetAddressLine2' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  state: { autoComplete: 'postal-address-region', textContentType: 'addressState' },
  phone: { autoComplete: 'tel-national', textContentType: 'telephoneNumber' },
  cardholder: { autoComplete: 'name', textContentType: 'creditCardName' },
} satisfies Record<string, Hint>;
