/*
 * Draws a coupon as a card, with the offer on green above and the code below. It has no state and
 * leaves opening the details to onPress. The whole card takes the press, so 'View details' is only
 * text styled like a button.
 */
import { StyleSheet, View } from 'react-native';
import type { Coupon } from '#/stores/memberCoupons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CouponCode } from './CouponCode';
import { availabilityText, expiryText } from './couponTexts';

type CouponListItemProps = { coupon: Coupon; onPress: () => void };

/**
 * A screen reader reads the label in place of the texts inside the card, so whatever must be heard
 * has to be in spokenTextOf. A coupon without an end that is valid in stores only ends in ', In
 * store only': the empty expiry is filtered out and leaves no stray comma.
 */
export const CouponListItem = ({ coupon, onPress }: CouponListItemProps) => (
  <Touchable accessibilityLabel={spokenTextOf(coupon)} onPress={onPress} style={styles.card}>
    <View style={styles.offer}>
      <Text style={styles.title}>{coupon.description}</Text>
      {expiryText(coupon) !== '' && <Text style={styles.text}>{expiryText(coupon)}</Text>}
      <Text style={styles.text}>{availabilityText(coupon)}</Text>
      <Text style={styles.details}>View details</Text>
    </View>
    <View style={styles.code}>
      <CouponCode coupon={coupon} />
    </View>
  </Touchable>
);

/** The code can be heard on the coupon's own page. */
const spokenTextOf = (coupon: Coupon) =>
  [`View details: ${coupon.description}`, expiryText(coupon), availabilityText(coupon)].filter(Boolean).join(', ');

const { boxShadow, palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: { marginBottom: spacing(3), borderRadius: 3, backgroundColor: palette.white, ...boxShadow.container },
  offer: { alignItems: 'center', gap: spacing(0.5), padding: spacing(2), backgroundColor: palette.couponGreen },
  title: { ...typography.heading3, color: palette.grey1, textAlign: 'center' },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  details: {
    ...typography.button.small,
    marginTop: spacing(1),
    paddingVertical: spacing(1),
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderRadius: 2,
    borderColor: palette.grey2,
    color: palette.grey1,
    textTransform: 'uppercase',
  },
  code: { padding: spacing(2) },
});
