/*
 * A press fetches the delivery options of a placed order, narrows them to one shipment and opens a
 * sheet with the result. When no speed is left, an error toast appears instead and the sheet stays
 * shut. A shipment of a single print magazine opens the sheet without any request.
 */
import { useState } from 'react';
import { isPrintMagazineType } from '#/catalog/vocabulary';
import type { DeliveryOption } from '#/checkout/deliveryOptions';
import { useShopContext } from '#/checkout/ShopContext';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { useToast } from '#/ui/toasts/ToastHost';
import { showToast, ToastStyle, ToastTypes } from '#/ui/toasts/toasts';
import type { OrderDetailsRecord, OrderShippingGroup } from '../placedOrder';
import { DeliveryOptionsModel } from './DeliveryOptionsModel';
import { speedsOf } from './speeds';

type ChangeSpeedButtonProps = { order: OrderDetailsRecord; group: OrderShippingGroup; onChanged: () => void };

/** Offers the speeds that a shipment of a placed order can still have. They are asked for at each press. */
export function ChangeSpeedButton({ order, group, onChanged }: ChangeSpeedButtonProps) {
  const toast = useToast();
  const { isBusy, run } = useBusy();
  // Null means that the sheet is closed. An object with null speeds is an open sheet that has no
  // speeds to offer.
  const [sheet, setSheet] = useState<{ speeds: DeliveryOption[] | null } | null>(null);
  // Exactly one item is required: a shipment of two magazines still asks for speeds.
  const isMagazineOnly = group.items.length === 1 && isPrintMagazineType(group.items[0]?.skuType);

  const open = () =>
    run(async () => {
      if (isMagazineOnly) return setSheet({ speeds: null });
      const choice = { isPostOrder: true, orderNumber: order.orderNumber };
      // A failed request becomes undefined and then an empty object, so it goes the same way as an
      // answer without options and can't reject inside run.
      const options = await useShopContext
        .getState()
        .getPostOrderDeliveryOptionsAction(choice)
        .catch(() => undefined);
      const speeds = speedsOf(group, options ?? {});
      if (speeds.length > 0) return setSheet({ speeds });
      const primary = 'Order cannot be updated at this time.';
      showToast({ toast, primary, type: ToastTypes.NoAction, style: ToastStyle.Error });
    });

  return (
    <>
      <Button linkGreen onPress={open} showSpinner={isBusy} size="small">
        CHANGE SHIPPING PREFERENCES
      </Button>
      {sheet && (
        <DeliveryOptionsModel
          onChanged={onChanged}
          onClose={() => setSheet(null)}
          order={order}
          speeds={sheet.speeds}
        />
      )}
    </>
  );
}
