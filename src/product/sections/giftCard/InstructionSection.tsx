/*
 * Lists the terms of gift cards as bulleted lines, built from a fixed set of texts that is put
 * together once at load.
 */
import { StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * Each text is also its React key, so no two may be the same. The range of $10 to $350 is stated
 * again in the helper text of `DigitalGiftCardForm`; a change of limits has to reach both.
 */
const INSTRUCTIONS = [
  'You can choose a value in any whole-dollar amount from $10-$350. Card orders are limited to $1000. All gift cards will be delivered to the same address.',
  "For a personalized touch, include the recipient's name and a personal message on the gift card enclosure. If you are sending multiple gift cards, please keep in mind that the same name and message will appear for all cards in your order.",
  `Quillfield Gift Cards are accepted at all Quillfield, Quillfield College bookstores and online at ${deployment.siteName}`,
  'Quillfield Gift Cards never expire and have no hidden fees.',
];

/** How gift cards work. */
export const InstructionSection = () => (
  <View style={styles.list} testID="pdpScreen_giftCardInstructionSection">
    {INSTRUCTIONS.map((instruction) => (
      <View key={instruction} style={styles.entry}>
        <Text style={styles.text}>•</Text>
        <Text style={[styles.text, styles.fill]}>{instruction}</Text>
      </View>
    ))}
  </View>
);

/**
 * `fill` gives the text the width left beside the bullet, so long lines wrap there instead of
 * running off the row.
 */
const styles = StyleSheet.create({
  list: { gap: theme.spacing(1) },
  entry: { flexDirection: 'row', gap: theme.spacing(1) },
  text: { ...theme.typography.body2, lineHeight: 18, color: theme.palette.grey2 },
  fill: { flex: 1 },
});
