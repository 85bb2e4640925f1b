import { giverOf, isProtectionPlan } from './companions';
import { FreeGiftLine } from './FreeGiftLine';
import { type LineProps, ProductLine } from './ProductLine';
import { ProtectionPlanLine } from './ProtectionPlanLine';

/** One line of the cart. */
export function CartItem(props: LineProps) {
  if (giverOf(props.item, props.items)) return <FreeGiftLine {...props} />;
  return isProtectionPlan(props.item) ? <ProtectionPlanLine {...props} /> : <ProductLine {...props} />;
}
