/*
 * Draws the text field for the gift message with a count of the characters used below it; the text
 * itself is held by the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { FieldProps } from '#/ui/fields/formTypes';
import { TextField } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * Caps the field and is the second number of the counter. The counter takes the text as typed,
 * while giftSelectionOf trims it: ' Enjoy! ' counts as 8 here, but 6 characters are sent.
 */
const LONGEST_MESSAGE = 175;

type GiftMessageProps = Pick<FieldProps<string>, 'formId' | 'formFieldId' | 'inputRef' | 'value' | 'onChange'> & {
  isDisabled: boolean;
};

/** What is printed on the gift receipt, with the room that is left. */
export const GiftMessage = ({ isDisabled, ...field }: GiftMessageProps) => (
  <View>
    <TextField
      {...field}
      disabled={isDisabled}
      label="Gift Message"
      maxLength={LONGEST_MESSAGE}
      numberOfLines={7}
      placeholder="Enjoy your gift!"
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      testID="giftOption_giftMessageTextField"
    />
    <Text style={styles.counter} testID="giftOption_giftMessageLength">
      {field.value.length} / {LONGEST_MESSAGE}
    </Text>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  counter: { ...typography.caption, marginTop: spacing(0.5), color: palette.grey3, textAlign: 'right' },
});
