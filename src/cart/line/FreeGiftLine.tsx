/*
 * Draws the card for an item that comes free with another product in the cart. Cover and title
 * open the product's page, and the button at the bottom takes the gift out through useRemoval. The
 * removal and its button share one busy state. The price is always shown as FREE beside the
 * struck-through list price, whatever other prices the item carries.
 */
import { StyleSheet, View } from 'react-native';
import { currencyFormatted } from '#/core/text/currency';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { LinePart } from './lineWork';
import { openProduct } from './openProduct';
import type { LineProps } from './ProductLine';
import { RemoveButton } from './RemoveButton';
import { titleOf } from './title';
import { useRemoval } from './useRemoval';

/** What comes free with the product above. */
export function FreeGiftLine(line: LineProps) {
  // The line is kept whole because useRemoval wants all of it, not just the item.
  const { item } = line;
  const work = useBusy<LinePart>();
  const remove = useRemoval(line, work);
  const { ean, displayName = '', listPrice, parentFormat, itemLevelMessages } = item;
  // The empty object lets the destructuring go through when the item has no book details or no
  // gwp; both messages are then undefined.
  const { gwpSpecialOfferMessage, gwpFreeGiftMessage } = item.bookDetails?.gwp ?? {};
  // The offer is shown only if both of its messages are there. If either is missing or empty, the
  // card falls back to itemLevelMessages, and shows nothing there if that is empty too.
  const hasOffer = gwpSpecialOfferMessage && gwpFreeGiftMessage;
  const open = () => openProduct(item);

  // The remove button calls remove through an arrow function without arguments, so that nothing
  // from the press ends up as its parameter, which ProductLine uses to name a part of the line.
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>Special Offer - Gift with Purchase</Text>
      <View style={styles.gift}>
        <BookImage
          bookOrEan={{ ean, name: displayName }}
          maxHeight={88}
          maxWidth={60}
          onPress={open}
          style={styles.cover}
        />
        <View style={styles.texts}>
          <Touchable onPress={open}>
            <Text style={styles.title}>{titleOf(item)}</Text>
          </Touchable>
          <View style={styles.price}>
            <Text style={styles.title}>FREE</Text>
            <Text style={styles.former}>${currencyFormatted(listPrice)}</Text>
            {parentFormat ? <Text style={styles.text}>{parentFormat}</Text> : null}
          </View>
          {hasOffer ? (
            <>
              <Text style={styles.offer}>{gwpSpecialOfferMessage}</Text>
              <Text style={styles.text}>{gwpFreeGiftMessage}</Text>
            </>
          ) : (
            itemLevelMessages !== '' && <Text style={styles.text}>{itemLevelMessages}</Text>
          )}
        </View>
      </View>
      <View style={styles.remove}>
        <RemoveButton name={titleOf(item)} onPress={() => remove()} work={work} />
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The texts take the width that the cover leaves, so a long title wraps beside it.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacing(1.5),
    marginBottom: spacing(2.5),
    padding: spacing(2),
    borderRadius: 8,
    backgroundColor: palette.lightYellow,
  },
  heading: { ...typography.subTitle2, color: palette.darkGold },
  gift: { flexDirection: 'row', gap: spacing(1.5) },
  cover: { justifyContent: 'flex-start' },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: spacing(1) },
  former: { ...typography.body2, color: palette.grey3, textDecorationLine: 'line-through' },
  offer: { ...typography.subTitle2, lineHeight: 20, color: palette.green },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  remove: { alignItems: 'flex-end' },
});
