/*
 * Shows what applies to the order as a whole: the shipping message, the order's error texts and
 * the gift checkbox. ShippingDetails holds no state and draws what its props say, while
 * ShippingMessage keeps for itself whether its explanation is open. The shipping message passes
 * through shippingTextParse on its way to the screen, whereas the stamp message is rendered as the
 * markup it comes as.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CartData } from '#/cart/order/cartData';
import { useIsPriceOpen } from '#/cart/order/openPrice';
import { CQContentRenderGate } from '#/content/CQContent';
import { Constant } from '#/core/validation/constant';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Icon } from '#/ui/Icon';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { shippingTextParse } from './shippingText';

type ShippingDetailsProps = {
  /**
   * Each message is left out when it is empty or absent. The stamp message depends on another one:
   * it is drawn inside ShippingMessage, so without a shippingMessage it doesn't appear either.
   */
  cart: Pick<CartData, 'shippingMessage' | 'stampMultiplierMessage' | 'orderLevelMessages'>;
  /**
   * The caller owns this choice. A press on the checkbox only calls onToggleGift, and both the
   * mark and the spoken label change once a new value comes back through this prop.
   */
  includesGift: boolean;
  onToggleGift: () => void;
};

/** What concerns the whole order: how far it is to free shipping, what is wrong, and whether it holds a gift. */
export function ShippingDetails({ cart, includesGift, onToggleGift }: ShippingDetailsProps) {
  const { shippingMessage, stampMultiplierMessage, orderLevelMessages } = cart;
  return (
    <View style={styles.block}>
      {shippingMessage ? <ShippingMessage message={shippingMessage} stampMessage={stampMultiplierMessage} /> : null}
      {orderLevelMessages ? <Text style={styles.error}>{orderLevelMessages}</Text> : null}
      <RadioButton
        accessibilityLabel={`This order includes a gift, ${includesGift ? 'checked' : 'not checked'}`}
        checkboxStyle
        onPress={onToggleGift}
        selected={includesGift}
        testID="cartScreen_includesGiftCheckbox"
      >
        <View style={styles.gift}>
          <Icon source={icons.gift} testID="cartScreen_includesGiftIcon" />
          <Text style={styles.giftText} testID="cartScreen_includesGiftText">
            This order includes a gift
          </Text>
        </View>
      </RadioButton>
    </View>
  );
}

/**
 * A press on the message opens a modal with the free shipping content. The text is made a sentence
 * first: "add $5.00 more for free shipping -" reads "Add $5.00 more for free shipping." A stamp
 * message adds two things, the large icon on the left and a second line below, which lies outside
 * the pressable row.
 */
function ShippingMessage({ message, stampMessage }: { message: string; stampMessage?: string }) {
  const [isOpen, setIsOpen] = useState(false);
  // Used for dismissing the modal and for a pressed link inside it, so that the modal doesn't stay
  // open over what the link leads to.
  const close = () => setIsOpen(false);
  // While the price is open the whole box is drawn at half opacity. It can still be pressed, since
  // only the style changes.
  const isPriceOpen = useIsPriceOpen();
  return (
    <View style={[styles.shipping, isPriceOpen && styles.open]} testID="cartScreen_shippingText">
      {stampMessage ? <Icon size={40} source={icons.doubleStamps} testID="cartScreen_shippingStampsIcon" /> : null}
      <View style={styles.shippingTexts}>
        <Touchable onPress={() => setIsOpen(true)} style={styles.shippingRow} testID="cartScreen_shippingInfoButton">
          <View style={styles.message}>
            <MarkupText
              markup={shippingTextParse(message)}
              style={styles.messageText}
              testID="cartScreen_shippingText"
            />
          </View>
          <Icon size={20} source={icons.actionInfo} testID="cartScreen_shippingIcon" />
        </Touchable>
        {stampMessage ? <MarkupText markup={stampMessage} style={styles.stamps} /> : null}
      </View>
      <ModalControl accessibilityLabel="Free shipping" fullContent isOpen={isOpen} onDismiss={close}>
        <CQContentRenderGate cqContent={{ source: Constant.linkFreeShipping }} isNoResponsiveCss onPressLink={close} />
      </ModalControl>
    </View>
  );
}

/**
 * Taken out of the theme once for the styles below. The components above can refer to styles
 * because they read them at render.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  block: { gap: spacing(2), paddingBottom: spacing(2), borderBottomWidth: 1, borderColor: palette.disabledGrey },
  shipping: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    padding: spacing(1.5),
    borderRadius: 8,
    backgroundColor: palette.lightYellow,
  },
  // As the amounts of the receipt.
  open: { opacity: 0.5 },
  shippingTexts: { flex: 1, gap: spacing(0.5) },
  shippingRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  message: { flex: 1 },
  messageText: { ...typography.body1, lineHeight: 22, color: palette.grey1 },
  stamps: { ...typography.caption, lineHeight: 16, color: palette.grey3 },
  error: { ...typography.body2, lineHeight: 20, color: palette.supportingError },
  gift: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  giftText: { ...typography.body1, color: palette.grey1 },
});
