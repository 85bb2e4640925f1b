import type { AvailabilityStatus } from '#/catalog/availability';
import { Text } from '#/ui/text/Text';
import { DeliveryRow, deliveryTexts } from './DeliveryRow';

type OnlineOptionProps = {
  inStock: boolean;
  availabilityStatus?: AvailabilityStatus;
  subheading?: string;
  description?: string;
  /** Only an outright "no" is told. */
  eligibleForFreeShipping?: boolean;
};

/** Whether the product can be sent home. What is sent later has a note of its own. */
export function OnlineOption(props: OnlineOptionProps) {
  const { inStock, availabilityStatus, subheading, description } = props;
  const isSentNow = inStock && availabilityStatus !== 'preorder' && availabilityStatus !== 'backorder';
  return (
    <DeliveryRow isPossible={inStock} testID="pdpScreen_availibilitySection_shipItemText" title="Ship This Item">
      {isSentNow && subheading ? <Text style={deliveryTexts.text}>{subheading}</Text> : null}
      {isSentNow && props.eligibleForFreeShipping === false && (
        <Text style={deliveryTexts.text}>Not Eligible for Free Shipping</Text>
      )}
      {description ? <Text style={deliveryTexts.small}>{description}</Text> : null}
    </DeliveryRow>
  );
}
