/*
 * Takes in a new card and its billing address, and has a placed order charged to it. The entries
 * live in the form; on submit `takeIn` gets the typed card first, and only a card that comes back
 * registered goes on to `payByNewCard`. What `takeIn` refuses is told through this sheet's own
 * opening, and the parent hears nothing of it. Later results go to the parent through `onAsked`,
 * with null for success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BillingAddress } from '#/addresses/addressCalls';
import { SelectBillingAddressCarousel } from '#/addresses/billing/SelectBillingAddressCarousel';
import { useCustomer } from '#/customer/customer';
import { useOpening } from '#/navigation/useOpening';
import { AcceptedCards } from '#/payment/cards/AcceptedCards';
import { BillingArea } from '#/payment/cards/BillingArea';
import { CardFields } from '#/payment/cards/CardFields';
import {
  BILLING_FIELD,
  CARD_FORM,
  type CardEntries,
  cardFieldIds,
  cardRules,
  nothingTyped,
} from '#/payment/cards/cardEntries';
import { atCard, headingOf, takeIn, tellRefusal } from '#/payment/cards/newCard';
import { ProblemAlert } from '#/payment/cards/ProblemAlert';
import { kindOfNumber } from '#/payment/processor/cardTypes';
import { Button } from '#/ui/buttons/Button';
import { CheckBox } from '#/ui/fields/CheckBox';
import type { FormRules } from '#/ui/fields/formTypes';
import { useForm } from '#/ui/fields/useForm';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { AddressLines } from '../../AddressLines';
import type { OrderDetailsRecord } from '../../placedOrder';
import { REFUSED, type Refusal } from '../refusal';
import { payByNewCard } from './payBy';

type AddCardPostOrderProps = {
  order: OrderDetailsRecord;
  isOpen: boolean;
  onClose: () => void;
  /** The gateway has been asked to charge the order to the card. */
  onAsked: (refusal: Refusal) => void;
};

/**
 * The address is null until the customer has picked one, and again after they untick the box.
 */
type Entries = CardEntries & { billingAddress: BillingAddress | null };

const rules: FormRules<Entries> = {
  ...cardRules,
  // Gives the message for a missing address as well as for one without a first line, and false
  // when all is well.
  billingAddress: ({ billingAddress }) => !billingAddress?.address1 && 'Valid Billing Address is required',
};

/** Takes in a new card for a placed order. What has been typed stays as long as the sheet below is open. */
export function AddCardPostOrder({ order, isOpen, onClose, onAsked }: AddCardPostOrderProps) {
  const { shippingAddress } = order;
  // Decides below whether the carousel stays while the box is ticked: a signed-in customer keeps
  // it, a guest gets it only with the box unticked.
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const [problem, setProblem] = useState('');
  const form = useForm<Entries>({
    id: CARD_FORM,
    fieldIds: { ...cardFieldIds, billingAddress: BILLING_FIELD },
    rules,
    initial: { ...nothingTyped, billingAddress: null },
    // `opening` is declared further down, because its subject needs `form`. This function may
    // therefore use it only after the render has got that far, as it does when the button is
    // pressed.
    async onSubmit({ billingAddress, ...typed }) {
      // Comes before the charge because `payByNewCard` needs both things it yields: the registered
      // card and the token for the security code.
      const taken = await takeIn(typed, 'Please provide a valid CVV number', order.atgOrderId);
      if (!taken.isTaken) return tellRefusal(opening, taken.refusal);
      // Of a placed order, the gateway takes no other cards than those that the pay page has registered.
      if (!taken.registered || !billingAddress) return onAsked(REFUSED);
      // Sent in place of the typed security code. `payByNewCard` picks the fields it sends by
      // name, so the rest of `typed`, the full number among it, isn't passed on to the gateway
      // there. Of the number it gets the last four digits, as '1111', to recognise the card on the
      // order if the reply is lost.
      const { checkoutId: cvvToken = '' } = taken.registered;
      onAsked(
        await payByNewCard(order, {
          ...typed,
          lastDigits: typed.number.slice(-4),
          billingAddress,
          card: taken.card,
          cvvToken,
        }),
      );
    },
  });
  // Problems told through this opening land in `problem`, which `ProblemAlert` shows over the
  // sheet until it is dismissed.
  const opening = useOpening({
    isOpen,
    onClose,
    onProblem: atCard(setProblem),
    subject: headingOf(form.values.number),
  });

  const { billingAddress } = form.values;
  // Compares identity, not content: ticking the box puts the order's own address object into the
  // form, whereas an equal copy from the carousel leaves the box unticked. The null test keeps an
  // empty form from matching an order whose shipping address is null.
  const usesShippingAddress = billingAddress !== null && billingAddress === shippingAddress;

  return (
    <ModalControl header={<SheetTitle text="Change Billing Information " />} isOpen={isOpen} onDismiss={onClose}>
      <View style={styles.column}>
        <AcceptedCards areSpoken kind={kindOfNumber(form.values.number)} />
        <CardFields
          expiryLabel="Exp (MM/YY)"
          field={form.field}
          isCvvHidden
          longestNumber={19}
          placedOrderId={order.atgOrderId}
        />
        <BillingArea {...form.field('billingAddress')}>
          {shippingAddress && (
            <CheckBox
              onChange={(isTicked) => form.change({ billingAddress: isTicked ? shippingAddress : null })}
              value={usesShippingAddress}
            >
              Use shipping address as billing address
            </CheckBox>
          )}
          {usesShippingAddress && (
            <View style={styles.address}>
              <AddressLines address={shippingAddress} />
            </View>
          )}
          {(atgUserId || !usesShippingAddress) && (
            <SelectBillingAddressCarousel
              currentAddress={billingAddress}
              handleCarouselSelection={(address) => form.change({ billingAddress: address })}
              purpose="placedOrderCard"
            />
          )}
        </BillingArea>
        <Button
          center
          disabled={!form.isInOrder}
          large
          onPress={form.submit}
          showSpinner={form.isBusy}
          variant="contained"
        >
          SAVE AND USE THIS PAYMENT
        </Button>
      </View>
      <ProblemAlert onDismiss={() => setProblem('')} problem={problem} />
    </ModalControl>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20, paddingBottom: 24 },
  // Under the words of the check box.
  address: { marginTop: -8, marginLeft: 32 },
});
