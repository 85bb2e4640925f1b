/*
 * Greets the returning customer by name and email and offers a way to the password form. It signs
 * nobody in: the button for that stands beside it in BiometricLogin, and the link here only calls
 * showLoginScreen(false).
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { crashReporter } from '#/platform/crashReporter';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type BiometricsScreenProps = { firstName?: string; email: string; showLoginScreen: (isBiometric: boolean) => void };

/** Greets somebody whom the phone can recognise, in place of the sign-in form. */
export function BiometricsScreen({ firstName, email, showLoginScreen }: BiometricsScreenProps) {
  // The loaded profile goes before the kept name. An empty string counts as no name, so '' in the
  // profile and 'Grace' kept greets Grace, and with neither the greeting is just 'Welcome Back!'.
  const name = useCustomer(({ atgProfile }) => atgProfile?.firstName) || firstName;
  // The empty list limits the event to once per mount, however often the name or email changes.
  useEffect(() => crashReporter.event('Biometrics_VIEWED'), []);
  return (
    <View style={styles.content}>
      <Image resizeMode="contain" source={imageAssets.bookShelfLogin} style={styles.picture} />
      <Text accessibilityRole="header" style={[theme.typography.heading1, styles.centered]}>
        {name ? `Welcome Back\n${name}!` : 'Welcome Back!'}
      </Text>
      <Text style={[theme.typography.body1, styles.email]}>{email}</Text>
      <View style={styles.divider} />
      <Touchable hitSlop={12} onPress={() => showLoginScreen(false)}>
        <Text style={[theme.typography.subTitle2, styles.otherWay]}>
          Use Another Account{'\n'}or Sign In With Your Password
        </Text>
      </Touchable>
    </View>
  );
}

const { palette } = theme;

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { width: 220, height: 180, marginBottom: 24 },
  centered: { textAlign: 'center' },
  email: { color: palette.grey2, marginTop: 8 },
  divider: { width: 64, height: 1, marginVertical: 24, backgroundColor: palette.grey5 },
  otherWay: { color: palette.linkGreen, lineHeight: 22, textAlign: 'center' },
});
