/*
 * Draws one group of a submitted order: a heading, a sideways row of covers, and below them the
 * lines that suit the way the group travels. The flags shipping, bopis and electronic are tested
 * one by one, not as alternatives, so a group with two of them set shows both blocks. Preorder and
 * delivery date are read from the first item alone and speak for the whole group. For a pickup the
 * whole group is handed on, and the address and the name of a proxy are taken from it there.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { SubmittedItemGroup } from './submittedOrder';

/** What reaches the customer together: when, where, and what it is. */
export function ItemGroupSection({ group }: { group: SubmittedItemGroup }) {
  const { heading, items, shipping, bopis, electronic } = group;
  // Undefined when the group has no items, hence the optional chaining below: the row of covers is
  // then empty and no date appears. The order of items matters. If only the first of two is
  // preordered, the group reads "Expected to ship"; with the two swapped it reads "Expected
  // arrival is".
  const [first] = items;
  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading === 'Items from Quillfield' ? 'Items Shipped from Quillfield' : heading}
      </Text>
      <ScrollView contentContainerStyle={styles.covers} horizontal showsHorizontalScrollIndicator={false}>
        {items.map(({ ean }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a product may stand in two lines, and none ever moves
          <BookImage bookOrEan={ean} key={index} maxHeight={120} maxWidth={80} style={styles.cover} />
        ))}
      </ScrollView>
      {shipping && first?.preordered && (
        <View style={styles.row}>
          <Icon size={20} source={icons.preOrder} />
          <Text style={styles.text}>Pre-Order</Text>
        </View>
      )}
      {shipping && first?.deliveryDate && (
        <Text style={styles.text}>
          {first.preordered ? 'Expected to ship' : 'Expected arrival is'} {first.deliveryDate}
        </Text>
      )}
      {bopis && <Pickup {...group} />}
      {electronic && <Text style={styles.text}>Available immediately.</Text>}
    </View>
  );
}

/**
 * The parts of the address are joined by line breaks after the empty ones are dropped, so an
 * address without a phone number ends with its postal code and leaves no blank line.
 */
const Pickup = ({ address, proxyPickupName }: SubmittedItemGroup) => (
  <>
    <View style={styles.row}>
      <Icon size={20} source={icons.store} />
      <Text style={styles.text}>
        {[address?.address1, `${address?.city}, ${address?.state}`, address?.postalCode, address?.phoneNumber]
          .filter(Boolean)
          .join('\n')}
      </Text>
    </View>
    {proxyPickupName ? (
      <Text style={styles.text}>
        <Text style={styles.bold}>To be picked up by</Text>
        {'\n'}
        {proxyPickupName}
      </Text>
    ) : null}
    <Text style={styles.text}>No need to rush to the store yet, we’ll send you a text when it’s ready for pickup.</Text>
  </>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  covers: { gap: 12 },
  // A gift card is lower than a book.
  cover: { justifyContent: 'flex-end' },
  heading: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  bold: { ...typography.subTitle2, letterSpacing: 0, color: palette.grey1 },
});
