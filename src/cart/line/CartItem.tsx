import { memo } from 'react';
import { isProtectionPlan } from './companions';
import { FreeGiftLine } from './FreeGiftLine';
import { type LineProps, ProductLine } from './ProductLine';
import { ProtectionPlanLine } from './ProtectionPlanLine';

/** One line of the cart. It is drawn anew only when it has changed: to draw all of a full cart takes a phone a second. */
export const CartItem = memo((props: LineProps) => {
  if (props.giver) return <FreeGiftLine {...props} />;
  return isProtectionPlan(props.item) ? <ProtectionPlanLine {...props} /> : <ProductLine {...props} />;
});
