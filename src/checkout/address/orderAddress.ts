import { findSavedAddress, readAddress } from '#/addresses/address';
import { useAddressBook } from '#/addresses/addressBook';
import type { AddressRecord, SavedAddress } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import { getGenericOrderDetails } from '#/cart/calls/cartCalls';
import { getCurrentOrderShippingInfo } from '#/cart/calls/deliveryCalls';
import { areChangesMade } from '#/cart/operations/changeOrder';
import type { CartData } from '#/cart/order/cartData';
import { whilePriceIsOpen } from '#/cart/order/openPrice';
import { ShippingGroupType } from '#/cart/order/shippingGroups';
import type { Awaiter } from '#/core/gateway/awaiter';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { isObjectEqual } from '#/core/text/text';
import { useCustomer } from '#/customer/customer';
import { CheckoutStep, CheckoutStepState } from '../steps';
import { awaitedInStep, type CheckoutVisit, type EnteredAddress } from '../visit/checkoutVisit';
import { finished, withoutStep } from '../visit/progress';

const { SHIPPING_ADDRESS } = CheckoutStep;
const { COMPLETE } = CheckoutStepState;

const savedAddresses = () => useAddressBook.getState().addresses.data ?? [];
const isGuest = () => !useCustomer.getState().atgProfile;

/** Loads the customer's address book, and the order with what it costs. */
export async function loadAddressesAndOrder() {
  if (isGuest()) return;
  await useAddressBook.getState().load();
  await useCartContext.getState().refreshCart({ isQuiet: true });
}

/** The same for an order that the cart has just handed on: where that names an address, nobody waits for any of this. */
export async function loadBehindOrder(visit: CheckoutVisit) {
  if (isGuest()) return;
  const { cartData, refreshCart } = useCartContext.getState();
  const isAddressKnown = cartData.bopisOnlyOrder || addressOfOrder(cartData);
  await useAddressBook.getState().load(isAddressKnown ? awaitedInStep(visit, SHIPPING_ADDRESS) : 'customer');
  await refreshCart({ awaitedBy: 'nobody', isQuiet: true });
}

const withoutAddress: string[] = [
  ShippingGroupType.PICKUP,
  ShippingGroupType.ELECTRONIC,
  ShippingGroupType.PROTECTION_PLANS,
];

/** Where the parcels of an order go. What is picked up or sent by e-mail says nothing about that. */
export function parcelAddressOf({ shippingGroups }: Pick<CartData, 'shippingGroups'>): AddressRecord | undefined {
  const parcel = shippingGroups.find(({ shippingGroupType }) => !withoutAddress.includes(shippingGroupType));
  return parcel?.shippingAddress?.address1 ? parcel.shippingAddress : undefined;
}

const addressOfOrder = (cart: CartData) => useCartContext.getState().userShippingAddress ?? parcelAddressOf(cart);

function settleAddress(visit: CheckoutVisit, address: SavedAddress) {
  visit.setState({ address });
  visit.getState().settle(SHIPPING_ADDRESS);
}

/** Shows where the order goes by now, and leaves it there. */
export function adoptOrderAddress(visit: CheckoutVisit, address: AddressRecord) {
  visit.setState({ address });
  useCartContext.setState({ userShippingAddress: address });
}

/** As long as the customer hasn't chosen an address, the likely one is taken for chosen. */
export function proposeAddress(visit: CheckoutVisit) {
  if (visit.getState().address) return;
  const known = addressOfOrder(useCartContext.getState().cartData);
  const likely = findSavedAddress(savedAddresses(), known) ?? known ?? savedAddresses()[0];
  if (likely) settleAddress(visit, likely);
}

type Entry = Pick<EnteredAddress, 'makeDefault' | 'isChosen'>;

/**
 * The order has been sent to what the customer has just entered: that is their choice, whether or not the address book can be
 * had. It is a new address, or the one of that book which they have `changed`.
 */
export function goToEntered(visit: CheckoutVisit, entry: Entry, changed: SavedAddress | null) {
  const { userShippingAddress: address = {} } = useCartContext.getState();
  visit.setState({ entered: { ...entry, address } });
  if (entry.isChosen()) {
    visit.setState({ address: { ...changed, ...address }, isAddressDoubtful: false });
    if (!changed) visit.getState().finish(SHIPPING_ADDRESS);
  }
  useAddressBook.getState().loadChanged('page');
}

/** What the customer has just entered has turned up in the address book. */
export function adoptEntered(visit: CheckoutVisit) {
  const { entered } = visit.getState();
  const saved = savedAddresses().find((address) => isSamePlace(address, entered?.address));
  if (!entered || !saved) return;
  visit.setState({ entered: undefined });
  if (entered.makeDefault) useAddressBook.getState().makeDefault(saved.addressNickname ?? '');
  if (!entered.isChosen()) return void readAddressBack(visit);
  visit.setState({ address: saved });
}

const isSamePlace = (one?: AddressRecord, other?: AddressRecord) =>
  isObjectEqual(one, other) && (one?.address2 ?? '').trim() === (other?.address2 ?? '').trim();

