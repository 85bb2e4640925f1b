import { StyleSheet, View } from 'react-native';
import { StoreFacts } from '#/stores/StoreFacts';
import type { StoreDetails } from '#/stores/storeDetails';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type StoreDetailsSectionProps = {
  store: StoreDetails;
  /** The store has what the customer wants. */
  isAvailable?: boolean;
  /** Without it the store stays. */
  onPressChangeStore?: () => void;
};

/** Where the customer picks up. */
export function StoreDetailsSection({ store, isAvailable = true, onPressChangeStore }: StoreDetailsSectionProps) {
  return (
    <View style={styles.section}>
      <Text headingLevel={2} style={styles.heading}>
        Picking Up At:
      </Text>
      {!isAvailable && (
        <Text accessibilityRole="alert" style={styles.error}>
          Item is unavailable for pickup at <Text style={styles.bold}>{store.name}</Text>. Check availability at nearby
          stores.
        </Text>
      )}
      <Text style={styles.name}>{store.name}</Text>
      <StoreFacts store={store} />
      {onPressChangeStore && (
        <Button onPress={onPressChangeStore} size="small" style={styles.change} variant="outlined">
          Change store
        </Button>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(0.5) },
  heading: { ...typography.subTitle1, color: palette.grey1 },
  name: { ...typography.subTitle2, color: palette.grey1 },
  bold: { fontFamily: typography.subTitle2.fontFamily },
  error: { ...typography.body2, lineHeight: 20, color: palette.supportingError },
  change: { alignSelf: 'flex-start', marginTop: spacing(1) },
});
