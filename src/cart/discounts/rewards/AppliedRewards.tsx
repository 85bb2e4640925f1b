/*
 * Shows the reward dollars that the order already uses, what remains of the balance, and a button
 * to take them back. The amounts come from the parent, and nothing here changes them after a
 * removal: the panel goes away when the parent reads zero applied rewards from the cart. A note
 * explains why less was applied than the customer had asked for.
 */
import { StyleSheet, View } from 'react-native';
import { LL_MEMBERSHIP_REWARDS_REMOVED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { currencyFormatted } from '#/core/text/currency';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { removeQFRewards, rewardProblem } from './rewardCalls';

type AppliedRewardsProps = {
  /**
   * A positive number of dollars; the parent has already dropped the cart's minus sign.
   */
  applied: number;
  /**
   * The balance before this order's rewards are taken off: 15 with 5 applied shows 10.00
   * remaining. Passing an amount already reduced would subtract them twice.
   */
  balance: number;
  /**
   * Picks the note's wording when `isCapped` is set. A balance of 10 against a subtotal of 25
   * names the available rewards as the limit, and so does a tie; 30 against 25 names the eligible
   * subtotal.
   */
  subtotal: number;
  /** The customer had asked for more. */
  isCapped: boolean;
};

/** What reward dollars pay of the order. */
export function AppliedRewards({ applied, balance, subtotal, isCapped }: AppliedRewardsProps) {
  // `isBusy` drives the spinner on the Remove button, which starts `remove` through `run`.
  const { isBusy, run } = useBusy();
  const toast = useToast();

  async function remove() {
    const outcome = await removeQFRewards();
    const problem = rewardProblem(outcome, 'Error removing rewards. Please try again.');
    // The outcome decides whether there is anything to tell, so the toast depends on the text and
    // not on the outcome being other than 'done'.
    if (problem) showErrorToast(problem, toast);
    // Reported after the outcome is known, so a refused removal isn't counted.
    if (outcome.kind === 'done') report(LL_MEMBERSHIP_REWARDS_REMOVED, {});
  }

  return (
    <>
      <View style={styles.row} testID="checkoutScreen_appliedRewardsSection">
        <Text style={styles.applied} testID="checkoutScreen_appliedRewards">
          ${currencyFormatted(applied)} Rewards Applied
        </Text>
        <Button
          linkGreen
          onPress={() => run(remove)}
          showSpinner={isBusy}
          size="small"
          testID="checkoutScreen_appliedRewardsRemoveButton"
        >
          Remove
        </Button>
      </View>
      <Text style={styles.text} testID="checkoutScreen_remainingBalance">
        Remaining Rewards Balance: ${currencyFormatted(balance - applied)}
      </Text>
      {isCapped && (
        <Text style={styles.text} testID="checkoutScreen_thresholdNoteText">
          <Text style={styles.label}>Note:</Text>{' '}
          {balance <= subtotal
            ? "Applied rewards can't exceed rewards available."
            : "Applied rewards can't exceed the subtotal of eligible items in your order (before tax and shipping)."}
        </Text>
      )}
    </>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  applied: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  label: typography.subTitle2,
});
