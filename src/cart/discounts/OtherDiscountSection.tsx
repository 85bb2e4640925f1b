/*
 * Puts two separate matters under one heading: tax exemption and the book fair id. A typed id goes
 * from the form through the cart action to the cart store, whose value then shows as a chip. While
 * an id stands there, both the field and its button are disabled, so it has to be removed before
 * another can be entered.
 */
import { useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { useCustomer } from '#/customer/customer';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { DiscountChip } from './DiscountChip';
import { DiscountSection } from './DiscountSection';
import { addBookfairIdAction, removeBookfairIdAction } from './discountActions';
import { EntryRow } from './EntryRow';
import { TaxExemption } from './TaxExemption';

/** Tax exemption, and the school whose book fair the order supports. */
export function OtherDiscountSection() {
  // An empty code means that the order has no book fair. The code '12' gives a chip that reads
  // 'Bookfair ID 12'.
  const bookFairId = useCartContext(({ cartData }) => cartData.discounts.bookfairId.code);
  // Having a profile is enough here, whereas the gift card section also asks for an atgUserId in
  // it. Without a profile the tax exemption isn't drawn.
  const isCustomer = useCustomer(({ atgProfile }) => Boolean(atgProfile));
  const [isOpen, setIsOpen] = useState(false);
  const form = useForm({
    id: DISCOUNTS_FORM,
    initial: { id: '' },
    fieldIds: { id: 'BookfairId' },
    // A refused id stays in the field to be corrected.
    async onSubmit({ id }) {
      if (await addBookfairIdAction(id)) form.change({ id: '' });
    },
  });

  return (
    <DiscountSection
      applied={
        bookFairId !== '' && (
          <DiscountChip
            iconTestID="cartScreen_addOtherDiscount_BookFairIdDeleteIcon"
            onRemove={removeBookfairIdAction}
            testID="cartScreen_addOtherDiscount_BookFairIdRemoveButton"
            textTestID="cartScreen_addOtherDiscount_BookFairIdText"
            text={`Bookfair ID ${bookFairId}`}
          />
        )
      }
      isOpen={isOpen}
      name="addOtherDiscount"
      onToggle={() => setIsOpen(!isOpen)}
      title="Add other discount"
    >
      {isCustomer && <TaxExemption />}
      <EntryRow
        disabled={bookFairId !== ''}
        label="Apply"
        onPress={form.submit}
        showSpinner={form.isBusy}
        testID="cartScreen_addOtherDiscount_applyBookfairIDButton"
      >
        <TextField
          {...form.field('id')}
          autoCorrect={false}
          disabled={bookFairId !== ''}
          label="Bookfair ID"
          takesDigits
          testID="cartScreen_addOtherDiscountBookFairID_textField"
        />
      </EntryRow>
    </DiscountSection>
  );
}
