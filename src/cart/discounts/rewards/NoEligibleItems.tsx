/*
 * Tells the customer that nothing in the cart can be paid with rewards, with an info button that
 * opens the full rules in an alert. Whether the alert is open is the sole state, and it is local
 * to this row.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * Put together once, when the module loads, so the marketplace's name is the one configured at
 * that moment.
 */
const RULES = `Rewards can be applied to almost all Merchandise and Café items. Exclusions: rewards may not be applied to the purchase of eBooks/digital content; Digital Audiobooks; Q&F Kitchen items; textbooks sold on ${deployment.marketplaceName}; tax; shipping; gift-wrapping, Member fees, other fees, and gift cards.`;

/** Says that rewards can't pay for anything in the order, and for what they could. */
export function NoEligibleItems() {
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the OKAY button and the alert's own dismissal. Both have to reset the state, or the
  // alert would still count as open.
  const close = () => setIsOpen(false);
  return (
    <View style={styles.row}>
      <Text style={styles.text} testID="checkoutScreen_noEligibleItemsText">
        The items in your cart are not eligible for Rewards discounts.
      </Text>
      <Touchable
        accessibilityLabel="Which items are eligible"
        hitSlop={8}
        onPress={() => setIsOpen(true)}
        testID="checkoutScreen_noEligibleItemsInfoButton"
      >
        <Icon source={icons.actionInfo} />
      </Touchable>
      <Alert
        bodyTextCentered
        buttons={[{ title: 'OKAY', onPress: close }]}
        description={RULES}
        isOpen={isOpen}
        onDismiss={close}
        showCancel={false}
        title="Item Eligibility to Apply Rewards"
      />
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * `flex: 1` on the text makes the sentence wrap in the space beside the icon instead of pushing it
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  text: { ...typography.body2, flex: 1, lineHeight: 20, color: palette.grey2 },
});
