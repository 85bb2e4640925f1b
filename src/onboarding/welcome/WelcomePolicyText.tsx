/*
 * Writes the consent sentence as one flowing paragraph, in which three nested links each open
 * their own page in the app's web view.
 */
import { StyleSheet } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** What the customer agrees to by going on. */
export const WelcomePolicyText = () => (
  <Text lineBreakStrategyIOS="push-out" style={styles.text} textBreakStrategy="balanced">
    By continuing, I accept the <PolicyLink page={WebRoutes.APP_TERMS}>EULA</PolicyLink>,{' '}
    <PolicyLink page={WebRoutes.TERMS_OF_USE}>Terms of Use</PolicyLink>, and{' '}
    <PolicyLink page={WebRoutes.PRIVACY_POLICY}>Privacy Policy</PolicyLink>. As described in our Privacy Policy, we
    share your information collected in this App with 3rd party service providers who provide services on our behalf.
  </Text>
);

/**
 * A Text inside a Text runs on within the line and inherits its font and colour, so the link style
 * adds the underline alone. The page travels as a navigation parameter, and the web view screen is
 * the same for all three.
 */
const PolicyLink = ({ page, children }: { page: string; children: string }) => (
  <Text
    accessibilityRole="link"
    onPress={() => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: page })}
    style={styles.link}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({
  text: { ...theme.typography.caption, lineHeight: 16, color: theme.palette.grey2, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
