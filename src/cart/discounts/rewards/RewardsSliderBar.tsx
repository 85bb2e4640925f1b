/*
 * Puts a slider and a text field side by side over one amount, which the parent owns as text.
 * Either control turns its input into the field's format and passes it up with its own name; the
 * new `entry` then moves both.
 */
import { StyleSheet, View } from 'react-native';
import { Slider } from '#/platform/Slider';
import { icons } from '#/ui/assets/icons';
import { TextField } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { amountIn, slidAmount, typedAmount } from './rewardAmount';

type RewardsSliderBarProps = {
  /** What stands in the field. */
  entry: string;
  /**
   * Limits the slider but not the field: a typed 20 stays in the field while the slider rests at a
   * maximum of 8.40.
   */
  maximum: number;
  /**
   * The text arrives already tidied. Sliding to 8 with a maximum of 8.40 gives "8.40", and typing
   * "1.239" gives "1.23".
   */
  onChange: (entry: string, used: 'Slider' | 'Text Box') => void;
};

/** An amount to slide to, or to type. */
export const RewardsSliderBar = ({ entry, maximum, onChange }: RewardsSliderBarProps) => (
  <View style={styles.row}>
    <View style={styles.slider} testID="checkoutScreen_rewardsSliderContainer">
      <Slider
        color={palette.primaryGreen}
        label="Rewards to apply"
        maximum={maximum}
        onChange={(value) => onChange(slidAmount(value, maximum), 'Slider')}
        testID="checkoutScreen_rewardsSlider"
        thumb={icons.sliderGrabber}
        value={Math.min(amountIn(entry), maximum)}
      />
    </View>
    <View style={styles.field} testID="checkoutScreen_dollarAmountContainer">
      <TextField
        accessibilityLabel="Rewards to apply, in dollars"
        keyboardType="decimal-pad"
        maxLength={6}
        onChange={(text) => onChange(typedAmount(text), 'Text Box')}
        returnKeyType="done"
        startAdornment={<Text style={styles.sign}>$</Text>}
        testID="checkoutScreen_dollarAmountText"
        value={entry}
      />
    </View>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  slider: { flex: 1 },
  field: { width: 112 },
  sign: { ...typography.body1, color: palette.grey1 },
});
