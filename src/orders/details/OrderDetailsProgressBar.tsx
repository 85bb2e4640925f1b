/*
 * Draws an item's progress as a row of steps joined by lines, with the label and, if there is one,
 * the date beneath. Everything comes from one Progress value: steps says how many places the row
 * has, and reached how many of them are done, so nothing is worked out here but looks.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { Progress } from './progress';

const { palette, typography } = theme;

/** Where an item of an order stands on its way to the customer. */
export function OrderDetailsProgressBar({ progress }: { progress: Progress }) {
  const { steps, reached, isCanceled, label, date } = progress;
  // Colours the lines that lead to reached steps; the others are grey. With 3 steps and 2 reached,
  // the line before the second step is coloured and the one before the third is not. A cancelled
  // item keeps its first checkmark and gets a cross from the second step on.
  const lineColor = isCanceled ? palette.supportingError : palette.primaryGreen;
  // The words stand below the step that has been reached.
  const alignment = alignments[reached === steps ? 2 : reached - 1];
  return (
    <View accessible accessibilityLabel={[label, date].filter(Boolean).join(', ')} testID="orderDetails_progress">
      <View style={styles.bar}>
        {Array.from({ length: steps }, (_, step) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps never change places
          <View key={step} style={[styles.step, step > 0 && styles.next]}>
            {step > 0 && (
              <View style={[styles.line, { backgroundColor: step < reached ? lineColor : palette.grey5 }]} />
            )}
            {step >= reached && <View style={styles.ahead} />}
            {step < reached && (
              <Icon source={isCanceled && step > 0 ? icons.close_red : icons.circleCheckmark} size={20} />
            )}
          </View>
        ))}
      </View>
      <Text style={[styles.label, alignment, isCanceled && styles.canceled]}>{label}</Text>
      {date !== '' && <Text style={[styles.date, alignment]}>{date}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: 8 },
  step: { flexDirection: 'row', alignItems: 'center' },
  next: { flex: 1 },
  line: { flex: 1, height: 2, marginHorizontal: 4, borderRadius: 1 },
  ahead: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: palette.grey5,
    backgroundColor: palette.lightGrey,
  },
  label: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  canceled: { color: palette.supportingError },
  date: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});

/**
 * Position 2 is used whenever the last step is reached, so 2 of 2 stands on the right, while 2 of
 * 3 takes position 1, the centre. A reached of 0 would find no alignment.
 */
const alignments = [{ textAlign: 'left' }, { textAlign: 'center' }, { textAlign: 'right' }] as const;
