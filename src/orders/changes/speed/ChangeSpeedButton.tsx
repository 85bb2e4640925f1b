import { useState } from 'react';
import { Button } from '#/ui/buttons/Button';
import type { OrderDetailsRecord, OrderShippingGroup } from '../../placedOrder';
import { ChangeSpeedSheet } from './ChangeSpeedSheet';
import { MagazineDelivery } from './DeliveryOptionsModel';

type ChangeSpeedButtonProps = {
  order: OrderDetailsRecord;
  group: OrderShippingGroup;
  /** What travels, among other things. */
  itemName: string;
  /** A printed magazine alone comes at its own pace: nothing can be chosen. */
  isMagazineOnly: boolean;
  onChanged: () => void;
};

/** Offers the speeds that a shipment of a placed order can still have. */
export function ChangeSpeedButton({ order, group, itemName, isMagazineOnly, onChanged }: ChangeSpeedButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button
        accessibilityLabel={`Change shipping preferences, ${itemName}`}
        linkGreen
        onPress={() => setIsOpen(true)}
        size="small"
      >
        CHANGE SHIPPING PREFERENCES
      </Button>
      {isOpen && isMagazineOnly && <MagazineDelivery onClose={close} />}
      {isOpen && !isMagazineOnly && (
        <ChangeSpeedSheet group={group} onChanged={onChanged} onClose={close} order={order} />
      )}
    </>
  );
}
