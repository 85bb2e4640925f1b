/*
 * Draws a bordered button with a plus icon that hands each press to its caller and keeps no state
 * of its own.
 */
import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { billingTestIDs } from './billingTestIDs';

/** Stands where there is no address yet. */
export const AddBillingAddress = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Icon size={20} source={icons.plus} testID={billingTestIDs.plus} />
    <Text style={styles.label} testID={billingTestIDs.add}>
      ADD BILLING ADDRESS
    </Text>
  </Touchable>
);

/**
 * The component reads the styles only when it renders, by which time these constants further down
 * have been set.
 */
const { palette, typography } = theme;

/**
 * The height is a minimum, so larger text can stretch the button.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.linkGreen,
  },
  label: { ...typography.button.small, color: palette.linkGreen },
});
