/**
 * Gives the words by which a browser fills in address, phone and cardholder fields.
 */
export const autofill = {
  street: { autoComplete: 'address-line1' },
  apartment: { autoComplete: 'address-line2' },
  city: { autoComplete: 'address-level2' },
  state: { autoComplete: 'address-level1' },
  phone: { autoComplete: 'tel-national' },
  cardholder: { autoComplete: 'cc-name' },
};
