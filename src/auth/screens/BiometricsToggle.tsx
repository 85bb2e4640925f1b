/*
 * Shows the biometrics switch on the sign-in form and carries out its change. Turning it on only
 * records a wish for the next sign-in, while turning it off acts at once on the device and on the
 * kept credentials.
 */
import { StyleSheet, View } from 'react-native';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { clearBiometricCredentialsFromDevice } from '#/customer/session/credentials';
import { theme } from '#/ui/theme/theme';
import { BiometricsSwitch } from './BiometricsSwitch';
import type { KeptCredentials } from './useKeptCredentials';

type BiometricsToggleProps = {
  keptCredentials: KeptCredentials;
  /** The next sign-in shall be kept. */
  storeCredentials: boolean;
  setStoreCredentials: (storeCredentials: boolean) => void;
};

/** Asks the device to keep the next sign-in for a biometric one, or to forget the one that it keeps. */
export function BiometricsToggle({ keptCredentials, storeCredentials, setStoreCredentials }: BiometricsToggleProps) {
  const isSupported = useBiometricsContext((biometrics) => biometrics.biometricsSupported);
  // An empty username stands for nothing kept.
  const isKept = isSupported && keptCredentials.kept.username !== '';

  const change = (isOn: boolean) => {
    setStoreCredentials(isOn);
    if (isOn) return;
    clearBiometricCredentialsFromDevice();
    // The switch also shows on while a username is kept, so clearing the wish and the device alone
    // would leave it on.
    keptCredentials.forgetKept();
  };

  return (
    <View style={styles.section}>
      <BiometricsSwitch
        isOn={storeCredentials || isKept}
        onChange={change}
        switchTestID="loginForm_biometrics_toggleButton"
        textTestID="loginForm_biometrics_enableText"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: theme.palette.disabledGrey },
});
