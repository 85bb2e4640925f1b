import { useState } from 'react';
import type { DeliveryOption } from '#/cart/delivery/deliveryOptions';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import type { OrderDetailsRecord, OrderShippingGroup } from '../../placedOrder';
import { REFUSED } from '../refusal';
import { useOrderToast } from '../useOrderToast';
import { ChangeSpeedSheet } from './ChangeSpeedSheet';
import { MagazineDelivery } from './DeliveryOptionsModel';
import { loadSpeeds } from './speeds';

type ChangeSpeedButtonProps = {
  order: OrderDetailsRecord;
  group: OrderShippingGroup;
  /** What travels, among other things. */
  itemName: string;
  /** A printed magazine alone comes at its own pace: nothing can be chosen. */
  isMagazineOnly: boolean;
  onChanged: () => void;
};

const NOT_LOADED = "The shipping speeds couldn't be loaded. Please try again.";

/** Offers the speeds that a shipment of a placed order can still have. They are asked for at each press. */
export function ChangeSpeedButton({ order, group, itemName, isMagazineOnly, onChanged }: ChangeSpeedButtonProps) {
  const { tellProblem } = useOrderToast();
  const { isBusy, run } = useBusy();
  const [speeds, setSpeeds] = useState<DeliveryOption[]>();
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);

  const open = () =>
    run(async () => {
      if (isMagazineOnly) return setIsNoticeOpen(true);
      const offered = await loadSpeeds(order, group);
      if (offered?.length) setSpeeds(offered);
      else tellProblem(offered ? REFUSED : NOT_LOADED);
    });

  return (
    <>
      <Button
        accessibilityLabel={`Change shipping preferences, ${itemName}`}
        linkGreen
        onPress={open}
        showSpinner={isBusy}
        size="small"
      >
        CHANGE SHIPPING PREFERENCES
      </Button>
      {speeds && (
        <ChangeSpeedSheet onChanged={onChanged} onClose={() => setSpeeds(undefined)} order={order} speeds={speeds} />
      )}
      {isNoticeOpen && <MagazineDelivery onClose={() => setIsNoticeOpen(false)} />}
    </>
  );
}
