import * as LocalAuthentication from 'expo-local-authentication';
import { phoneSystem } from './os';

/** As the phone's owner knows it. */
export type BiometricKind = 'Face ID' | 'Touch ID' | 'Biometrics';

export const biometrics = {
  /** What the phone can recognise its owner by; null without a sensor, or while nobody is enrolled. */
  async kind(): Promise<BiometricKind | null> {
    const { hasHardwareAsync, isEnrolledAsync, supportedAuthenticationTypesAsync, AuthenticationType } =
      LocalAuthentication;
    if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return null;
    if (phoneSystem === 'android') return 'Biometrics';
    const types = await supportedAuthenticationTypesAsync();
    if (types.includes(AuthenticationType.FACIAL_RECOGNITION)) return 'Face ID';
    return types.includes(AuthenticationType.FINGERPRINT) ? 'Touch ID' : null;
  },

  /** True only when the phone has recognised its owner. The passcode doesn't count. */
  async prompt(promptMessage: string, cancelLabel: string): Promise<boolean> {
    const options = { promptMessage, cancelLabel, disableDeviceFallback: true };
    return (await LocalAuthentication.authenticateAsync(options)).success;
  },
};
