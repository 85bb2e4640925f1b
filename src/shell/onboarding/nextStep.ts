import { type ActionFunction, createAction } from '#/core/store/actions';
import { HOME_AREA, Routes } from '#/shell/navigation/routes';
import { navigate, popToTop, reset } from '#/shell/navigation/service';
import { ONBOARDING_PAST_REGISTER_LOGIN } from './onboardingState';

export const onboardingMovedPastRegisterLoginAction = createAction(ONBOARDING_PAST_REGISTER_LOGIN);

/** Ends a sign-in and each step of the first run. The first argument counts for nothing. */
export const navigateToNextOnboardingStepOrToHomeAction =
  (_?: unknown, _goHome = false): ActionFunction<Promise<void>> =>
  async () =>
    reset(0, [{ name: HOME_AREA }]);

/** Goes on to checkout with the cart beneath it. */
export const navigateToCheckout = (): ActionFunction => () => {
  popToTop();
  navigate(Routes.CART__CHECKOUT);
};
