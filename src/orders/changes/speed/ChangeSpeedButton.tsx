import { useState } from 'react';
import { isPrintMagazineType } from '#/catalog/vocabulary';
import type { DeliveryOption } from '#/checkout/deliveryOptions';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import type { OrderDetailsRecord, OrderShippingGroup } from '../../placedOrder';
import { REFUSED } from '../refusal';
import { useOrderToast } from '../useOrderToast';
import { ChangeSpeedSheet } from './ChangeSpeedSheet';
import { loadSpeeds } from './speeds';

type ChangeSpeedButtonProps = { order: OrderDetailsRecord; group: OrderShippingGroup; onChanged: () => void };

/** Offers the speeds that a shipment of a placed order can still have. They are asked for at each press. */
export function ChangeSpeedButton({ order, group, onChanged }: ChangeSpeedButtonProps) {
  const { tellProblem } = useOrderToast();
  const { isBusy, run } = useBusy();
  const [sheet, setSheet] = useState<{ speeds: DeliveryOption[] | null } | null>(null);
  const isMagazineOnly = group.items.length === 1 && isPrintMagazineType(group.items[0]?.skuType);

  const open = () =>
    run(async () => {
      if (isMagazineOnly) return setSheet({ speeds: null });
      const speeds = await loadSpeeds(order, group);
      if (speeds.length > 0) setSheet({ speeds });
      else tellProblem(REFUSED);
    });

  return (
    <>
      <Button linkGreen onPress={open} showSpinner={isBusy} size="small">
        CHANGE SHIPPING PREFERENCES
      </Button>
      {sheet && (
        <ChangeSpeedSheet onChanged={onChanged} onClose={() => setSheet(null)} order={order} speeds={sheet.speeds} />
      )}
    </>
  );
}
