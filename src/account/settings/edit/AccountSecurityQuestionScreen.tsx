/*
 * Lets a customer choose a security question and give a new answer to it. The question on record
 * is chosen from the start, while the answer starts empty and has to be typed, even if the
 * question stays the same. The button opens as soon as there is an answer; the rules judge both
 * fields.
 */
import { findAnswerError } from '#/auth/screens/signupRules';
import { useCustomer } from '#/customer/customer';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { Select } from '#/ui/fields/Select';
import { TextField } from '#/ui/fields/TextField';
import { EditScreen } from './EditScreen';
import { useAccountForm } from './useAccountForm';

/** Their texts are what the gateway knows them by. */
const questions = [
  'What is your favourite film?',
  'What is your favourite school?',
  'In what city were you born?',
  'What is the last name of your favorite author?',
  "What is your Mother's middle name?",
  "What is your Father's middle name?",
  'What is your favorite car?',
  "What is your pet's name?",
  'What is your favorite team?',
  'What was the name of your elementary school?',
  'What is your dream job?',
].map((value) => ({ value }));

export function AccountSecurityQuestionScreen() {
  const currentQuestion = useCustomer(({ atgProfile }) => atgProfile?.secretQuestionId);
  // With both `needsCode` and `closesAtOnce` the order is: one-time code, closing the page,
  // sending. Whoever gives up at the code is still on the page with their entries.
  const form = useAccountForm({
    id: 'AccountSecurityQuestion',
    initial: { secretQuestionId: currentQuestion ?? '', secretAnswer: '' },
    rules: {
      secretQuestionId: ({ secretQuestionId }) => !secretQuestionId && 'Field cannot be empty',
      secretAnswer: findAnswerError,
    },
    // The names of the entries are those the account change takes, so they go out as they are.
    changesOf: (entries) => entries,
    closesAtOnce: true,
    needsCode: true,
  });
  return (
    <EditScreen canSave={form.entries.secretAnswer !== ''} form={form} heading="Change Security Question">
      <FieldColumn>
        <Select {...form.field('secretQuestionId')} data={questions} label="Security Question" />
        <TextField
          {...form.field('secretAnswer')}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          label="Secret Answer"
          secureTextEntry
        />
      </FieldColumn>
    </EditScreen>
  );
}
