import { StyleSheet, View } from 'react-native';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { showAlert } from '#/platform/alerts';
import { Switch } from '#/ui/fields/Switch';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type BiometricsSwitchProps = {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  switchTestID: string;
  textTestID: string;
};

/** Chooses whether the phone's owner may sign in by face or finger. It turns on only when the phone allows it. */
export function BiometricsSwitch({ isOn, onChange, switchTestID, textTestID }: BiometricsSwitchProps) {
  const biometricType = useBiometricsContext((biometrics) => biometrics.biometricType);
  const label = `Enable ${biometricType}`;

  const toggle = async () => {
    const isAllowed = await isBiometricsAllowed();
    if (isOn || isAllowed) onChange(!isOn);
    else
      showAlert(
        `Please enable ${useBiometricsContext.getState().biometricType} in device settings to use this feature.`,
      );
  };

  return (
    <View style={styles.row}>
      <Text style={theme.typography.body1} testID={textTestID}>
        {label}
      </Text>
      <Switch accessibilityLabel={label} onValueChange={toggle} testID={switchTestID} value={isOn} />
    </View>
  );
}

/** The customer may have changed the phone's settings since the app looked last. */
async function isBiometricsAllowed() {
  const { biometricsSupported, checkIfBiometricsSupported } = useBiometricsContext.getState();
  if (!biometricsSupported) await checkIfBiometricsSupported();
  return useBiometricsContext.getState().biometricsSupported;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
});
