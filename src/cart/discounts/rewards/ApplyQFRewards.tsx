/*
 * Joins the membership's reward balance with the cart's eligible subtotal and applied amount, and
 * picks the matching panel. The chooser and the applied panel replace each other as the cart's
 * amount moves between zero and more, so what must outlive the switch is kept here: the capped
 * flag and the last amount. Children send their changes to the cart, and the new amount comes back
 * through the store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { currencyFormatted } from '#/core/text/currency';
import { useMembershipContext } from '#/membership/MembershipContext';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AppliedRewards } from './AppliedRewards';
import { EmailConfirmation } from './EmailConfirmation';
import { NoEligibleItems } from './NoEligibleItems';
import { NoRewardsSection } from './NoRewardsSection';
import { RewardsChoice } from './RewardsChoice';
import { eligibleSubtotal } from './rewardAmount';

/** Lets a member pay with reward dollars. */
export function ApplyQFRewards() {
  // Covers both missing rewards and missing fields; either way the balance and stamps count as 0.
  const { rewardsDollarsAvailable = 0, stamps = 0 } = useMembershipContext(({ rewards }) => rewards) ?? {};
  const isVerified = useMembershipContext((membership) => membership.isVerified);
  const subtotal = useCartContext(({ cartData }) => eligibleSubtotal(cartData.items));
  // The cart holds the amount as a negative, so -5 becomes 5 here.
  const applied = useCartContext(({ cartOrderSummary }) => Math.abs(cartOrderSummary?.rewardsApplied ?? 0));
  // Set by the chooser and read by the applied panel, which aren't shown together.
  const [isCapped, setIsCapped] = useState(false);
  /** What the customer has applied stays chosen when they take it back. */
  const [lastAmount, setLastAmount] = useState(applied);
  // Sets state during render, which React allows for a component's own state when a condition ends
  // the repetition: the second pass finds both equal. The test for more than 0 keeps 5 remembered
  // after the cart falls back to 0.
  if (applied > 0 && applied !== lastAmount) setLastAmount(applied);
  // The service sends texts and numbers.
  const balance = Number(rewardsDollarsAvailable);

  // With an eligible subtotal of 0, neither the chooser nor the applied panel appears. Otherwise,
  // with nothing applied, a balance of 0 brings the stamps, and an unverified member gets the
  // e-mail request, possibly beneath them. The chooser needs both a balance and a verified
  // address.
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading} testID="checkoutScreen_applyRewardsHeader">
        Apply Rewards
      </Text>
      {subtotal === 0 && <NoEligibleItems />}
      {subtotal > 0 && applied > 0 ? (
        <AppliedRewards applied={applied} balance={balance} isCapped={isCapped} subtotal={subtotal} />
      ) : (
        <Text style={styles.text}>
          <Text style={styles.label} testID="checkoutScreen_rewardsAvailableText">
            Rewards Available:
          </Text>{' '}
          <Text testID="checkoutScreen_rewardsAvailableAmount">${currencyFormatted(balance)}</Text>
        </Text>
      )}
      {subtotal > 0 && applied === 0 && (
        <>
          {balance === 0 && <NoRewardsSection stamps={Number(stamps)} />}
          {isVerified && balance > 0 && (
            <RewardsChoice balance={balance} initial={lastAmount} onApply={setIsCapped} subtotal={subtotal} />
          )}
          {!isVerified && <EmailConfirmation />}
        </>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(1.5), paddingTop: spacing(1) },
  heading: { ...typography.heading3, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey1 },
  label: typography.subTitle2,
});
