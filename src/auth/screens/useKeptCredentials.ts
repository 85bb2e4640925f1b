import { useEffect, useState } from 'react';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import type { BiometricCredentials } from '#/customer/storage/accessors';

const none: BiometricCredentials = { username: '', password: '' };

/** The credentials that the device keeps for a biometric sign-in, and whether the screen offers one. */
export function useKeptCredentials() {
  const [kept, setKept] = useState(none);
  const [isRead, setIsRead] = useState(false);
  const [isWelcomeBack, showWelcomeBack] = useState(false);
  const isSupported = useBiometricsContext((biometrics) => biometrics.biometricsSupported);

  useEffect(() => {
    const { getCredentialsFromLocalStorage } = useBiometricsContext.getState();
    getCredentialsFromLocalStorage().then((stored) => {
      setIsRead(true);
      setKept(stored);
      showWelcomeBack(isSupported && stored.username !== '');
    });
  }, [isSupported]);

  return {
    /** False for the moment that the phone takes to open its secure store. */
    isRead,
    kept,
    /** This screen goes on without them; the device may keep them. */
    forgetKept: () => setKept(none),
    isWelcomeBack,
    showWelcomeBack,
  };
}

export type KeptCredentials = ReturnType<typeof useKeptCredentials>;
