import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CQContent } from '#/content/CQContent';
import { WebRoutes } from '#/core/links/webRoutes';
import { Constant } from '#/core/validation/constant';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { RopisHeader } from './RopisHeader';

/** So that the page opens only when the sheet has gone. */
const CLOSING_MS = 500;

/** What text messages cost and under which terms they come. */
export function TextAlertTerms({ closeSheet }: { closeSheet: () => void }) {
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const closeTerms = () => setAreTermsOpen(false);

  function openPrivacyPolicy() {
    closeSheet();
    const page = { [Params.WEB_ROUTE]: WebRoutes.PRIVACY_POLICY };
    setTimeout(() => navigate(Routes.WEBVIEW__WITH_SESSION, page), CLOSING_MS);
  }

  return (
    <>
      <Text style={styles.text}>
        Message and data rates may apply. See{' '}
        <Text accessibilityRole="link" onPress={() => setAreTermsOpen(true)} style={styles.link}>
          Terms and Conditions
        </Text>{' '}
        and{' '}
        <Text accessibilityRole="link" onPress={openPrivacyPolicy} style={styles.link}>
          Privacy Policy.
        </Text>
      </Text>
      <ModalControl
        fullContent
        header={<RopisHeader onPressBack={closeTerms} />}
        hideHandleBar
        isOpen={areTermsOpen}
        onDismiss={closeTerms}
      >
        <CQContent
          cqContent={{ source: Constant.ropisTermsAndConditions }}
          isNoResponsiveCss
          onPressLink={closeTerms}
        />
      </ModalControl>
    </>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  text: { ...typography.caption, lineHeight: 18, color: palette.grey2 },
  link: { textDecorationLine: 'underline' },
});
