import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAddressBook } from '#/addresses/addressBook';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { useCustomer } from '#/customer/customer';
import { CheckoutStep } from '../steps';
import { type CheckoutVisit, useVisitState } from '../visit/checkoutVisit';
import {
  adoptEntered,
  adoptGuestAddress,
  askForAddress,
  askForNoAddress,
  followOrder,
  forgetAddress,
  loadAddressesAndOrder,
  loadBehindOrder,
  proposeAddress,
  readAddressBack,
  sendOrderToAddress,
} from './orderAddress';

/** Keeps the address that the customer has chosen and the one that the order goes to the same. */
export function useOrderAddress(visit: CheckoutVisit, shouldGotoThirdStep: boolean) {
  const isFocused = useIsFocused();
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile);
  const addresses = useAddressBook((book) => book.addresses.data);
  const numberOfAddresses = addresses?.length ?? 0;
  const orderAddress = useCartContext(({ userShippingAddress }) => userShippingAddress);
  const isAddressNew = useCartContext(({ addedNewAddress }) => addedNewAddress);
  const shippingGroups = useCartContext(({ cartData }) => cartData.shippingGroups);
  const isPickupOnly = useCartContext(({ cartData }) => cartData.bopisOnlyOrder);
  const orderId = useCartContext(({ cartData }) => cartData.id);
  const visitedOrder = useRef(orderId);
  const address = useVisitState((state) => state.address);
  const entered = useVisitState((state) => state.entered);
  const stepState = useVisitState(({ progress }) => progress.states[CheckoutStep.SHIPPING_ADDRESS]);

  useEffect(() => {
    useCartContext.getState().setSelectShippingAddressError('');
    if (shouldGotoThirdStep) loadAddressesAndOrder().then(() => readAddressBack(visit, true));
    else loadBehindOrder(visit);
  }, [visit, shouldGotoThirdStep]);

  // The customer may go back to the cart and change their mind, or come back with another order: an address goes with its own.
  useEffect(() => {
    const isNewOrder = orderId !== visitedOrder.current && orderId !== initialCartState().id;
    if (isNewOrder) {
      visitedOrder.current = orderId;
      forgetAddress(visit);
    }
    if (isPickupOnly) askForNoAddress(visit);
    else if (!visit.getState().address) askForAddress(visit);
  }, [visit, isPickupOnly, orderId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may bring an address to propose
  useEffect(() => proposeAddress(visit), [visit, addresses, orderAddress, orderId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the address comes with the next list
  useEffect(() => adoptEntered(visit), [visit, addresses, entered]);

  useEffect(() => {
    if (!isAddressNew) return;
    useCartContext.getState().setAddedNewAddress(false);
    if (!isGuest) return;
    adoptGuestAddress(visit);
    visit.getState().finish(CheckoutStep.SHIPPING_ADDRESS);
  }, [visit, isAddressNew, isGuest]);

  // It may go to the address that has come, or to the one that is gone. Who is choosing one will say so themselves.
  useEffect(() => {
    const { address, progress } = visit.getState();
    const isChoosing = progress.opened.includes(CheckoutStep.SHIPPING_ADDRESS);
    if (!isGuest && numberOfAddresses > 0 && address && !isChoosing) readAddressBack(visit, false, 'page');
  }, [visit, isGuest, numberOfAddresses]);

  // The customer may have come here again by way of the cart. Then only the checkout on top decides.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of these may set them apart
  useEffect(() => {
    if (isFocused) sendOrderToAddress(visit);
    else followOrder(visit);
  }, [visit, isFocused, address, orderAddress, shippingGroups, stepState]);
}
