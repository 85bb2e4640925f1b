/*
 * Renders the consent text beside the tick box of the joining screen, with the site's name and the
 * contact address filled in from the configuration and a link to the terms inside the sentence.
 */
import { StyleSheet } from 'react-native';
import { deployment } from '#/core/config/config';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { redirectToTermsAndConditions } from '../terms';

/**
 * Read once when the module loads, so later changes to the configuration object wouldn't show in
 * the text.
 */
const { siteName, memberServicesEmail } = deployment;

/** What a customer agrees to who joins the rewards programme; red while they are asked for it. */
export const RewardsAgreement = ({ isMissing }: { isMissing: boolean }) => (
  <Text style={isMissing && styles.missing}>
    I agree to enroll in the Rewards program at no cost. I understand my Rewards Membership will continue automatically
    unless I cancel it. I understand that I may cancel my Rewards Membership by contacting Member Services at{' '}
    {memberServicesEmail}. I also agree to the{' '}
    <Text accessibilityRole="link" onPress={redirectToTermsAndConditions} style={styles.link}>
      Membership Program
    </Text>{' '}
    Terms & Conditions.{'\n\n'}Additionally, by clicking below, I expressly consent to Quillfield using the personal
    data from my existing Membership profile or my {siteName} account to enroll in Rewards.
  </Text>
);

/**
 * While nothing is missing the text gets false as its style, which React Native takes as no style.
 */
const styles = StyleSheet.create({
  missing: { color: theme.palette.supportingError },
  link: { textDecorationLine: 'underline' },
});
