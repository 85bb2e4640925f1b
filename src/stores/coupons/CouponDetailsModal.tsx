/*
 * Shows one coupon in full on a sheet: its offer, its end, its code and where it is valid. The
 * wording comes from couponTexts and the code from CouponCode, so both match the list. The owner
 * decides what is shown and when; only the copy button has state of its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '#/platform/clipboard';
import type { Coupon } from '#/stores/memberCoupons';
import { Button } from '#/ui/buttons/Button';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CouponCode } from './CouponCode';
import { availabilityText, expiryText } from './couponTexts';

/**
 * The coupon is separate from isOpen, so an owner can keep it while the sheet closes. Without one
 * the sheet has no content.
 */
type CouponDetailsModalProps = { coupon?: Coupon; isOpen: boolean; onDismiss: () => void };

/** A coupon to show at the till, or to copy into the cart. */
export const CouponDetailsModal = ({ coupon, isOpen, onDismiss }: CouponDetailsModalProps) => (
  <ModalControl accessibilityLabel={coupon?.description} isOpen={isOpen} onDismiss={onDismiss}>
    {coupon && (
      <View style={styles.page}>
        <Text accessibilityRole="header" style={styles.title}>
          {coupon.description}
        </Text>
        {expiryText(coupon) !== '' && <Text style={styles.text}>{expiryText(coupon)}</Text>}
        <CouponCode coupon={coupon} />
        {coupon.online && <CopyButton code={coupon.code} key={coupon.id} />}
        <Text style={styles.text}>Valid {lowerFirst(availabilityText(coupon))}.</Text>
      </View>
    )}
  </ModalControl>
);

/**
 * Fits the text in after 'Valid': 'In store only' becomes 'Valid in store only.'
 */
const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/**
 * The label changes once copyText resolves to true. The button is keyed by the coupon's id, so
 * another coupon starts at 'Copy code' again.
 */
function CopyButton({ code }: { code: string }) {
  const [isCopied, setIsCopied] = useState(false);
  return (
    <Button linkGreen onPress={() => copyText(code).then(setIsCopied)} size="small" variant="outlined">
      {isCopied ? 'Code copied' : 'Copy code'}
    </Button>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: spacing(2), paddingTop: spacing(4), paddingBottom: spacing(3) },
  title: { ...typography.heading3, color: palette.grey1, textAlign: 'center' },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
