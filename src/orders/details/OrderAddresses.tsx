/*
 * Shows the shipping and billing blocks of an order, each with its address and, while canChange
 * holds, a button that opens a form for changing it. The two work alike: local state says whether
 * the form is open, the form gets the order and reports back through onChanged, and closing it
 * resets that state. A block whose address is missing renders nothing. The address on show comes
 * from the order prop, so an edit appears only once the parent passes a newer order.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { paymentCardIconParser, paymentCardType } from '#/payment/processor/cardTypes';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AddressLines } from '../AddressLines';
import { PostOrderEditShippingAddress } from '../changes/address/PostOrderEditShippingAddress';
import { EditBillingInfo } from '../changes/card/EditBillingInfo';
import type { OrderDetailsRecord } from '../placedOrder';
import type { OrderAddress } from '../placedOrderReply';
import { formatNumberWithCode } from '../rules';

type InformationProps = {
  order: OrderDetailsRecord;
  /** For some minutes after the purchase. */
  canChange: boolean;
  /** The order has to be loaded anew. */
  onChanged: () => void;
};

/** Where an order goes. What is sent electronically goes to an e-mail address. */
export function ShippingInformation({ order, canChange, onChanged }: InformationProps) {
  const { shippingAddress, groups } = order;
  // Not tied to canChange: a form that is already open stays open when the time for changes runs
  // out, and only the button goes.
  const [isChanging, setIsChanging] = useState(false);
  // Has to come after useState, since React needs the same hooks to run in every render.
  if (!shippingAddress) return null;
  const [first] = groups;
  // True only for a single group with a single item that is electronic; then the postal address
  // and its button are left out. An electronic item beside a parcel shows both the postal address
  // and the e-mail address.
  const isElectronicOnly = groups.length === 1 && first?.items.length === 1 && first.items[0]?.isElectronic;
  return (
    <View style={styles.section}>
      <Heading text="Shipping Address" />
      {!isElectronicOnly && <AddressLines address={shippingAddress} phone={phoneOf(shippingAddress)} />}
      {groups.some(({ electronic }) => electronic) && (
        <View>
          <Text style={styles.strong}>Electronic Delivery</Text>
          <Text style={styles.text}>{shippingAddress.email}</Text>
        </View>
      )}
      {canChange && !isElectronicOnly && (
        <Button linkGreen onPress={() => setIsChanging(true)} size="small">
          CHANGE SHIPPING ADDRESS
        </Button>
      )}
      {isChanging && (
        <PostOrderEditShippingAddress onChanged={onChanged} onClose={() => setIsChanging(false)} order={order} />
      )}
    </View>
  );
}

/** Who pays for an order, and by which card. */
export function BillingInformation({ order, canChange, onChanged }: InformationProps) {
  const { billingAddress, cardLastDigits } = order;
  const [isChanging, setIsChanging] = useState(false);
  if (!billingAddress) return null;
  // Both card lookups below get the name without spaces, so "American Express" becomes
  // "AmericanExpress". A missing type stays undefined.
  const cardType = order.cardType?.replaceAll(' ', '');
  return (
    <View style={styles.section}>
      <Heading text="Billing Information" />
      <View style={styles.card}>
        <Image source={paymentCardIconParser(cardType)} style={styles.network} />
        <Text style={styles.strong}>
          {paymentCardType(cardType)} *{cardLastDigits}
        </Text>
      </View>
      <AddressLines address={billingAddress} phone={phoneOf(billingAddress)} />
      <Text style={styles.text}>{billingAddress.email}</Text>
      {canChange && (
        <Button linkGreen onPress={() => setIsChanging(true)} size="small">
          CHANGE BILLING INFORMATION{' '}
        </Button>
      )}
      {isChanging && <EditBillingInfo onChanged={onChanged} onClose={() => setIsChanging(false)} order={order} />}
    </View>
  );
}

/**
 * The country code is fixed at 1, whatever the address says.
 */
const phoneOf = ({ phoneNumber }: OrderAddress) => formatNumberWithCode({ code: '1', number: phoneNumber });

const Heading = ({ text }: { text: string }) => (
  <Text headingLevel={2} style={styles.title}>
    {text}
  </Text>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { ...typography.subTitle1, color: palette.grey1 },
  strong: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  network: { width: 36, height: 24, resizeMode: 'contain' },
});
