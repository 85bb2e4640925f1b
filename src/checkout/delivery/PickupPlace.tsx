/*
 * Shows where an order is collected, as a column of text lines beside an icon. The address comes
 * from the shipping group itself; the stores held in app state add only a name and a phone number,
 * and only if their id equals the group's storeId. Each possible line is a pair of test id and
 * text, and pairs without text are dropped before rendering, so absent fields leave no gap.
 */
import { StyleSheet, View } from 'react-native';
import { usePickupStore } from '#/cart/delivery/pickupStore';
import type { ShippingGroup } from '#/cart/order/cartData';
import { formatStorePhoneNumber } from '#/core/text/phoneNumber';
import { useStoresContext } from '#/stores/StoresContext';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type PickupPlaceProps = {
  group: ShippingGroup;
  testID: string;
  /** The names of the lines that have others in each place. */
  lineTestIDs: Record<'title' | 'city' | 'postalCode' | 'phone' | 'storePhone', string>;
  /** Names the store and whoever comes for the order, in place of its city. */
  isSummary?: boolean;
};

/** The store where the order waits for the customer. */
export function PickupPlace({ group, testID, lineTestIDs: ids, isSummary = false }: PickupPlaceProps) {
  const chosenStore = usePickupStore();
  const favoriteStore = useStoresContext((stores) => stores.favoriteStore);
  // The hooks above must run on every render, so this return comes after them. Without an address
  // nothing is shown, even if a matching store is known.
  if (!group.shippingAddress) return null;

  // The store chosen last, anywhere in the app, may be another than the order's.
  const store = [chosenStore, favoriteStore].find((one) => one?.id && one.id === group.storeId);
  const { storeName, address1, address2, city, state, postalCode, phoneNumber } = group.shippingAddress;
  // A matching store's name wins. The address's storeName stands in unless it merely repeats
  // address1: if both are '33 E 17th St', name is undefined and the summary gets no title line.
  const name = store?.name || (storeName !== address1 ? storeName : undefined);
  const lines = [
    [ids.title, isSummary ? name : city],
    ['shippingAddress1', address1],
    ['shippingAddress2', address2],
    [ids.city, [city, state].filter(Boolean).join(', ')],
    [ids.postalCode, postalCode],
    phoneNumber ? [ids.phone, phoneNumber] : [ids.storePhone, formatStorePhoneNumber(store?.phone)],
  ].filter(([, line]) => line);

  // The ids double as React keys, so those of lines shown together have to differ, also from
  // shippingAddress1 and shippingAddress2.
  return (
    <View style={styles.row}>
      <Icon color={theme.palette.grey3} source={icons.findStore} testID={`${testID}_findStoreIcon`} />
      <View style={styles.lines}>
        {lines.map(([id, line]) => (
          <Text key={id} style={[styles.line, id === ids.title && styles.name]} testID={`${testID}_${id}`}>
            {line}
          </Text>
        ))}
        {isSummary && group.proxyName && (
          <View style={styles.proxy}>
            <Text style={styles.name} testID={`${testID}_toBePickedUpByText`}>
              To be picked up by
            </Text>
            <Text style={styles.line} testID={`${testID}_proxyNameText`}>
              {group.proxyName}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 4 },
  lines: { flex: 1 },
  name: { ...typography.subTitle2, lineHeight: 21, color: palette.grey1 },
  line: { ...typography.body2, lineHeight: 21, color: palette.grey2 },
  proxy: { marginTop: 8 },
});
