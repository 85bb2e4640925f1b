import type { BiometricKind } from './biometrics';

export type { BiometricKind };

/** A browser has no sensor. During development the address can ask for one: `?biometrics=Touch ID`. */
function pretendedKind(): BiometricKind | null {
  const asked = __DEV__ && new URLSearchParams(window.location.search).get('biometrics');
  return asked === 'Face ID' || asked === 'Touch ID' || asked === 'Biometrics' ? asked : null;
}

export const biometrics = {
  kind: async () => pretendedKind(),
  prompt: async (message: string, _cancelLabel: string) => pretendedKind() !== null && window.confirm(message),
};
