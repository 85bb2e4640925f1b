/*
 * Lets the customer pick an amount of reward dollars and sends it to the order. The amount lives
 * here as text, shared by the slider and the field, and becomes a number when Apply is pressed. A
 * wish above the maximum is cut down before sending, and the parent hears of that.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LL_MEMBERSHIP_REWARDS_APPLIED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { RewardsSliderBar } from './RewardsSliderBar';
import { amountIn, type RewardSource, sourceAfter } from './rewardAmount';
import { applyQFRewards, rewardProblem } from './rewardCalls';

type RewardsChoiceProps = {
  balance: number;
  subtotal: number;
  /**
   * Seeds the field at mount; a later change of this prop doesn't reach the entry.
   */
  initial: number;
  /** Told whether the customer asks for more than can be applied. */
  onApply: (isCapped: boolean) => void;
};

/** How many reward dollars the customer wants to spend. */
export function RewardsChoice({ balance, subtotal, initial, onApply }: RewardsChoiceProps) {
  // A balance of 15 against 8.40 of eligible items allows 8.40.
  const maximum = Math.min(balance, subtotal);
  // Kept as text so that a half-typed amount such as "1," survives until the next key.
  const [entry, setEntry] = useState(initial.toFixed(2));
  const [source, setSource] = useState<RewardSource>('');
  const { isBusy, run } = useBusy();
  const toast = useToast();

  async function apply() {
    const wanted = amountIn(entry);
    // An empty field or a lone point also reads as 0, and then nothing is sent.
    if (wanted === 0) return;
    const isCapped = wanted > maximum;
    // Told before the request, because a successful one replaces this component with the panel
    // that shows the note.
    onApply(isCapped);
    // With a maximum of 8.4, a wish of 20 sends "8.4" and a wish of 5 sends "5.00".
    const outcome = await applyQFRewards(balance.toFixed(2), isCapped ? String(maximum) : wanted.toFixed(2));
    const problem = rewardProblem(outcome, 'Error applying rewards. Please try again.');
    if (outcome.kind === 'done') report(LL_MEMBERSHIP_REWARDS_APPLIED, { source, appliedTotal: wanted.toFixed(2) });
    else if (problem) showErrorToast(problem, toast);
  }

  return (
    <>
      <Text style={styles.text} testID="checkoutScreen_selectRewardsText">
        Select your rewards to apply them to your cart and save on your total order!
      </Text>
      <RewardsSliderBar
        entry={entry}
        maximum={maximum}
        onChange={(changed, used) => {
          setEntry(changed);
          // Using the slider and then the field turns the source from 'Slider' into 'Both'.
          setSource(sourceAfter(source, used));
        }}
      />
      <Button
        large
        onPress={() => run(apply)}
        showSpinner={isBusy}
        testID="checkoutScreen_rewardsApplyButton"
        variant="contained"
      >
        Apply
      </Button>
    </>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({ text: { ...typography.body2, lineHeight: 20, color: palette.grey2 } });
