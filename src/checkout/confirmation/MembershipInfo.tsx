/*
 * Decides whether the customer is shown an offer of the premium membership, and words it to fit
 * what they have now. Type, guest and non-member flags and the state of the offer are gathered
 * first; a pure function turns them into yes or no, and until the membership is known nothing is
 * drawn. Three further flags then choose picture, wording and the list of benefits. The button
 * hands over to the premium offer and names this page as its origin.
 */
import { Image, StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { useCustomer } from '#/customer/customer';
import { useMembershipContext } from '#/membership/MembershipContext';
import { areProgrammesOffered, isMembershipKnown, useMembershipType } from '#/membership/membershipType';
import { openPremiumOffer } from '#/membership/premiumOffer';
import type { MembershipType } from '#/membership/programmes';
import { membershipCards } from '#/ui/assets/membershipCards';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * Gathers what the decision rests on, so that it can be made without hooks.
 */
type Customer = { type: MembershipType; isGuest: boolean; isNonMember: boolean; isNewOfferOn: boolean };

/** Whether somebody could still become a premium member. */
function isPremiumOffered({ type, isGuest, isNonMember, isNewOfferOn }: Customer) {
  // This must stand before the next line, which would let both types through: 'legacy' by its
  // list, and a 'guest' by the isGuest flag. The other types are not touched by isNewOfferOn.
  if (!isNewOfferOn && ['guest', 'legacy'].includes(type)) return false;
  // The exception for employees belongs to isNonMember alone. A type outside the list with both
  // flags false, such as 'premium', gets false and sees no offer.
  return ['rewards', 'legacyRewards', 'legacy'].includes(type) || isGuest || (isNonMember && type !== 'employee');
}

/** Offers the premium membership. */
export function MembershipInfo() {
  const type = useMembershipType();
  const isGuest = useMembershipContext((membership) => membership.isGuest);
  const isNonMember = useMembershipContext((membership) => membership.isNonMember);
  const isKnown = useCustomer(isMembershipKnown);
  const isNewOfferOn = areProgrammesOffered();
  // Stands below all the hooks, since React needs them to run in the same order on every render,
  // also on those that draw nothing.
  if (!isKnown || !isPremiumOffered({ type, isGuest, isNonMember, isNewOfferOn })) return null;

  const hasRewards = ['rewards', 'legacyRewards'].includes(type);
  // Wider than hasRewards: a 'legacy' customer reads "Upgrade" but gets the picture of the card
  // set, which hangs on hasRewards alone.
  const isUpgrade = hasRewards || type === 'legacy';
  // Governs both the fourth benefit and the line above the section. A 'rewards' customer with
  // neither flag set sees three benefits and no line; a 'legacy' one sees four benefits below a
  // line.
  const learnsOfStamps = isNonMember || isGuest || type === 'legacy';

  return (
    <View style={[styles.column, learnsOfStamps && styles.apart]}>
      <Image
        resizeMode="contain"
        source={hasRewards ? membershipCards.upgradeToPremium : membershipCards.memberCardSet}
        style={styles.picture}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {isUpgrade ? 'Upgrade to Premium Membership' : 'Join Premium Membership'}
      </Text>
      <Text style={styles.price}>Only $39.99 per year!</Text>
      <View style={styles.benefits}>
        <Benefit lead="10% off" rest={`almost everything on ${deployment.siteName}`} />
        <Benefit lead="10% off" rest="almost everything in store" />
        <Benefit lead="Free shipping" rest="with no minimum purchase" />
        {learnsOfStamps && <Benefit lead="Collect stamps" rest="to earn $5 Rewards on store and online purchases" />}
      </View>
      <Text style={styles.text}>
        <Text style={styles.plus}>PLUS</Text> a tote every year, exclusive offers, and more!
      </Text>
      <Button
        center
        large
        linkGreen
        maxWidth
        onPress={() => openPremiumOffer('Order Confirmation Page')}
        variant="outlined"
      >
        {isUpgrade ? 'UPGRADE TO PREMIUM' : 'JOIN PREMIUM'}
      </Button>
    </View>
  );
}

/**
 * The bold lead is nested in the outer text, so both parts flow and wrap as one line behind the
 * bullet.
 */
const Benefit = ({ lead, rest }: { lead: string; rest: string }) => (
  <Text style={styles.text}>
    • <Text style={styles.bold}>{lead}</Text> {rest}
  </Text>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 16 },
  apart: { paddingTop: 24, borderTopWidth: 1, borderColor: palette.disabledGrey },
  picture: { width: '100%', height: 140 },
  title: { ...typography.heading2, textAlign: 'center', color: palette.grey1 },
  price: { ...typography.subTitle1, textAlign: 'center', color: palette.grey1 },
  benefits: { gap: 8 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  bold: { ...typography.subTitle2, letterSpacing: 0 },
  plus: { ...typography.subTitle2, color: palette.darkGold },
});
