import { Image, StyleSheet, View } from 'react-native';
import { membership } from '#/ui/assets/membership';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const CARD_SIZE = 10;

/** How far it is to the next reward. */
export const NoRewardsSection = ({ stamps }: { stamps: number }) => (
  <View style={styles.row} testID="checkoutScreen_stampsContainer">
    <Image source={membership.stamp} style={styles.stamp} testID="checkoutScreen_stampsSectionImage" />
    <View style={styles.column}>
      <Text style={styles.text} testID="checkoutScreen_stampsSectionBodyText">
        Earn 1 stamp for every $10 spent in a purchase! {'\n'}10 stamps = $5 reward*
      </Text>
      <Text style={styles.text} testID="checkoutScreen_stampsSectionBalance">
        <Text style={styles.label}>Stamps Balance:</Text> {stamps}/{CARD_SIZE}
      </Text>
      <View style={styles.circles} testID="checkoutScreen_stampsSectionCircles">
        {Array.from({ length: Math.max(stamps, CARD_SIZE) }, (_, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the circles differ in nothing but their place
          <View key={position} style={[styles.circle, position < stamps && styles.filled]} />
        ))}
      </View>
    </View>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(1.5) },
  stamp: { width: 40, height: 40 },
  column: { flex: 1, gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  label: typography.subTitle2,
  circles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(0.5) },
  circle: { width: 16, height: 16, borderWidth: 1, borderRadius: 8, borderColor: palette.primaryGreen },
  filled: { backgroundColor: palette.primaryGreen },
});
