import { StyleSheet, View } from 'react-native';
import type { Coupon } from '#/stores/memberCoupons';
import { Barcode } from '#/ui/Barcode';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const BARCODE_HEIGHT = 60;

/** The letters of a code stand apart, those of a long one less. The last one's space doesn't move it off the middle. */
function spacedOut(code: string) {
  const letterSpacing = Math.min(11.4, 140 / code.length);
  return { letterSpacing, marginRight: -letterSpacing };
}

/** What the till scans, or the customer types. */
export const CouponCode = ({ coupon: { code, inStore } }: { coupon: Coupon }) => (
  <View style={styles.column}>
    {inStore ? <Barcode code={code} height={BARCODE_HEIGHT} /> : <Text style={styles.label}>Use Code:</Text>}
    <Text adjustsFontSizeToFit numberOfLines={1} style={[styles.code, spacedOut(code)]}>
      {code}
    </Text>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing(1) },
  label: { ...typography.body2, color: palette.grey2 },
  code: { ...typography.subTitle2, color: palette.grey1 },
});
