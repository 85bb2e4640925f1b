/*
 * Shows a card when something in the order is ready for pickup and a store is known by its id. The
 * id is taken from the order's groups and handed to useStoreDetails, whose result fills the text
 * and the first button. The card itself doesn't wait for the store: its title and the link to the
 * store page need the id alone.
 */
import { StyleSheet, View } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Directions } from '#/stores/details/Directions';
import type { StoreDetails } from '#/stores/storeDetails';
import { useStoreDetails } from '#/stores/useStoreDetails';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderDetailsRecord } from '../placedOrder';
import { isReadyForPickup } from '../rules';

/** Tells where something waits for the customer. Until the store is known, what it says of it keeps its place. */
export function PickupNotice({ order }: { order: OrderDetailsRecord }) {
  const storeId = order.groups.find((group) => group.storeId)?.storeId ?? '';
  // Stands before the early return because hooks must run in the same order on every render, also
  // when no card is shown.
  const { store, status, reload } = useStoreDetails(storeId);
  // A store that is already at hand outweighs a failed load, so its name and directions stay and
  // no retry is offered.
  const hasFailed = !store && status === 'failed';

  // One ready item in one group is enough, even if the rest of the order is still on its way. An
  // order without groups or items gives false.
  const isReady = order.groups.some(({ items }) => items.some(({ orderStatus }) => isReadyForPickup(orderStatus)));
  if (!isReady || !storeId) return null;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>You have an order ready for pickup.</Text>
      <Text style={styles.text}>{lineAbout(store, hasFailed)}</Text>
      <View style={styles.buttons}>
        {store ? <Directions store={store} /> : <NoDirections onRetry={hasFailed ? reload : undefined} />}
        <Touchable onPress={() => navigate(Routes.STORE_DETAILS, { [Params.STORE_ID]: storeId })} style={styles.button}>
          <Icon color={palette.linkGreen} size={20} source={icons.icon_pin} />
          <Text style={styles.label}>STORE INFO</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Three cases: the store is known, its load has failed, or it is still awaited. The blank in the
 * last one keeps the line's height. The button beside it follows the same cases, with directions,
 * a retry or a placeholder.
 */
function lineAbout(store: StoreDetails | undefined, hasFailed: boolean) {
  if (store) return `Go to checkout at ${store.name}.`;
  return hasFailed ? "Its store couldn't be loaded." : ' ';
}

/** As high as the button for which it stands. */
const NoDirections = ({ onRetry }: { onRetry?: () => void }) =>
  onRetry ? (
    <Button large onPress={onRetry} variant="contained">
      Try again
    </Button>
  ) : (
    <Placeholder>
      <PlaceholderBlock height={48} width="100%" />
    </Placeholder>
  );

const { palette, typography } = theme;

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: palette.lightYellow },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  buttons: { gap: 4, marginTop: 12 },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  label: { ...typography.button.small, color: palette.linkGreen },
});
