/** For a text field in which customers give their own e-mail address. */
export const emailInput = {
  autoCapitalize: 'none',
  autoComplete: 'email',
  autoCorrect: false,
  keyboardType: 'email-address',
} as const;
