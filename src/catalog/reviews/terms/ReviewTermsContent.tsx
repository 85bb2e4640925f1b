/*
 * Shows the terms of use for reviews below a close button and two headings, which stay in place
 * while the text scrolls. The text comes in two parts with a pressable link between them, all
 * nested in one Text so that they read as running text. Both presses are handed to the caller:
 * nothing here navigates or knows whether a sheet is open.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { SheetScrollView } from '#/ui/overlays/sheetDrag';
import { useBottomRoom } from '#/ui/overlays/useBottomRoom';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { privacyPolicyHref, submitReviewTermsPart1, submitReviewTermsPart2 } from './submitReviewTerms';

type ReviewTermsContentProps = {
  /** Closes the sheet. */
  onPress: () => void;
  /**
   * For the link inside the terms. The caller decides where it leads, as privacyPolicyHref holds
   * the words shown and no address.
   */
  onPrivacyPolicyPress: () => void;
};

/** What a customer agrees to who writes a review; the content of a sheet. */
export function ReviewTermsContent({ onPress, onPrivacyPolicyPress }: ReviewTermsContentProps) {
  // Goes in as padding of the scrolled content, not around the scroll view, so the last lines can
  // be scrolled clear of that strip.
  const bottomRoom = useBottomRoom();
  return (
    <View style={styles.content}>
      <Button accessibilityLabel="close" end icon onPress={onPress}>
        <Icon size={32} source={icons.icon_close} />
      </Button>
      <Text accessibilityRole="header" style={styles.title}>
        {'Terms and Conditions '}
      </Text>
      <Text style={styles.subtitle}>CUSTOMER RATINGS AND REVIEWS AND QUESTIONS AND ANSWERS TERMS OF USE</Text>
      <SheetScrollView contentContainerStyle={{ paddingBottom: bottomRoom }}>
        <Text style={styles.terms}>
          {submitReviewTermsPart1}
          <Text accessibilityRole="link" onPress={onPrivacyPolicyPress} style={styles.link}>
            {privacyPolicyHref}
          </Text>
          {submitReviewTermsPart2}
        </Text>
      </SheetScrollView>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: spacing(2) },
  title: { ...typography.heading2, color: palette.grey1 },
  subtitle: { ...typography.subTitle2, color: palette.grey3, marginVertical: spacing(1), lineHeight: 20 },
  terms: { ...typography.body1, color: palette.grey1, lineHeight: 24, paddingVertical: spacing(1) },
  link: { color: palette.linkGreen },
});
