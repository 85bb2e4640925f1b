/*
 * Lists what a placed order costs, row by row from the subtotal to the total, and ends with a note
 * on when the card is charged. Nothing is added up here: each figure is formatted as it was handed
 * in, and the total is orderPrice, not a sum of the rows above it. Subtotal, shipping, tax and
 * total are shown in every case, the other rows only when there is something to tell.
 */
import { StyleSheet, View } from 'react-native';
import { currencyFormatted } from '#/core/text/currency';
import { pluralizeCount } from '#/core/text/text';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { SubmittedOrderTotals } from '../placedOrder';

type SubmittedOrderSummaryProps = {
  orderSummary: SubmittedOrderTotals;
  /** What is charged to anything but gift cards. */
  orderPrice: number;
  /**
   * Its row needs the card number as well; with just one of the two, or an amount of 0, it is left
   * out.
   */
  giftCardAmount?: number;
  /**
   * Only the last four characters are shown, so a number ending in 1234 reads "**** **** 1234".
   */
  giftCardNumber?: string;
};

/** The gateway writes what is taken off with or without a minus. */
const takenOff = (amount = 0) => `-$${currencyFormatted(Math.abs(amount))}`;

/** What a placed order costs. */
export function SubmittedOrderSummary(props: SubmittedOrderSummaryProps) {
  const { orderSummary: summary, orderPrice, giftCardAmount, giftCardNumber } = props;
  // An amount of 0 is treated like a missing one: the row is dropped, or for shipping reads
  // "Free". Discounts of 5 and of -5 print alike, since takenOff drops the sign before it writes
  // its own minus.
  const { discountAmount, rewardsApplied, giftWrapAmount, shippingAmount, ecoFee } = summary;
  return (
    <View style={styles.column}>
      <Amount
        label={`Subtotal (${pluralizeCount(summary.itemCount, 'item', 'items')})`}
        value={`$${currencyFormatted(summary.subtotal ?? 0)}`}
      />
      {discountAmount ? <Amount label="Discounts" value={takenOff(discountAmount)} /> : null}
      {rewardsApplied ? (
        <Amount label="Rewards Applied" style={styles.rewards} value={takenOff(rewardsApplied)} />
      ) : null}
      {giftWrapAmount ? <Amount label="Gift Wraps" value={`$${currencyFormatted(giftWrapAmount)}`} /> : null}
      <Amount label="Shipping" value={shippingAmount ? `$${currencyFormatted(shippingAmount)}` : 'Free'} />
      {summary.pickUpInStore && <Amount label="Pick up in Store" value="FREE" />}
      <Amount label="Estimated Tax" value={`$${currencyFormatted(summary.taxAmount ?? 0)}`} />
      {ecoFee ? <Amount label="Recycle Fee" value={`$${currencyFormatted(ecoFee)}`} /> : null}
      {giftCardAmount && giftCardNumber ? (
        <Amount
          label={`Gift Card **** **** ${giftCardNumber.slice(-4)}`}
          style={styles.giftCard}
          value={`- $${currencyFormatted(giftCardAmount)}`}
        />
      ) : null}
      <Amount label="Order Total" style={styles.total} value={`$${currencyFormatted(orderPrice)}`} />
      <Text style={styles.note}>
        Your credit card will be charged when your order ships or when your order is picked up in store
      </Text>
    </View>
  );
}

/**
 * One row, which a screen reader reads as a single element. The label takes the free width and may
 * wrap, while the value stays on one line. The given style comes last for both texts, so it
 * overrides their colour and type.
 */
const Amount = ({ label, value, style }: { label: string; value: string; style?: object }) => (
  <View accessible style={styles.row}>
    <Text style={[styles.text, styles.label, style]}>{label}</Text>
    <Text numberOfLines={1} style={[styles.text, style]}>
      {value}
    </Text>
  </View>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', columnGap: 16 },
  label: { flex: 1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  rewards: { color: palette.darkGold },
  giftCard: { color: palette.red },
  total: { ...typography.subTitle1, lineHeight: 24, color: palette.grey1 },
  note: { ...typography.caption, lineHeight: 18, marginTop: 8, color: palette.grey3 },
});
