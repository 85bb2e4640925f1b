/*
 * Puts together the title, the table of benefits, the ways to join or link, and the terms. What
 * appears depends on the membership type and on `useSeesMemberOffers`. Employees get nothing, and
 * premium members have neither the buttons nor the link. For the others these stay even when no
 * offers are shown; only the title, the picture and the table go.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { membershipCards } from '#/ui/assets/membershipCards';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type MemberPlace, useMembershipType, useSeesMemberOffers } from '../membershipType';
import type { MembershipType } from '../programmes';
import { redirectToTermsAndConditions } from '../terms';
import { Benefits } from './Benefits';
import { JoinButtons } from './JoinButtons';

type MembershipBenefitsProps = {
  place: MemberPlace;
  /** The customer has a membership already and wants to link it to the account. */
  onLink: () => void;
};

/**
 * A type that has no entry, such as 'guest' or 'legacy', gets the title that introduces both
 * programmes.
 */
const titles: Partial<Record<MembershipType, string>> = {
  premium: 'Your Premium Benefits*',
  rewards: 'Join Premium Membership',
  legacyRewards: 'Upgrade to Premium Membership',
};

/** What the memberships give, and the ways to get one. */
export function MembershipBenefits({ place, onLink }: MembershipBenefitsProps) {
  const type = useMembershipType();
  const isTold = useSeesMemberOffers();
  // Comes from the account's own record, not from the type, and decides only about the line at the
  // top: that sets the offers apart from what stands above them, and a guest never gets it.
  const isMember = useCustomer(({ atgProfile }) => Boolean(atgProfile?.membership.qfMembership));
  // Has to come after the hooks. React needs the same hooks in the same order at each render, and
  // the type can turn into 'employee' while this is on the screen.
  if (type === 'employee') return null;
  const isPremium = type === 'premium';
  // Only a 'legacy' customer who sees no offers goes without the terms: false || false. A guest in
  // the same position still gets them, as the type alone is enough.
  const hasTerms = isTold || type !== 'legacy';
  // The title is the page's main heading only for a guest on the account page; elsewhere it is a
  // second-level one.
  const isHeadOfPage = type === 'guest' && place === 'Account Page';

  // The lines depend on the same conditions as the parts they divide. A guest with offers gets
  // three: under the table, under the buttons and above the terms. Without offers only the first
  // is left, above the buttons, and the terms follow the link with no line between.
  return (
    <View style={styles.column}>
      {isTold && (
        <>
          {isMember && type !== 'guest' && <View style={styles.rule} />}
          {type === 'guest' && (
            <Image
              resizeMode="contain"
              source={membershipCards.guestMembershipPromo}
              style={styles.picture}
              testID="membershipModal_guestMembershipPromoImage"
            />
          )}
          <Text
            headingLevel={isHeadOfPage ? 1 : 2}
            style={[styles.title, isPremium && styles.leftTitle]}
            testID="membershipModal_membershipBenefitsTitle"
          >
            {titles[type] ?? 'Introducing Premium Membership and Rewards!'}
          </Text>
          <Benefits isCompared={!isPremium} />
        </>
      )}
      {hasTerms && <View style={styles.rule} />}
      {!isPremium && (
        <>
          <JoinButtons place={place} />
          {isTold && <View style={styles.rule} />}
          <View style={styles.linking}>
            <Text style={styles.question} testID="membershipModal_alreadyMemberText">
              Already a Member?
            </Text>
            <Button center linkGreen onPress={onLink} testID="membershipModal_linkMembershipButton">
              Link Membership
            </Button>
          </View>
          {isTold && <View style={styles.rule} />}
        </>
      )}
      {hasTerms && (
        <Text style={styles.exclusions} testID="membershipModal_membershipExclusionsText">
          * Exclusions apply. See Membership{'\n'}
          <Text
            accessibilityRole="link"
            onPress={redirectToTermsAndConditions}
            style={styles.terms}
            testID="membershipModal_termsAndConditionsButton"
          >
            Terms & Conditions
          </Text>
        </Text>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * `gap` spaces only the parts that are rendered, so one that is left out leaves no hole. The parts
 * sit in fragments, which add no view, and so they are all direct children of the column.
 */
const styles = StyleSheet.create({
  column: { gap: spacing(3) },
  rule: { height: 1, backgroundColor: palette.mediumGold },
  picture: { alignSelf: 'center', width: '100%', height: 190 },
  title: { ...typography.heading2, lineHeight: 32, textAlign: 'center', color: palette.grey1 },
  leftTitle: { textAlign: 'left' },
  linking: { alignItems: 'center', gap: spacing(1) },
  question: { ...typography.heading3, color: palette.grey1 },
  exclusions: { ...typography.caption, lineHeight: 20, textAlign: 'center', color: palette.grey3 },
  terms: { color: palette.grey1, textDecorationLine: 'underline' },
});
