/*
 * Shows one of two legal notices as running text with underlined links inside the sentence.
 * `createAccountPage` picks the longer sign-up paragraph; without it a short centred text appears,
 * whose opening words depend on `bioScreen`. Both notices hand the same three web routes to
 * `PageLink`, which navigates to a single web view route and passes the page along as its
 * parameter.
 */
import { StyleSheet } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SignInLegalTextProps = {
  /** Says what creating an account means. */
  createAccountPage?: boolean;
  /** Stands under the biometric sign-in. */
  bioScreen?: boolean;
};

/** What the customer agrees to, with links to the documents. */
export function SignInLegalText({ createAccountPage, bioScreen }: SignInLegalTextProps) {
  // This branch returns first, so `bioScreen` has no effect when both flags are set.
  if (createAccountPage) {
    return (
      <Text style={styles.paragraph} testID="createAccountScreen_legalText">
        By clicking “Create Account” you agree to the Rewards{' '}
        <PageLink page={WebRoutes.APP_TERMS} testID="createAccountScreen_legalText_terms&conditions">
          Terms & Conditions
        </PageLink>{' '}
        and our{' '}
        <PageLink page={WebRoutes.TERMS_OF_USE} testID="createAccountScreen_legalText_termsOfUse">
          Terms of Use
        </PageLink>
        . To see how we may use your information, please take a look at our{' '}
        <PageLink page={WebRoutes.PRIVACY_POLICY} testID="createAccountScreen_legalText_privacyPolicy">
          Privacy Policy
        </PageLink>
        .
      </Text>
    );
  }
  return (
    <Text style={styles.text} testID="loginForm_legalLinkText">
      By {bioScreen ? 'Signing In' : 'continuing'}, I accept the{'\n'}
      <PageLink page={WebRoutes.APP_TERMS} testID="loginForm_legalLink_EULA_button">
        EULA
      </PageLink>
      ,{' '}
      <PageLink page={WebRoutes.TERMS_OF_USE} testID="loginForm_legalLink_terms_button">
        Terms of Use
      </PageLink>
      , and{' '}
      <PageLink page={WebRoutes.PRIVACY_POLICY} testID="loginForm_legalLink_privacyPolicy_button">
        Privacy Policy.
      </PageLink>
    </Text>
  );
}

/**
 * A nested `Text` wraps with the sentence around it, which a separate button would not do.
 */
const PageLink = ({ children, page, testID }: { children: string; page: string; testID: string }) => (
  <Text
    accessibilityRole="link"
    onPress={() => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: page })}
    style={styles.link}
    testID={testID}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({
  text: { ...theme.typography.body2, lineHeight: 24, color: theme.palette.grey2, textAlign: 'center' },
  paragraph: { ...theme.typography.caption, lineHeight: 20, color: theme.palette.grey2 },
  link: { textDecorationLine: 'underline' },
});
