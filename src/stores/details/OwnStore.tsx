/*
 * Shows either a mark that this store is the customer's own or a button that makes it so. Which
 * one appears follows from the shared stores state, so the mark replaces the button once the
 * choice has gone through.
 */
import { StyleSheet, View } from 'react-native';
import { useApi } from '#/core/holders/api';
import { chooseStore } from '#/stores/finder/chooseStore';
import { isStoreBeingSet } from '#/stores/ownStore';
import { useStoresContext } from '#/stores/StoresContext';
import type { StoreDetails } from '#/stores/storeDetails';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Says that a store is the customer's own, or lets it become so. */
export function OwnStore({ store }: { store: StoreDetails }) {
  // Without a favorite store the left side is undefined, which matches no store's id, so the
  // button shows.
  const isOwn = useStoresContext(({ favoriteStore }) => favoriteStore?.id === store.id);
  const { isBusy, run } = useBusy();
  const isChoosing = useApi(isStoreBeingSet);
  // While this button's own run lasts, the button stays with its spinner, even if the favorite
  // store has changed already.
  if (isOwn && !isBusy) {
    return (
      <View style={styles.mark}>
        <Icon size={16} source={icons.favoriteStore} />
        <Text style={styles.text}>My Q&F Store</Text>
      </View>
    );
  }
  return (
    <Button
      accessibilityLabel={`Select Store ${store.name}`}
      disabled={isChoosing}
      linkGreen
      onPress={() => run(() => chooseStore(store))}
      showSpinner={isBusy}
      size="small"
      style={styles.select}
      variant="outlined"
    >
      Select Store
    </Button>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Mark and button share a minimum height of 36, which keeps the row from shrinking below it when
 * one replaces the other.
 */
const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), minHeight: 36 },
  text: { ...typography.subTitle2, color: palette.primaryGreen },
  select: { minHeight: 36 },
});
