import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Greets a new customer, in a toast. */
export const EnrollQFRewardWithSingUpSuccessMessage = () => (
  <RewardMessage title="Your account was created successfully!">
    Welcome to Rewards. Please check your email to confirm your enrollment.
  </RewardMessage>
);

/** Greets a customer who has just joined the rewards programme, in a toast. */
export const EnrollQFRewardSuccessMessage = () => (
  <RewardMessage title="You’re now enrolled in Q&F Rewards!">
    Please check your email to confirm your enrollment.
  </RewardMessage>
);

function RewardMessage({ title, children }: { title: string; children: string }) {
  return (
    <Text>
      <Text style={theme.typography.subTitle1}>{title}</Text>
      {'\n\n'}
      <Text style={theme.typography.body2}>{children}</Text>
    </Text>
  );
}
