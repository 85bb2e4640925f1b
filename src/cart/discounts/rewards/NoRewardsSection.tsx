/*
 * Shows a member without reward dollars how many stamps they have towards the next reward, as a
 * fraction and as a row of circles. The fraction's lower part comes from the shared constant, but
 * the sentence above it spells out 10 stamps and $5, so a new threshold means editing that text
 * too.
 */
import { Image, StyleSheet, View } from 'react-native';
import { STAMPS_FOR_REWARD, Stamps } from '#/membership/card/Stamps';
import { membership } from '#/ui/assets/membership';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** How far it is to the next reward. */
export const NoRewardsSection = ({ stamps }: { stamps: number }) => (
  <View style={styles.row} testID="checkoutScreen_stampsContainer">
    <Image source={membership.stamp} style={styles.stamp} testID="checkoutScreen_stampsSectionImage" />
    <View style={styles.column}>
      <Text style={styles.text} testID="checkoutScreen_stampsSectionBodyText">
        Earn 1 stamp for every $10 spent in a purchase! {'\n'}10 stamps = $5 reward*
      </Text>
      <Text style={styles.text} testID="checkoutScreen_stampsSectionBalance">
        <Text style={styles.label}>Stamps Balance:</Text> {stamps}/{STAMPS_FOR_REWARD}
      </Text>
      <Stamps
        color={theme.palette.primaryGreen}
        count={stamps}
        size={16}
        testID="checkoutScreen_stampsSectionCircles"
      />
    </View>
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * The column takes the width left by the 40-point stamp, so its long sentence wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(1.5) },
  stamp: { width: 40, height: 40 },
  column: { flex: 1, gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  label: typography.subTitle2,
});
