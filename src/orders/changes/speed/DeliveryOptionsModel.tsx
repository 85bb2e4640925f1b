import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeliveryOption } from '#/checkout/deliveryOptions';
import { useShopContext } from '#/checkout/ShopContext';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { RadioButton } from '#/ui/fields/RadioButton';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderDetailsRecord } from '../../placedOrder';
import { orderEmail } from '../../rules';
import { CvvDialog } from '../CvvDialog';
import { confirmCvv, isCvvNeeded } from '../confirmCvv';
import { REFUSED } from '../refusal';
import { useOrderToast } from '../useOrderToast';
import { likelySpeed, speedLabelOf } from './speeds';

type DeliveryOptionsModelProps = {
  order: OrderDetailsRecord;
  /** None for a printed magazine, which has its own way. */
  speeds: DeliveryOption[] | null;
  onClose: () => void;
  /** The gateway has changed something of the order. */
  onChanged: () => void;
};

const FAILED = 'Error updating shipping method. Please try again later.';

/** Lets the customer choose how fast a shipment of a placed order travels. */
export function DeliveryOptionsModel({ order, speeds, onClose, onChanged }: DeliveryOptionsModelProps) {
  const { tellSuccess, tellProblem, tellProblemInSheet } = useOrderToast();
  const { isBusy, run } = useBusy();
  const [chosen, setChosen] = useState(speeds ? likelySpeed(speeds, order) : undefined);
  const [isCvvAsked, setIsCvvAsked] = useState(false);

  async function update(speed: DeliveryOption, cvv: string) {
    const change = {
      shippingGroupID: speed.shipMethodId ?? '',
      shipMethodId: speed.shippingMethodId,
      orderId: order.orderNumber,
      email: orderEmail(order),
    };
    const isAccepted = await useShopContext
      .getState()
      .updateDeliveryOptionsPostOrder(change)
      .catch(() => null);
    if (isAccepted === null) return tellProblemInSheet(FAILED);
    const refusal = isAccepted ? cvv && (await confirmCvv(order, cvv, FAILED)) : REFUSED;
    onClose();
    onChanged();
    if (refusal) tellProblem(refusal);
    else tellSuccess('Shipping method updated.');
  }

  const submit = () =>
    run(async () => {
      const isNeeded = await isCvvNeeded(order);
      if (isNeeded === null) return tellProblemInSheet(FAILED);
      if (isNeeded) setIsCvvAsked(true);
      else if (chosen) await update(chosen, '');
    });

  return (
    <ModalControl header={<SheetTitle text="Delivery Options" />} isOpen onDismiss={onClose}>
      <View style={styles.column}>
        <Text headingLevel={3} style={styles.title}>
          {speeds ? 'Choose Shipping Speed' : 'Print Magazine Delivery'}
        </Text>
        {speeds ? (
          <>
            {speeds.map((speed) => (
              <RadioButton
                disabled={isBusy}
                key={speed.shippingMethodId}
                onPress={() => setChosen(speed)}
                selected={speed === chosen}
              >
                <Text style={styles.name}>{speedLabelOf(speed)}</Text>
                <MarkupText markup={speed.deliveryPromise} style={styles.promise} />
              </RadioButton>
            ))}
            <Button center disabled={!chosen} large onPress={submit} showSpinner={isBusy} variant="contained">
              Update
            </Button>
          </>
        ) : (
          <Text style={styles.text}>
            Standard delivery time for magazines is 6 - 10 weeks. Magazines cannot be gift wrapped or accompanied by a
            gift message. Your order will be fulfilled by M2 Media Group who will share your name and mailing address
            with the publisher and a circulation audit company.
          </Text>
        )}
      </View>
      {isCvvAsked && (
        <CvvDialog
          cardType={order.cardType}
          onCancel={() => setIsCvvAsked(false)}
          onConfirm={(cvv) => {
            setIsCvvAsked(false);
            if (chosen) run(() => update(chosen, cvv));
          }}
        />
      )}
    </ModalControl>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 16, paddingBottom: 16 },
  title: { ...typography.subTitle1, color: palette.grey1 },
  name: { ...typography.body1, lineHeight: 24, color: palette.grey1 },
  promise: { color: palette.grey3 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
