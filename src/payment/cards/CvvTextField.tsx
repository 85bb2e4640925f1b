import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { digitsIn } from '#/core/text/digits';
import { doesMatchAmericanExpressCard } from '#/payment/processor/cardTypes';
import { TextField } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import type { TextInput } from '#/ui/text/TextInput';
import { theme } from '#/ui/theme/theme';

type CvvTextFieldProps = {
  /** The gateway's name of the card's kind. */
  cardType?: string;
  value: string;
  onChange: (cvv: string) => void;
  onSubmit: () => void;
  formId?: string;
  formFieldId?: string;
  testID: string;
};

/** How long the dialog takes to come in, in milliseconds. */
const OPENING_TIME = 300;

/** Asks, in a dialog, for the security code of a card that the shop knows. */
export function CvvTextField({ cardType, onChange, onSubmit, ...field }: CvvTextFieldProps) {
  const input = useRef<TextInput>(null);
  // `autoFocus` is too early: Android shows no keyboard for a window that isn't in front yet.
  useEffect(() => {
    const clock = setTimeout(() => input.current?.focus(), OPENING_TIME);
    return () => clearTimeout(clock);
  }, []);

  return (
    <View style={styles.body}>
      <Text style={styles.text}>For security purposes, please verify your CVV.</Text>
      <TextField
        autoCapitalize="none"
        autoComplete="cc-csc"
        autoCorrect={false}
        inputRef={input}
        keyboardType="number-pad"
        label="CVV*"
        maxLength={doesMatchAmericanExpressCard(cardType) ? 4 : 3}
        onChange={(text) => onChange(digitsIn(text))}
        onSubmitEditing={onSubmit}
        {...field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingBottom: 8 },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
});
