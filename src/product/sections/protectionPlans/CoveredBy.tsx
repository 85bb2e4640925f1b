/*
 * Holds two centred pieces of text that the sheets about protection plans share: one names the
 * provider and the warranty, the other links to the terms. The no-break space before the last word
 * of the first text keeps that word from standing alone on a line.
 */
import { Image, StyleSheet, View } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Who stands behind the protection plans, and what they are for. */
export const CoveredBy = () => (
  <View style={styles.column}>
    <View style={styles.provider}>
      <Text style={styles.text}>Covered by</Text>
      <Image accessibilityLabel="XCover" resizeMode="contain" source={imageAssets.xCoverLogo} style={styles.logo} />
    </View>
    <Text style={styles.text}>
      Every PAGELYN comes with a 1-year limited warranty. Extend your protection for peace of{'\u00a0'}mind.
    </Text>
  </View>
);

/** Leads to the terms of the plans. */
export const PlanTerms = () => (
  <Text style={styles.text}>
    Exclusions and limitations apply. For full coverage details and provider information, see{' '}
    <Text accessibilityRole="link" onPress={openTerms} style={styles.link}>
      Terms and Conditions
    </Text>
    .
  </Text>
);

/**
 * Opens the terms in the web view route, which gets the page to show as a parameter.
 */
const openTerms = () =>
  navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.PAGELYN_PROTECTION_PLAN_TCS });

const { palette, spacing, typography } = theme;

/**
 * The link is a text nested in another and inherits its type and size, so `link` sets the colour
 * alone.
 */
const styles = StyleSheet.create({
  column: { gap: spacing(1.5) },
  provider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing(1) },
  logo: { width: 149, height: 36 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2, textAlign: 'center' },
  link: { color: palette.linkGreen },
});
