/*
 * Renders a membership as a small card, a name with a number, and a benefit line where the type
 * has one. The type picks the wording from a fixed table, while the number comes from the customer
 * and membership stores.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { CardMiniature } from '#/membership/card/CardMiniature';
import { useMembershipContext } from '#/membership/MembershipContext';
import type { MemberType } from '#/membership/membershipType';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * The `Record` makes the compiler ask for an entry when a member type is added. Without a
 * `benefit` the second line is left out, as for `rewards`.
 */
const kinds: Record<MemberType, { name: string; benefit?: string }> = {
  employee: { name: 'Bookseller', benefit: 'Discount applied' },
  premium: {
    name: 'Premium Member',
    benefit: 'Discount applied & Free Shipping',
  },
  rewards: { name: 'Rewards Member' },
  legacyRewards: { name: 'Member with Rewards', benefit: 'Free Shipping' },
  legacy: { name: 'Member', benefit: 'Free Shipping' },
};

/**
 * Prefix of the test IDs below; changing it renames all of them at once.
 */
const ID = 'cafeCheckout_orderSummary_enterDiscounts_membership';

/** The customer's membership, and what it does for this order. */
export function OnlyQFMembershipCart({ type }: { type: MemberType }) {
  // Undefined without a profile or without a linked membership.
  const memberId = useCustomer(({ atgProfile }) => atgProfile?.membership.qfMembership?.memberId);
  // An employee's card number goes first, and `||` also passes over an empty one. Employees see
  // the number whole; for other types the last four characters follow a star, so 123456789 shows
  // as *6789, and a missing number leaves the star alone.
  const cardNumber = useMembershipContext(({ employeeDetails }) => employeeDetails?.employeeCardNumber) || memberId;
  const { name, benefit } = kinds[type];
  return (
    <View style={styles.row}>
      <CardMiniature testID={`${ID}Icon`} type={type} width={64} />
      <View style={styles.texts}>
        <Text style={styles.name} testID={`${ID}Type`}>
          {name} {type === 'employee' ? cardNumber : `*${String(cardNumber ?? '').slice(-4)}`}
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
  texts: { flex: 1, gap: spacing(0.25) },
  name: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  benefit: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
