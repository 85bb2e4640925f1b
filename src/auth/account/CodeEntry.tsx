import { useRef, useState } from 'react';
import { StyleSheet, type TextInputKeyPressEvent, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { FormError } from '#/ui/fields/FormError';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { theme } from '#/ui/theme/theme';
import { CODE_LENGTH, typeIntoCode } from './oneTimeCode';

type CodeEntryProps = {
  /** What was wrong with the last code. */
  problem?: string;
  /** Has another code sent. */
  onResend: () => Promise<void>;
  /** Gives whether the code was right. */
  onVerify: (code: string) => Promise<boolean>;
};

const noDigits = Array<string>(CODE_LENGTH).fill('');

/** Takes a one-time code, a digit a box. */
export function CodeEntry({ problem, onResend, onVerify }: CodeEntryProps) {
  const [digits, setDigits] = useState(noDigits);
  const [focused, setFocused] = useState<number | null>(null);
  const verification = useBusy();
  const sending = useBusy();
  const boxes = useRef<(TextInput | null)[]>([]);
  /** Several digits may come before the boxes are drawn anew. */
  const latest = useRef(digits);
  /** The box to which the customer is being led. */
  const awaited = useRef<number>(null);
  // The next code begins with empty boxes, and its first digit answers the error.
  const shownProblem = digits.join('') === '' ? problem : undefined;

  const show = (changed: string[]) => {
    latest.current = changed;
    setDigits(changed);
  };

  const type = (position: number, text: string) => {
    // Quick hands type the next digit before its box has the focus: it stands last in the one that they are leaving.
    const box = text === '' ? position : (awaited.current ?? position);
    const typed = typeIntoCode(latest.current, box, box === position ? text : text.slice(-1));
    show(typed.digits);
    if (typed.next === position) return;
    awaited.current = typed.next;
    boxes.current[typed.next]?.focus();
  };

  const press = (position: number, event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent;
    if (key === 'Backspace' && digits[position] === '') boxes.current[position - 1]?.focus();
    if (key !== digits[position]) return;
    // A digit typed over the same one changes nothing, and a browser would keep quiet about it.
    event.preventDefault();
    boxes.current[position + 1]?.focus();
  };

  const verify = () =>
    verification.run(async () => {
      if (await onVerify(digits.join(''))) return;
      show(noDigits);
      awaited.current = null;
      boxes.current[0]?.focus();
    });

  return (
    <View style={styles.content}>
      <Text style={styles.text}>Please enter your one-time code below to complete this action:</Text>
      <View style={styles.code}>
        <View style={styles.boxes}>
          {digits.map((digit, position) => (
            <TextInput
              accessibilityLabel={`Digit ${position + 1} of ${CODE_LENGTH}`}
              autoComplete={position === 0 ? 'one-time-code' : 'off'}
              autoFocus={position === 0}
              inputMode="numeric"
              // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never change places
              key={position}
              maxLength={CODE_LENGTH}
              onBlur={() => setFocused(null)}
              onChangeText={(text) => type(position, text)}
              onFocus={() => {
                setFocused(position);
                if (position === awaited.current) awaited.current = null;
              }}
              onKeyPress={(event) => press(position, event)}
              onSubmitEditing={verify}
              ref={(box) => {
                boxes.current[position] = box;
              }}
              selectTextOnFocus
              style={[styles.box, focused === position && styles.focusedBox, shownProblem && styles.wrongBox]}
              value={digit}
            />
          ))}
        </View>
        <FormError>{shownProblem}</FormError>
      </View>
      <View>
        <Text style={styles.text}>Didn't Reveive a code?</Text>
        <Button
          accessibilityRole="button"
          center
          linkGreen
          onPress={() => sending.run(onResend)}
          showSpinner={sending.isBusy}
          size="small"
          style={styles.resend}
        >
          Resend Verification Code
        </Button>
      </View>
      <Button
        accessibilityRole="button"
        center
        large
        onPress={verify}
        showSpinner={verification.isBusy}
        variant="contained"
      >
        Verify
      </Button>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2, textAlign: 'center' },
  code: { alignItems: 'center', gap: 12 },
  boxes: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'center', gap: 8 },
  box: {
    ...typography.title,
    flexShrink: 1,
    minWidth: 0,
    width: 48,
    height: 56,
    padding: 0,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey4,
    textAlign: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focusedBox: { borderColor: palette.primaryGreen },
  wrongBox: { borderColor: palette.supportingError },
  resend: { padding: 8 },
});
