import { StyleSheet, View } from 'react-native';
import { theme } from '#/ui/theme/theme';
import { CouponSection } from './CouponSection';
import { GiftCardSection } from './GiftCardSection';
import { OtherDiscountSection } from './OtherDiscountSection';

export type EnterDiscountsProps = {
  /** Opens the membership drawer at once. */
  isMemberShipOpen?: boolean;
  /** Shows tax exemption and the book fair as well. */
  otherDiscountsVisible?: boolean;
  giftCardVisible?: boolean;
};

/** Coupons, memberships, gift cards and all else that makes the order cheaper. */
export const EnterDiscounts = ({ otherDiscountsVisible, giftCardVisible }: EnterDiscountsProps) => (
  <View style={styles.panel}>
    {giftCardVisible && <GiftCardSection />}
    <CouponSection />
    {otherDiscountsVisible && <OtherDiscountSection />}
  </View>
);

const styles = StyleSheet.create({ panel: { gap: theme.spacing(2) } });
