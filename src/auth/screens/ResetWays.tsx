import { StyleSheet, View } from 'react-native';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import type { FieldProps } from '#/ui/fields/formTypes';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AssistantField } from './AssistantField';

/** How a forgotten password is replaced. */
export type ResetWay = 'link' | 'question';

type ResetWaysProps = {
  way: ResetWay | null;
  onChoose: (way: ResetWay) => void;
  /** The field for the answer to the security question. */
  answer: FieldProps<string>;
};

export function ResetWays({ way, onChoose, answer }: ResetWaysProps) {
  const question = useGuestInfoContext(({ guestEmail }) => guestEmail.securityQuestion);
  return (
    <>
      <Text style={styles.text} testID="passwordAssitant_resetPasswordHelperText">
        How would you like to reset your password?
      </Text>
      <RadioButton
        onPress={() => onChoose('link')}
        selected={way === 'link'}
        style={styles.option}
        testID="passwordAssitant_sendLinkToEmailRadioButton"
      >
        <Text style={styles.optionText} testID="passwordAssitant_sendLinkToEmailText">
          Send a link to my email
        </Text>
      </RadioButton>
      <RadioButton
        onPress={() => onChoose('question')}
        selected={way === 'question'}
        style={styles.option}
        testID="passwordAssitant_answerSecurityQuestionRadioButton"
      >
        <Text style={styles.optionText} testID="passwordAssitant_answerSecurityQuestionText">
          Answer my security question
        </Text>
      </RadioButton>
      {way === 'question' && (
        <View style={styles.question}>
          <Text style={theme.typography.subTitle1} testID="passwordAssitant_securityQuestionText">
            {question}
          </Text>
          <AssistantField
            {...answer}
            autoComplete="off"
            autoFocus
            errorTestID="passwordAssitant_securityQuestionErrorText"
            label="Security Answer"
            testID="passwordAssitant_securityQuestionAnswerTextField"
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...theme.typography.body1, lineHeight: 24, color: theme.palette.grey2 },
  option: { paddingVertical: 4 },
  optionText: { ...theme.typography.body1, lineHeight: 24 },
  question: { gap: 16, marginTop: 8 },
});
