import { StyleSheet, View } from 'react-native';
import { theme } from '#/ui/theme/theme';
import { CouponSection } from './CouponSection';
import { GiftCardSection } from './GiftCardSection';
import { MembershipSection } from './membership/MembershipSection';
import { OtherDiscountSection } from './OtherDiscountSection';
import { RewardsSection } from './rewards/RewardsSection';

type EnterDiscountsProps = {
  /** Opens the sheet that links a membership, and closes it when it turns false. */
  isMemberShipOpen?: boolean;
  onMemberShipClose?: () => void;
  /** Shows tax exemption and the book fair as well. */
  otherDiscountsVisible?: boolean;
  giftCardVisible?: boolean;
  /** The order is about to be placed: members can spend their rewards. */
  isCheckoutPage?: boolean;
  /** A guest pays in checkout, and returns there after signing in. */
  isFromCheckout?: boolean;
  /** The customer joins the rewards programme with this order, and has nothing to spend yet. */
  isJoinReward?: boolean;
};

/** Coupons, memberships, gift cards and all else that makes the order cheaper. */
export const EnterDiscounts = (props: EnterDiscountsProps) => (
  <View style={styles.panel}>
    {props.giftCardVisible && <GiftCardSection />}
    <CouponSection />
    {props.otherDiscountsVisible && <OtherDiscountSection />}
    {props.isCheckoutPage && !props.isJoinReward && <RewardsSection />}
    <MembershipSection
      isLinking={props.isMemberShipOpen}
      onLinkingEnd={props.onMemberShipClose}
      isFromCheckout={props.isFromCheckout}
      source={props.isCheckoutPage ? 'Checkout' : 'Cart'}
    />
  </View>
);

const styles = StyleSheet.create({ panel: { gap: theme.spacing(2) } });