/** Takes over where the order has been sent from elsewhere. */
export function followOrder(visit: CheckoutVisit) {
  const { userShippingAddress } = useCartContext.getState();
  if (!userShippingAddress || !visit.getState().address) return;
  const address = findSavedAddress(savedAddresses(), userShippingAddress) ?? userShippingAddress;
  if (!isSamePlace(address, visit.getState().address)) visit.setState({ address });
}

/** Sends the order to the chosen address, unless it goes there already. When that is refused, the step says why. */
export async function sendOrderToAddress(visit: CheckoutVisit) {
  const { address, addressAskedFor, isAddressDoubtful, progress } = visit.getState();
  const { cartData } = useCartContext.getState();
  if (progress.states[SHIPPING_ADDRESS] !== COMPLETE || !address) return;
  if (cartData.bopisOnlyOrder || cartData.items.length === 0) return;
  // The gateway may spell it in its own way: it is asked once for each address.
  const isKnown = [addressOfOrder(cartData), addressAskedFor].some((known) => isSamePlace(known, address));
  if (isKnown && !isAddressDoubtful) return;

  if (!(await askFor(visit, address))) askForAddress(visit);
}

export const forgetAddress = (visit: CheckoutVisit) =>
  visit.setState({ address: undefined, addressAskedFor: undefined, isAddressDoubtful: false });

/** Nobody goes on before the order has an address again. */
export const askForAddress = (visit: CheckoutVisit) =>
  visit.setState(({ progress }) => ({ address: undefined, progress: withoutStep(progress, SHIPPING_ADDRESS) }));

/** What is only picked up needs none, whatever the customer was doing about it. */
export const askForNoAddress = (visit: CheckoutVisit) =>
  visit.setState(({ progress }) => ({ progress: finished(progress, SHIPPING_ADDRESS) }));

/** Goes on with an address of the address book. Where the order can't go, the step stays open and says why. */
export const chooseAddress = (visit: CheckoutVisit, address: SavedAddress) =>
  visit.getState().goOnFrom(SHIPPING_ADDRESS, async () => {
    // An address whose sheet was closed may still be on its way to the order: the last choice counts.
    await areChangesMade();
    const { address: former, isAddressDoubtful } = visit.getState();
    if (!isAddressDoubtful && address.atgAddressId === former?.atgAddressId) return true;
    if (!(await askFor(visit, address))) {
      // It may have been deleted elsewhere.
      useAddressBook.getState().load();
      return false;
    }
    useCartContext.getState().clearWarningMessages();
    return true;
  });

async function askFor(visit: CheckoutVisit, address: SavedAddress) {
  visit.setState({ addressAskedFor: address, isAddressDoubtful: false });
  const cart = useCartContext.getState();
  const choice = { isPostOrder: false, shippingNNameId: address.addressNickname ?? '' };
  const isChosen = await whilePriceIsOpen(cart.selectShippingAddressAction(choice, address));
  if (isChosen) {
    // The customer may have changed this entry on another phone: what is shown is where the order goes.
    visit.setState({ address: { ...address, ...useCartContext.getState().userShippingAddress } });
    // Taxes and speeds are others there.
    cart.refreshCart({ isQuiet: true });
  } else visit.setState({ isAddressDoubtful: true });
  return isChosen;
}

const BILLING_PROBLEM = 'Updates to your Billing Information are required to complete this order.';
const ADDRESS_PROBLEM = 'Updates to your Shipping and Billing Information are required to complete this order.';

/** The address that a guest has just saved stands nowhere but on the order. */
export function adoptGuestAddress(visit: CheckoutVisit) {
  visit.setState({ address: useCartContext.getState().userShippingAddress });
  readAddressBack(visit);
}

/** Reads back from the gateway where the order goes, and gives whether it has told. Never fails. */
export async function readAddressBack(visit: CheckoutVisit, shouldGotoThirdStep = false, awaitedBy?: Awaiter) {
  if (!useCustomer.getState().isAuthenticated) return false;
  const { setSelectShippingAddressError } = useCartContext.getState();
  const { status, data } = await getGenericOrderDetails(awaitedBy).catch(getStandardFailureAPIResponse);
  if (status !== 200 || !data?.order) return false;

  const problem = data.order.shippingBillingErrorCheckout;
  if (problem !== undefined && problem !== BILLING_PROBLEM) {
    const isAnnounced = shouldGotoThirdStep && problem === ADDRESS_PROBLEM;
    if (problem && !isGuest() && !isAnnounced) setSelectShippingAddressError({ message: problem });
    return false;
  }
  const info = await getCurrentOrderShippingInfo(awaitedBy).catch(getStandardFailureAPIResponse);
  const address = info.data?.hardGoodShippingAddress && readAddress(info.data.hardGoodShippingAddress);
  if (info.status !== 200 || !address) return false;
  setSelectShippingAddressError('');
  visit.setState({ isShippingInfoAvailable: true });
  settleAddress(visit, findSavedAddress(savedAddresses(), address) ?? address);
  return true;
}
