/*
 * Chooses between three layouts: a magazine subscription, an electronic product, or shipping with
 * an optional store pickup. It holds no state; progress, messages and stock come in as props and
 * presses go out through callbacks. ShipButton and Pickup receive the whole set of props, so a
 * change to one of these reaches them without further wiring.
 */
import { StyleSheet, View } from 'react-native';
import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import type { AvailabilityStatus } from '#/catalog/availability';
import type { BookModel } from '#/catalog/bookModel';
import { FORMAT_TYPES } from '#/catalog/vocabulary';
import { shipButtonLabel } from '#/product/rules/addToCart';
import { canBePickedUp, type PickupFacts, pickupButtonLabel } from '#/product/rules/pickup';
import { FilledButton } from '#/product/sections/FilledButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BopisOption } from './BopisOption';
import { deliveryTexts } from './DeliveryRow';
import { ElectronicOption } from './ElectronicOption';
import { OnlineOption } from './OnlineOption';
import { PreorderInfo } from './PreorderInfo';

type AvailabilityProps = PickupFacts & {
  product: BookModel;
  /** The product is read or heard on a device, or goes by e-mail. */
  isElectronic: boolean;
  /** Of a magazine subscription. */
  editionDescription?: string;
  /** That of the chosen offer, where another seller has the product. */
  availabilityStatus: AvailabilityStatus;
  /** It can be sent home. */
  inStock: boolean;
  /**
   * Switches the shipping button off even when the product is in stock.
   */
  addDisabled: boolean;
  isPrintMagazineSubscriptionInCart: boolean;
  /**
   * When true, pressing the shipping button calls showWarrantyModal instead of addToCart.
   */
  hasProtectionPlan: boolean;
  addToCartProgress: boolean;
  addToCartPickupProgress: boolean;

  hideBopisOption: boolean;
  /** Keeps room for what a store answers, so that neither the button nor what follows moves then. */
  hasRoomForStore: boolean;
  /**
   * Shown under the pickup button, and only while canBePickedUp agrees.
   */
  storePickupMessage: string;

  onSelectOption: (option: DELIVERY_OPTIONS) => void;
  addToCart: (option: DELIVERY_OPTIONS) => void;
  /** Offers the protection plans first. */
  showWarrantyModal: () => void;
  pickUpInStorePressed: () => void;
  onPressChangeStore: () => Promise<void>;
};

/** How the customer can get the product, with the buttons that put it into the cart. */
export function Availability(props: AvailabilityProps) {
  const { product, availabilityStatus } = props;

  // Comes before the electronic check, so a subscription gets this layout whatever isElectronic
  // says. hasProtectionPlan follows the spread and overrides it, so the press goes straight to
  // addToCart.
  if (product.parentFormat === FORMAT_TYPES.PRINT_MAGAZINE_SUBSCRIPTION) {
    return (
      <View style={styles.option}>
        <OnlineOption
          description={product.deliveryMessage}
          inStock={props.inStock}
          subheading={props.editionDescription}
        />
        <ShipButton {...props} hasProtectionPlan={false} />
      </View>
    );
  }
  if (props.isElectronic) return <ElectronicOption product={product} skuType={product.skuType} />;

  // Uses the status of the chosen offer, whereas OnlineOption and the button's label read the
  // product's own status. A product marked "inStock" with an offer on "backorder" therefore counts
  // as sent later.
  const isSentLater = availabilityStatus === 'preorder' || availabilityStatus === 'backorder';
  // Pickup needs all three: not hidden by the caller, not sent later, and not marked neverForSale.
  // Missing bookDetails doesn't prevent it.
  const isForStores = !props.hideBopisOption && !isSentLater && !product.bookDetails?.neverForSale;
  return (
    <View style={styles.options}>
      <View style={styles.option}>
        <OnlineOption
          availabilityStatus={product.availabilityStatus}
          eligibleForFreeShipping={product.eligibleForFreeShipping}
          inStock={props.inStock}
          subheading={product.pdpShipMessage}
        />
        <ShipButton {...props} testID="pdpScreen_shipItem_addToCartButton" />
        {isSentLater && props.inStock && (
          <PreorderInfo availabilityStatus={availabilityStatus} availableDate={product.availableDate} />
        )}
      </View>
      {isForStores && <Pickup {...props} />}
    </View>
  );
}

function ShipButton(props: AvailabilityProps & { testID?: string }) {
  const { addDisabled, inStock, isPrintMagazineSubscriptionInCart: isInCart } = props;

  // The option is selected before anything else, so the choice is already reported when the plans
  // or the cart take over.
  function add() {
    props.onSelectOption(DELIVERY_OPTIONS.ONLINE);
    if (props.hasProtectionPlan) props.showWarrantyModal();
    else props.addToCart(DELIVERY_OPTIONS.ONLINE);
  }

  // A subscription already in the cart disables the button but is kept out of the label's second
  // argument. So isInCart gives disabled with `false`, while a product out of stock gives disabled
  // with `true`.
  return (
    <FilledButton
      disabled={addDisabled || !inStock || isInCart}
      onPress={add}
      showSpinner={props.addToCartProgress}
      testID={props.testID}
    >
      {shipButtonLabel(props.product.availabilityStatus, !isInCart && (addDisabled || !inStock))}
    </FilledButton>
  );
}

/**
 * The button is never disabled here: pickupButtonLabel words the state and pickUpInStorePressed
 * gets each press. The check for availability is offered only if the product is in stock and can
 * be had by pickup. An empty message yields null, so no bare string ends up inside the View.
 */
function Pickup(props: AvailabilityProps) {
  return (
    <View style={[styles.option, props.hasRoomForStore && styles.pickup]}>
      <View style={props.hasRoomForStore && styles.pickupTexts}>
        <BopisOption {...props} shouldShowCheckAvailability={props.inStock && props.isBopisAvailable} />
      </View>
      <FilledButton
        color="secondaryBlue"
        onPress={props.pickUpInStorePressed}
        showSpinner={props.addToCartPickupProgress}
        testID="pdpScreen_bopis_addToCartButton"
      >
        {pickupButtonLabel(props)}
      </FilledButton>
      {props.storePickupMessage && canBePickedUp(props) ? (
        <Text style={deliveryTexts.small} testID="pdpScreen_bopis_storePickupMessage">
          {props.storePickupMessage}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The pickup heights apply only with hasRoomForStore. Of the 160, the texts take at least 68 and
 * the button at least 49, which leaves up to 43 for the gaps and the store's message. They are
 * minimums, so longer texts still make the block grow.
 */
const styles = StyleSheet.create({
  options: { gap: theme.spacing(4) },
  option: { gap: theme.spacing(1.5) },
  pickupTexts: { minHeight: 68 },
  pickup: { minHeight: 160 },
});
