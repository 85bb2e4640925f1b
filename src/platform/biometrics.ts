import * as LocalAuthentication from 'expo-local-authentication';
import { phoneSystem } from './os';

/** As the phone's owner knows it. */
export type BiometricKind = 'Face ID' | 'Touch ID' | 'Biometrics';

/** What comes of a look for the owner. */
export type Recognition =
  | 'recognised'
  /** They would rather type their password. */
  | 'passwordWanted'
  /** After too many tries, the phone looks no more until it has been unlocked by its passcode. */
  | 'locked'
  | 'refused';

const recognitions: Partial<Record<string, Recognition>> = { user_fallback: 'passwordWanted', lockout: 'locked' };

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

  /** Has the phone look for its owner. The passcode doesn't count. */
  async prompt(promptMessage: string, cancelLabel: string): Promise<Recognition> {
    const options = { promptMessage, cancelLabel, disableDeviceFallback: true };
    const reply = await LocalAuthentication.authenticateAsync(options);
    return reply.success ? 'recognised' : (recognitions[reply.error] ?? 'refused');
  },
};
