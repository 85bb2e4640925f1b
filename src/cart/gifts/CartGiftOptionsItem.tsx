/*
 * Draws one cart item with its three gift choices: receipt, message and wrap. It keeps no state of
 * its own: the wishes arrive as the form field's value, and every press or keystroke builds a
 * whole new GiftWishes object that goes back through onChange. The rules between the choices live
 * in giftWishes, where toggled works out the result of a press and lacksReceipt finds the
 * combination that has to be blocked. A pickup item gets a sentence in place of the choices.
 */
import { StyleSheet, View } from 'react-native';
import { titleOf } from '#/cart/line/title';
import type { CartItemData } from '#/cart/order/cartData';
import { currencyFormatted } from '#/core/text/currency';
import { convertForeignLanguageString } from '#/core/text/text';
import { BookImage } from '#/ui/book/BookImage';
import { FormError } from '#/ui/fields/FormError';
import type { FieldProps } from '#/ui/fields/formTypes';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { GiftChoice } from './GiftChoice';
import { GiftMessage } from './GiftMessage';
import { type GiftPart, type GiftWishes, lacksReceipt, toggled } from './giftWishes';

/**
 * Stands above the choices while message or wrap is ticked and the receipt is not. Unticking the
 * receipt last leads there, because toggled then leaves the other two as they are.
 */
const NEEDS_RECEIPT = 'Please note: You cannot include a gift message or gift wrap without selecting Gift Receipt';

type CartGiftOptionsItemProps = FieldProps<GiftWishes> & {
  item: CartItemData;
  /** The wishes are being saved. */
  isDisabled: boolean;
};

/** An item, and what can be done to make a gift of it. */
export function CartGiftOptionsItem({ item, isDisabled, ...field }: CartGiftOptionsItemProps) {
  const { value: wishes, onChange, formId, formFieldId, inputRef } = field;
  const { ean, displayName = '', displayAuthor = '', giftMessageEligible = false, giftWrapPrice } = item;
  // Wrap needs the flag and a price, since the price is printed beside the choice. A price of 0
  // still counts; only undefined rules it out.
  const giftWrapEligible = item.giftWrapEligible && giftWrapPrice !== undefined;
  // While this is true, a ticked message or wrap box is locked and the message can't be edited.
  // With only wrap ticked, the way out is the receipt box or, if the item allows a message, the
  // message box, which brings the receipt back.
  const isMissingReceipt = lacksReceipt(wishes);
  // Returns a press handler for one part, worked out from the wishes of this render. With nothing
  // ticked, toggle('wrap') hands on hasReceipt and hasWrap as true together.
  const toggle = (part: GiftPart) => () => onChange(toggled(wishes, part));

  // The receipt can be ticked only if a message or wrap is possible too. Typing spreads the wishes
  // around the new message, so that the ticks survive.
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <BookImage
          bookOrEan={{ ean, name: displayName }}
          imageUrl={item.bookDetails?.cartPageImageUrl}
          maxHeight={84}
          maxWidth={60}
          skuType={item.skuType}
          style={styles.cover}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title} testID={`giftOption_displayName_${testIdOf(displayName)}`}>
            {titleOf(item)}
          </Text>
          <Text numberOfLines={1} style={styles.detail} testID={`giftOption_displayAuthor_${testIdOf(displayAuthor)}`}>
            {convertForeignLanguageString(displayAuthor)}
          </Text>
          {!item.shipItem && (
            <Text style={styles.detail} testID="giftOption_notEligibleText">
              Sorry, pickup items are not gift eligible
            </Text>
          )}
        </View>
      </View>
      {item.shipItem && (
        <>
          <FormError testID="giftOption_noteText">{isMissingReceipt ? NEEDS_RECEIPT : ''}</FormError>
          <GiftChoice
            isDisabled={isDisabled || !(giftMessageEligible || giftWrapEligible)}
            isTicked={wishes.hasReceipt}
            name="Receipt"
            note="Price will not appear on the gift receipt"
            onPress={toggle('receipt')}
            price="FREE"
          />
          <GiftChoice
            isDisabled={isDisabled || !giftMessageEligible || (isMissingReceipt && wishes.hasMessage)}
            isTicked={wishes.hasMessage}
            name="Message"
            note={giftMessageEligible ? 'Your gift message will appear on the gift receipt' : undefined}
            onPress={toggle('message')}
            price={giftMessageEligible ? 'FREE' : undefined}
          />
          {wishes.hasMessage && giftMessageEligible && (
            <GiftMessage
              {...{ formId, formFieldId, inputRef }}
              isDisabled={isDisabled || isMissingReceipt}
              onChange={(message) => onChange({ ...wishes, message })}
              value={wishes.message}
            />
          )}
          <GiftChoice
            isDisabled={isDisabled || !giftWrapEligible || (isMissingReceipt && wishes.hasWrap)}
            isTicked={wishes.hasWrap}
            name="Wrap"
            onPress={toggle('wrap')}
            price={giftWrapEligible ? `$${currencyFormatted(giftWrapPrice)}` : undefined}
          />
        </>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  item: { gap: spacing(2) },
  head: { flexDirection: 'row', gap: spacing(2) },
  cover: { justifyContent: 'flex-start' },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  detail: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
