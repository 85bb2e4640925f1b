import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const rewardMessage = (title: string, text: string) => (
  <Text>
    <Text style={theme.typography.subTitle1}>{title}</Text>
    {'\n\n'}
    <Text style={theme.typography.body2}>{text}</Text>
  </Text>
);

/** Greets a new customer, in a toast. */
export const EnrollQFRewardWithSingUpSuccessMessage = rewardMessage(
  'Your account was created successfully!',
  'Welcome to Rewards. Please check your email to confirm your enrollment.',
);

/** Greets a customer who has just joined the rewards programme, in a toast. */
export const EnrollQFRewardSuccessMessage = rewardMessage(
  'You’re now enrolled in Q&F Rewards!',
  'Please check your email to confirm your enrollment.',
);
