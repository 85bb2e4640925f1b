/*
 * Turns the outcome of a failed sign-up into one of two alerts. Both are always rendered and
 * `problem` decides which is open, so at most one shows at a time.
 */
import { Alert } from '#/ui/overlays/Alert';
import { signInInstead } from './loginParams';
import type { SignupEntries } from './signupRules';

/** Why no account was created, where the fields themselves can't tell. */
export type SignupProblem = 'EmailExists' | 'unknownError';

type SignupAlertProps = {
  /**
   * Null keeps both alerts closed; the form sets it back to null through `onDismiss`.
   */
  problem: SignupProblem | null;
  /**
   * Needed for the login button, which takes the typed email and password along to the sign-in.
   */
  entries: SignupEntries;
  isCheckingoutCart: boolean;
  onDismiss: () => void;
};

export function SignupAlert({ problem, entries, isCheckingoutCart, onDismiss }: SignupAlertProps) {
  return (
    <>
      <Alert
        buttons={[{ title: 'LOGIN WITH EMAIL', onPress: () => signInInstead(entries, isCheckingoutCart) }]}
        description="This email is already in use. Would you like to try to login with the email?"
        isOpen={problem === 'EmailExists'}
        onDismiss={onDismiss}
        title="This email already exists"
      />
      <Alert
        bodyTextCentered
        buttons={[{ title: 'Close', onPress: () => {} }]}
        description="Please try again later."
        isOpen={problem === 'unknownError'}
        onDismiss={onDismiss}
        showCancel={false}
        title="Something went wrong"
      />
    </>
  );
}
