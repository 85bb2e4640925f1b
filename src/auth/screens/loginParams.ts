import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';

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

/** Takes somebody who has an account already from the sign-up to the sign-in, with what they have typed. */
export function signInInstead({ email, password }: { email: string; password: string }, isCheckingoutCart: boolean) {
  const params: LoginParams = { isCheckingoutCart, _email: email, _password: password };
  navigate(Routes.MODAL__LOGIN, params);
}
