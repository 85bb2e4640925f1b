import { PATIENCE_MS, pause } from '#/core/pause';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { atgFetchGuestSession } from '#/customer/session/guestSession';
import { FirstTimeGuest } from '#/customer/storage/accessors';
import { whileEntering } from '#/onboarding/entering';
import { navigateToNextOnboardingStepOrToHomeAction } from '#/onboarding/nextStep';
import { onboardingMovedPastRegisterLoginAction } from '#/onboarding/onboardingState';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';

/** The way into the app for somebody who wants no account. */
export function GuestButton({ disabled }: { disabled: boolean }) {
  const { isBusy, run } = useBusy();
  return (
    <Button
      accessibilityRole="button"
      center
      disabled={disabled}
      linkGreen
      onPress={() => run(loginAsGuest)}
      showSpinner={isBusy}
      testID="createAccountScreen_enterAsGuestButton"
    >
      Enter as Guest
    </Button>
  );
}

const loginAsGuest = () =>
  whileEntering(async () => {
    if (!useCustomer.getState().isAuthenticated) await Promise.race([atgFetchGuestSession(), pause(PATIENCE_MS)]);
    await FirstTimeGuest.set('false');
    await storeBackDoor.dispatch(onboardingMovedPastRegisterLoginAction());
    await storeBackDoor.dispatch(navigateToNextOnboardingStepOrToHomeAction(undefined, true));
  });
