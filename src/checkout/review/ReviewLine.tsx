/*
 * Draws one line of the order for a last look before buying: picture, title, author, prices,
 * format, quantity, discount, gift note and expected arrival. Prices, notes and arrival come from
 * helpers that take the cart line, and the component decides which of them appear and under which
 * test id. It changes nothing in the order; its presses lead to the product or back to the cart.
 * The section that the line stands in affects the arrival and the offer to switch between shipping
 * and pickup.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { openProduct } from '#/cart/line/openProduct';
import { discountNoteOf, isGiftCardLine, linePriceOf } from '#/cart/line/price';
import { titleOf } from '#/cart/line/title';
import type { CartItemData } from '#/cart/order/cartData';
import { isWarrantyType } from '#/catalog/vocabulary';
import { currencyFormatted } from '#/core/text/currency';
import { htmlToText } from '#/core/validation/htmlToText';
import { Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { arrivalOf, canSwitchDelivery, isGiftWithPurchase, type ReviewSection } from './reviewSections';

/**
 * The items are those of the whole cart, not of the section, because whether a line is a gift or
 * can switch its delivery is judged against the others. The section's type is taken from
 * ReviewSection, so the keys can't drift apart.
 */
type ReviewLineProps = { line: CartItemData; items: CartItemData[]; section: ReviewSection['key'] };

const TEST_ID = 'checkoutScreen_reviewSubmit';

/** One thing that the customer is about to buy. */
export function ReviewLine({ line, items, section }: ReviewLineProps) {
  // The address in userShippingAddress comes first, then that of the first shipping group. It can
  // stay undefined when neither has a country, and arrivalOf has to cope with that.
  const country = useCartContext(
    ({ userShippingAddress, cartData }) =>
      userShippingAddress?.country ?? cartData.shippingGroups[0]?.shippingAddress?.country,
  );
  // The name falls back to an empty string because its test id is built in any case. The author
  // needs no fallback, as that text is left out without one.
  const { displayName = '', displayAuthor, parentFormat, quantity, bookDetails, ean } = line;
  // A former price exists only if there is another one to strike out. Its absence is tested with
  // undefined and not by truth, so a former price of 0 would still be shown.
  const { current, former } = linePriceOf(line);
  // Names the current price for tests: with no former price it is itself the original one,
  // otherwise it is the sale price. A gift card line overrides both further down.
  const priceId = former === undefined ? 'originalPrice' : 'salePriceText';
  const discount = discountNoteOf(line);
  const arrival = arrivalOf(line, section, country);
  // Shared by the picture and the title, so both behave alike. For a warranty the condition stops
  // before openProduct, and a press does nothing.
  const open = () => !isWarrantyType(line.skuType) && openProduct(line);

  // Discount and gift notes pass through htmlToText because a Text would show markup literally.
  // For the arrival, an empty date with isArrivalKnown set drops the line, while an unknown one
  // renders a single space, so the layout doesn't jump when the day comes in. The switch question
  // depends on the section: lines in bopisHardgoodShippingGroup are asked about shipping, those
  // elsewhere about pickup, and both lead to the cart.
  return (
    <View style={styles.row}>
      <Touchable accessibilityLabel={titleOf(line)} onPress={open} testID={`${TEST_ID}_goToPdp`}>
        <BookImage bookOrEan={ean} imageUrl={bookDetails?.cartPageImageUrl} resizeMode="contain" size="medium" />
      </Touchable>
      <View style={styles.facts}>
        <Touchable onPress={open} testID={`${TEST_ID}_goToPdpButton`}>
          <Text style={styles.title} testID={`${TEST_ID}_itemDisplayName_${testIdOf(displayName)}`}>
            {titleOf(line)}
          </Text>
          {displayAuthor && (
            <Text style={styles.author} testID={`${TEST_ID}_authorName_${testIdOf(displayAuthor)}`}>
              {displayAuthor}
            </Text>
          )}
        </Touchable>
        <View style={styles.prices}>
          <Text style={styles.price} testID={`${TEST_ID}_${isGiftCardLine(line) ? 'giftCardAmountText' : priceId}`}>
            ${currencyFormatted(current)}
          </Text>
          {former !== undefined && (
            <Text style={styles.former} testID={`${TEST_ID}_originalPriceText`}>
              ${currencyFormatted(former)}
            </Text>
          )}
          {parentFormat && (
            <Text style={styles.text} testID={`${TEST_ID}_formatText_${testIdOf(parentFormat)}`}>
              {parentFormat}
            </Text>
          )}
        </View>
        {line.discounted && (
          <Text style={styles.discount} testID={`${TEST_ID}_discountAmount`}>
            {htmlToText(discount)}
          </Text>
        )}
        <Text style={styles.text} testID={`${TEST_ID}_quantityText`}>
          Qty: {quantity}
        </Text>
        {isGiftWithPurchase(line, items) && (
          <Text style={styles.text} testID={`${TEST_ID}_gwpText`}>
            {htmlToText(line.itemLevelMessages)}
          </Text>
        )}
        {arrival && (
          <View>
            {arrival.label !== '' && (
              <Text style={styles.text} testID={`${TEST_ID}_arrivalDate`}>
                {arrival.label}
              </Text>
            )}
            {/* Until the day is known, its line keeps the place. */}
            {(arrival.date !== '' || !line.isArrivalKnown) && (
              <Text style={styles.date} testID={`${TEST_ID}_estArrivalDate`}>
                {arrival.date || ' '}
              </Text>
            )}
          </View>
        )}
        {canSwitchDelivery(line, items, section) && (
          <View style={styles.switch}>
            <Text style={styles.text} testID={`${TEST_ID}_bopisText`}>
              {section === 'bopisHardgoodShippingGroup' ? 'Want to ship instead?' : 'Want to pickup?'}
            </Text>
            <Touchable hitSlop={12} onPress={() => push(Routes.CART__MAIN)} testID={`${TEST_ID}_editCartButton`}>
              <Text style={styles.link}>EDIT CART</Text>
            </Touchable>
          </View>
        )}
      </View>
    </View>
  );
}

const { palette, typography } = theme;

/**
 * With flex 1 the facts take the width that the picture leaves, so long titles wrap instead of
 * running off the row. Prices line up on their baseline because their text styles differ, and wrap
 * when they don't fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  facts: { flex: 1, gap: 6 },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  author: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  price: { ...typography.subTitle2, color: palette.grey1 },
  former: { ...typography.body2, color: palette.grey3, textDecorationLine: 'line-through' },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  discount: { ...typography.body2, lineHeight: 20, color: palette.primaryGreen },
  date: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  switch: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
  link: { ...typography.button.small, lineHeight: 20, color: palette.linkGreen },
});
