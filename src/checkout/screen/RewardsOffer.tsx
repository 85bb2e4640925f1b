/*
 * Offers enrolment in the rewards during checkout, with a checkbox and the terms that go with it.
 * It shows itself only when the customer is signed in, their membership is known, it is one that
 * doesn't count, and the programmes are offered at all. Ticking the box enrols nobody here: it
 * just sets `joinsRewards` in the visit, where other parts of the checkout read it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { useCustomer } from '#/customer/customer';
import { useMembershipContext } from '#/membership/MembershipContext';
import { areProgrammesOffered, isMembershipKnown } from '#/membership/membershipType';
import { redirectToTermsAndConditions } from '#/membership/terms';
import { membership } from '#/ui/assets/membership';
import { CheckBox } from '#/ui/fields/CheckBox';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';

const { siteName, memberServicesEmail } = deployment;

/** Offers the free rewards programme to customers who have no membership that counts. */
export function RewardsOffer() {
  const visit = useCheckoutVisit();
  // Kept in the visit and not in local state, so the choice outlasts this component, which is
  // unmounted whenever the review step is no longer complete.
  const joinsRewards = useVisitState((state) => state.joinsRewards);
  // Asked apart from the type of membership, because while loading or after a failure the type
  // alone can't prove that there is none. Without this the offer could appear to a member for a
  // moment.
  const isKnownCustomer = useCustomer((customer) => Boolean(customer.atgProfile) && isMembershipKnown(customer));
  // Just these two types count as having no membership. Any other value, including one added
  // later, hides the offer.
  const isMember = useMembershipContext(({ membershipType }) => !['legacy', 'guest'].includes(membershipType));
  // The return has to stay below the hooks, since React needs them called in the same order on
  // each render.
  if (!isKnownCustomer || isMember || !areProgrammesOffered()) return null;

  // The numbers in the text are fixed words: ten stamps at $10 each take $100 of spending and give
  // $5 back. If the programme changes, they have to be changed by hand.
  return (
    <View style={styles.card}>
      <CheckBox
        onChange={() => visit.setState({ joinsRewards: !joinsRewards })}
        testID="checkoutScreen_joinRewardCheckbox"
        textTestID="checkoutScreen_enrollText"
        value={joinsRewards}
      >
        I agree to enroll in the Rewards program<Text style={styles.bold}> at no cost.</Text>
      </CheckBox>
      <View style={styles.row}>
        <Image source={membership.stamp} style={styles.stamp} testID="checkoutScreen_stampIcon" />
        <Text style={styles.text} testID="checkoutScreen_stampExplanation">
          1 stamp for every $10 spent in a purchase! 10 stamps = $5 reward
        </Text>
      </View>
      <Text style={styles.terms} testID="checkoutScreen_termsText">
        I understand my Rewards Membership will continue automatically unless I cancel it. I understand that I may
        cancel my Rewards Membership by contacting Member Services at {memberServicesEmail}. I also agree to the
        Membership Program{' '}
        <Text
          accessibilityRole="link"
          onPress={redirectToTermsAndConditions}
          style={styles.link}
          testID="checkoutScreen_termsLink"
        >
          Terms & Conditions
        </Text>
      </Text>
      <Text style={styles.terms} testID="checkoutScreen_additionalTermsText">
        Additionally, by clicking below, I expressly consent to Quillfield using the personal data from my existing
        Membership profile or my {siteName} account to enroll in Rewards. Rewards.
      </Text>
    </View>
  );
}

const { palette, typography } = theme;

/**
 * `flex: 1` on the text lets it wrap in the room beside the stamp, where it would otherwise run
 * past the edge of the card.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: palette.lightYellow },
  bold: { ...typography.subTitle2, letterSpacing: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  stamp: { width: 40, height: 40 },
  text: { ...typography.subTitle2, flex: 1, lineHeight: 20, color: palette.grey1 },
  terms: { ...typography.caption, lineHeight: 17, color: palette.grey3 },
  link: { color: palette.linkGreen, textDecorationLine: 'underline' },
});
