import { StyleSheet, View } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Directions } from '#/stores/details/Directions';
import { useStoreDetails } from '#/stores/useStoreDetails';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderDetailsRecord } from '../placedOrder';
import { isReadyForPickup } from '../rules';

/** Tells where something waits for the customer, once the store is known. */
export function PickupNotice({ order }: { order: OrderDetailsRecord }) {
  const storeId = order.groups.find((group) => group.storeId)?.storeId ?? '';
  const { store } = useStoreDetails(storeId);

  const isReady = order.groups.some(({ items }) => items.some(({ orderStatus }) => isReadyForPickup(orderStatus)));
  if (!isReady || !store) return null;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>You have an order ready for pickup.</Text>
      <Text style={styles.text}>Go to checkout at {store.name}.</Text>
      <View style={styles.buttons}>
        <Directions store={store} />
        <Touchable onPress={() => navigate(Routes.STORE_DETAILS, { [Params.STORE_ID]: storeId })} style={styles.button}>
          <Icon color={palette.linkGreen} size={20} source={icons.icon_pin} />
          <Text style={styles.label}>STORE INFO</Text>
        </Touchable>
      </View>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: palette.lightYellow },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  buttons: { gap: 4, marginTop: 12 },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  label: { ...typography.button.small, color: palette.linkGreen },
});
