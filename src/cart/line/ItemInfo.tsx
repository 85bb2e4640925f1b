/*
 * Draws the cover of a cart item and, beside it, title, author, format, price and messages. Cover
 * and names share onOpen, so a press on either does the same. Parts without content are left out,
 * and LinePrice works out the price by itself. For a gift card, the sender's details come last, in
 * the order To, From, Message, which is the order the keys are written in.
 */
import { StyleSheet, View } from 'react-native';
import type { CartItemData } from '#/cart/order/cartData';
import { SKU_TYPES } from '#/catalog/vocabulary';
import { convertForeignLanguageString } from '#/core/text/text';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { LinePrice } from './LinePrice';
import { isGiftCardLine } from './price';
import { titleOf } from './title';

/**
 * The line that draws this decides what opening means; nothing here navigates by itself.
 */
type ItemInfoProps = { item: CartItemData; onOpen: () => void };

/** What an item is and costs. Cover and title lead to the product's page. */
export function ItemInfo({ item, onOpen }: ItemInfoProps) {
  // A missing name becomes an empty string, because it goes into the cover's name and the test ids
  // as well. The author has no such default: without one, its row is left out.
  const { ean, displayName = '', displayAuthor, parentFormat, promotionCartMessage, itemLevelMessages } = item;
  const isGiftCard = isGiftCardLine(item);
  // The height of the cover depends on the kind of item, while the width is capped at 76 for all
  // of them. The promotion text is given to MarkupText and the item messages to plain Text, so
  // only the first has its markup read.
  return (
    <View style={styles.row}>
      <BookImage
        bookOrEan={{ ean, name: displayName }}
        imageUrl={item.bookDetails?.cartPageImageUrl}
        maxHeight={coverHeightOf(item)}
        maxWidth={76}
        onPress={onOpen}
        skuType={item.skuType}
        style={styles.cover}
        testID={`cartScreen_item_image_${testIdOf(displayName)}`}
      />
      <View style={styles.texts}>
        <Touchable onPress={onOpen} style={styles.names}>
          <Text numberOfLines={3} style={styles.title} testID={`cartScreen_item_title_${testIdOf(displayName)}`}>
            {titleOf(item)}
          </Text>
          {displayAuthor ? (
            <Text numberOfLines={1} style={styles.detail} testID={`cartScreen_item_author_${testIdOf(displayAuthor)}`}>
              {convertForeignLanguageString(displayAuthor)}
            </Text>
          ) : null}
        </Touchable>
        {parentFormat ? (
          <Text style={styles.detail} testID={`cartScreen_itemFormat_${parentFormat}`}>
            {parentFormat}
          </Text>
        ) : null}
        <LinePrice item={item} />
        {promotionCartMessage !== '' && (
          <View style={styles.promotion}>
            <Icon size={16} source={icons.deal} />
            <MarkupText markup={promotionCartMessage} style={styles.detail} />
          </View>
        )}
        {itemLevelMessages !== '' && <Text style={styles.message}>{itemLevelMessages}</Text>}
        {isGiftCard && <GiftCardWishes item={item} />}
      </View>
    </View>
  );
}

/** Books stand upright; most other things are as wide as high. */
function coverHeightOf(item: CartItemData) {
  // Asked before the sku type, so a gift card gets its flat shape whatever its type is. At 76 wide
  // and 54 high it lies on its side.
  if (isGiftCardLine(item)) return 54;
  // A book gets up to 112 in height for 76 in width; a type that isn't listed gets a square of 76
  // by 76.
  return UPRIGHT.includes(item.skuType) ? 112 : 76;
}

/**
 * The type is string[] so that includes accepts any sku type, not only the listed ones. DEFAULT is
 * among them, so items of that type are drawn upright like books. A new upright type has to be
 * added here, or its cover is held to the square.
 */
const UPRIGHT: string[] = [SKU_TYPES.BOOK, SKU_TYPES.TEXTBOOK, SKU_TYPES.MAGAZINE, SKU_TYPES.DEFAULT];

/** What a gift card is to say. */
const GiftCardWishes = ({ item: { giftCardSendTo, giftCardSendFrom, giftCardMessage } }: { item: CartItemData }) =>
  Object.entries({ 'To:': giftCardSendTo, 'From:': giftCardSendFrom, 'Message:': giftCardMessage }).map(
    ([label, text]) =>
      text && (
        <Text key={label} style={styles.detail}>
          <Text style={styles.label}>{label}</Text> {text}
        </Text>
      ),
  );

const { palette, spacing, typography } = theme;

/**
 * The title's line height is fixed, and up to three lines of it are shown before it is cut.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(2) },
  // Its top stands level with the title.
  cover: { justifyContent: 'flex-start' },
  texts: { flex: 1, gap: spacing(0.5) },
  names: { gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  detail: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
  label: { ...typography.subTitle2, color: palette.grey2 },
  promotion: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  message: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
