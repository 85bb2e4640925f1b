/*
 * Renders one bought item: cover, name, author, price and quantity, with the possible actions
 * below. Product facts arrive separately from the item and have three states, undefined, null and
 * present, which decide what holds its place, what is left out and what can be pressed. The line
 * keeps no state of its own for cancelling: it looks up its entry in the list it is given and
 * reports ticks and reasons through the callbacks. While the customer is choosing, the checkbox
 * and the reasons take the place of the "Cancel item" button.
 */
import { StyleSheet, View } from 'react-native';
import { isEGiftCardType } from '#/catalog/vocabulary';
import { WebRoutes } from '#/core/links/webRoutes';
import { currencyFormatted } from '#/core/text/currency';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Select } from '#/ui/fields/Select';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderItem } from '../placedOrder';
import { isCancelable } from '../rules';
import type { CancellationEntry } from './cancellation';
import type { ProductFacts } from './productFacts';

/**
 * Compared letter by letter with skuType, so the case matters.
 */
const WITHOUT_QUANTITY = ['audiobook', 'digitalAudiobook'];

export type Cancelling = {
  /**
   * An item that hasn't been touched yet has no entry here.
   */
  entries: CancellationEntry[];
  /**
   * Each text is both what the list shows and the value handed to onGiveReason.
   */
  reasons: string[];
  /**
   * Called for ticking and unticking alike; the owner of the entries works out which it is.
   */
  onToggle: (item: OrderItem) => void;
  onGiveReason: (item: OrderItem, reason: string) => void;
};

type OrderLineProps = {
  item: OrderItem;
  /** Undefined while they may still come: what they are going to say keeps its place. */
  facts: ProductFacts | null | undefined;
  /**
   * Puts "1 Credit" where the price would stand, even if the item has a price.
   */
  isCreditPurchase: boolean;
  /** While the customer chooses what to cancel. */
  cancelling: Cancelling | null;
  /** Absent for what can't be cancelled. */
  onPressCancelItem?: () => void;
};

/** One thing that the customer has bought, and what can be done about it. */
export function OrderLine({ item, facts, isCreditPurchase, cancelling, onPressCancelItem }: OrderLineProps) {
  const { ean, name, skuType, isElectronic, isMembership, itemPrice, quantity } = item;
  // Neither the cover nor the name of a warranty can be pressed, so no product page is opened for
  // it.
  const isWarranty = skuType === 'Warranty';
  // A printed book bought twice shows "Qty: 2". An electronic item shows its quantity only if its
  // type is an e-gift card, and the two audiobook types don't show it in either case.
  const hasQuantity = !WITHOUT_QUANTITY.includes(skuType) && (!isElectronic || isEGiftCardType(skuType));
  // The blank keeps the line's height while the facts are awaited. With null facts, or no author
  // in them, the line is left out.
  const author = facts === undefined ? ' ' : facts?.author;
  // While the facts are undefined the optional chain gives undefined, so the review button is
  // already there but disabled, and the layout doesn't jump when they come. Null facts remove it.
  const canReview =
    facts !== null && !isEGiftCardType(skuType) && !facts?.secondaryFormat.includes('Monthly Subscription');
  const canAskToCancel = onPressCancelItem && !cancelling;

  // A membership leads to its own web page instead of a product page, and that is checked before
  // the EAN is used.
  const open = () => {
    if (isMembership) navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.MEMBERSHIP_MAIN });
    else navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
  };
  // The review page needs the whole product, so without facts a press does nothing.
  const writeReview = () =>
    facts &&
    navigate(Routes.PDP__WRITE_REVIEW, {
      product: facts.product,
      productName: facts.product.name,
      publisher: facts.product.publisher,
    });

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Touchable accessibilityLabel={`cover: ${name}`} disabled={isWarranty} onPress={open}>
          <BookImage bookOrEan={ean} imageUrl={facts?.imageUrl} maxHeight={112} maxWidth={76} quality="thumb" />
        </Touchable>
        <View style={styles.words}>
          <Touchable disabled={isWarranty} onPress={open}>
            <Text style={styles.name}>{name}</Text>
          </Touchable>
          {author ? <Text style={styles.text}>{author}</Text> : null}
          <View style={styles.prices}>
            <Text style={styles.price}>
              {isCreditPurchase ? '1 Credit' : itemPrice !== undefined && `$${currencyFormatted(itemPrice)}`}
            </Text>
            {facts?.format ? <Text style={styles.text}>{facts.format}</Text> : null}
          </View>
          {hasQuantity && quantity !== undefined && <Text style={styles.text}>Qty: {quantity}</Text>}
        </View>
        {cancelling && isCancelable(item) && (
          <RadioButton
            accessibilityLabel={`Cancel ${name}`}
            checkboxStyle
            onPress={() => cancelling.onToggle(item)}
            selected={entryOf(item, cancelling)?.selected}
            style={styles.tick}
            testID={`orderDetails_cancel_${ean}`}
          />
        )}
      </View>
      {cancelling && isCancelable(item) && (
        <Select
          accessibilityLabel={`Select Reason, ${name}`}
          data={cancelling.reasons.map((value) => ({ value }))}
          label="Select Reason..."
          onChange={(reason) => cancelling.onGiveReason(item, reason)}
          testID={`orderDetails_reason_${ean}`}
          value={entryOf(item, cancelling)?.reason || null}
        />
      )}
      {(canReview || canAskToCancel) && (
        <View style={styles.actions}>
          {canReview && (
            <Button
              accessibilityLabel={`Write a review, ${name}`}
              disabled={!facts}
              linkGreen
              onPress={writeReview}
              size="small"
            >
              Write a review
            </Button>
          )}
          {canAskToCancel && (
            <Button accessibilityLabel={`Cancel item, ${name}`} linkGreen onPress={onPressCancelItem} size="small">
              Cancel item
            </Button>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Matches by commerceItemId and not by EAN, so two lines with the same product but different ids
 * keep separate ticks and reasons. Undefined for an untouched item, which the callers read as
 * neither ticked nor given a reason.
 */
const entryOf = ({ commerceItemId }: OrderItem, { entries }: Cancelling) =>
  entries.find((entry) => entry.commerceItemId === commerceItemId);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', gap: 16 },
  words: { flex: 1, gap: 4 },
  name: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  price: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  tick: { alignSelf: 'flex-start' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
});
