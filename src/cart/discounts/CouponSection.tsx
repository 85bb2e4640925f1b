/*
 * Shows the order's coupon as a chip and offers a field for a new one. The chip reads its code
 * from the cart store while the typed text lives in the form, so the two meet only through the
 * cart actions. A submit while a coupon stands ends at the field with an error and sends nothing.
 */
import { useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { DiscountChip } from './DiscountChip';
import { DiscountSection } from './DiscountSection';
import { addPromoCodeAction, removePromoCodeAction, showDiscountError } from './discountActions';
import { EntryRow } from './EntryRow';

const ONLY_ONE = 'Only one code can be used per order. Please remove your previous code before adding a new code.';

/** An order takes one coupon. */
export function CouponSection() {
  const coupon = useCartContext(({ cartData }) => cartData.discounts.promoCode.code);
  const [isOpen, setIsOpen] = useState(false);
  const form = useForm({
    id: DISCOUNTS_FORM,
    initial: { code: '' },
    fieldIds: { code: 'PromotionCode' },
    // With 'HALF' on the order, submitting 'SAVE' gives the error and no request. With '' there
    // the code is sent, and the field is emptied only on success, so a refused code stays to be
    // corrected.
    async onSubmit({ code }) {
      if (coupon) showDiscountError('PromotionCode', ONLY_ONE);
      else if (await addPromoCodeAction(code)) form.change({ code: '' });
    },
  });

  // The chip also shows in a closed section, whose field isn't drawn. Without opening it, a failed
  // removal would leave its error out of sight.
  async function remove() {
    // A refusal is told at the field.
    if (!(await removePromoCodeAction(coupon))) setIsOpen(true);
  }

  return (
    <DiscountSection
      applied={
        coupon !== '' && (
          <DiscountChip
            iconTestID="cartScreen_promoCodeDeleteButtonIcon"
            onRemove={remove}
            testID="cartScreen_promoCodeRemoveButton"
            textTestID="cartScreen_promoCodeText"
            text={coupon}
          />
        )
      }
      isOpen={isOpen}
      name="addCouponCode"
      onToggle={() => setIsOpen(!isOpen)}
      title="Add coupon code"
    >
      <EntryRow
        label="Apply"
        onPress={form.submit}
        showSpinner={form.isBusy}
        testID="cartScreen_addCouponCodeApplyButton"
      >
        <TextField
          {...form.field('code')}
          autoCapitalize="characters"
          autoCorrect={false}
          label="Coupon Code"
          takesDigits
          testID="cartScreen_addCouponCodeTextField"
        />
      </EntryRow>
    </DiscountSection>
  );
}
