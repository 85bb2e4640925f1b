import { useEffect } from 'react';
import { createHolder } from '#/core/holders/createHolder';
import { logDanger } from '#/core/log/console';
import { type BiometricCredentials, BiometricsCredentialStore } from '#/customer/storage/accessors';
import { type BiometricKind, biometrics, type Recognition } from '#/platform/biometrics';
import { phoneSystem } from '#/platform/os';

const CLOSE = 'Close';

/** Signing in by face or finger. It is enabled while the phone keeps credentials for it. */
type BiometricsContextValue = {
  biometricsSupported: boolean;
  biometricType: BiometricKind;
  /** The system's prompt covers the app, which for that moment doesn't count as left. */
  biometricScanInProgress: boolean;
  checkIfBiometricsSupported(): Promise<void>;
  promptBioMetricsSignIn(): Promise<Recognition>;
  /** Gives true only when the phone has recognised its owner. */
  promptBioMetricsEnable(): Promise<boolean>;
  saveCredentialsToLocalStorage(username: string, password: string, firstName?: string): Promise<void>;
  /** Empty texts when there are none. */
  getCredentialsFromLocalStorage(): Promise<BiometricCredentials>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    biometrics: BiometricsContextValue;
  }
}

export const { Provider: BiometricsContextProvider, useHolder: useBiometricsContext } = createHolder(
  'biometrics',
  (set, get) => {
    async function prompt(purpose: string, errorLabel: string): Promise<Recognition> {
      set({ biometricScanInProgress: true });
      try {
        return await biometrics.prompt(`${purpose} ${get().biometricType}`, CLOSE);
      } catch (error) {
        logDanger(`${errorLabel}${error}`);
        return 'refused';
      } finally {
        set({ biometricScanInProgress: false });
      }
    }

    return {
      biometricsSupported: false,
      // Until a sensor is found. Only iPhones have a Face ID.
      biometricType: phoneSystem === 'android' ? 'Biometrics' : 'Face ID',
      biometricScanInProgress: false,

      async checkIfBiometricsSupported() {
        try {
          const kind = await biometrics.kind();
          set({ biometricsSupported: kind !== null, ...(kind && { biometricType: kind }) });
        } catch (error) {
          logDanger(String(error));
        }
      },

      promptBioMetricsSignIn: () => prompt('Sign in with', '[BIOMETRICS SIGN IN ERROR]: '),
      promptBioMetricsEnable: async () => (await prompt('Enable', '[BIOMETRICS ERROR]: ')) === 'recognised',

      saveCredentialsToLocalStorage: (username, password, firstName) =>
        BiometricsCredentialStore.set({ username, password, firstName }),
      getCredentialsFromLocalStorage: async () =>
        (await BiometricsCredentialStore.get()) ?? { username: '', password: '', firstName: '' },
    };
  },
  { outlastsCustomer: true, useEffects: useSupportCheck },
);

function useSupportCheck() {
  useEffect(() => {
    useBiometricsContext.getState().checkIfBiometricsSupported();
  }, []);
}
