/*
 * Shows the small print on text messages, with two links in the running text. Each link opens a
 * modal of its own, and each modal has its own open flag here, so neither depends on the other.
 * The terms come as managed content under a pickup header, the privacy policy as a web page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CQContent } from '#/content/CQContent';
import { ModalWebView } from '#/content/ModalWebView';
import { WebRoutes } from '#/core/links/webRoutes';
import { Constant } from '#/core/validation/constant';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { RopisHeader } from './RopisHeader';

/** What text messages cost and under which terms they come. */
export function TextAlertTerms() {
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  // Shared by the header's back press, the modal's dismissal and a link pressed inside the terms,
  // so following such a link also closes the terms.
  const closeTerms = () => setAreTermsOpen(false);
  // The web view gets both a close callback and this setter, and either can put the flag back to
  // false.
  const [isPolicyOpen, setIsPolicyOpen] = useState(false);

  return (
    <>
      <Text style={styles.text}>
        Message and data rates may apply. See{' '}
        <Text accessibilityRole="link" onPress={() => setAreTermsOpen(true)} style={styles.link}>
          Terms and Conditions
        </Text>{' '}
        and{' '}
        <Text accessibilityRole="link" onPress={() => setIsPolicyOpen(true)} style={styles.link}>
          Privacy Policy.
        </Text>
      </Text>
      <ModalControl
        accessibilityLabel="Terms and Conditions"
        fullContent
        header={<RopisHeader onPressBack={closeTerms} />}
        isOpen={areTermsOpen}
        onDismiss={closeTerms}
      >
        <CQContent
          cqContent={{ source: Constant.ropisTermsAndConditions }}
          isNoResponsiveCss
          onPressLink={closeTerms}
        />
      </ModalControl>
      <ModalWebView
        modalWebview={isPolicyOpen}
        onClose={() => setIsPolicyOpen(false)}
        setModalWebview={setIsPolicyOpen}
        webviewUrl={WebRoutes.PRIVACY_POLICY}
      />
    </>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  text: { ...typography.caption, lineHeight: 18, color: palette.grey2 },
  link: { textDecorationLine: 'underline' },
});
