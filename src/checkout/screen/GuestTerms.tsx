/*
 * Draws the sentence about the terms with two links in it. Each link goes to the same web view
 * route and hands over its page as a parameter, so another page needs just another link.
 */
import { StyleSheet } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const PRIVACY_POLICY = `${WebRoutes.WEB_BASE}/h/help/privacy-policy`;

/** What somebody without an account agrees to. */
export const GuestTerms = () => (
  <Text style={styles.text} testID="checkoutScreen_terms">
    By checking out as a Guest you are agreeing to our{' '}
    <PageLink page={WebRoutes.TERMS_OF_USE} testID="checkoutScreen_termsURL" text="Terms of Use" /> and our{' '}
    <PageLink page={PRIVACY_POLICY} testID="checkoutScreen_privacyUrl" text="Privacy Policy" />
  </Text>
);

/**
 * A Text inside a Text flows along with the sentence and wraps with it, which a button in a View
 * of its own wouldn't do.
 */
const PageLink = ({ text, page, testID }: { text: string; page: string; testID: string }) => (
  <Text
    accessibilityRole="link"
    onPress={() => navigate(Routes.CART__WEBVIEW, { [Params.WEB_ROUTE]: page })}
    style={styles.link}
    testID={testID}
  >
    {text}
  </Text>
);

const { palette, typography } = theme;

/**
 * The link sets just its colour and underline, because a nested Text takes over the font, size and
 * line height of the one around it.
 */
const styles = StyleSheet.create({
  text: { ...typography.body2, lineHeight: 20, textAlign: 'center', color: palette.grey3 },
  link: { color: palette.linkGreen, textDecorationLine: 'underline' },
});
