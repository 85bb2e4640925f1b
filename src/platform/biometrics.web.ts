import type { BiometricKind, Recognition } from './biometrics';

export type { BiometricKind, Recognition };

/** A browser has no sensor. During development the address can ask for one: `?biometrics=Touch ID`. */
function pretendedKind(): BiometricKind | null {
  const asked = __DEV__ && new URLSearchParams(window.location.search).get('biometrics');
  return asked === 'Face ID' || asked === 'Touch ID' || asked === 'Biometrics' ? asked : null;
}

export const biometrics = {
  kind: async () => pretendedKind(),
  prompt: async (message: string, _cancelLabel: string): Promise<Recognition> =>
    pretendedKind() !== null && window.confirm(message) ? 'recognised' : 'refused',
};
