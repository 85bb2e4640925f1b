/*
 * Picks at most one message about Rewards from the parameters of the confirmation route: how an
 * enrolment went, a plain note on stamps, or nothing. Either message is wrapped in a band that
 * looks up the membership type for itself and draws nothing for types outside its list. So two
 * conditions must hold before anything is seen: the parameters must ask for a message, and the
 * type must be listed.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useMembershipType } from '#/membership/membershipType';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { membership } from '#/ui/assets/membership';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * Shared by the plain note and by the message of a successful enrolment, so both promise the same.
 */
const STAMPS_LATER = 'Any stamps earned will be reflected in your account balance after items have shipped.';

/** What the order means for a member's stamps, and what has become of the wish to be one. */
export function JoinedQFRewards() {
  // A missing joinRewardsStatus counts as false: with joinedRewards set and no status given, the
  // customer reads that enrolling failed.
  const { joinedRewards, joinRewardsStatus = false, rewardStatus } = useParams(Routes.CART__ORDERS);
  // The enrolment comes first. When joinedRewards and rewardStatus are both true, only the
  // enrolment message is drawn; on success it holds the sentence about stamps itself, so nothing
  // is said twice.
  if (joinedRewards) return <JoinedRewardsStampsEarnedMessage status={joinRewardsStatus} />;
  return rewardStatus ? <StampsEarnedMessage /> : null;
}

const StampsEarnedMessage = () => (
  <MemberBand>
    <Image resizeMode="contain" source={membership.doubleStamps} style={styles.stamps} />
    <Text style={styles.text}>{STAMPS_LATER}</Text>
  </MemberBand>
);

/**
 * Success brings the picture, the welcome and the hint about emails. Failure leaves out the stamps
 * and gives a link that leads to the joining route, so the customer can try again from here.
 */
const JoinedRewardsStampsEarnedMessage = ({ status }: { status: boolean }) =>
  status ? (
    <MemberBand>
      <Image resizeMode="contain" source={membership.doubleStamps} style={styles.stamps} />
      <Text style={styles.title}>You're now enrolled in Rewards!</Text>
      <Text style={styles.text}>{STAMPS_LATER}</Text>
      <Text style={styles.text}>
        Check your email for instructions on confirming your email address to ensure you can redeem your rewards. You'll
        receive separate emails with your account number and additional information about Rewards.
      </Text>
    </MemberBand>
  ) : (
    <MemberBand>
      <Text style={styles.text}>We ran into an issue while trying to enroll you into Rewards. Please try again.</Text>
      <Text accessibilityRole="link" onPress={() => navigate(Routes.CART_JOIN_QF_REWARDS)} style={styles.link}>
        Join Rewards
      </Text>
    </MemberBand>
  );

/** Shows to those alone who collect stamps. */
function MemberBand({ children }: { children: ReactNode }) {
  // The type comes from a hook and not from the route, so the decision is made anew on each render
  // and does not depend on what the order's parameters say.
  const type = useMembershipType();
  return ['legacyRewards', 'rewards', 'premium'].includes(type) ? <View style={styles.band}>{children}</View> : null;
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.darkGold,
    backgroundColor: palette.lightYellow,
  },
  stamps: { width: 72, height: 40 },
  title: { ...typography.heading3, textAlign: 'center', color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, textAlign: 'center', color: palette.grey2 },
  link: { ...typography.subTitle2, color: palette.linkGreen, textDecorationLine: 'underline' },
});
