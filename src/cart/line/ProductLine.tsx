/*
 * Draws a product in the cart with its quantity, delivery, protection plans and the buttons to
 * save or remove it. All of the line's own work goes through one useBusy, whose busyWith tells
 * which part is waiting. A typed quantity takes another way: it lives in the cart context until
 * the field is left, and is then taken over or, if it is 0, turned into a removal.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { DeliveryChoice } from '#/cart/delivery/DeliveryChoice';
import { hasItemThatCantBePickedUp } from '#/cart/delivery/onlyShipped';
import type { CartItemData } from '#/cart/order/cartData';
import { SaveForLaterButton } from '#/cart/savedForLater/SaveForLaterButton';
import { isMagazineSubscription, isPagelynDevice } from '#/catalog/vocabulary';
import { PdpWarrantyOptions } from '#/product/sections/protectionPlans/PdpWarrantyOptions';
import { useBusy } from '#/ui/buttons/useBusy';
import { Spinner } from '#/ui/screens/Spinner';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import type { companionsOf } from './companions';
import { ItemInfo } from './ItemInfo';
import type { LinePart } from './lineWork';
import { openProduct } from './openProduct';
import { addPlan, plansOfferedWith } from './protectionPlans';
import { QuantityControl } from './QuantityControl';
import { RemoveButton } from './RemoveButton';
import { titleOf } from './title';
import { useRemoval } from './useRemoval';

/**
 * Built on what companionsOf returns, so a change there reaches all kinds of line. The free gift
 * and protection plan lines take the same props.
 */
export type LineProps = ReturnType<typeof companionsOf> & {
  item: CartItemData;
  /** Told when the customer takes it out, and with false when that fails. */
  offerUndo: (item: CartItemData, isLeaving: boolean) => void;
};

/** A product in the cart, with all that can be done about it. */
export function ProductLine(line: LineProps) {
  const { item, child } = line;
  const { id, quantity, skuType, parentFormat } = item;
  // Shared by the steps, the removal, saving for later and adding a plan, so that each can see
  // when another is under way.
  const work = useBusy<LinePart>();
  const remove = useRemoval(line, work);
  const toast = useToast();
  const plans = plansOfferedWith(item);

  // The context holds one typed quantity for the whole cart. It counts here only if its id is this
  // item's; otherwise the line shows its own quantity.
  const typed = useCartContext(({ typedQuantity }) => (typedQuantity?.id === id ? typedQuantity : undefined));
  const { modifyCart, typeQuantity, takeTypedQuantity } = useCartContext.getState();
  // The sign picks the button that waits: -1 runs as 'less', 1 as 'more'.
  const step = (modifier: number) => work.run(() => modifyCart({ id, modifier }), modifier < 0 ? 'less' : 'more');

  /** Which button waits for the gateway. */
  function pendingStep() {
    // A typed number that has been ordered comes first, and the comparison picks the button. With
    // 3 in the cart, a typed 5 waits on 'more' and a typed 2 on 'less'.
    if (typed?.isOrdered) return Number(typed.text) < quantity ? 'less' : 'more';
    // Work on any other part, such as 'plan', leaves both step buttons without a waiting sign.
    return work.busyWith === 'less' || work.busyWith === 'more' ? work.busyWith : undefined;
  }

  // Deleting from the quantity control and typing 0 both call remove('less'), while the remove
  // button names no part. Plans give way to a spinner while one is being added, and a cleared
  // choice of plan starts nothing.
  return (
    <View style={styles.line} testID={`cartScreen_line_${item.ean}`}>
      <ItemInfo item={item} onOpen={() => openProduct(item)} />
      <View style={styles.actions}>
        <QuantityControl
          count={quantity}
          isDisabled={work.isBusy}
          isLimited={
            isPagelynDevice(skuType, parentFormat) ||
            isMagazineSubscription(skuType, parentFormat) ||
            hasItemThatCantBePickedUp(item)
          }
          name={titleOf(item)}
          onDelete={() => remove('less')}
          onStep={step}
          onType={(text) => typeQuantity(id, text)}
          onTyped={() => (typed?.text === '0' ? remove('less') : takeTypedQuantity())}
          pending={pendingStep()}
          typed={typed?.text}
        />
        <View style={styles.buttons}>
          {item.saveForLaterAvailable && <SaveForLaterButton child={child} item={item} work={work} />}
          <RemoveButton name={titleOf(item)} onPress={() => remove()} work={work} />
        </View>
      </View>
      <DeliveryChoice item={item} />
      {work.busyWith === 'plan' && <Spinner />}
      {plans.length > 0 && work.busyWith !== 'plan' && (
        <PdpWarrantyOptions
          isCartPage
          protectionPlans={plans}
          setSelectedProtectionPlan={(plan) => plan && work.run(() => addPlan(item, plan, toast), 'plan')}
        />
      )}
    </View>
  );
}

const { spacing } = theme;

/**
 * The automatic left margin keeps the buttons at the right edge, even when they wrap onto a row of
 * their own.
 */
const styles = StyleSheet.create({
  line: { gap: spacing(2), paddingVertical: spacing(2.5) },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing(3), marginLeft: 'auto' },
});
