/*
 * Tells when a pre-ordered or backordered product will come, as a `DeliveryRow` with an icon of
 * its own instead of the check mark or cross.
 */
import type { AvailabilityStatus } from '#/catalog/availability';
import { icons } from '#/ui/assets/icons';
import { Text } from '#/ui/text/Text';
import { DeliveryRow, deliveryTexts } from './DeliveryRow';

type PreorderInfoProps = { availableDate?: string; availabilityStatus: AvailabilityStatus };

/** When a product comes that can be ordered already. */
export function PreorderInfo({ availableDate, availabilityStatus }: PreorderInfoProps) {
  // Only `backorder` changes the wording and drops the title; any other status reads as a
  // pre-order.
  const isBackordered = availabilityStatus === 'backorder';
  return (
    <DeliveryRow icon={icons.preorder} title={isBackordered ? undefined : 'Pre-Order'}>
      <Text style={deliveryTexts.text}>
        {isBackordered
          ? 'This item will be available for shipping on '
          : 'Available for Pre-Order. This item will be released on '}
        <Text style={deliveryTexts.bold}>{availableDate}</Text>
      </Text>
    </DeliveryRow>
  );
}
