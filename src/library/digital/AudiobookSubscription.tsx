/*
 * Lays out a subscription as three rows of two facts, driven by a table of labels and field names,
 * with notes below. The values arrive as finished texts and are drawn as they are. One of them
 * also carries a signal: a renewDate that ends in an asterisk, such as "04/7/2025*", brings up the
 * note the asterisk points to.
 */
import { StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { SubscriptionDetails } from './subscription';

/**
 * The const assertion keeps the field names literal, so that subscription[field] is typed and a
 * misspelt field doesn't compile. A row takes its first label as its key and a fact takes its
 * field name, so these must stay unique.
 */
const rows = [
  [
    ['Subscription Status:', 'subscriptionStatus'],
    ['Subscribed Since:', 'subscriptionPurchaseDate'],
  ],
  [
    ['Subscription Plan:', 'subscriptionType'],
    ['Monthly Cost:', 'subscriptionPrice'],
  ],
  [
    ['Credits Available:', 'totalAvailableCredit'],
    ['Next Bill Date:', 'renewDate'],
  ],
] as const;

/** What the customer pays each month for audiobooks, and what they have for it. */
export const AudiobookSubscription = ({ subscription }: { subscription: SubscriptionDetails }) => (
  <View style={styles.section}>
    <Text headingLevel={2} style={styles.title}>
      Audiobook Subscription
    </Text>
    {rows.map((row) => (
      <View key={row[0][0]} style={styles.row}>
        {row.map(([label, field]) => (
          <View accessible key={field} style={styles.fact}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{subscription[field]}</Text>
          </View>
        ))}
      </View>
    ))}
    <View style={styles.notes}>
      {subscription.renewDate.endsWith('*') && (
        <Text style={styles.note}>* Your next credit will become available on your next billing date.</Text>
      )}
      <Text style={styles.note}>To modify your subscription, visit {deployment.siteName}.</Text>
    </View>
  </View>
);

/**
 * May stand below the component, whose body first needs the styles when it is drawn, but must stay
 * above them, since they read it as the module loads.
 */
const { palette, spacing, typography } = theme;

/**
 * The flex of 1 gives both facts of a row the same width, so the columns line up from row to row.
 */
const styles = StyleSheet.create({
  section: { gap: spacing(2), paddingTop: spacing(3), borderTopWidth: 1, borderColor: palette.disabledGrey },
  title: { ...typography.heading3, color: palette.grey1 },
  row: { flexDirection: 'row', gap: spacing(2) },
  fact: { flex: 1, gap: spacing(0.5) },
  label: { ...typography.body2, color: palette.grey3 },
  value: { ...typography.subTitle1, color: palette.grey1 },
  notes: { gap: spacing(1), marginTop: spacing(1) },
  note: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
