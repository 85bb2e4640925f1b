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
  /** The question about cookies came first; the way back leads past it. */
  onboard_app_tracking?: boolean;
};

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.ONBOARDING__LOGIN_SIGNUP]: LoginParams;
    [Routes.MODAL__LOGIN]: LoginParams;
    [Routes.MODAL__SIGNUP]: LoginParams;
  }
}

export type LoginScreenProps = { route: { params?: LoginParams } };

/** Takes somebody who has an account already from the sign-up to the sign-in, with what they have typed. */
export function signInInstead({ email, password }: { email: string; password: string }, isCheckingoutCart: boolean) {
  const params: LoginParams = { isCheckingoutCart, _email: email, _password: password };
  navigate(Routes.MODAL__LOGIN, params);
}
