import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CQContent } from '#/content/CQContent';
import { WebRoutes } from '#/core/links/webRoutes';
import { Constant } from '#/core/validation/constant';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { useLeaveSheets } from '#/ui/overlays/sheetsAround';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { RopisHeader } from './RopisHeader';

/** What text messages cost and under which terms they come. */
export function TextAlertTerms() {
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const leaveSheets = useLeaveSheets();
  const closeTerms = () => setAreTermsOpen(false);
  const openPrivacyPolicy = () =>
    leaveSheets(() => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.PRIVACY_POLICY }));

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
    </>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  text: { ...typography.caption, lineHeight: 18, color: palette.grey2 },
  link: { textDecorationLine: 'underline' },
});
