/*
 * Chooses what the address step shows. A finished step with a known address gets the summary;
 * otherwise guests get a form and customers their saved addresses.
 */
import { useCustomer } from '#/customer/customer';
import { CheckoutStep, CheckoutStepState } from '../steps';
import { useVisitState } from '../visit/checkoutVisit';
import { determineStep } from '../visit/progress';
import { GuestAddress } from './GuestAddress';
import { SavedAddresses } from './SavedAddresses';
import { ShippingAddressDetails } from './ShippingAddressDetails';

/** The first step of checkout: where the order goes. */
export function CartShippingAddress() {
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile);
  const state = useVisitState(({ progress }) => determineStep(progress, CheckoutStep.SHIPPING_ADDRESS));
  const address = useVisitState((visit) => visit.address);

  // Both are needed: a step that counts as complete but has no address falls through to the entry
  // views.
  if (state === CheckoutStepState.COMPLETE && address) return <ShippingAddressDetails address={address} />;
  return isGuest ? <GuestAddress /> : <SavedAddresses />;
}
