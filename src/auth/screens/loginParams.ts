/** What the sign-in and sign-up screens are opened with. */
export type LoginParams = {
  /** The tab to begin with. */
  routeName?: string;
  /** The customer is on the way to checkout, and goes on there. */
  isCheckingoutCart?: boolean;
  /** What somebody who already has an account typed into the sign-up form. */
  _email?: string;
  _password?: string;
};

export type LoginScreenProps = { route: { params?: LoginParams } };
