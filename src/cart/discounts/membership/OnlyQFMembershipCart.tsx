import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { useAuthContext } from '#/auth/session/AuthContext';
import { useMembershipContext } from '#/membership/MembershipContext';
import type { MembershipType } from '#/membership/membershipType';
import { membershipCards } from '#/ui/assets/membershipCards';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type Member = Exclude<MembershipType, 'guest'>;

const kinds: Record<Member, { name: string; picture: ImageRequireSource; benefit?: string }> = {
  employee: { name: 'Bookseller', picture: membershipCards.employeeCard, benefit: 'Discount applied' },
  premium: {
    name: 'Premium Member',
    picture: membershipCards.premiumCard,
    benefit: 'Discount applied & Free Shipping',
  },
  rewards: { name: 'Rewards Member', picture: membershipCards.rewardsCard },
  legacyRewards: { name: 'Member with Rewards', picture: membershipCards.legacyCard, benefit: 'Free Shipping' },
  legacy: { name: 'Member', picture: membershipCards.legacyCard, benefit: 'Free Shipping' },
};

const ID = 'cafeCheckout_orderSummary_enterDiscounts_membership';

/** The customer's membership, and what it does for this order. */
export function OnlyQFMembershipCart({ type }: { type: Member }) {
  const memberId = useAuthContext(({ atgProfile }) => atgProfile?.membership.qfMembership?.memberId);
  const cardNumber = useMembershipContext(({ employeeDetails }) => employeeDetails?.employeeCardNumber) || memberId;
  const { name, picture, benefit } = kinds[type];
  return (
    <View style={styles.row}>
      <Image resizeMode="contain" source={picture} style={styles.card} testID={`${ID}Icon`} />
      <View style={styles.texts}>
        <Text style={styles.name} testID={`${ID}Type`}>
          {name} {type === 'employee' ? cardNumber : `*${cardNumber?.slice(-4) ?? ''}`}
        </Text>
        {benefit && (
          <Text style={styles.benefit} testID={`${ID}Discount`}>
            {benefit}
          </Text>
        )}
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  card: { width: 64, height: 40, borderRadius: 4 },
  texts: { flex: 1, gap: spacing(0.25) },
  name: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  benefit: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
