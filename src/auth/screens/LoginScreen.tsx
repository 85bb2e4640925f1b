import { useEffect } from 'react';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { prepareHandshake } from '#/customer/session/handshake';
import { crashReporter } from '#/platform/crashReporter';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { BiometricLogin } from './BiometricLogin';
import { LoginForm } from './LoginForm';
import type { LoginScreenProps } from './loginParams';
import { clearLoginErrors } from './submitLogin';
import { useKeptCredentials } from './useKeptCredentials';

/** Signs in by e-mail address and password or, where the phone keeps them, by face or finger. */
export function LoginScreen({ route: { params = {} } }: LoginScreenProps) {
  const keptCredentials = useKeptCredentials();
  useEffect(() => {
    crashReporter.event('Login_VIEWED');
    prepareHandshake();
    useBiometricsContext.getState().checkIfBiometricsSupported();
    return clearLoginErrors;
  }, []);

  const isWelcomeBack = keptCredentials.isWelcomeBack && !params._email;
  const View = isWelcomeBack ? BiometricLogin : LoginForm;
  return (
    <ScreenContainer bottom>
      {keptCredentials.isRead && <View keptCredentials={keptCredentials} params={params} />}
    </ScreenContainer>
  );
}
