/*
 * Shows the customer's membership in one of four ways, decided mainly by the membership record: a
 * small gap, outlines while it is awaited, a failure with a retry, or the summary. The summary
 * names the kind of member and, for kinds that collect, adds dollars and stamps. The promotion
 * stands at the end of the panel in every case but the gap.
 */
import { StyleSheet, View } from 'react-native';
import { asNumber } from '#/core/http/records';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useCustomer } from '#/customer/customer';
import { STAMPS_FOR_REWARD, Stamps } from '#/membership/card/Stamps';
import { StampMultiplierPromotion } from '#/membership/drawer/StampMultiplierPromotion';
import { useMembershipContext } from '#/membership/MembershipContext';
import { type MemberType, useMembershipType } from '#/membership/membershipType';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { isMember } from './loadPage';

const labels: Record<MemberType, string> = {
  employee: 'Bookseller',
  premium: 'Premium Member',
  rewards: 'Rewards',
  legacyRewards: 'Member with Rewards',
  legacy: 'Member',
};

/**
 * So a premium member sees dollars and stamps under the label, while a legacy member sees the
 * label alone.
 */
const shouldShowRewards = (type: MemberType) => !['legacy', 'employee'].includes(type);

/** What kind of member the customer is, and what they have collected. */
export function AccountMembershipRewardsSection() {
  const type = useMembershipType();
  const isExpected = useCustomer(isMember);
  // Read from the profile, because the outlines are drawn before there is a membership record to
  // go by. An employee's summary has no rewards line, so its outline has none either.
  const isEmployee = useCustomer(({ atgProfile }) => Boolean(atgProfile?.membership?.employee));
  // Three states matter below: undefined is not there yet, null is a failed load, and anything
  // else is the record.
  const record = useCustomer(({ membership }) => membership.data);

  // With undefined, only a customer who isn't expected to be a member gets the gap; the others get
  // outlines. With a record, a guest gets the gap. Null is falsy, so a failed load always goes on
  // to the panel and its retry, even when the type is 'guest'.
  if (record === undefined ? !isExpected : record && type === 'guest') return <View style={styles.nothing} />;
  return (
    <View style={styles.panel}>
      {record === undefined && <Outlines hasRewards={!isEmployee} />}
      {record === null && (
        <LoadFailure isSection onRetry={fetchAtgAccountDetails} title="Your membership couldn't be loaded." />
      )}
      {record && type !== 'guest' && <Summary type={type} />}
      <StampMultiplierPromotion isPlain />
    </View>
  );
}

const Summary = ({ type }: { type: MemberType }) => (
  <>
    <Text style={styles.label} testID="accountScreen_membershipTypeText">
      {labels[type]}
    </Text>
    {shouldShowRewards(type) && <RewardsLine />}
  </>
);

function RewardsLine() {
  // The defaults stand in for undefined only. Without any rewards, the empty object lets both
  // apply, and the line reads "$ –" with a dash for the stamps.
  const { rewardsDollarsAvailable = ' –', stamps = '–' } = useMembershipContext(({ rewards }) => rewards) ?? {};
  return (
    <View style={styles.rewards}>
      <View style={styles.column}>
        <Text style={styles.subheading} testID="accountScreen_rewardsSubheader">
          Rewards
        </Text>
        <Text style={styles.dollars} testID="accountScreen_rewardsAvailable">
          ${rewardsDollarsAvailable}
        </Text>
      </View>
      <View style={styles.column}>
        <Text style={styles.subheading} testID="accountScreen_stampsSubheader">
          {`Stamps ${stamps}/${STAMPS_FOR_REWARD}`}
        </Text>
        <View style={styles.circles}>
          <Stamps color={palette.darkGold} count={asNumber(stamps)} testID="accountScreen_stampsAvailable" />
        </View>
      </View>
    </View>
  );
}

/**
 * The second block takes the place of the rewards line, so it is left out for those who won't get
 * one.
 */
const Outlines = ({ hasRewards }: { hasRewards: boolean }) => (
  <Placeholder style={styles.outlines}>
    <PlaceholderBlock height={20} width="40%" />
    {hasRewards && <PlaceholderBlock height={54} width="80%" />}
  </Placeholder>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  nothing: { height: spacing(1) },
  panel: {
    gap: spacing(1.5),
    marginTop: spacing(2),
    padding: spacing(2),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.lightTan,
    backgroundColor: palette.lightYellow,
  },
  outlines: { gap: spacing(1.5) },
  label: { ...typography.subTitle1, lineHeight: 20, color: palette.grey1 },
  rewards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(4), rowGap: spacing(1.5) },
  column: { gap: spacing(0.5) },
  subheading: { ...typography.body2, lineHeight: 18, color: palette.grey2 },
  // On a line with the dollars beside them.
  circles: { flexGrow: 1, justifyContent: 'center' },
  dollars: { ...typography.heading1, lineHeight: 32, color: palette.darkGold },
});
