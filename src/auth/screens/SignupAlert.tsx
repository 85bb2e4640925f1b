import { Routes } from '#/shell/navigation/routes';
import { navigate } from '#/shell/navigation/service';
import { Alert } from '#/ui/overlays/Alert';
import type { LoginParams } from './loginParams';
import type { SignupEntries } from './signupRules';

/** Why no account was created, where the fields themselves can't tell. */
export type SignupProblem = 'EmailExists' | 'unknownError';

type SignupAlertProps = {
  problem: SignupProblem | null;
  entries: SignupEntries;
  isCheckingoutCart: boolean;
  onDismiss: () => void;
};

export function SignupAlert({ problem, entries, isCheckingoutCart, onDismiss }: SignupAlertProps) {
  const signInInstead = () => {
    const params: LoginParams = { isCheckingoutCart, _email: entries.email, _password: entries.password };
    navigate(Routes.MODAL__LOGIN, params);
  };
  return (
    <>
      <Alert
        buttons={[{ title: 'LOGIN WITH EMAIL', onPress: signInInstead }]}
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
